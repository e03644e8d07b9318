import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { isTextEnlarged } from "@foundation/text/enlarged";

import { CustomFontTextView } from "../text/CustomFontTextView";

type Props = {
  /** An empty entry leaves its place blank. */
  items: readonly string[];
  /** Two columns fill left to right, then down. Enlarged texts stand in one. */
  columns?: 1 | 2;
  /** Takes the place after the last entry. */
  trailing?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  /** Laid over `textStyle` for the bullet. */
  dotStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export function BulletList({ items, columns = 1, trailing, textStyle, dotStyle, style }: Props) {
  const cell = [styles.cell, columns === 2 && !isTextEnlarged() && styles.half];

  return (
    <View role="list" style={[styles.list, style]}>
      {items.map((item, index) => (
        <View key={index} role="listitem" style={cell}>
          {Boolean(item) && (
            <>
              <CustomFontTextView aria-hidden style={[textStyle, dotStyle]}>
                •
              </CustomFontTextView>
              <CustomFontTextView style={[styles.text, textStyle]}>{item}</CustomFontTextView>
            </>
          )}
        </View>
      ))}
      {trailing ? (
        <View role="listitem" style={cell}>
          {trailing}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: "row", flexWrap: "wrap", rowGap: 8 },
  cell: { flexDirection: "row", alignItems: "flex-start", gap: 6, width: "100%" },
  half: { width: "50%", paddingRight: 8 },
  text: { flex: 1 },
});
