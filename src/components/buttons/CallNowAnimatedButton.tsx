import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { IC_WIGGLE_PHONE } from "@/assets/imageAssets";

import { Picture } from "../pictures/Picture";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { Touchable } from "./Touchable";

type Props = {
  buttonText?: string;
  callButtonPressed: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function CallNowAnimatedButton({ buttonText, callButtonPressed, buttonStyle, textStyle }: Props) {
  return (
    <Touchable
      label={buttonText || "Call"}
      onPress={() => callButtonPressed()}
      pressedOpacity={1}
      style={[buttonStyle, styles.box]}
    >
      <Picture source={IC_WIGGLE_PHONE} size={20} style={styles.phone} />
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
