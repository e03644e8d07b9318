import { useReducer, useEffect, useState } from "react";

import type { RoomRef } from "@/services/consultations/videoCalls";

import { endVideoCallUtility } from "./endCall";
import { EMPTY_ROOM, roomAfter } from "./roomState";

/**
 * One call, from its screen's opening until it is ended. Meanwhile `handle` holds it, so that no other call rings and a
 * notification can end it. One that `isLost`, since what it needs could not be loaded, stands in no other's way.
 */
export function useCall(handle: RoomRef, isLost: boolean) {
  const [room, dispatch] = useReducer(roomAfter, EMPTY_ROOM);
  const [hasEnded, setEnded] = useState(false);

  useEffect(() => {
    if (hasEnded) return undefined;
    return holdCall(handle, () => setEnded(true));
  }, [handle, hasEnded]);
  useEffect(() => markLost(handle, isLost), [handle, isLost]);

  return { ...room, hasEnded, dispatch };
}

function markLost({ current }: RoomRef, isLost: boolean) {
  if (current) current.isLost = isLost;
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
