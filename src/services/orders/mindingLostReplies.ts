import { Refusal, failureStatus, isOffline } from "@/api/core/failures";
import { showAlert } from "@platform/alerts";

const NOT_REPEATED = "No new order was placed.";
/** A proxy's answers when it has not heard from the back end. */
const UNANSWERED = new Set([undefined, 502, 504]);

const mayHaveArrived = (failure: unknown) =>
  !isOffline(failure) && !(failure instanceof Refusal) && UNANSWERED.has(failureStatus(failure));

const wantsAnother = () =>
  new Promise<boolean>((answer) =>
    showAlert({
      title: "Order again?",
      message: "We did not hear whether your last order went through. If it did, you will find it under Bookings.",
      buttons: [
        { text: "Not now", style: "cancel", onPress: () => answer(false) },
        { text: "Order again", onPress: () => answer(true) },
      ],
      onDismiss: () => answer(false),
    }),
  );

/** The back end cannot tell a repeated order from a new one, so after a lost reply the user is asked first. */
export function mindingLostReplies() {
  let tokenInDoubt: unknown;

  return async <Order>(token: unknown, place: () => Promise<Order>) => {
    if (token && token === tokenInDoubt && !(await wantsAnother())) throw new Refusal({ message: NOT_REPEATED });
    tokenInDoubt = undefined;
    try {
      return await place();
    } catch (failure) {
      if (mayHaveArrived(failure)) tokenInDoubt = token;
      throw failure;
    }
  };
}
