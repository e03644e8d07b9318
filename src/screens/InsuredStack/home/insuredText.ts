import { StyleSheet } from "react-native";

import { colorScheme } from "@/components/tokens/colorScheme";
import { commonStyles } from "@/components/tokens/commonStyles";

const regular = { ...commonStyles.regularTextStyle, color: colorScheme.AppLightBlack };
const semiBold = { ...commonStyles.semiBoldStyle, color: colorScheme.AppBlack };

/** The type of the home's cards. */
export const insuredText = StyleSheet.create({
  caption: { ...regular, fontSize: 12 },
  captionStrong: { ...semiBold, fontSize: 12 },
  body: { ...regular, fontSize: 14 },
  bodyStrong: { ...semiBold, fontSize: 14 },
  title: { ...semiBold, fontSize: 16 },
  onDark: { color: colorScheme.AppWhite },
  centred: { textAlign: "center" },
  /** Takes the room that its row has left. */
  fill: { flex: 1 },
});
