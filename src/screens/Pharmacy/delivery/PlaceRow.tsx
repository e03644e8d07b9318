/*
 * Draws a pressable row with a pin icon and a place name, at least 50 high.
 */
import MapPin from "lucide-react-native/icons/map-pin";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

/**
 * An undefined name still gives a pressable row, only without words.
 */
export function PlaceRow({ name, onPress }: { name: string | undefined; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <MapPin size={16} color={ClassicColors.brown_grey} />
      <CustomFontTextView variant="text" style={styles.name}>
        {name}
      </CustomFontTextView>
    </Touchable>
  );
}

/**
 * The name takes the width left beside the icon, so a long one wraps inside the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ClassicColors.divider_color,
    backgroundColor: ClassicColors.white,
  },
  name: { flex: 1 },
});
