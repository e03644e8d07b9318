import { useEffect, useEffectEvent, useRef } from "react";
import { AppState } from "react-native";

import { isConnected } from "@platform/reachability";
import { onReconnected } from "@platform/reachability/onReconnected";

import { useToday } from "../timing/useToday";
import { useScreenFocused } from "./useScreenFocused";

/** A shorter absence is a glance at another app, a file picker or the system's question about a permission. */
const ABSENCE_MS = 60_000;

function onComeback(listener: () => void) {
  let leftAt = Infinity;
  const subscription = AppState.addEventListener("change", (state) => {
    if (state === "active") {
      if (Date.now() - leftAt >= ABSENCE_MS) listener();
      leftAt = Infinity;
    } else {
      leftAt = Math.min(leftAt, Date.now());
    }
  });
  return () => subscription.remove();
}

/**
 * Runs when what a screen shows may have grown old while it stayed in view: the user is back in the app after a while, is
 * online again, or a new day has begun. A screen that was covered then hears of the new day on the way back.
 */
export function useOnOutdated(onOutdated: () => void) {
  const focused = useScreenFocused();
  const today = useToday();
  const shownOn = useRef(today);
  const outdated = useEffectEvent(onOutdated);
  const outdatedUnlessOffline = useEffectEvent(async () => {
    // Offline there is nothing to load, and the connection's return will be told.
    if (await isConnected()) onOutdated();
  });

  useEffect(() => {
    if (!focused) return undefined;
    const stops = [onComeback(() => void outdatedUnlessOffline()), onReconnected(() => outdated())];
    return () => stops.forEach((stop) => stop());
  }, [focused]);

  useEffect(() => {
    if (!focused || shownOn.current === today) return;
    shownOn.current = today;
    void outdatedUnlessOffline();
  }, [focused, today]);
}
