/*
 * Confirms a booked or rescheduled appointment and offers the next steps: sharing records, joining
 * the video call, paying now and completing the profile. The outer component checks the route
 * params, and the inner one holds the hooks and state for one appointment. What the booking
 * already tells is shown at once. The appointment record then loads and fills in the fee, the
 * video link and the payment offer.
 */
import CircleCheck from "lucide-react-native/icons/circle-check";
import FileText from "lucide-react-native/icons/file-text";
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { useHeaderBack } from "@/components/hooks/useHeaderBack";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { BookedAppointment, BookingObject } from "@/model/booking";
import { isSet } from "@/model/flags";
import { resetNavigationStack } from "@/navigation/NavigationHelpers";
import {
  APPOINTMENT_RESCHEDULED,
  INPERSON_CONSULTATION_BOOKED,
  VIDEO_CONSULTATION_BOOKED,
} from "@/services/texts/messages";
import { useUser } from "@/state/hooks";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { asAppointment } from "../bookingFacts";
import { classic, ClassicCard } from "../ClassicCard";
import { NoBooking } from "../NoBooking";
import { logBookedAppointment, markDocFav, payNowOffer } from "../success/bookingSuccess";
import { useBookingSuccess, type SuccessProps } from "../success/useBookingSuccess";
import { AppointmentDetailsCard } from "./AppointmentDetailsCard";
import { ImportantNote } from "./ImportantNote";
import { PayNowBanner } from "./PayNowBanner";
import { ProfileCard } from "./ProfileCard";
import { useProfileCompletion } from "./useProfileCompletion";
import { VideoLinkCard } from "./VideoLinkCard";

/**
 * Inside Success both the appointment and the booking are known to exist, because BookingSuccess
 * has turned away params that lack either.
 */
type Props = SuccessProps & { booked: BookedAppointment; booking: Partial<BookingObject> };

const ADD_RECORDS = "Add Medical Records";
/**
 * A card calls onToggle in the same press that opens it, before its content is laid out. Scrolling
 * at once would stop at the old end of the page.
 */
const SCROLL_DELAY_MS = 500;

/** The earlier form of the confirmation, which also shares the video link and completes the profile. */
export function BookingSuccess(props: SuccessProps) {
  // No hook may be called in this component after the early return below, which is why the hooks
  // live in Success.
  const { appointment, bookingObj } = props.route.params;
  if (!appointment || !bookingObj) return <NoBooking />;
  const booked = asAppointment(appointment);
  // An open confirmation can be handed another appointment, and then starts afresh.
  return <Success key={booked.AppoId} {...props} booked={booked} booking={bookingObj} />;
}

function Success({ booked, booking, ...screen }: Props) {
  const { isReschedule, passwordSet, name } = screen.route.params;
  const user = useUser();
  const page = useRef<ScrollView>(null);
  // The profile state is held here, above the card that shows it, so typed values outlast folding
  // the card, and its busy flag can join the loader of the whole screen.
  const profile = useProfileCompletion(Boolean(passwordSet));
  const { appointmentInfo, loading, ...actions } = useBookingSuccess(screen, {
    id: booked.AppoId,
    // Logged from the loaded record, so the event waits until the appointment has arrived.
    onLoaded: (loaded) => logBookedAppointment(booking, loaded, booking.doc_name),
  });

  // Runs once for each appointment, as a new AppoId changes the key and mounts Success again.
  useOnMount(() => markDocFav(booking.doc_id, user));
  // Back resets the stack instead of popping one screen, so it doesn't lead into the checkout that
  // has just been completed.
  useHeaderBack(screen.navigation, () => resetNavigationStack(screen));

  const offer = payNowOffer(appointmentInfo);
  // The loaded record decides, and the booking fills in while the record is missing or its field
  // is null or undefined. A record that says false therefore wins over a booking made as video,
  // and title, notes and fee follow it.
  const isVideo = isSet(appointmentInfo?.is_video_consultation ?? booking.video_consultation);
  const bookedTitle = isVideo ? VIDEO_CONSULTATION_BOOKED : INPERSON_CONSULTATION_BOOKED;
  // The ref is empty if the screen has closed within the 500 ms, and the optional call then does
  // nothing.
  const scrollToEnd = () => setTimeout(() => page.current?.scrollToEnd(), SCROLL_DELAY_MS);

  // Patient and doctor ids come from the booked appointment, while the doctor's name and specialty
  // come from the booking.
  function addRecords() {
    const prefill = {
      patientId: booked.patient_id,
      patientName: booked.patient_name,
      doctorId: booked.worker,
      doctorName: booking.doc_name,
      primarySpecialty: booking.primarySpecialty,
      primarySpecialtyId: booking.speciality,
    };
    actions.navigateToMedicalRecords(ADD_RECORDS, prefill, booked.AppoId);
  }

  // A reschedule gets its own title and no card for sharing records. The video link needs the
  // loaded record, so its card appears later than the rest. The patient's name is taken from the
  // booked appointment first, then from the route, then from the loaded record.
  return (
    <Screen
      edges={["bottom"]}
      backgroundColor={ClassicColors.background_color}
      overlay={HVBaseComponent.renderLoaderWithText("Please wait...", loading || profile.busy)}
    >
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" contentContainerStyle={classic.page}>
        <View style={styles.confirmation}>
          <CircleCheck size={44} color={ClassicColors.solid_dark_green_color} />
          <CustomFontTextView role="heading" variant="heading" style={[styles.centred, styles.large]}>
            {isReschedule ? APPOINTMENT_RESCHEDULED : bookedTitle}
          </CustomFontTextView>
        </View>
        {!isReschedule && (
          <ClassicCard>
            <CustomFontTextView variant="heading" style={styles.centred}>
              {`Share your medical records with ${booking.doc_name ?? ""}`}
            </CustomFontTextView>
            <Button look="navy" size="large" icon={FileText} onPress={addRecords}>
              {ADD_RECORDS}
            </Button>
          </ClassicCard>
        )}
        {appointmentInfo && isVideo && (
          <VideoLinkCard link={appointmentInfo.patient_consultation_link} doctorName={booking.doc_name} />
        )}
        <AppointmentDetailsCard
          booking={booking}
          appointment={appointmentInfo}
          patientName={booked.patient_name ?? name ?? appointmentInfo?.patient_name}
          isVideo={isVideo}
        />
        {offer !== undefined && <PayNowBanner offer={offer} onPress={actions.payNow} />}
        <ImportantNote isVideo={isVideo} onToggle={scrollToEnd} />
        {profile.isNeeded && <ProfileCard profile={profile} onToggle={scrollToEnd} />}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  confirmation: { alignItems: "center", gap: 12, padding: 12 },
  centred: { textAlign: "center" },
  large: { fontSize: 24 },
});
