/*
 * Stacks a picture, a text and an optional second text, centred across the page. The column starts
 * 50 below what stands above it and does not stretch to fill the screen; `containerStyle` is
 * applied last and can change both.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { Picture, type PictureSource } from "@foundation/pictures/Picture";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";

type Props = {
  img: PictureSource;
  size?: number;
  text: string;
  /**
   * An empty string counts as none: `Boolean` turns it into false, so that it does not land as
   * bare text in the `View`.
   */
  subText?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The empty state of a list or a search. */
export function NoResultFoundComponent({ img, size = 150, text, subText, containerStyle }: Props) {
  return (
    <View style={[styles.column, containerStyle]}>
      <Picture source={img} size={size} />
      <CustomFontTextView style={styles.text}>{text}</CustomFontTextView>
      {Boolean(subText) && <CustomFontTextView style={styles.subText}>{subText}</CustomFontTextView>}
    </View>
  );
}

/**
 * The side margins keep long lines off the edges.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center", marginTop: 50 },
  text: {
    marginTop: 10,
    marginHorizontal: 20,
    fontSize: ClassicDimensions.large_font_size,
    textAlign: "center",
    color: ClassicColors.title_color,
  },
  subText: { marginTop: 4, marginHorizontal: 20, textAlign: "center", color: ClassicColors.subtitle_color },
});
