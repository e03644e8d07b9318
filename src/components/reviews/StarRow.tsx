/*
 * Draws a row of stars for a rating, and turns them into a radio group when the caller passes
 * `onStarPress`. Both forms share the same bounded rating and the same star elements. The rating
 * itself stays with the caller, so a press changes nothing here until a new `filled` arrives.
 */
import { StyleSheet, View } from "react-native";

import { IC_STAR_FILLED, IC_STAR_OUTLINE } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  count?: number;
  size?: number;
  /** The rating. A fraction fills that much of its star. */
  filled?: number | string;
  gap?: number;
  /** Tells a screen reader what is being rated. */
  label?: string;
  /** Makes the stars pressable; they count from 1. */
  onStarPress?: (stars: number) => void;
};

/**
 * `fraction` may lie outside 0 to 1. At 0 or below only the outline shows; above 1 it counts as 1.
 * At 0.5 and size 16 the filled star is clipped to a width of 8.
 */
function Star({ size, fraction }: { size: number; fraction: number }) {
  return (
    <View>
      <Picture source={IC_STAR_OUTLINE} size={size} />
      {fraction > 0 && (
        <View style={[styles.clip, { width: Math.min(fraction, 1) * size }]}>
          <Picture source={IC_STAR_FILLED} size={size} />
        </View>
      )}
    </View>
  );
}

/** Shows a rating, or takes one. */
export function StarRow({ count = 5, size = 16, filled = 0, gap = 4, label = "Rating", onStarPress }: Props) {
  // Text that is no number becomes 0, negatives rise to 0, and 7 of 5 stars becomes 5.
  const rating = Math.min(Math.max(Number(filled) || 0, 0), count);
  // A rating of 3.5 hands out 3.5, 2.5, 1.5, 0.5 and -0.5: three full stars, a half and an empty
  // one.
  const stars = Array.from({ length: count }, (_, index) => <Star key={index} size={size} fraction={rating - index} />);

  // Without a handler the row is one image to a screen reader, so the rating is read once instead
  // of star by star.
  if (!onStarPress) {
    return (
      <View accessible role="img" aria-label={`${rating} out of ${count} stars`} style={[styles.row, { gap }]}>
        {stars}
      </View>
    );
  }
  // A star is checked only on an exact match, so a rating of 3.5 checks none.
  return (
    <View role="radiogroup" aria-label={label} style={[styles.row, { gap }]}>
      {stars.map((star, index) => (
        <Touchable
          key={index}
          role="radio"
          label={index === 0 ? "1 star" : `${index + 1} stars`}
          checked={rating === index + 1}
          onPress={() => onStarPress(index + 1)}
        >
          {star}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  clip: { position: "absolute", overflow: "hidden" },
});
