import { Image } from "expo-image";
import { StyleSheet } from "react-native";

import { HELIVA_ICON, IC_BOOKING_ARROW } from "@/assets/imageAssets";

import { ClassicColors } from "./tokens/ClassicColors";
import { ClassicDimensions } from "./tokens/ClassicDimensions";
import { commonStyles } from "./tokens/commonStyles";

export const renderBackButton = () => (
  <Image source={IC_BOOKING_ARROW} alt="" contentFit="contain" style={styles.back} />
);

/** The logo as a header's title. */
export const CustomScreenHeader = () => (
  <Image source={HELIVA_ICON} alt="Heliva" contentFit="contain" style={styles.logo} />
);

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

const styles = StyleSheet.create({
  back: { width: 20, height: 20, marginHorizontal: 16, marginVertical: 12 },
  logo: { width: 110, height: 28, marginRight: 8 },
});
