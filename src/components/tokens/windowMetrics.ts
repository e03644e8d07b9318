import { Dimensions } from "react-native";

/** Read once: the app is locked to portrait. */
export const { width: windowWidth, height: windowHeight } = Dimensions.get("window");

export const widthPercentage = (percent: number) => (windowWidth / 100) * percent;
export const heightPercentage = (percent: number) => (windowHeight / 100) * percent;
