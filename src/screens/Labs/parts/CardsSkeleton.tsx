/*
 * Describes one placeholder card and leaves its repetition to the skeleton, so all cards look
 * alike.
 */
import { type DimensionValue, type StyleProp, View, type ViewStyle } from "react-native";

import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { outlined } from "@/widgets/checkout/OutlinedCard";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { labStyles } from "./labStyles";

type Props = { cards: number; bars: readonly DimensionValue[]; style?: StyleProp<ViewStyle> };

/** Outlined cards that are still loading, each with bars of the given widths. */
export function CardsSkeleton({ cards, bars, style }: Props) {
  // The index serves as key because two bars may share a width, and the list has no state or order
  // to keep. The caller's style comes last and so overrides the stack's.
  return (
    <Skeleton repeat={cards} style={[labStyles.stack, style]}>
      <View style={[outlined.box, outlined.card]}>
        {bars.map((width, index) => (
          <SkeletonBlock key={index} width={width} height={14} />
        ))}
      </View>
    </Skeleton>
  );
}
