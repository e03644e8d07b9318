import { showAlert } from "@platform/alerts";

/** Asks a patient whose paid call still waits for a doctor. */
export const wantsAnotherCall = () =>
  new Promise<boolean>((answer) =>
    showAlert({
      title: "Pay again?",
      message: "You have already paid for a call in this speciality, and can join it from Home.",
      buttons: [
        { text: "Not now", style: "cancel", onPress: () => answer(false) },
        { text: "Pay again", onPress: () => answer(true) },
      ],
      cancelable: true,
      onDismiss: () => answer(false),
    }),
  );
