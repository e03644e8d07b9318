/*
 * A button with an icon before its label, in a filled and an outlined look. The outlined flag
 * decides both the colour of the content and whether the blue fill is applied, so the two have to
 * change together.
 */
import type { LucideIcon } from "lucide-react-native";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../ClassicCard";

type Props = { icon: LucideIcon; label: string; outlined?: boolean; onPress: () => void };

const { app_blue: BLUE, white: WHITE } = ClassicColors;

export function IconActionButton({ icon: Icon, label, outlined = false, onPress }: Props) {
  // Icon and label share this colour. White is readable only on the fill, which the outlined look
  // goes without.
  const color = outlined ? BLUE : WHITE;
  return (
    <Touchable onPress={onPress} style={[classic.row, classic.button, styles.box, !outlined && styles.filled]}>
      <Icon size={18} color={color} />
      <CustomFontTextView style={[classic.strong, { color }]}>{label}</CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: "center", gap: 8, borderWidth: 1, borderRadius: 8, borderColor: BLUE },
  filled: { backgroundColor: BLUE },
});
