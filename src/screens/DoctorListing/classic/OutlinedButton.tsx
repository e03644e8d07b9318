/*
 * Wraps the shared Button in a fixed look. The caller's props are spread first, so look, size and
 * style set here win over them.
 */
import { StyleSheet } from "react-native";

import { Button, type ButtonProps } from "@/components/buttons/Button";

export const OutlinedButton = ({ text, ...button }: ButtonProps & { text: string }) => (
  <Button {...button} look="navyOutlined" size="medium" style={styles.box}>
    {text}
  </Button>
);

const styles = StyleSheet.create({
  box: { alignSelf: "center", margin: 16, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 3 },
});
