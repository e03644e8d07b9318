/*
 * Holds the state of a paid wait and returns it as ready-made props for the card and the sheet.
 * The called speciality drives a request loop and a busy nudge, and both pause during a refund,
 * after it, or while a refusal is shown. A refusal is first checked against a doctor who may
 * already have accepted, and only then displayed. Leaving and booking both pass through the sheet,
 * whose confirmation starts the refund.
 */
import { useEffect, useEffectEvent, useState } from "react";

import { failureStatus, isOffline } from "@/api/core/failures";
import { toastFailure } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { GoBack, ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";
import { noteEarlierCalls } from "@/widgets/instantCall/awaitedCall";
import { useBackKey } from "@foundation/screen/useBackKey";

import { connectingEvents, WAITING_1_MIN, WAITING_2_MIN } from "../instantEvents";
import type { RefundReason } from "../params";
import { logNudgeButton } from "../waitingRoom/popupEvents";
import { useBusyNudge } from "../waitingRoom/useBusyNudge";
import { useCalledSpeciality } from "../waitingRoom/useCalledSpeciality";
import { useMissedDoctor } from "../waitingRoom/useMissedDoctor";
import { refusalIn, useTriggerLoop, type CallRefusal } from "../waitingRoom/useTriggerLoop";
import { UNCONFIRMED_REFUND, useRefund } from "./useRefund";

const { INSTANT_CALL_CONNECTING_SCREEN, LEAVE_CALL_WITHOUT_DOC, SWITCH_TO_BOOKING } =
  ScreenViewCategories.INSTANT_DOCTOR;
const DEFAULT_LEAVE_SECONDS = 120;

/**
 * Turns true after the given seconds of unbroken waiting, 120 meaning a timer of 120,000 ms. A
 * change of either argument cancels the timer and starts the count again, but once true the result
 * stays true until unmount.
 */
function useHasWaited(seconds: number, isWaiting: boolean) {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    const timer = isWaiting ? setTimeout(() => setHasPassed(true), seconds * 1000) : undefined;
    return () => clearTimeout(timer);
  }, [seconds, isWaiting]);
  return hasPassed;
}

/** The wait of a user who has paid. It ends only with a doctor or with a refund, never with a passing failure. */
export function usePaidWait(screen: ScreenProps<"InstantConsultationSpeciality">) {
  const { connecting, selectedCategory, paymentQueueId } = screen.route.params;
  const user = useUser();
  const { calling, setCalling } = useCalledSpeciality(screen);
  // Mode and visibility change together on opening, while closing keeps the mode, so the sheet's
  // wording doesn't switch as it is hidden.
  const [sheet, setSheet] = useState<{ mode: RefundReason; visible: boolean }>({ mode: "leave", visible: false });
  const [refusal, setRefusal] = useState<CallRefusal>();
  const [isRefunded, setRefunded] = useState(false);
  // A missing, zero or non-numeric setting falls back to 120, while a numeric string such as "90"
  // gives 90.
  const leaveCallInterval = Number(user.leaveCallInterval) || DEFAULT_LEAVE_SECONDS;
  const showLeaveAndBookButtons = useHasWaited(leaveCallInterval, calling !== undefined);
  const closeSheet = () => setSheet((current) => ({ ...current, visible: false }));

  const missedDoctor = useMissedDoctor(() => setCalling(undefined), toastFailure);
  const refund = useRefund(screen.route.params, missedDoctor.run, (type) => {
    closeSheet();
    if (!type) return;
    // Set before the screen is replaced, so that the loop can't ask for a doctor on a call that
    // has just been refunded.
    setRefunded(true);
    ReplaceScreen(screen, "RefundSuccess", { type, selectedCategory });
  });

  // Once a doctor has accepted, there is nothing to come back to here.
  const leave = useEffectEvent(() => GoBack(screen));
  // Only a screen opened with connecting set leaves by itself when the call ends; otherwise it
  // stays and shows the banner.
  const isOver = connecting && !calling;
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);

  // Only the requests and the nudge stop here. The calling value stays set, so the connecting view
  // remains on screen and the wait can resume once the refusal is cleared or a failed refund ends.
  const asking = refund.busy || isRefunded || refusal ? undefined : calling;
  const nudge = useBusyNudge(asking, user.nudgeInterval);

  function showRefusal(refused: CallRefusal) {
    if (!refund.unconfirmed) return setRefusal(refused);
    // The call is no longer paid for, so its refund has most likely gone through.
    setRefusal(UNCONFIRMED_REFUND);
    // Runs the refund again for the same reason as before. The refusal set above stays hidden
    // while this is busy and appears if the attempt ends without success.
    refund.run(refund.unconfirmed);
  }

  function handleFailure(failure: unknown) {
    // A server error such as 503 is never read as a refusal, so the paid wait goes on after a
    // toast. A failure without a status counts as 0 and is still examined.
    const refused = (failureStatus(failure) ?? 0) < 500 ? refusalIn(failure) : undefined;
    if (refused) return missedDoctor.run(() => showRefusal(refused));
    if (!isOffline(failure)) HVBaseComponent.renderErrorToast(SOMETHING_WENT_WRONG);
  }

  useTriggerLoop(asking, handleFailure, (ask) => {
    // The last step of the checkout has noted them, unless that failed. They tell the doctor who accepts from an earlier one.
    if (paymentQueueId) void noteEarlierCalls(user, paymentQueueId);
    ask();
  });

  // Shared by the back key and the card's button, so back opens the sheet instead of dropping a
  // paid call; only the button logs a click besides the view.
  function offerToLeave() {
    connectingEvents.view(LEAVE_CALL_WITHOUT_DOC, WAITING_2_MIN);
    setSheet({ mode: "leave", visible: true });
  }
  useBackKey(offerToLeave, calling !== undefined);

  function handleKeepWaitingButtonPressed(source: string) {
    connectingEvents.click("Keep Waiting", source);
    logNudgeButton("Keep Waiting", calling);
    // Clearing the refusal is what lets the request loop start again.
    setRefusal(undefined);
    nudge.keepWaiting();
  }

  return {
    calling,
    card: {
      isBusy: nudge.isDue,
      refusal: refund.busy ? undefined : refusal,
      showInitialButtons: showLeaveAndBookButtons,
      leaveCallInterval,
      onLeaveCall() {
        connectingEvents.click("Leave Call", WAITING_2_MIN);
        offerToLeave();
      },
      onKeepWaiting() {
        connectingEvents.view(WAITING_2_MIN, INSTANT_CALL_CONNECTING_SCREEN);
        handleKeepWaitingButtonPressed(WAITING_1_MIN);
      },
      onBookSlot() {
        const source = showLeaveAndBookButtons ? WAITING_1_MIN : WAITING_2_MIN;
        connectingEvents.click("Book Time Slot", source);
        connectingEvents.view(SWITCH_TO_BOOKING, source);
        setSheet({ mode: "book", visible: true });
      },
    },
    sheet: {
      mode: sheet.mode,
      visible: sheet.visible && calling !== undefined,
      loading: refund.busy,
      onClose: closeSheet,
      onKeepWaiting() {
        handleKeepWaitingButtonPressed(WAITING_2_MIN);
        closeSheet();
      },
      onConfirm() {
        if (sheet.mode === "leave") connectingEvents.click("Leave Call", WAITING_2_MIN);
        else connectingEvents.click("Proceed to Booking", SWITCH_TO_BOOKING);
        // The sheet stays open with its loader until the refund's callback closes it.
        refund.run(sheet.mode);
      },
    },
  };
}
