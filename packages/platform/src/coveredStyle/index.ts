import type { ViewStyle } from "react-native";

/** For a screen that lies under another. Android's navigators detach it themselves. */
export const coveredStyle: ViewStyle = {};

/** For a panel that has been sent off the screen. */
export const slidAwayStyle: ViewStyle = {};

/** For every stack navigator. */
export const detachInactiveScreens = true;
