/*
 * Keeps toasts clear of what stands at the window's foot. Each bar measures itself and, while its
 * screen is focused, keeps its height in a shared store under its own id. The lift hook takes the
 * tallest of these and adds the system bar and the keyboard.
 */
import { use, useEffect, useId, useState } from "react";
import { Keyboard, View, type ViewProps } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { create } from "zustand";

import { useScreenFocused } from "../screen/useScreenFocused";

const GAP = 12;

const useZoneHeights = create<ReadonlyMap<string, number>>(() => new Map());

function changeZones(change: (zones: Map<string, number>) => void) {
  // A fresh map, since the store tells its readers only of a new reference; `true` replaces the
  // state, as a merge would not yield a Map.
  const zones = new Map(useZoneHeights.getState());
  change(zones);
  useZoneHeights.setState(zones, true);
}

/** A bar at the foot of a screen or sheet, which toasts must not cover. */
export function ToastFreeZone(props: Omit<ViewProps, "onLayout">) {
  const id = useId();
  const focused = useScreenFocused();
  const [height, setHeight] = useState(0);

  useEffect(() => {
    if (!focused) return undefined;
    changeZones((zones) => zones.set(id, height));
    return () => changeZones((zones) => zones.delete(id));
  }, [id, focused, height]);

  return <View {...props} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} />;
}

function useKeyboardHeight() {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) => setHeight(endCoordinates.height));
    const hidden = Keyboard.addListener("keyboardDidHide", () => setHeight(0));
    return () => [shown, hidden].forEach((subscription) => subscription.remove());
  }, []);

  return height;
}

/** How far above the window's lower edge toasts belong: clear of the system bar, the keyboard and every zone. */
export function useToastLift(least: number) {
  // The 0 covers an empty map, for which Math.max would give -Infinity.
  const tallestZone = useZoneHeights((zones) => Math.max(0, ...zones.values()));
  const systemBar = use(SafeAreaInsetsContext)?.bottom ?? 0;
  // With `least` 16, a zone of 80 adds max(16, 92) = 92, and no zone adds 16.
  return systemBar + useKeyboardHeight() + Math.max(least, tallestZone + GAP);
}
