/*
 * Draws a refresh disc over its children that follows a downward drag. `watchDrags` reports the
 * movement, which is damped into `pull`; the end of the drag clears `pull` and may call
 * `onRefresh`. While `refreshing` is true, the disc rests at the trigger height whatever the pull.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { watchDrags } from "./drags.web";
import type { PullControlProps } from "./types";

const DISC = 40;
const TRIGGER = 64;
const MAX_PULL = 96;

/**
 * Halves the finger's travel and keeps it between 0 and 96: a drag of 128 gives 64, just enough to
 * refresh, and past 192 the disc stays put.
 */
const resisted = (distance: number) => Math.min(Math.max(distance / 2, 0), MAX_PULL);

/** Whether nothing between the pointer and the frame is scrolled down. */
function isAtTop(target: Element | null, frame: Element): boolean {
  return !target || target === frame || (target.scrollTop <= 0 && isAtTop(target.parentElement, frame));
}

/** Android's pull to refresh, by finger or mouse. */
export function PullControl({ refreshing, onRefresh, color, offset = 0, children }: PullControlProps) {
  const frame = useRef<View>(null);
  const [pull, setPull] = useState(0);
  // An effect event, because the listeners are attached once, on mount, and must still see the
  // latest `refreshing` and `onRefresh`.
  const release = useEffectEvent((distance: number) => {
    if (resisted(distance) >= TRIGGER && !refreshing) onRefresh();
  });

  useEffect(() => {
    const node: unknown = frame.current;
    if (!(node instanceof HTMLElement)) return;
    return watchDrags(node, {
      claims: ({ dx, dy, target }) => dy > Math.abs(dx) && isAtTop(target, node),
      onMove: ({ dy }) => setPull(resisted(dy)),
      onEnd({ dy }, cancelled) {
        setPull(0);
        if (!cancelled) release(dy);
      },
    });
  }, []);

  // At 0 the disc is not rendered; at 64 its top edge sits 24 below `offset`.
  const drop = refreshing ? TRIGGER : pull;
  return (
    <View ref={frame} style={styles.frame}>
      {children}
      {drop > 0 && (
        <View style={[styles.disc, { top: offset + drop - DISC, opacity: drop < TRIGGER ? drop / MAX_PULL : 1 }]}>
          <ActivityIndicator aria-label="Refreshing" color={color} animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: "hidden" },
  disc: {
    position: "absolute",
    alignSelf: "center",
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    justifyContent: "center",
    backgroundColor: "white",
    boxShadow: "0 1px 5px rgba(0, 0, 0, 0.3)",
    pointerEvents: "none",
  },
});
