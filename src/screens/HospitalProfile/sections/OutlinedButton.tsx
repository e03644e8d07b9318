/*
 * Gives the shared Button one fixed outlined look for the hospital sections.
 */
import { StyleSheet } from "react-native";

import { Button, type ButtonProps } from "@/components/buttons/Button";

/**
 * The fixed props follow the spread and win over the caller's; the caller's style comes last and
 * wins over the radius.
 */
export const OutlinedButton = ({ style, ...button }: ButtonProps) => (
  <Button
    {...button}
    look="navyOutlined"
    size="medium"
    iconSize={16}
    style={[styles.box, style]}
    textStyle={styles.label}
  />
);

const styles = StyleSheet.create({ box: { borderRadius: 4 }, label: { fontSize: 13 } });
