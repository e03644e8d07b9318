import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { ClassicColors } from "../tokens/ClassicColors";
import { colorScheme } from "../tokens/colorScheme";
import { commonStyles } from "../tokens/commonStyles";
import { windowWidth } from "../tokens/windowMetrics";
import { Button, type ButtonProps } from "./Button";

type Props = {
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows a spinner in place of the label. Presses still count unless `disabled`. */
  loading?: boolean;
  commits?: ButtonProps["commits"];
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The wide navy button of the pharmacy, claim and health-plan forms. */
export function Pressable({ text, style, textStyle, ...props }: Props) {
  return (
    <Button
      {...props}
      loaderSize={22}
      pressedOpacity={0.8}
      style={[styles.box, props.disabled && styles.disabled, style]}
      textStyle={[styles.label, textStyle]}
    >
      {text}
    </Button>
  );
}

const styles = StyleSheet.create({
  box: { width: windowWidth - 32, height: 50, borderRadius: 8, backgroundColor: colorScheme.AppBlue },
  disabled: { backgroundColor: ClassicColors.app_gray },
  label: { ...commonStyles.semiBoldStyle, fontSize: 16 },
});
