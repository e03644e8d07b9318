/*
 * Draws what looks like a search field but takes no typing. The whole bar is one button, and the
 * caller's `onPress` decides where it leads.
 */
import Search from "lucide-react-native/icons/search";
import { StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

const GREY = Colors.content.gray.secondary;

export function HomeSearchBar({ onPress }: { onPress: () => void }) {
  return (
    <Touchable onPress={onPress} pressedOpacity={0.9} style={styles.bar}>
      <Search size={20} color={GREY} />
      <AppText color={GREY}>Search</AppText>
    </Touchable>
  );
}

/**
 * `zIndex` puts the bar above neighbours that overlap it.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: 44,
    marginTop: 8,
    marginHorizontal: 16,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
});
