import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { Touchable } from "@foundation/press/Touchable";

import { insuredText } from "./insuredText";

type Props = {
  title: string;
  onPress: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function HomeCardButton({ title, onPress, buttonStyle, textStyle }: Props) {
  return (
    <Touchable onPress={onPress} style={[styles.button, buttonStyle]}>
      <CustomFontTextView style={[insuredText.bodyStrong, styles.title, textStyle]}>{title}</CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 44,
    marginTop: 16,
    borderRadius: 8,
    backgroundColor: colorScheme.AppLightGray,
  },
  title: { color: colorScheme.AppBlue },
});
