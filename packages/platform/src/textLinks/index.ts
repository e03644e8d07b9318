import type { TextProps } from "react-native";

/** The props that make a few words inside a text a link. */
export const linkPress = (onPress: () => void): TextProps => ({ role: "link", onPress });
