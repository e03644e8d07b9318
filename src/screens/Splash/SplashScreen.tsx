/*
 * Shows the logo and a spinner while the configuration loads, then gives way to Home. The screen
 * keeps no state of its own: the hook decides when the wait is over and hands back the selected
 * location, which Home is opened with.
 */
import { StyleSheet, View } from "react-native";

import { IC_MAIN_LOGO_WHITE } from "@/assets/imageAssets";
import { Loader } from "@/components/feedback/Loader";
import { FocusAwareStatusBar } from "@/components/layout/FocusAwareStatusBar";
import { Colors } from "@/components/tokens/Colors";
import { replaceToHomeScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { Picture } from "@foundation/pictures/Picture";

import { useAppConfiguration } from "./useAppConfiguration";

const FADE_IN_MS = 50;

export function SplashScreen(screen: ScreenProps<"AuthLoading">) {
  // This callback is new on each render, which does not start the loading again, since the hook
  // reads it through an effect event.
  useAppConfiguration((location) => replaceToHomeScreen(screen, { location }));

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.background.additional.white} />
      <Picture source={IC_MAIN_LOGO_WHITE} label="Heliva" transition={FADE_IN_MS} style={styles.logo} />
      <Loader size="small" color={Colors.background.accent.default} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.background.primary.default,
  },
  logo: { width: 200, height: 100 },
});
