/*
 * Draws the placeholders that stand in for lab content while it loads. Bars are grouped into
 * lines, choices and cards, and each exported skeleton arranges these roughly like the content to
 * come. The bundle placeholder is the exception: it lays out its own bars and has no Skeleton
 * around it. Nothing here takes data or keeps state.
 */
import type { PropsWithChildren } from "react";
import { type DimensionValue, StyleSheet, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { outlined } from "@/components/layout/OutlinedCard";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { RADIUS, SPACING, labStyles } from "./labStyles";

const Bar = ({ width, height = 12 }: { width: DimensionValue; height?: number }) => (
  <SkeletonBlock width={width} height={height} />
);

const Card = ({ children }: PropsWithChildren) => <View style={[outlined.box, labStyles.stack]}>{children}</View>;

/**
 * `mark` is the side of a square, used for both width and height. Leaving out `mark` or `amount`
 * drops that block altogether, and the label's view takes the freed room.
 */
type LineProps = { mark?: number; label: DimensionValue; amount?: number };

/** A name, between an icon and an amount. */
function Line({ mark, label, amount }: LineProps) {
  // A percentage label is measured against the middle view, not the card, so "60%" comes out
  // shorter beside an amount than it would alone.
  return (
    <View style={outlined.row}>
      {mark !== undefined && <Bar width={mark} height={mark} />}
      <View style={labStyles.fill}>
        <Bar width={label} height={14} />
      </View>
      {amount !== undefined && <Bar width={amount} height={14} />}
    </View>
  );
}

/**
 * The option widths double as React keys, so they must differ within one Choice: [64, 96] works,
 * while [64, 64] would give two children the same key. Each option starts with a 20 by 20 block
 * whose radius of 10 makes it a circle, like a radio mark.
 */
function Choice({ heading, options }: { heading: DimensionValue; options: number[] }) {
  return (
    <>
      <Bar width={heading} height={14} />
      <View style={outlined.row}>
        {options.map((width) => (
          <View key={width} style={labStyles.inline}>
            <SkeletonBlock width={20} height={20} radius={10} />
            <Bar width={width} height={14} />
          </View>
        ))}
      </View>
    </>
  );
}

export function AvaiableLabTestSkeleton() {
  return (
    <Skeleton repeat={7} style={labStyles.stack}>
      <Card>
        <Line mark={20} label="55%" amount={56} />
      </Card>
    </Skeleton>
  );
}

/**
 * The widths decide how the bars wrap. 75%, 82% and 68% each fill a row, since no two neighbours
 * fit into 100%, and the four of 45% pair up, which makes five rows. Widths repeat, so the index
 * has to be the key; the list is fixed, so that index is stable.
 */
const BUNDLE_BARS = ["75%", "82%", "68%", "45%", "45%", "45%", "45%"] as const;

export function BundleListItemLoading() {
  return (
    <View style={styles.bundle}>
      {BUNDLE_BARS.map((width, index) => (
        <SkeletonBlock key={index} width={width} height={18} radius={9} color="rgba(0, 0, 102, .1)" />
      ))}
    </View>
  );
}

export function ConfirmLabTestSkeleton() {
  return (
    <Skeleton style={styles.column}>
      <Card>
        <Line mark={16} label="55%" />
        <Line label="70%" amount={56} />
        <Line label="60%" amount={56} />
      </Card>
      <Card>
        <Choice heading="50%" options={[64, 96]} />
        <Choice heading="40%" options={[56, 104]} />
      </Card>
      <Card>
        <Line label={120} amount={20} />
        <Bar width={48} />
        <Bar width={96} />
      </Card>
      <Card>
        <Bar width="60%" height={16} />
        <SkeletonBlock height={40} radius={RADIUS.card} />
        <Bar width="70%" />
      </Card>
    </Skeleton>
  );
}

/**
 * The Skeleton itself is the box here, as there is just one. `voucher` comes after `outlined.box`,
 * so its dashed line and colour win over whatever the box sets.
 */
export function DiscountCodeSkeleton() {
  return (
    <Skeleton style={[outlined.box, labStyles.voucher]}>
      <Bar width="80%" />
      <Bar width="55%" />
      <Bar width={140} height={24} />
    </Skeleton>
  );
}

export function LabBookSuccessSkeleton() {
  return (
    <Skeleton style={styles.column}>
      <Card>
        <Bar width="55%" height={16} />
        <Line mark={16} label={140} />
        <Line label="60%" amount={48} />
        <Line label="45%" amount={48} />
        <Divider />
        <Line label={96} amount={64} />
      </Card>
      <Card>
        <Line label="40%" amount={64} />
        <Line mark={20} label={110} amount={72} />
      </Card>
    </Skeleton>
  );
}

/**
 * The fixed height of `bundle` leaves 174 inside the padding (198 less twice 12). Five rows of 18
 * take 90 of it, and `space-around` spreads the other 84 around the rows, so another row of bars
 * would tighten the gaps rather than make the box grow.
 */
const styles = StyleSheet.create({
  column: { gap: SPACING.lg },
  bundle: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "space-around",
    columnGap: SPACING.sm,
    height: 198,
    padding: SPACING.md,
    borderRadius: 12,
    backgroundColor: ClassicColors.LIGHT_PURPLE_COLOR,
  },
});
