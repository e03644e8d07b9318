import { Dimensions } from "react-native";

// The window as it was at start. A screen that should follow a resize uses `useWindowDimensions`.
/** @public */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get("window");

/** @public */
export const CARD_WIDTH = 0.82 * SCREEN_WIDTH;

export const getDynamicFontSize = (size = 14, baseWidth = 430) => (SCREEN_WIDTH / baseWidth) * size;
