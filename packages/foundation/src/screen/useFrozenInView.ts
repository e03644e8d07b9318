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
 * For what decides where things stand, so that nothing moves under a finger: the value as it was when the user came to the
 * screen. It follows `latest` only while the screen is out of sight, or while things `mayMove`.
 */
export function useFrozenInView<Value>(latest: Value, mayMove = false) {
  const isFocused = useScreenFocused();
  const isInSight = useSyncExternalStore(subscribe, isInFront) && isFocused;
  return useFrozenWhile(latest, isInSight && !mayMove);
}
