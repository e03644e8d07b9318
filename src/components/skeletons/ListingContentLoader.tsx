/*
 * Draws placeholder cards for one of the layouts in `listingOutlines`. The type selects the card
 * height, margins and shapes; enough cards to cover the window are repeated, and `Canvas` places
 * each shape by its coordinates. The `Wallet` type gets an extra header above its cards.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Skeleton } from "@foundation/pulse/Skeleton";

import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { windowHeight, windowWidth } from "../tokens/windowMetrics";
import { listingOutlines, type Shape } from "./listingOutlines";
import { SkeletonBlock } from "./SkeletonBlock";

type Props = { type: keyof typeof listingOutlines; customStyle?: StyleProp<ViewStyle> };

/** The outline of a classic listing's cards, shown while its first page loads. */
export function ListingContentLoader({ type, customStyle }: Props) {
  const { cards, height, margins, shapes } = listingOutlines[type];
  // In a window 800 high, `Doctor` cards of 265 give 4 rather than 10, since ceil(800 / 265) is 4.
  // `Wallet` rows of 30 would give 27 but stop at 20. Card margins and padding are not counted, so
  // the cards may run past the foot, where the listing's `overflow` cuts them off.
  const cardsInView = Math.min(cards, Math.ceil(windowHeight / height));

  return (
    <Skeleton style={[styles.listing, customStyle]}>
      {type === "Wallet" && <WalletHeader />}
      {Array.from({ length: cardsInView }, (_, index) => (
        <View key={index} style={[styles.card, margins]}>
          <Canvas height={height} shapes={shapes} />
        </View>
      ))}
    </Skeleton>
  );
}

/**
 * Of the 140 in height, the balance takes 70 less its margin of -3 and the heading 40, so
 * `space-between` leaves a gap of 33.
 */
function WalletHeader() {
  return (
    <View style={styles.walletHeader}>
      <View style={styles.balance}>
        <Canvas height={60} shapes={[[10, 5, windowWidth - 20, 50]]} />
      </View>
      <View style={styles.heading}>
        <Canvas height={30} shapes={[[10, 10, windowWidth / 3 - 20, 20]]} />
      </View>
    </View>
  );
}

/**
 * The shapes are positioned absolutely and add no height, so the wrapper must set it. The key is
 * the top left corner, so two shapes on one canvas must not share it. A shape without a radius
 * gets 3.
 */
function Canvas({ height, shapes }: { height: number; shapes: readonly Shape[] }) {
  return (
    <View style={{ height }}>
      {shapes.map(([left, top, width, shapeHeight, radius = 3]) => (
        <SkeletonBlock
          key={`${left}:${top}`}
          width={width}
          height={shapeHeight}
          radius={radius}
          style={[styles.shape, { left, top }]}
        />
      ))}
    </View>
  );
}

/**
 * Read once when the module loads, as are the styles below.
 */
const { small, medium } = ClassicDimensions;
const { white, background_color, divider_color } = ClassicColors;

const styles = StyleSheet.create({
  listing: { flex: 1, overflow: "hidden", marginTop: small, backgroundColor: background_color },
  card: {
    marginBottom: small,
    paddingBottom: medium,
    borderWidth: 1,
    borderColor: divider_color,
    backgroundColor: white,
  },
  shape: { position: "absolute" },
  walletHeader: { height: 140, justifyContent: "space-between" },
  balance: { height: 70, marginTop: -3, justifyContent: "center", backgroundColor: white },
  heading: { height: 40, width: windowWidth / 3, marginLeft: 10, backgroundColor: white },
});
