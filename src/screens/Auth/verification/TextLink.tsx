/*
 * Draws underlined text that can be pressed, for the small secondary actions of the sign-in views.
 * The press is wrapped so that onPress is called without arguments, whatever the touchable passes
 * on.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

type Props = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> };

export function TextLink({ text, onPress, style }: Props) {
  return (
    <Touchable onPress={() => onPress()} style={style}>
      <AppText variant="body3Medium" color={Colors.content.primary.default} style={styles.text}>
        {text}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  text: { textDecorationLine: "underline" },
});
