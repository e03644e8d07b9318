/*
 * Checks how a weight and a shipped face combine: 600 is below the bold limit of 700 and is merely
 * dropped, while "bold" switches OpenSans-Regular to OpenSans-Bold.
 */
import { StyleSheet, type TextStyle } from "react-native";

import { withFace } from "./withFace";

test.each<[TextStyle, TextStyle]>([
  [{ fontFamily: "DMSans-Bold", fontWeight: "700" }, { fontFamily: "DMSans-Bold" }],
  [{ fontFamily: "OpenSans-Regular", fontWeight: "600" }, { fontFamily: "OpenSans-Regular" }],
  [{ fontFamily: "OpenSans-Regular", fontWeight: "bold" }, { fontFamily: "OpenSans-Bold" }],
  [{ fontWeight: "bold" }, { fontWeight: "bold" }],
])("%j is drawn as %j", (given, drawn) => {
  expect(StyleSheet.flatten(withFace([given]))).toEqual(drawn);
});
