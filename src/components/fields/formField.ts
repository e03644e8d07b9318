import { StyleSheet } from "react-native";

import { Colors } from "../tokens/Colors";
import { typography } from "../tokens/typography";

/** What the fields of the redesigned forms have in common. */
export const formField = StyleSheet.create({
  form: { gap: 16, padding: 16 },
  heading: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", minHeight: 18, marginBottom: 8 },
  box: {
    height: 40,
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
  filled: { borderColor: Colors.stroke.gray.rest },
  locked: { borderColor: Colors.stroke.gray.default, backgroundColor: Colors.background.gray.secondary },
  wrong: { borderColor: Colors.stroke.danger.emphasis },
  error: { ...typography.captionRegular, marginTop: 6, color: Colors.content.danger.emphasis },
});
