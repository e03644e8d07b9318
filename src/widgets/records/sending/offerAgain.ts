import { isSessionOver } from "@/api/core/failures";
import { signInIfOver } from "@/components/feedback/remedyFor";
import type { UserRecord } from "@/model/user";
import { countAsUnderWay } from "@/services/files/uploadsUnderWay";
import { currentUser, isSignedIn, store } from "@/state/store";
import { showAlert } from "@platform/alerts";

interface Offer {
  /** In the session in which the pages were first sent. */
  user: UserRecord;
  title: string;
  message: string;
  failure: unknown;
  retry: (user: UserRecord) => void;
}

/** Those that the patient has yet to answer. The last one is on show. */
const open: Offer[] = [];

/** Resolves once somebody signs in or out. */
function nextSession() {
  const { token } = currentUser();
  return new Promise<void>((resolve) => {
    const stop = store.subscribe(() => {
      if (currentUser().token === token) return;
      stop();
      resolve();
    });
  });
}

function show(offer: Offer) {
  // The patient may have signed in again while other pages were still being sent.
  const needsSignIn = isSessionOver(offer.failure) && currentUser().token === offer.user.token;

  function answer() {
    open.splice(open.indexOf(offer), 1);
    const earlier = open.at(-1);
    if (earlier) show(earlier);
  }

  async function accept() {
    answer();
    // Until then the pages count as under way, so that a patient who signs out is told that it would delete them.
    if (needsSignIn) {
      signInIfOver(offer.failure);
      await countAsUnderWay(nextSession());
    }
    if (isSignedIn(offer.user)) offer.retry(currentUser());
    else void offerAgain(offer);
  }

  showAlert({
    title: offer.title,
    message: needsSignIn ? `${offer.message} The upload will go on once you have logged in again.` : offer.message,
    buttons: [
      { text: "Discard", style: "destructive", onPress: answer },
      { text: "Try again", onPress: () => void accept() },
    ],
    // Another alert has taken its place, such as that of the lost connection.
    onDismiss: () => offer === open.at(-1) && show(offer),
  });
}

/** Offers to send lost pages again, until the patient has answered: they may hold no other copy. */
export async function offerAgain(offer: Offer) {
  if (isSignedIn(offer.user)) {
    open.push(offer);
    return show(offer);
  }
  // Signing out has deleted the files, so a patient who comes back can only be told, whoever used the phone meanwhile.
  while (!isSignedIn(offer.user)) await nextSession();
  showAlert({ title: offer.title, message: offer.message });
}
