/*
 * Sizes and colours the widgets from three sources: faces from `commonStyles`, colours mainly from
 * `colorScheme`, and widths worked out from the window. The widths are computed once, when the
 * module loads, so they do not follow a later change of the window. On a window 390 wide, a
 * `menuCard` is (390 - 48) / 2 = 171; two of them leave 48, which `space-evenly` in
 * `columnWrapperStyle` splits into three gaps of 16.
 */
import { StyleSheet } from "react-native";

import { ClassicColors } from "./ClassicColors";
import { colorScheme } from "./colorScheme";
import { commonStyles } from "./commonStyles";
import { windowHeight, windowWidth } from "./windowMetrics";

/**
 * Short names for the two faces. An entry that spreads neither, such as `subTextStyle`, sets no
 * font family of its own.
 */
const { regularTextStyle: regular, semiBoldStyle: semiBold } = commonStyles;
const { AppBackground, AppBlack, AppBlue, AppLightBlack, AppLightGray, AppWhite } = colorScheme;
/**
 * Shared by `wideServiceCard` and `claimContainer`, which add just a background. The 32 leaves 16
 * on each side of a centred card: 358 on a window 390 wide.
 */
const wideCard = { width: windowWidth - 32, borderRadius: 16, flexDirection: "row" } as const;

/** The look of the insured home's widgets. */
export const homeStyle = StyleSheet.create({
  containerStyle: { backgroundColor: AppBackground, height: windowHeight },
  searchInput: { width: windowWidth - 32, borderRadius: 120, alignSelf: "center", marginTop: -5, marginBottom: 12 },
  listHeading: {
    ...semiBold,
    fontSize: 16,
    lineHeight: 19,
    fontWeight: "600",
    color: AppLightBlack,
    marginTop: 24,
    marginLeft: 16,
  },
  menuCard: { width: (windowWidth - 48) / 2, minHeight: 135, borderRadius: 16, marginTop: 16 },
  cardIcon: { width: 44, height: 44, resizeMode: "contain", alignSelf: "center" },
  cardHeading: { ...regular, fontSize: 14, color: AppLightBlack, textAlign: "center" },
  cardSubHeading: { ...semiBold, fontSize: 14, color: AppLightBlack, textAlign: "center" },
  subTextStyle: {
    fontSize: 12,
    lineHeight: 20,
    fontWeight: "400",
    color: AppLightBlack,
    textAlign: "center",
    marginTop: 4,
  },
  columnWrapperStyle: { alignItems: "center", justifyContent: "space-evenly" },
  wideServiceCard: { ...wideCard, backgroundColor: "rgba(255, 219, 209, 0.5)" },
  claimContainer: { ...wideCard, backgroundColor: AppLightGray },
  fileClaimHeading: { fontSize: 14, fontWeight: "600", color: AppLightBlack },
  pointsTextStyle: { ...regular, fontSize: 11, color: AppLightBlack, marginTop: 8 },
  bottomPointContainer: { backgroundColor: AppWhite, marginTop: 16 },
  opdBalancePointText: { ...regular, fontSize: 11, color: AppBlack, marginTop: 8 },
  blueSemibold: { ...semiBold, fontSize: 12, lineHeight: 16, fontWeight: "600", color: AppBlue },
  imageBackgroundStyle: { width: windowWidth, height: 200, resizeMode: "cover" },
  ic_swipe_right_container: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    marginHorizontal: 30,
  },
  ic_swipe_right_image: { width: 12, height: 11, marginRight: 5 },
  swipeToViewMoreText: { ...semiBold, fontSize: 10, lineHeight: 14, color: ClassicColors.link_color },
});
