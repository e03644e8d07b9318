/*
 * Draws a call button with a phone picture before its text. The caller supplies the fill, the text
 * style and the action.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { IC_WIGGLE_PHONE } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicDimensions } from "../tokens/ClassicDimensions";

type Props = {
  buttonText?: string;
  callButtonPressed: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * `textStyle` may be nested arrays or missing, so it is flattened before its colour is read. A
 * colour that is not a string leaves the phone untinted.
 */
export function CallNowAnimatedButton({ buttonText, callButtonPressed, buttonStyle, textStyle }: Props) {
  // The phone takes the label's colour, so that it shows on any fill.
  const color = StyleSheet.flatten(textStyle)?.color;

  // `||` makes an empty text fall back to "Call" for screen readers as well, though nothing is
  // then drawn beside the phone. `styles.box` comes after `buttonStyle`, so its row layout and
  // corner radius win over the caller's.
  return (
    <Touchable
      label={buttonText || "Call"}
      onPress={() => callButtonPressed()}
      pressedOpacity={1}
      style={[buttonStyle, styles.box]}
    >
      <Picture
        source={IC_WIGGLE_PHONE}
        size={20}
        tintColor={typeof color === "string" ? color : undefined}
        style={styles.phone}
      />
      <CustomFontTextView style={textStyle}>{buttonText}</CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: ClassicDimensions.border_radius,
  },
  phone: { marginRight: ClassicDimensions.medium },
});
