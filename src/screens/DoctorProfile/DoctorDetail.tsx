/*
 * Puts the doctor's profile screen together: header, scrolling panel, booking bar and contact
 * buttons. The outer component settles which doctor is meant, and the inner one loads the details
 * and passes them down. The panel writes its scroll offset into one shared value, which the header
 * and the contact buttons also receive, so they can move along without a render.
 */
import { StyleSheet, View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { FocusAwareStatusBar } from "@/components/layout/FocusAwareStatusBar";
import { Colors } from "@/components/tokens/Colors";
import type { ServerId } from "@/model/flags";
import type { ScreenProps } from "@/navigation/routeParams";
import { useDoctorDetail } from "@/services/doctors/useDoctorDetail";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { logButtonClick, logContentView } from "./analytics";
import { BookingBar } from "./BookingBar";
import { ContactButtons } from "./ContactButtons";
import { DoctorDetailHeader } from "./header/DoctorDetailHeader";
import { shareProfile } from "./outsideLinks";
import { ProfilePanel } from "./ProfilePanel";

const BACKGROUND = Colors.background.primary.secondary;
/**
 * Keys are scroll offsets and values are what the style has there: the buttons are invisible up to
 * 20 points and fully shown at 40.
 */
const FADE_IN = { opacity: { 20: 0, 40: 1 }, scale: { 0: 0.8, 20: 0.9, 40: 1 } };

type Props = ScreenProps<"DoctorDetail" | "DoctorDetailTwo">;

export function DoctorDetail(screen: Props) {
  const { id, doctor, doc } = screen.route.params;
  // Openers pass different shapes, and the first usable id wins. With just { doc: { worker: 1002 }
  // } the result is 1002. Because of the || an empty or zero id is passed over too.
  const doctorId = id || doctor?.worker || doctor?.id || doc?.worker;
  // An open screen can be handed another doctor, and then starts afresh.
  return <Profile key={doctorId} doctorId={doctorId} {...screen} />;
}

function Profile({ doctorId, navigation, route: { params } }: Props & { doctorId: ServerId | undefined }) {
  // The opener's record serves as the initial doctor, which gives the screen something to show
  // before the details arrive.
  const detail = useDoctorDetail({ doctorId, initialDoctor: params.doctor ?? params.doc });
  // The separately loaded profile takes precedence; without one, the profile inside the doctor's
  // record is kept. With no doctor at all the value stays undefined.
  const doctor = detail.doctor && { ...detail.doctor, profile: detail.profile ?? detail.doctor.profile };
  const insets = useSafeAreaInsets();
  const scrollY = useSharedValue(0);

  useOnMount(logContentView);

  // Prefers the loaded record's worker id to the one the screen was opened with, and does nothing
  // when neither exists.
  function share() {
    const id = doctor?.worker ?? doctorId;
    if (id) void shareProfile(id, { title: "heliva app referral link" });
  }

  // Without an id the panel gets a fixed message and no retry, since there is nothing to fetch
  // again. The booking bar waits for a doctor, but the contact buttons do not.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" backgroundColor={BACKGROUND} />
      <DoctorDetailHeader
        doctor={doctor}
        doctorSpecializations={params.doctor?.specializations}
        scrollY={scrollY}
        safeAreaTop={insets.top}
        showBackButton={navigation.canGoBack()}
        onBack={() => navigation.goBack()}
        onShare={share}
        stickyButtons={detail.stickyButtons}
      />
      <ProfilePanel
        doctor={doctor}
        loading={detail.loading}
        failure={detail.failure}
        failureText={doctorId ? detail.error : "This doctor’s profile does not exist."}
        onRetry={doctorId ? detail.refetch : undefined}
        scrollY={scrollY}
      />
      {doctor && <BookingBar doctor={doctor} />}
      <ContactButtons
        stickyButtons={detail.stickyButtons}
        scrollY={scrollY}
        motion={FADE_IN}
        onPressed={logButtonClick}
        style={{ bottom: 84 + insets.bottom }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", backgroundColor: BACKGROUND },
});
