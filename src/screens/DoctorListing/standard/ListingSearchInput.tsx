/*
 * Draws a pressable search field that holds no text of its own: a press is handed to the caller's
 * onPress, which decides where to go.
 */
import Search from "lucide-react-native/icons/search";
import { StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

/**
 * Also sets how far the field is pulled up: the top margin is minus half of it, so 44 gives -22.
 * Change both together, or the field no longer sits centred on the edge.
 */
const HEIGHT = 44;

/** Looks like a field, but only leads to the search screen. It straddles the top edge of its parent. */
export function ListingSearchInput({ onPress }: { onPress: () => void }) {
  return (
    <Touchable onPress={onPress} pressedOpacity={1} style={styles.field}>
      <Search size={20} color={Colors.content.gray.secondary} />
      <AppText variant="body2Regular" color={Colors.content.gray.secondary}>
        Search
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: HEIGHT,
    marginTop: -HEIGHT / 2,
    marginHorizontal: 16,
    paddingLeft: 16,
    paddingRight: 14,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: Colors.stroke.gray.rest,
    backgroundColor: Colors.background.additional.white,
  },
});
