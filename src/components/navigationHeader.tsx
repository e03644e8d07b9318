/*
 * Supplies the pictures and text styles that navigation headers are built from. The render
 * functions only draw: the arrows have no press handler or label of their own, so whatever holds
 * them must provide both.
 */
import { StyleSheet } from "react-native";

import { HELIVA_ICON, IC_ARROW_BACK, IC_BOOKING_ARROW } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";

import { ClassicColors } from "./tokens/ClassicColors";
import { ClassicDimensions } from "./tokens/ClassicDimensions";
import { commonStyles } from "./tokens/commonStyles";

export const renderBackButton = () => <Picture source={IC_BOOKING_ARROW} style={styles.back} />;

export const renderSmallBackButton = () => (
  <Picture source={IC_ARROW_BACK} style={navigatorHeaderStyles.arrowBackButton} />
);

/** The logo as a header's title. */
export const CustomScreenHeader = () => <Picture source={HELIVA_ICON} label="Heliva" style={styles.logo} />;

/**
 * Destructured so that each style can be imported by name. It must stay above
 * navigatorHeaderStyles, which spreads headerStyle as soon as the module loads; the render
 * functions read their styles only when called, so their order is free.
 */
export const { headerStyle, headerTitleStyle } = StyleSheet.create({
  headerStyle: { backgroundColor: ClassicColors.white },
  headerTitleStyle: {
    ...commonStyles.regularTextStyle,
    textAlign: "left",
    color: ClassicColors.title_color,
    fontSize: ClassicDimensions.large_font_size,
  },
});

export const navigatorHeaderStyles = StyleSheet.create({
  headertitleText: { ...commonStyles.normalText, ...commonStyles.semiBoldStyle, fontSize: 16, lineHeight: 22 },
  largeTitle: { ...commonStyles.semiBoldStyle, fontSize: 20 },
  borderedBar: { ...headerStyle, borderBottomWidth: 1 },
  arrowBackButton: { width: 18, height: 18, marginLeft: 16 },
  doneButtonText: { ...commonStyles.semiBoldStyle, color: ClassicColors.title_color, marginRight: 16 },
});

/**
 * The margins bring the back arrow's box to 52 by 44: 20 + 2 × 16 wide and 20 + 2 × 12 high.
 */
const styles = StyleSheet.create({
  back: { width: 20, height: 20, marginHorizontal: 16, marginVertical: 12 },
  logo: { width: 110, height: 28, marginRight: 8 },
});
