import { useEffect, useEffectEvent } from "react";
import { DeviceEventEmitter } from "react-native";

import { isOffline, isSessionOver } from "@/api/core/failures";
import { findUnanswered } from "@/services/consultations/currentCall";
import { findRinging, RING_MS } from "@/services/consultations/ringing";
import { CALL_ACCEPTED, INSTANT_CALL_TAKEN, isCallRunning } from "@/services/consultations/videoCalls";
import { currentUser } from "@/state/store";
import { findNewDoctors } from "@/widgets/instantCall/awaitedCall";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnOutdated } from "@foundation/screen/useOnOutdated";
import { pause } from "@foundation/timing/pause";
import { useLater } from "@foundation/timing/useLater";

import { leadToDoctor } from "./useMissedDoctor";

const CHECK_MS = 1000;
const LOOK_AGAIN_MS = 5000;

async function findUnheard() {
  const found = await findNewDoctors(currentUser());
  if (!found) return undefined;
  // The patient may be about to answer that very doctor.
  while (await findRinging()) await pause(CHECK_MS);
  const unanswered = await findUnanswered(found.taken.map(({ id }) => id));
  return { ...found, unheard: found.taken.filter(({ id }) => unanswered.includes(id)) };
}

function tell(found: Awaited<ReturnType<typeof findUnheard>>) {
  if (!found) return;
  const [doctorsCall, ...others] = found.unheard;
  // Of the others, the patient hears when they come back.
  if (others.length === 0) void found.end?.();
  if (!doctorsCall) return;
  // A waiting room that lies beneath ends, too.
  DeviceEventEmitter.emit(CALL_ACCEPTED, doctorsCall.id);
  leadToDoctor(doctorsCall.id, doctorsCall.isOver);
}

/** On Home, looks for the doctor who has accepted a call for which nobody waits any more, as after a restart. */
export function UnheardDoctor() {
  const lookAgain = useLater(LOOK_AGAIN_MS);
  const afterRing = useLater(RING_MS.instant);
  const { reload } = useLoad(findUnheard, [], {
    onSuccess(found) {
      // Home can lie over another doctor's call, after which this one is told of.
      if (found && found.unheard.length > 0 && isCallRunning()) lookAgain(reload);
      else tell(found);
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
