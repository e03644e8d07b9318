import { type ReactNode, useEffect, useState } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";

import { createEmitter } from "@platform/emitter";

/** Longer than the pause within a double tap. */
const DOUBLE_TAP_MS = 500;
const FINGERTIP = 56;

interface Tap {
  x: number;
  y: number;
  at: number;
}

let lastTap: Tap | undefined;
const openings = createEmitter<Tap>();

const restOf = ({ at }: Tap) => at + DOUBLE_TAP_MS - Date.now();

/** To be called by whatever opens under the finger: the spot that was tapped last is deaf for a moment. */
export function shieldLastTap() {
  if (lastTap && restOf(lastTap) > 0) openings.emit(lastTap);
}

function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  lastTap = { x: pageX, y: pageY, at: Date.now() };
  return false;
}

/** Sees every touch of what it holds, and leaves it alone. Each window needs one. */
export function TapWatch({ children }: { children: ReactNode }) {
  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={noteTap}>
      {children}
    </View>
  );
}

/** Keeps the second half of a double tap from falling through to the screen that the first half opened. */
export function DoubleTapShield() {
  const [tap, setTap] = useState<Tap>();

  useEffect(() => openings.subscribe(setTap), []);
  useEffect(() => {
    if (!tap) return undefined;
    const timer = setTimeout(() => setTap(undefined), restOf(tap));
    return () => clearTimeout(timer);
  }, [tap]);

  if (!tap) return null;
  // Android would flatten a plain view away, and let the touch through.
  return (
    <View collapsable={false} style={[styles.shield, { left: tap.x - FINGERTIP / 2, top: tap.y - FINGERTIP / 2 }]} />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shield: { position: "absolute", width: FINGERTIP, height: FINGERTIP },
});
