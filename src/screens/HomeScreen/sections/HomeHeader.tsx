/*
 * Renders the top row of the home screen: the menu button, a greeting and, for signed-in users,
 * the "Scan Meal" pill. The token decides both whether the pill shows and whether the menu button
 * opens the drawer or sign-in. Scanning a meal takes two steps, first the Fit tab and then, after
 * a delay, the camera inside it.
 */
import { useNavigation } from "@react-navigation/native";
import Menu from "lucide-react-native/icons/menu";
import ScanLine from "lucide-react-native/icons/scan-line";
import { StyleSheet, View } from "react-native";

import { HomeImageAssets } from "@/assets/homeImageAssets";
import { HeaderPill } from "@/components/buttons/HeaderPill";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { NavigateTo, navigateToSpecificTab, openHomeDrawer } from "@/navigation/NavigationHelpers";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { useUser } from "@/state/hooks";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useNavigateToCamera } from "@vyofit/useNavigateToCamera";

import { pressOnHome } from "../pressOnHome";

const WHITE = Colors.content.additional.white;

/** The meal camera opens inside the Fit tab, which needs this long to show. */
const FIT_TAB_DELAY_MS = 500;

export function HomeHeader() {
  // The navigation helpers take an object that holds `navigation`, not the navigation object
  // itself.
  const screen = { navigation: useNavigation() };
  const { token, user_nicename } = useUser();
  // `initial: false` keeps the tab's own first screen beneath the camera, so that going back lands
  // there.
  const { navigateToCamera } = useNavigateToCamera(() =>
    screen.navigation.navigate("BottomTabs", { screen: "DurAdez", params: { screen: "Camera", initial: false } }),
  );
  // `||` also catches the empty string that a name of nothing but spaces leaves after trimming, so
  // the greeting then reads "Hi, User".
  const firstName = user_nicename?.trim().split(" ")[0] || "User";

  // A guest is sent to sign in, with the home screen named as the place to go on to.
  function openMenu() {
    if (token) openHomeDrawer(screen);
    else NavigateTo(screen, "Auth", { goSomeWhere: "HomeScreen" });
  }

  // Only reachable with a token, because the pill is not rendered without one. The tab switch has
  // to come before the timer, which counts on the tab being up when it fires.
  function scanMeal() {
    AnalyticsService.logUserAction("click", "button", pressOnHome("Scan Meal"));
    navigateToSpecificTab(screen, "DurAdez");
    setTimeout(navigateToCamera, FIT_TAB_DELAY_MS);
  }

  return (
    <View style={styles.row}>
      <Touchable label="Menu" onPress={openMenu}>
        <Menu size={24} color={WHITE} />
      </Touchable>
      <View style={styles.greeting}>
        <AppText role="heading" variant="body1SemiBold" color={WHITE} numberOfLines={1} style={styles.name}>
          {`Hi, ${firstName}`}
        </AppText>
        <Picture source={HomeImageAssets.wavingHand} size={24} label="👋" />
      </View>
      {Boolean(token) && (
        <HeaderPill
          icon={ScanLine}
          text="Scan Meal"
          backgroundColor={Colors.background.accent.emphasis}
          onPress={scanMeal}
        />
      )}
    </View>
  );
}

/**
 * The greeting takes the free width and only the name shrinks, so a long name is cut while the
 * waving hand stays visible.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 48, paddingHorizontal: 16 },
  greeting: { flex: 1, flexDirection: "row", alignItems: "center", gap: 6 },
  name: { flexShrink: 1 },
});
