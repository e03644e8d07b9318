/*
 * Draws two labels as a radio group and marks the chosen one with a tinted background, a tick and
 * another text colour. It keeps no selection of its own: presses go out through `getValue`, and
 * the marks move once the caller passes a new `selectedIndex`.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from "react-native";

import { IC_SIGNUP_TICK } from "@/assets/imageAssets";
import { Picture, type PictureStyle } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";
import type { TwoWayChoice } from "./TwoWayChoice";

/**
 * These three only adjust the look. `imageStyle` and `textStyle` come after the built-in styles
 * and win over them, and `textStyle` applies to both labels, chosen or not.
 */
type Props<Value extends string> = TwoWayChoice<Value> & {
  selectedColor?: string | null;
  imageStyle?: PictureStyle;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Stands in when the caller gives no `selectedColor`. The last two hex digits are the alpha: 1A is
 * 26 of 255, about a tenth, so what lies behind shows through.
 */
const SELECTED_COLOR = "#0000661A";

/** Two labels, with a tick beside the chosen one. */
export function TwoSwitchModule<Value extends string>({
  values,
  selectedIndex,
  getValue,
  selectedColor,
  imageStyle,
  textStyle,
}: Props<Value>) {
  return (
    <View role="radiogroup" style={styles.row}>
      {values.map((value, position) => {
        // Null and undefined match no position, which leaves both options unmarked.
        const chosen = position === selectedIndex;
        // The tick is mounted only in the chosen option and by default adds 12 plus a margin of 8,
        // so that option is 20 wider and the centred row shifts a little when the choice moves.
        return (
          <Touchable
            key={value}
            role="radio"
            checked={chosen}
            onPress={() => getValue(value, position)}
            style={[styles.option, chosen && { backgroundColor: selectedColor || SELECTED_COLOR }]}
          >
            {chosen && <Picture source={IC_SIGNUP_TICK} size={12} style={[styles.tick, imageStyle]} />}
            <CustomFontTextView style={[styles.label, chosen && styles.chosenLabel, textStyle]}>
              {value}
            </CustomFontTextView>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 24, marginTop: 8 },
  option: {
    flexDirection: "row",
    alignItems: "center",
    padding: 8,
    borderRadius: 8,
    backgroundColor: ClassicColors.white,
  },
  tick: { marginEnd: 8 },
  label: { ...commonStyles.semiBoldStyle, color: ClassicColors.brown_grey },
  chosenLabel: { color: ClassicColors.app_blue },
});
