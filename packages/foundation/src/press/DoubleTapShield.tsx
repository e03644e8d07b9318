import { type ReactNode, useEffect, useState } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";

import { createEmitter } from "@platform/emitter";
import { ignoreNextClick } from "@platform/scrolling/ignoreNextClick";

/** Longer than the pause within a double tap. */
const DOUBLE_TAP_MS = 500;
const FINGERTIP = 56;

interface Tap {
  x: number;
  y: number;
  /** When the finger came down, by a clock that only touches share. */
  at: number;
  /** When the app got round to it, which on a busy phone is later. */
  heardAt: number;
}

let lastTap: Tap | undefined;
let opener: Tap | undefined;
const openings = createEmitter<Tap>();

const restOf = ({ heardAt }: Tap) => heardAt + DOUBLE_TAP_MS - Date.now();

/** To be called by whatever comes up under the finger: the second half of a double tap does nothing there. */
export function shieldLastTap() {
  opener = lastTap;
  if (opener && restOf(opener) > 0) openings.emit(opener);
}

/** The press of a control that takes its own row out of a list, after which the next row's slides under the finger. */
export const removing = (remove: () => void) => () => {
  shieldLastTap();
  remove();
};

const isSecondHalf = (tap: Tap, first: Tap) =>
  tap.at - first.at < DOUBLE_TAP_MS && Math.hypot(tap.x - first.x, tap.y - first.y) < FINGERTIP / 2;

/** Gives a function that tells whether the last tap was the second half of a double tap that had begun by now. */
export function watchDoubleTap() {
  const first = lastTap;
  return () => first !== undefined && lastTap !== undefined && lastTap !== first && isSecondHalf(lastTap, first);
}

function takesOver({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) {
  const tap = { x: pageX, y: pageY, at: timestamp, heardAt: Date.now() };
  if (opener && isSecondHalf(tap, opener)) return true;
  lastTap = tap;
  return false;
}

/**
 * Keeps the second half of a double tap from falling through to what the first half has opened, however late it is heard
 * of. Each window needs one.
 */
export function DoubleTapShield({ children }: { children: ReactNode }) {
  const [tap, setTap] = useState<Tap>();

  useEffect(() => openings.subscribe(setTap), []);
  useEffect(() => {
    if (!tap) return undefined;
    const timer = setTimeout(() => setTap(undefined), restOf(tap));
    return () => clearTimeout(timer);
  }, [tap]);

  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={takesOver} onResponderRelease={ignoreNextClick}>
      {children}
      {/* For text fields, which take a touch without asking anybody. Android would flatten a plain view away. */}
      {tap && (
        <View collapsable={false} style={[styles.spot, { left: tap.x - FINGERTIP / 2, top: tap.y - FINGERTIP / 2 }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  spot: { position: "absolute", width: FINGERTIP, height: FINGERTIP },
});
