import { useEffect, useEffectEvent } from "react";
import { DeviceEventEmitter } from "react-native";

import { isOffline, isSessionOver } from "@/api/core/failures";
import { findAnswer } from "@/services/consultations/currentCall";
import { findRinging, RING_MS } from "@/services/consultations/ringing";
import { CALL_ACCEPTED, INSTANT_CALL_TAKEN, isCallRunning } from "@/services/consultations/videoCalls";
import { currentUser } from "@/state/store";
import { findTakenCall, forgetAwaitedCall } from "@/widgets/instantCall/awaitedCall";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnOutdated } from "@foundation/screen/useOnOutdated";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";
import { useLater } from "@foundation/timing/useLater";

import { leadToDoctor } from "./useMissedDoctor";

const LOOK_AGAIN_MS = 5000;

async function findDoctor() {
  const taken = await findTakenCall(currentUser());
  if (!taken) return undefined;
  const isAnswered = (await findAnswer(taken.id)) !== undefined;
  // The patient may be about to answer that very doctor, or the screen lies over another one's call.
  const isBusy = !isAnswered && (isCallRunning() || (await findRinging()) !== undefined);
  return { taken, isAnswered, isBusy };
}

/** Leads to the doctor who has accepted a call for which nobody waits any more, as after a restart or a missed ring. */
export function UnheardDoctor() {
  const lookAgain = useLater(LOOK_AGAIN_MS);
  const afterRing = useLater(RING_MS.instant);
  const { reload } = useLoad(findDoctor, [], {
    enabled: useScreenFocused(),
    onSuccess(found) {
      if (!found) return;
      const { taken, isAnswered, isBusy } = found;
      if (isBusy) return lookAgain(reload);
      void forgetAwaitedCall();
      if (isAnswered) return;
      // A waiting room that lies beneath ends, too.
      DeviceEventEmitter.emit(CALL_ACCEPTED, taken.id);
      leadToDoctor(taken);
    },
    onError(failure) {
      // The connection's return and the log-in bring another look.
      if (!isOffline(failure) && !isSessionOver(failure)) lookAgain(reload);
    },
  });
  useOnOutdated(reload);

  const handleRing = useEffectEvent(() => afterRing(reload));
  useEffect(() => {
    const listener = DeviceEventEmitter.addListener(INSTANT_CALL_TAKEN, handleRing);
    return () => listener.remove();
  }, []);
  return null;
}
