import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { arrowBack } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

const LOOKS = {
  /** Dark on white, over a rule. */
  ruled: { ink: Colors.content.gray.default, variant: "h2Medium" },
  /** White on whatever lies behind it. */
  onDark: { ink: Colors.content.additional.white, variant: "h2SemiBold" },
} as const;

export type TitleBarProps = {
  title?: string;
  look?: keyof typeof LOOKS;
  /** Without it there is no arrow. */
  onBack?: () => void;
  backLabel?: string;
  /** In place of the usual arrow. */
  arrow?: ReactNode;
  /** Controls at the far end. */
  actions?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** The way back, a title of up to two lines, and the screen's own controls. */
export function TitleBar({
  title,
  look = "ruled",
  onBack,
  backLabel = "Back",
  arrow,
  actions,
  ...custom
}: TitleBarProps) {
  const { ink, variant } = LOOKS[look];

  return (
    <View style={[styles.bar, styles[look], custom.style]}>
      {onBack && (
        <Touchable label={backLabel} onPress={() => onBack()}>
          {arrow ?? <Picture source={arrowBack} tintColor={ink} style={styles.arrow} />}
        </Touchable>
      )}
      <AppText
        role={title?.trim() ? "heading" : undefined}
        variant={variant}
        color={ink}
        numberOfLines={2}
        maxFontSizeMultiplier={1.15}
        style={[styles.title, custom.titleStyle]}
      >
        {title}
      </AppText>
      {actions}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 16 },
  ruled: { minHeight: 56, borderBottomWidth: 1, borderBottomColor: Colors.stroke.gray.disable },
  onDark: { minHeight: 62 },
  arrow: { width: 18, height: 14 },
  title: { flex: 1, paddingVertical: 8, pointerEvents: "none" },
});
