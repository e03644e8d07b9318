/*
 * Offers a specialty's doctors as a row of cards and starts a booking from them. Pressing a card's
 * button goes through book, which either settles the hospital at once or opens a sheet to ask for
 * it; both ways end in bookAt. There the user's insurance decides between the booking screen and
 * startBooking.
 */
import { useNavigation } from "@react-navigation/native";
import Crown from "lucide-react-native/icons/crown";
import ThumbsUp from "lucide-react-native/icons/thumbs-up";
import { useState } from "react";
import { ScrollView, View, StyleSheet } from "react-native";

import { getDoctorCarouselBySpecialityId } from "@/api/healthZone";
import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { getObjForBooking } from "@/model/bookingObject";
import type { PracticeLocationRecord } from "@/model/doctor";
import type { ServerId } from "@/model/flags";
import type { CarouselDoctor } from "@/model/healthZone";
import { isInsured } from "@/model/user";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { feeText } from "@/services/doctors/fees";
import { useUser } from "@/state/hooks";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { BookableHospitalsSheets } from "@/widgets/doctors/locationPicker/BookableHospitalsSheets";
import { useStartBooking } from "@/widgets/doctors/useStartBooking";
import { useLoad } from "@foundation/loading/useLoad";

type Props = {
  /**
   * While it is empty, no request is sent and the carousel stays out of the page.
   */
  specialtyId: ServerId | undefined;
  specialization: string;
  /** Where an insured booking is said to have started. */
  source: string;
  /**
   * Called for insured bookings only, just before the booking screen opens.
   */
  onInsuredBooking?: (doctor: CarouselDoctor) => void;
};

/** The specialty's bookable doctors. It is an extra: when they cannot be loaded it is left out. */
export function OnlineDoctorCarousel({ specialtyId, specialization, source, onInsuredBooking }: Props) {
  const navigation = useNavigation();
  const insured = isInsured(useUser());
  const startBooking = useStartBooking();
  // The empty default covers loading, failure and a missing specialty alike, and without doctors
  // the early return below draws nothing.
  const { data: doctors = [] } = useLoad(() => getDoctorCarouselBySpecialityId(specialtyId), [specialtyId], {
    enabled: Boolean(specialtyId),
  });
  const [sheet, setSheet] = useState<{ visible: boolean; doctor?: CarouselDoctor }>({ visible: false });
  // Keeps the doctor when hiding, so the sheet still has its hospitals while it closes.
  const closeSheet = () => setSheet({ ...sheet, visible: false });

  function bookAt(doctor: CarouselDoctor, hospital: PracticeLocationRecord) {
    // Also reached without an open sheet, when the doctor has a single hospital; closing then
    // changes nothing visible.
    closeSheet();
    // Uninsured users leave here, so neither the callback nor the booking object below concerns
    // them.
    if (!insured) return startBooking({ doctor, hospital });
    onInsuredBooking?.(doctor);
    const bookingObj = getObjForBooking({
      doctorId: doctor.worker,
      doctorName: doctor.doc_name,
      hospitalId: hospital.hospital_id,
      hospitalName: hospital.subs_name,
      hospitalLocality: hospital.locality,
      hospitalCity: hospital.city,
    });
    NavigateTo({ navigation }, "Booking", { skipDoctorDetailScreen: true, source, bookingObj });
  }

  function book(doctor: CarouselDoctor) {
    // One hospital is booked straight away: [A] gives only = A and no others. [A, B] leaves B in
    // others and opens the sheet, as does an empty or null list, where only is undefined.
    const [only, ...others] = doctor.bookable_hospitals ?? [];
    if (only && others.length === 0) bookAt(doctor, only);
    else setSheet({ visible: true, doctor });
  }

  // Must stay below the hooks, since React needs them to run in the same order on every render,
  // also before the doctors arrive.
  if (doctors.length === 0) return null;
  return (
    <View style={styles.block}>
      <View style={styles.title}>
        <Crown size={20} color={ClassicColors.app_orange} fill={ClassicColors.app_orange} />
        <CustomFontTextView role="heading" variant="title">{`Top ${specialization}`}</CustomFontTextView>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {doctors.map((doctor) => (
          <DoctorCard key={doctor.worker} doctor={doctor} onBookAppt={() => book(doctor)} />
        ))}
      </ScrollView>
      <BookableHospitalsSheets
        visible={sheet.visible}
        bookableHospitals={sheet.doctor?.bookable_hospitals}
        maxHeight={504}
        onItemClick={(hospital) => sheet.doctor && bookAt(sheet.doctor, hospital)}
        onCloseSheet={closeSheet}
      />
    </View>
  );
}

/**
 * A missing or zero rating hides the thumb and puts a space in its place, so the row keeps its
 * line of text and the cards stay aligned.
 */
function DoctorCard({ doctor, onBookAppt }: { doctor: CarouselDoctor; onBookAppt: () => void }) {
  return (
    <View style={styles.card}>
      <DoctorPicture uri={doctor.pic} size={64} />
      <View style={styles.rating}>
        {Boolean(doctor.feedback_percentage) && <ThumbsUp size={13} color={ClassicColors.green_color} />}
        <CustomFontTextView variant="label">{doctor.feedback_percentage || " "}</CustomFontTextView>
      </View>
      <CustomFontTextView variant="strong" numberOfLines={1} style={styles.line}>
        {doctor.doc_name}
      </CustomFontTextView>
      <CustomFontTextView variant="muted" numberOfLines={1} style={styles.line}>
        {doctor.specializations}
      </CustomFontTextView>
      <CustomFontTextView variant="strong">{feeText(doctor.consultation_fee)}</CustomFontTextView>
      <Button look="navy" color={ClassicColors.app_orange} size="small" onPress={onBookAppt} style={styles.book}>
        Book Appointment
      </Button>
    </View>
  );
}

/**
 * The card centres its children, so the button needs its own alignSelf to span the 166 that are
 * left of 190 inside the padding.
 */
const styles = StyleSheet.create({
  block: { gap: 12, paddingVertical: 16, backgroundColor: ClassicColors.transparent_orange },
  title: { flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 16 },
  cards: { gap: 12, paddingHorizontal: 16 },
  card: {
    width: 190,
    alignItems: "center",
    gap: 4,
    padding: 12,
    borderRadius: 10,
    backgroundColor: ClassicColors.white,
  },
  rating: { flexDirection: "row", alignItems: "center", gap: 4 },
  line: { textAlign: "center" },
  book: { alignSelf: "stretch", marginTop: 6 },
});
