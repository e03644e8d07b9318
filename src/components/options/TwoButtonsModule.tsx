/*
 * Draws two values side by side as a radio group shaped like a pill. The selection stays with the
 * caller: a press reports the value and its position through `getValue`, and the look changes when
 * a new `selectedIndex` comes back. Each half combines shared styles, those of its side and the
 * caller's overrides.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import type { TwoWayChoice } from "./TwoWayChoice";

/**
 * The caller's styles are applied last in each list, so they override the built-in look, including
 * the corner radii and the middle edge.
 */
type Props<Value extends string> = TwoWayChoice<Value> & {
  mainContainerStyle?: StyleProp<ViewStyle>;
  firstButtonStyle?: StyleProp<ViewStyle>;
  secondButtonStyle?: StyleProp<ViewStyle>;
  firstButtonTextStyle?: StyleProp<TextStyle>;
  secondButtonTextStyle?: StyleProp<TextStyle>;
};

/** The two halves of a pill. The chosen half draws the edge between them. */
export function TwoButtonsModule<Value extends string>({ values, selectedIndex, getValue, ...look }: Props<Value>) {
  return (
    <View role="radiogroup" style={[styles.row, look.mainContainerStyle]}>
      {values.map((value, position) => {
        // A missing or null `selectedIndex` equals no position, so neither half is checked.
        const chosen = position === selectedIndex;
        // With `selectedIndex` 0 the first half has a right border of 1 and the second a left
        // border of 0, so a single line in the chosen colour separates them. Two borders would
        // double the line. With no selection both are 0 and nothing is drawn between the halves.
        const middleEdge = chosen ? 1 : 0;
        // Position 0 rounds the left corners; any other position takes the second look.
        const half =
          position === 0
            ? {
                box: [styles.first, { borderRightWidth: middleEdge }, look.firstButtonStyle],
                text: look.firstButtonTextStyle,
              }
            : {
                box: [styles.second, { borderLeftWidth: middleEdge }, look.secondButtonStyle],
                text: look.secondButtonTextStyle,
              };
        // The value is the key as well as the visible label, so the two values must differ.
        return (
          <Touchable
            key={value}
            role="radio"
            checked={chosen}
            onPress={() => getValue(value, position)}
            style={[styles.half, chosen && styles.chosen, half.box]}
          >
            <CustomFontTextView style={[styles.label, chosen && styles.chosenLabel, half.text]}>
              {value}
            </CustomFontTextView>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The radius of 20 is half the minimum height of 40, which makes the outer ends fully round at
 * that height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", marginTop: ClassicDimensions.small },
  half: {
    width: "46%",
    minHeight: 40,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: ClassicColors.subtitle_color,
    backgroundColor: ClassicColors.disabled_color,
  },
  first: { borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
  second: { borderTopRightRadius: 20, borderBottomRightRadius: 20 },
  chosen: { borderColor: ClassicColors.app_blue, backgroundColor: ClassicColors.white },
  label: { color: ClassicColors.subtitle_color },
  chosenLabel: { color: ClassicColors.app_blue },
});
