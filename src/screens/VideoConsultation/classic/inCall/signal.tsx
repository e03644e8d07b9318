/*
 * Turns a network level into coloured signal bars, and offers the tip shown beside them when the
 * network is poor.
 */
import { StyleSheet } from "react-native";

import { colorScheme } from "@/components/tokens/colorScheme";
import { overlays } from "@/components/tokens/overlays";

import { SignalBars } from "../../call/SignalBars";
import { callColors } from "../classicColors";
import { ToolTip } from "./ToolTip";

/**
 * One height for each bar, so `lit` in the grades can be at most 3.
 */
const BAR_HEIGHTS = [11, 14, 17];

/** The best first. */
const GRADES = [
  { from: 5, lit: 3, color: colorScheme.AppGreen },
  { from: 3, lit: 2, color: callColors.fairSignal },
  { from: 1, lit: 1, color: colorScheme.AppRed },
];

/**
 * The first grade that the strength reaches wins: 4 misses 5 but reaches 3, so two bars light up.
 * A strength of 0 reaches none and falls back to no lit bars in grey.
 */
export function SignalStrength({ strength }: { strength: number }) {
  const { lit = 0, color = callColors.noSignal } = GRADES.find(({ from }) => strength >= from) ?? {};
  return (
    <SignalBars
      heights={BAR_HEIGHTS}
      width={4}
      lit={lit}
      color={color}
      dimColor={callColors.noSignal}
      style={styles.badge}
    />
  );
}

export function SignalToolTip() {
  return (
    <ToolTip points="right" style={styles.tip}>
      {"Please move to an area\n with better network"}
    </ToolTip>
  );
}

const styles = StyleSheet.create({
  badge: { width: 42, height: 42, boxShadow: overlays.barShadow },
  tip: { flexShrink: 1 },
});
