import { StyleSheet } from "react-native";

import { Colors } from "@/components/tokens/Colors";

/** What a doctor's card and its skeletons have in common. */
export const cardStyles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 16,
    paddingVertical: 16,
    gap: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.stroke.gray.disable,
    backgroundColor: Colors.background.additional.white,
  },
  upperBlock: { flexDirection: "row", gap: 16, paddingHorizontal: 16 },
  location: { gap: 8, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: Colors.stroke.gray.default },
});
