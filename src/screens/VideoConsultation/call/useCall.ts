import { useReducer, useEffect, useState } from "react";

import type { ServerId } from "@/model/flags";
import { stopRinging } from "@/services/consultations/ringing";
import type { CallState, RoomRef } from "@/services/consultations/videoCalls";
import { log } from "@platform/log";

import { endVideoCallUtility } from "./endCall";
import { EMPTY_ROOM, roomAfter } from "./roomState";

type Details = { loading: boolean; error: unknown; data: unknown };

/**
 * One call, from its screen's opening until it is ended. Meanwhile `handle` holds it, so that no other call rings and a
 * notification can end it. One whose `details` could not be loaded, also when it is tried again, stands in no other's way.
 */
export function useCall(handle: RoomRef, appointmentId: ServerId | undefined, details: Details) {
  const [room, dispatch] = useReducer(roomAfter, EMPTY_ROOM);
  const [hasEnded, setEnded] = useState(false);

  useEffect(() => {
    if (hasEnded) return undefined;
    return holdCall(handle, () => setEnded(true));
  }, [handle, hasEnded]);

  const isLost = !details.loading && (details.error !== undefined || !details.data);
  useEffect(() => describeCall(handle, { appointmentId, isLost }), [handle, appointmentId, isLost]);
  // The patient may have joined past a ringing notification, and would hear it over the doctor.
  useEffect(() => void stopRinging().catch(log.warn), []);

  return { ...room, hasFailed: room.hasFailed || isLost, hasEnded, dispatch };
}

function describeCall({ current }: RoomRef, state: CallState) {
  if (current) Object.assign(current, state);
}

function holdCall(handle: RoomRef, disconnect: () => void) {
  const call = { disconnect };
  handle.current = call;
  return () => {
    // The screen of the next call may have opened already.
    if (handle.current !== call) return;
    handle.current = null;
    void endVideoCallUtility(handle);
  };
}

export type Call = ReturnType<typeof useCall>;
