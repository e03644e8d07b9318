import { StyleSheet } from "react-native";

import { ClassicColors } from "@/components/tokens/ClassicColors";

/** What the claim screens share. */
export const claimModuleStyle = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: ClassicColors.white },
  documentTile: { width: 91, height: 87, borderRadius: 8 },
});
