import { Dimensions, PixelRatio } from "react-native";

/** Always true: the browser build stands in for an Android phone. @public */
export const isAndroidDevice = () => true;

const DESIGN_WIDTH = 375;
const BOTTOM_TOLERANCE = 5;
const windowWidth = Dimensions.get("window").width;

/** A size that follows the window's width, `factor` more steeply than in proportion, and not the system font scale. */
export function responsiveFontSize(size: number, factor = 0.5) {
  const scaled = (windowWidth / DESIGN_WIDTH) * size;
  const raised = scaled + (scaled - size) * factor;
  return PixelRatio.roundToNearestPixel(raised / PixelRatio.getFontScale());
}

export const getScaledFontSize = (size: number) => size * PixelRatio.getFontScale();

type ScrollPosition = {
  layoutMeasurement: { height: number };
  contentOffset: { y: number };
  contentSize: { height: number };
};

export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: ScrollPosition) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - BOTTOM_TOLERANCE;
