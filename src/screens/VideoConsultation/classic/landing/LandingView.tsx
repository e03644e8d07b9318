/*
 * Shows what a patient sees before entering a video call, choosing between a loader, the landing
 * panel and two popups by what `useLandingCall` returns. Pressing join in the panel runs
 * `openCall`, which opens a hosted meeting's link, or moves the navigator to the call screen, or,
 * without a navigator, sends the user to the app through a link. The popups lead out through the
 * same `leave` that the hook receives, so leaving works alike in both settings.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { Screen } from "@/components/layout/Screen";
import { type VideoConsultationInfo, isHostedMeeting } from "@/model/videoConsultation";
import { GoBack, ResetTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { APP_SCHEME_ADDRESS } from "@/services/addresses/siteAddresses";
import { noteJoined } from "@/services/consultations/currentCall";
import { CallModule } from "@platform/callServices";
import { openLink } from "@platform/links";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";

import { cancelSettingUp } from "../callNotifications";
import { LandingPanel } from "./LandingPanel";
import { ExpiredLinkPopup, NetworkRequestFailedModal } from "./popups";
import { useLandingCall } from "./useLandingCall";

type Props = Partial<ScreenProps<"LandingView">>;

/** The classic pre-join screen. In the permission activity it has no navigator, and closes its window to leave. */
export function LandingView({ navigation, route }: Props) {
  const leave = () => (navigation ? GoBack({ navigation }) : CallModule.stopPermissionActivity());
  const { landing, loading, hasNetworkFailed, retry } = useLandingCall(route?.params.appointmentId, leave);

  // The notification of the set-up goes with the app's screen. The permission activity is opened from it, and leaves it alone.
  const isInApp = navigation !== undefined;
  // Nothing happens on mount: the effect only hands back a cleanup, so the cancellation runs when
  // the screen unmounts.
  useEffect(() => (isInApp ? () => void cancelSettingUp() : undefined), [isInApp]);

  async function openCall(info: VideoConsultationInfo) {
    if (isHostedMeeting(info)) return openLink(info.video_consultation_link ?? "");
    const params = { appointmentId: info.appointment_id };
    if (navigation) return ResetTo({ navigation }, "CallStack", { screen: "CallScreenActivity", params });
    // The join is noted before the app is opened, and the window closes last. If either awaited
    // step rejects, `leave` is not reached and the window stays.
    await noteJoined();
    await openLink(`${APP_SCHEME_ADDRESS}/ongoing/vc`);
    leave();
  }

  function closeExpired() {
    // Leaving does not wait for the cancellation, whose failure is only logged.
    notifications.cancelAll().catch(log.warn);
    leave();
  }

  // A landing without `info` counts as expired, while a null landing shows no popup because the
  // hook already leaves. A network failure takes precedence, so the two popups are not visible
  // together.
  return (
    <Screen scroll contentStyle={styles.page}>
      {landing?.info ? (
        <LandingPanel {...landing} info={landing.info} screenName={route?.name} onJoin={openCall} />
      ) : (
        loading && <Loader size="large" style={styles.loader} />
      )}
      <ExpiredLinkPopup
        visible={Boolean(landing && !landing.info) && !hasNetworkFailed}
        contactNumber={landing?.helpLineNumber ?? ""}
        closeButtonPressed={closeExpired}
      />
      <NetworkRequestFailedModal visible={hasNetworkFailed} onRetry={retry} goBack={leave} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: "space-between", gap: 16, padding: 16 },
  loader: { flex: 1 },
});
