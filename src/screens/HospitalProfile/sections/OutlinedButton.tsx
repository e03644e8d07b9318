import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";

import { DrawableButton } from "@/components/buttons/DrawableButton";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";

const SPINNER = { color: ClassicColors.app_blue };

export function OutlinedButton({ style, ...button }: ComponentProps<typeof DrawableButton>) {
  return <DrawableButton {...button} loadingStyle={SPINNER} style={[styles.box, style]} textStyle={styles.label} />;
}

const styles = StyleSheet.create({
  box: {
    gap: 6,
    height: 44,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ClassicColors.app_blue,
    backgroundColor: ClassicColors.white,
  },
  label: { ...commonStyles.semiBoldStyle, fontSize: 13, color: ClassicColors.app_blue },
});
