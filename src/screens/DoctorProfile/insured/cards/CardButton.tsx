/*
 * Wraps the shared Button in the three looks used on profile cards, with smaller text and tighter
 * corners.
 */
import { StyleSheet } from "react-native";

import { Button, type ButtonProps } from "@/components/buttons/Button";
import { Loader } from "@/components/feedback/Loader";
import { ClassicColors } from "@/components/tokens/ClassicColors";

const LOOKS = {
  orange: { look: "navy", color: ClassicColors.app_orange },
  blue: { look: "navy" },
  outlined: { look: "navyOutlined" },
} as const;

export type ButtonLook = keyof typeof LOOKS;

type Props = Omit<ButtonProps, "look"> & { label: string; look: ButtonLook; low?: boolean };

/**
 * The look is spread after the caller's props, so orange keeps its own colour whatever is passed.
 * loading is taken out and drawn as a spinner before the label, which stays visible.
 */
export const CardButton = ({ label, look, low, loading, style, ...button }: Props) => (
  <Button
    {...button}
    {...LOOKS[look]}
    size={low ? "small" : "medium"}
    iconSize={16}
    before={loading ? <Loader color={ClassicColors.app_blue} /> : undefined}
    numberOfLines={1}
    style={[styles.box, style]}
    textStyle={styles.label}
  >
    {label}
  </Button>
);

const styles = StyleSheet.create({ box: { paddingHorizontal: 4, borderRadius: 4 }, label: { fontSize: 13 } });
