import { useEffect, useEffectEvent } from "react";
import { AppState } from "react-native";

import { isConnected } from "@platform/reachability";
import { onReconnected } from "@platform/reachability/onReconnected";

import { useScreenFocused } from "./useScreenFocused";

/** A shorter absence is a glance at another app, a file picker or the system's question about a permission. */
const ABSENCE_MS = 60_000;

function onComeback(listener: () => void) {
  let leftAt = Infinity;

  async function follow(state: string) {
    if (state !== "active") {
      leftAt = Math.min(leftAt, Date.now());
      return;
    }
    const wasAway = Date.now() - leftAt >= ABSENCE_MS;
    leftAt = Infinity;
    // Offline there is nothing to load, and the connection's return will be told.
    if (wasAway && (await isConnected())) listener();
  }

  const subscription = AppState.addEventListener("change", (state) => void follow(state));
  return () => subscription.remove();
}

/** Runs when the user comes back to the app after a while, or is online again, with this screen in view. */
export function useReturn(onReturn: () => void) {
  const focused = useScreenFocused();
  const returned = useEffectEvent(onReturn);

  useEffect(() => {
    if (!focused) return undefined;
    const stops = [onComeback(() => returned()), onReconnected(() => returned())];
    return () => stops.forEach((stop) => stop());
  }, [focused]);
}
