import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";

import { DrawableButton } from "@/components/buttons/DrawableButton";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";

import { classicText } from "../classicText";

const { app_blue, app_orange, white } = ClassicColors;

const LOOKS = {
  orange: { fill: app_orange, edge: app_orange, ink: white },
  blue: { fill: app_blue, edge: app_blue, ink: white },
  outlined: { fill: white, edge: app_blue, ink: app_blue },
};

export type ButtonLook = keyof typeof LOOKS;

type Props = {
  label: string;
  look: ButtonLook;
  onPress: () => void;
  icon?: number;
  loading?: boolean;
  /** 35 high instead of 43. */
  low?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function CardButton({ label, look, icon, low, style, ...button }: Props) {
  const { fill, edge, ink } = LOOKS[look];

  return (
    <DrawableButton
      {...button}
      img={icon}
      imgStyle={{ tintColor: ink }}
      loadingStyle={{ color: ink }}
      style={[styles.box, low && styles.low, { backgroundColor: fill, borderColor: edge }, style]}
      textStyle={[classicText.strong, { color: ink }]}
    >
      {label}
    </DrawableButton>
  );
}

const styles = StyleSheet.create({
  box: { gap: 6, height: ClassicDimensions.big_button_height, borderWidth: 1, borderRadius: 4 },
  low: { height: ClassicDimensions.button_height },
});
