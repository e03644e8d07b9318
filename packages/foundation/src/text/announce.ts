import { AccessibilityInfo } from "react-native";

/**
 * Has a screen reader say what has just appeared, which Android's does not read by itself. The browser's reads it by its role
 * or its live region, and this does nothing there.
 */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
