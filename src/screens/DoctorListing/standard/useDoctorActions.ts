/*
 * Connects the presses on a doctor's card to analytics, navigation and booking. A booking starts
 * at once when the location is known or is the sole one; otherwise the doctor is put in state,
 * which opens the sheet, and the choice made there starts the booking. Each press is logged before
 * it navigates or books.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";
import { rememberDoctor } from "@/services/doctors/recentSearches";
import { useStartBooking } from "@/widgets/doctors/useStartBooking";

import { listingEvents } from "./listingEvents";

/** What the presses on a doctor's card do, and the props of the location sheet that one of them opens. */
export function useDoctorActions() {
  const navigation = useNavigation();
  const startBooking = useStartBooking({ source: "Doctor Listing", skipDoctorDetailScreen: true });
  // The doctor stays while the sheet slides out.
  const [sheet, setSheet] = useState<{ visible: boolean; doctor?: DoctorRecord }>({ visible: false });

  function openProfile(doctor: DoctorRecord) {
    listingEvents.doctorPressed();
    rememberDoctor(doctor);
    navigation.navigate("DoctorDetail", { doctor });
  }

  function bookAt(doctor: DoctorRecord, hospital: PracticeLocationRecord) {
    listingEvents.cardLocationPressed(hospital);
    startBooking({ doctor, hospital });
  }

  // No location does nothing, one is booked at once, and two or more open the sheet. The click is
  // logged here just for the single location.
  function book(doctor: DoctorRecord) {
    const [hospital, ...others] = doctor.bookable_hospitals ?? [];
    if (!hospital) return;
    if (others.length > 0) return setSheet({ visible: true, doctor });
    listingEvents.onlyLocationBooked();
    startBooking({ doctor, hospital });
  }

  function onSelect(hospital: PracticeLocationRecord) {
    if (!sheet.doctor) return;
    listingEvents.sheetLocationPressed(hospital);
    startBooking({ doctor: sheet.doctor, hospital });
  }

  return {
    openProfile,
    bookAt,
    book,
    locationSheet: {
      visible: sheet.visible,
      doctor: sheet.doctor,
      locations: sheet.doctor?.bookable_hospitals ?? [],
      onSelect,
      // Keeps the doctor in the state, so that the locations derived from it do not empty while
      // the sheet closes.
      onClose: () => setSheet({ ...sheet, visible: false }),
    },
  };
}
