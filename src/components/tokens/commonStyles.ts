/*
 * Names the Open Sans faces, with a few text and circle fragments beside them. Other classic style
 * sheets spread these faces into their own entries, so a change here reaches them too.
 */
import { StyleSheet } from "react-native";

import { ClassicColors } from "./ClassicColors";
import { ClassicDimensions } from "./ClassicDimensions";

/**
 * `regularTextStyle` and `mediumTextStyle` both use it, so they draw the same face.
 */
export const OPEN_SANS = "OpenSans-Regular";

/** The faces and shared fragments of the classic screens. */
export const commonStyles = StyleSheet.create({
  semiBoldStyle: { fontFamily: "OpenSans-SemiBold" },
  regularTextStyle: { fontFamily: OPEN_SANS },
  BoldStyle: { fontFamily: "OpenSans-Bold" },
  mediumTextStyle: { fontFamily: OPEN_SANS },
  normalText: { fontSize: ClassicDimensions.medium_font_size, color: ClassicColors.dark_color },
  normalHeadingText: { fontFamily: "OpenSans-SemiBold", fontSize: 12, color: ClassicColors.dark_color },
  circle_image_style: { height: 56, width: 56 },
  circleImageContainer: { height: 56, width: 56, borderRadius: 28, overflow: "hidden", alignSelf: "flex-start" },
});
