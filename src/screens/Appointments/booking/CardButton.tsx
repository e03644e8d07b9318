import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable, type TouchableProps } from "@foundation/press/Touchable";

type Props = Pick<TouchableProps, "label" | "disabled" | "style"> & {
  text: string;
  outlined?: boolean;
  before?: ReactNode;
  after?: ReactNode;
  onPress: () => void;
};

const { background, content, stroke } = Colors;

const LOOKS = {
  filled: {
    backgroundColor: background.primary.default,
    borderColor: stroke.primary.emphasis,
    color: content.additional.white,
  },
  outlined: {
    backgroundColor: background.additional.white,
    borderColor: stroke.primary.emphasis,
    color: content.primary.default,
  },
  disabled: {
    backgroundColor: background.gray.tertiary,
    borderColor: stroke.gray.disable,
    color: content.gray.secondary,
  },
};

export function CardButton({ text, label = text, outlined, disabled, before, after, style, onPress }: Props) {
  const { color, ...box } = disabled ? LOOKS.disabled : LOOKS[outlined ? "outlined" : "filled"];

  return (
    <Touchable label={label} disabled={disabled} onPress={onPress} style={[styles.button, box, style]}>
      {before}
      <AppText variant="body3Bold" color={color} align="center" style={styles.text}>
        {text}
      </AppText>
      {after}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    borderWidth: 1,
  },
  text: { flexShrink: 1 },
});
