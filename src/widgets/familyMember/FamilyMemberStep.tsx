/*
 * Lays out one step of a form: a heading with an optional helper line, then the fields, then an
 * optional footer.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

type Props = {
  title: string;
  helperText?: string;
  footer?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * An empty `helperText` counts as none. `Boolean` matters here: a bare `"" && …` would leave a
 * string directly in a View, where React Native wants text inside a Text.
 */
export function FamilyMemberStep({ title, helperText, footer, containerStyle, children }: Props) {
  return (
    <View style={[styles.step, containerStyle]}>
      <View style={styles.titles}>
        <AppText role="heading" variant="h2Medium">
          {title}
        </AppText>
        {Boolean(helperText) && <AppText color={Colors.content.gray.secondary}>{helperText}</AppText>}
      </View>
      {children}
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: 16 },
  titles: { gap: 4 },
});
