import { PixelRatio, StyleSheet } from "react-native";

/** Whether the system's setting enlarges texts so far that words outgrow narrow columns. */
export const isTextEnlarged = () => PixelRatio.getFontScale() > 1.15;

const roomy = StyleSheet.create({ row: { flexWrap: "wrap" }, text: { minWidth: "60%" } });
const usual: Partial<typeof roomy> = {};

/** Styles for a row of a text and something beside it, which goes below rather than break enlarged words. */
export const besideText = () => (isTextEnlarged() ? roomy : usual);
