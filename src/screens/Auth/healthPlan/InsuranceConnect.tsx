/*
 * Offers two ways on from sign-up: connecting an employer's plan or skipping to the home screen.
 * Connecting needs a session token. With one, the outcome of `connectHealthPlan` picks the next
 * step; without one, the user goes to `Auth` first, with params that say where to continue.
 */
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import { overlays } from "@/components/tokens/overlays";
import { NavigateTo, navigateToHomeScreen, replaceToHomeScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { connectHealthPlan } from "@/services/account/connectHealthPlan";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { useBackKey } from "@foundation/screen/useBackKey";

import { Benefits } from "./Benefits";

/** Offers a user without a health plan to connect their employer's. */
export function InsuranceConnect({ navigation, route }: ScreenProps<"InsuranceConnect">) {
  // The navigation helpers take an object that holds `navigation`, so it is wrapped once for the
  // calls below.
  const screen = { navigation };
  const token = useToken();

  function openHome() {
    // As the app's only screen, the offer gives way to the home rather than stay beneath it.
    const open = navigation.canGoBack() ? navigateToHomeScreen : replaceToHomeScreen;
    // The location this screen was opened with is handed on, so the home gets it whichever way the
    // user leaves for it.
    open(screen, { location: route.params.location ?? null, refreshScreen: true });
  }
  // The back key does the same as Skip, so it leads to the home and not to whichever screen lies
  // beneath.
  useBackKey(openHome);

  // Success here means only that the call resolved, not that a plan was linked, so the outcome is
  // still checked. With "choose", the result already holds the params that `CompleteUserProfile`
  // opens with.
  const connect = useAction(connectHealthPlan, {
    onSuccess(result) {
      if (result.outcome === "linked") openHome();
      else if (result.outcome === "choose") NavigateTo(screen, "CompleteUserProfile", result.params);
      else HVBaseComponent.renderErrorToast("Something went wrong.");
    },
  });

  // The click is logged before the token is looked at, so presses by signed-out users are counted
  // too.
  function onConnect() {
    AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", {
      entity_name: "Connect Now",
      screen_name: "After Setting-Up profile on Sign-UP",
      source_of_action: "Sign-UP Post Profile Setup",
    });
    // `shouldInsuranceChecked` travels with the sign-in params; the phone check passes it to the
    // verification step as `isInsuranceChecked`.
    if (token) connect.run(token);
    else NavigateTo(screen, "Auth", { goSomeWhere: "HomeScreen", shouldInsuranceChecked: true });
  }

  // Only the connect button shows the busy state. Skip stays pressable while a connection is under
  // way.
  return (
    <Screen scroll edges={["bottom"]} contentStyle={styles.page}>
      <CustomFontTextView role="heading" style={styles.heading}>
        Got a Health Plan ?
      </CustomFontTextView>
      <View style={styles.card}>
        <Benefits />
        <Button onPress={onConnect} loading={connect.busy} style={styles.button} textStyle={styles.label}>
          Connect Now
        </Button>
        <CustomFontTextView style={styles.or}>OR</CustomFontTextView>
        <Button onPress={openHome} style={[styles.button, styles.skip]} textStyle={[styles.label, styles.skipLabel]}>
          Skip
        </Button>
      </View>
    </Screen>
  );
}

/**
 * `skip` and `skipLabel` are laid over `button` and `label` in style arrays, where later entries
 * win, so they hold only the differences.
 */
const styles = StyleSheet.create({
  page: { gap: 24, paddingHorizontal: 16, paddingVertical: 32 },
  heading: { ...commonStyles.BoldStyle, fontSize: ClassicDimensions.bold_font_size, color: ClassicColors.title_color },
  card: { gap: 12, padding: 20, borderRadius: 12, backgroundColor: ClassicColors.white, boxShadow: overlays.barShadow },
  button: { height: 48, borderRadius: 8 },
  label: { ...commonStyles.semiBoldStyle, fontSize: ClassicDimensions.large_font_size },
  or: { ...commonStyles.semiBoldStyle, textAlign: "center", color: ClassicColors.neutral_Gray },
  skip: { borderWidth: 1, borderColor: ClassicColors.app_orange, backgroundColor: ClassicColors.white },
  skipLabel: { color: ClassicColors.app_orange },
});
