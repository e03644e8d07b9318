import { useState, useSyncExternalStore } from "react";
import { AppState } from "react-native";

import { useScreenFocused } from "./useScreenFocused";

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener("change", onChange);
  return () => subscription.remove();
}

const isInFront = () => AppState.currentState !== "background";

/** The value as it was when `frozen` began, else the latest. */
export function useFrozenWhile<Value>(latest: Value, frozen: boolean) {
  const [kept, setKept] = useState({ value: latest, frozen });
  if (kept.frozen !== frozen) setKept({ value: latest, frozen });
  return frozen ? kept.value : latest;
}

/**
 * The value as the user found it when they came to the screen, or as it was when it last might move things. Out of sight it
 * is the latest. What decides where things stand reads it, so that what is new pushes nothing along under a finger.
 */
export function useFrozenInView<Value>(latest: Value, mayMove = false) {
  const isFocused = useScreenFocused();
  const isInSight = useSyncExternalStore(subscribe, isInFront) && isFocused;
  return useFrozenWhile(latest, isInSight && !mayMove);
}
