/*
 * Draws a large primary button with space above it; `look`, `size` and `style` follow the spread,
 * so a caller cannot override them.
 */
import { StyleSheet } from "react-native";

import { Button, type ButtonProps } from "@/components/buttons/Button";

export const SignInButton = ({ text, ...button }: ButtonProps & { text: string }) => (
  <Button {...button} look="primary" size="large" style={styles.apart}>
    {text}
  </Button>
);

const styles = StyleSheet.create({ apart: { marginTop: 24 } });
