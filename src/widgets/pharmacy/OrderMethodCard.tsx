/*
 * Draws a pressable card for one pharmacy option: an optional picture, the option's two texts and
 * a chevron. It keeps no state, and what a press does is left to `onPress`. The presence of `tint`
 * switches the whole look, from a bordered white card to a filled one with its own text colours.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { PharmacyOption } from "@/model/pharmacy";
import { Picture, type PictureSource } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  option: PharmacyOption;
  /**
   * Undefined leaves the picture out, and the texts take up its room.
   */
  picture: PictureSource;
  /**
   * Has no effect without a picture.
   */
  pictureSize?: number;
  /** Fills the card in place of its border. */
  tint?: string;
  onPress: () => void;
};

/** One of the ways to get medicines. */
export function OrderMethodCard({ option, picture, pictureSize = 40, tint, onPress }: Props) {
  // The border and the white fill sit together in `plain`, so a tinted card gets neither.
  return (
    <Touchable
      pressedScale={0.95}
      onPress={onPress}
      style={[styles.card, tint ? { backgroundColor: tint } : styles.plain]}
    >
      {picture !== undefined && <Picture source={picture} size={pictureSize} />}
      <View style={styles.texts}>
        <CustomFontTextView variant="title" style={tint !== undefined && styles.tintedTitle}>
          {option.bold_text}
        </CustomFontTextView>
        <CustomFontTextView variant="note" style={tint !== undefined && styles.tintedText}>
          {option.sub_text}
        </CustomFontTextView>
      </View>
      <ChevronRight size={20} color={ClassicColors.brown_grey} />
    </Touchable>
  );
}

/**
 * `flex: 1` on the texts makes them take the free width, which keeps the chevron at the right edge
 * and lets long texts wrap before it.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 16, padding: 20, borderRadius: 12 },
  plain: { borderWidth: 1, borderColor: ClassicColors.border_color, backgroundColor: ClassicColors.white },
  texts: { flex: 1, gap: 4 },
  tintedTitle: { color: ClassicColors.neutral_dark },
  tintedText: { fontSize: 15, color: ClassicColors.answer_grey },
});
