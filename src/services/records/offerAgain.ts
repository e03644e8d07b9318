import { showAlert } from "@platform/alerts";

interface Offer {
  title: string;
  message: string;
  retry: () => void;
}

/** Those that the patient has yet to answer. The last one is on show. */
const open: Offer[] = [];

function show(offer: Offer) {
  function answer() {
    open.splice(open.indexOf(offer), 1);
    const earlier = open.at(-1);
    if (earlier) show(earlier);
  }

  function accept() {
    answer();
    offer.retry();
  }

  showAlert({
    title: offer.title,
    message: offer.message,
    buttons: [
      { text: "Discard", style: "destructive", onPress: answer },
      { text: "Try again", onPress: accept },
    ],
    // Another alert has taken its place, such as that of the lost connection.
    onDismiss: () => offer === open.at(-1) && show(offer),
  });
}

/** Offers to send lost pages again, until the patient has answered: they may hold no other copy. */
export function offerAgain(offer: Offer) {
  open.push(offer);
  show(offer);
}
