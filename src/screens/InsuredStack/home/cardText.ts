import { StyleSheet } from "react-native";

import { colorScheme } from "@/components/tokens/colorScheme";

/** How a text sits on one of the home's cards. */
export const cardText = StyleSheet.create({
  onDark: { color: colorScheme.AppWhite },
  centred: { textAlign: "center" },
  /** Takes the room that its row has left. */
  fill: { flex: 1 },
});
