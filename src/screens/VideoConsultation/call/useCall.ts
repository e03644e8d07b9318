import { useReducer, useEffect, useState } from "react";
import { AppState } from "react-native";

import type { ServerId } from "@/model/flags";
import { stopRinging } from "@/services/consultations/ringing";
import { type CallState, isCallRunning, type RoomRef } from "@/services/consultations/videoCalls";
import { log } from "@platform/log";

import { endVideoCallUtility } from "./endCall";
import { EMPTY_ROOM, roomAfter } from "./roomState";

type Details = { loading: boolean; error: unknown; data: unknown };

/**
 * One call, from its screen's opening until it is ended. Meanwhile `handle` holds it, so that no other call rings and a
 * notification can end it. One whose `details` could not be loaded keeps no other from ringing.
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
  useEffect(endRingingInFront, []);

  return { ...room, hasFailed: room.hasFailed || isLost, hasEnded, dispatch };
}

/** A patient who joins or comes back past a ringing notification would hear it over the doctor. */
function endRingingInFront() {
  const end = () => void stopRinging().catch(log.warn);
  end();
  const returns = AppState.addEventListener("change", (state) => {
    // Otherwise it may be the window of a ringing call that has come to the front.
    if (state === "active" && isCallRunning()) end();
  });
  return () => returns.remove();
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
