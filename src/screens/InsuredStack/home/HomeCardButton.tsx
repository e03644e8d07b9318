/*
 * Gives the shared Button the look it has inside the home's cards: full width, light gray, with a
 * blue title. The caller's styles stand last in both arrays, so they win over these defaults
 * property by property.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { Button } from "@/components/buttons/Button";
import { colorScheme } from "@/components/tokens/colorScheme";

type Props = {
  title: string;
  onPress: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function HomeCardButton({ title, onPress, buttonStyle, textStyle }: Props) {
  return (
    <Button
      look="navy"
      color={colorScheme.AppLightGray}
      size="medium"
      onPress={onPress}
      style={[styles.button, buttonStyle]}
      textStyle={[styles.title, textStyle]}
    >
      {title}
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: "stretch", marginTop: 16, borderRadius: 8 },
  title: { color: colorScheme.AppBlue },
});
