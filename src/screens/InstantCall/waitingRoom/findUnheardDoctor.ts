import { DeviceEventEmitter } from "react-native";

import { findUnanswered, noteRing } from "@/services/consultations/currentCall";
import { findRinging } from "@/services/consultations/ringing";
import { CALL_ACCEPTED, isCallRunning } from "@/services/consultations/videoCalls";
import { currentUser } from "@/state/store";
import { findEndOfQueue } from "@/widgets/instantCall/awaitedCall";
import { pause } from "@foundation/timing/pause";

import { leadToDoctor } from "./useMissedDoctor";

const CHECK_MS = 1000;

/**
 * What has become of a call for which nobody waits any more, as after a restart. Gives the step that tells the patient, and with
 * which the call is no longer awaited.
 */
export async function findUnheardDoctor() {
  const end = await findEndOfQueue(currentUser());
  if (!end) return undefined;
  // The patient may be about to answer that very doctor.
  while (await findRinging()) await pause(CHECK_MS);

  return async () => {
    if (isCallRunning()) return;
    await end.note();
    const { taken } = end;
    if (!taken || (await findUnanswered([taken.AppoId])).length === 0) return;
    // A waiting room that lies beneath ends, too.
    DeviceEventEmitter.emit(CALL_ACCEPTED, taken.AppoId);
    await noteRing({ appointment_id: taken.AppoId });
    leadToDoctor(taken);
  };
}
