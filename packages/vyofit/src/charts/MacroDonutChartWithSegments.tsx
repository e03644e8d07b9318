/*
 * Draws the shares of the macros as coloured segments on a grey ring, around a calorie figure.
 * `donutPieces` places the segments, and one shared `sweep` from 0 to 1 slides them all in
 * together. The figure counts up on a shared value of its own, with the same duration and easing.
 */
import { type ComponentProps, useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import {
  useAnimatedReaction,
  useDerivedValue,
  Easing,
  type SharedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { useAnimation } from "@foundation/motion/useAnimation";

import { type ServerNumber, formatKcal, formatPercent, leadingNumber } from "../shared-core/format/numbers";
import { background, content } from "../shared-core/tokens/FitColors";
import { Caption, FitText } from "../shared-core/ui/FitText";
import { LEGEND_COLORS, MACROS, type MacroShares, donutPieces } from "./macros";
import { Arc, Ring, type RingShape, circumferenceOf } from "./Ring";

const SWEEP = { duration: 1000, easing: Easing.out(Easing.quad) };
/**
 * Round caps would paint a visible dot even for a segment of almost no length, so shorter ones are
 * left out.
 */
const SHORTEST_ARC = 0.1;

const sweepIn = () => withTiming(1, SWEEP);
const inPlace = () => 1;

type Props = RingShape & {
  progress: MacroShares;
  /** In kilocalories. */
  value: ServerNumber;
  gapSize: number;
  kcalLabel?: string;
  /** Slides the segments in, and counts the number up. */
  animate?: boolean;
  ruled?: boolean;
};

export function MacroDonutChartWithSegments({
  progress,
  value,
  gapSize,
  kcalLabel = "kcal",
  animate = true,
  ruled = true,
  ...shape
}: Props) {
  // Rounded once here, so that the screen reader's label and the counted figure end on the same
  // whole number.
  const kcal = Math.round(leadingNumber(value));
  const sweep = useAnimation(animate ? 0 : 1, animate ? sweepIn : inPlace);
  // The gaps are taken off the ring before the shares are applied. A circumference of 383.27 with
  // three gaps of 14 leaves 341.27, of which 40 percent is about 137.
  const pieces = donutPieces(progress, circumferenceOf(shape), gapSize);
  // Names all three macros, even those that have no segment.
  const shares = MACROS.map((macro) => `${macro} ${formatPercent(progress[macro])}`);

  return (
    <Ring
      from={3}
      size={shape.size}
      label={[`${formatKcal(kcal)} ${kcalLabel}`, ...shares].join(", ")}
      arcs={
        <>
          {pieces.map(({ macro = "rest", ...span }) => (
            <Arc key={macro} shape={shape} color={background.primary.quaternary} {...span} />
          ))}
          {pieces.map(
            ({ macro, ...span }) =>
              macro &&
              span.length >= SHORTEST_ARC && (
                <Segment key={macro} shape={shape} color={LEGEND_COLORS[macro]} sweep={sweep} {...span} />
              ),
          )}
        </>
      }
    >
      <FitText variant="h1Bold" color={content.gray.emphasis} style={ruled && styles.ruled}>
        {animate ? <CountUp to={kcal} /> : kcal.toLocaleString()}
      </FitText>
      <Caption color={ruled ? content.gray.tertiary : content.gray.emphasis}>{kcalLabel}</Caption>
    </Ring>
  );
}

/**
 * `Arc` can do without a length, but a segment needs one to work out its lag.
 */
type SegmentProps = ComponentProps<typeof Arc> & { length: number; sweep: SharedValue<number> };

function Segment({ sweep, length, ...arc }: SegmentProps) {
  // At a sweep of 0 the segment ends where it should begin; at 0.25, one of length 100 is still 75
  // short of its place.
  const lag = useDerivedValue(() => length * (1 - sweep.get()));
  return <Arc {...arc} length={length} lag={lag} />;
}

/**
 * Keeps the running number in its own state, so that each step renders this text again and not the
 * whole ring. The ring's label states the final figure from the start.
 */
function CountUp({ to }: { to: number }) {
  const count = useSharedValue(0);
  const [shown, setShown] = useState(0);

  // A new target counts on from the number reached, not from 0 again.
  useEffect(() => count.set(withTiming(to, SWEEP)), [count, to]);
  // The animated value changes on the UI thread, so the React state has to be set through
  // `scheduleOnRN`.
  useAnimatedReaction(
    () => Math.round(count.get()),
    (reached) => scheduleOnRN(setShown, reached),
  );

  return shown.toLocaleString();
}

const styles = StyleSheet.create({
  ruled: { marginBottom: 4, paddingBottom: 2, borderBottomWidth: 1, borderColor: content.gray.tertiary },
});
