/*
 * Turns presses on the doctor card into navigation, phone calls, store updates and remembered
 * doctors. The booking buttons either book at once or open the location picker, and both ways end
 * in book. A press on a location row needs no picker and goes to the booking screen or the
 * helpline. The caller must render the returned sheets, since the picker and the call prompts
 * appear only through them.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { bookingObjectOf } from "@/model/bookingObject";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";
import { isSameId } from "@/model/flags";
import type { SelectedLocation } from "@/model/location";
import { canBookInApp, videoLocationsOf } from "@/model/practiceLocation";
import { NavigateTo, PushToStack } from "@/navigation/NavigationHelpers";
import { performCitySpecificCall } from "@/services/device/callCenter";
import { rememberDoctor } from "@/services/doctors/recentSearches";
import { useAppDispatch } from "@/state/hooks";
import { setDoctorSelection } from "@/state/slices/booking";

import { useClinicCall } from "../../calls/useClinicCall";
import { BookableHospitalsSheets } from "../locationPicker/BookableHospitalsSheets";
import { logCardCall } from "./logCardCall";

export interface CardContext {
  doctor: DoctorRecord;
  /** The place searched in. It chooses the helpline. */
  location?: SelectedLocation | null;
  onlineNowFilterSelected?: boolean;
  renderingOnHospitalDetail?: boolean;
}

export type CardActions = ReturnType<typeof useCardActions>;

const SOURCE = "Doctor Listing";

/** What each press on the classic doctor card does, and the sheets that some of them open. */
export function useCardActions({ doctor, location, onlineNowFilterSelected, renderingOnHospitalDetail }: CardContext) {
  const screen = { navigation: useNavigation() };
  const dispatch = useAppDispatch();
  // One sheet serves both booking buttons, and videoOnly chooses its list. Closing changes only
  // visible, so the list does not switch while the sheet goes away.
  const [picker, setPicker] = useState({ visible: false, videoOnly: false });
  const clinics = doctor.bookable_hospitals ?? [];
  const videoClinics = videoLocationsOf(doctor);

  const openProfile = () => PushToStack(screen, "DoctorDetail", { doc: doctor });
  const callHelpline = () => void performCitySpecificCall(location);

  // A single number is reported as "only" and one chosen from several as "picked". A doctor
  // without a number is put through to the helpline for the searched place.
  const call = useClinicCall({
    numbers: doctor.numbers_to_dial,
    onCall: (how) => logCardCall(how, location),
    onNoNumber: callHelpline,
  });

  /** The calendar reads the store and the insured slot screen reads the params, so both are handed over. */
  function book(hospital: PracticeLocationRecord) {
    // Dispatched before navigating, so the selection is already in the store when the next screen
    // first reads it.
    dispatch(setDoctorSelection({ doctor, hospital }));
    const bookingObj = bookingObjectOf({ doctor, hospital });
    NavigateTo(screen, "Booking", { skipDoctorDetailScreen: true, source: SOURCE, bookingObj });
  }

  function bookAppointment() {
    // Covers a missing list as well as an empty one, as both arrive here as an array without a
    // first entry.
    if (!clinics[0]) return;
    // Two locations open the picker on a listing, but on a hospital's profile the first one is
    // booked without asking.
    const hasChoice = clinics.length > 1 && !renderingOnHospitalDetail;
    // Under Online Now even a single location is asked about, unless the online clinic id is 0. A
    // missing id does not count as 0.
    const mayBeOnline = onlineNowFilterSelected && !isSameId(doctor.online_clinic_id, 0);
    if (hasChoice || mayBeOnline) setPicker({ visible: true, videoOnly: false });
    else book(clinics[0]);
  }

  function bookVideo() {
    // Two or more video locations open the picker with just those, one is booked at once, and with
    // none the press does nothing.
    if (videoClinics.length > 1) setPicker({ visible: true, videoOnly: true });
    else if (videoClinics[0]) book(videoClinics[0]);
  }

  function pressLocation(hospital: PracticeLocationRecord) {
    // Comes before the branch, so the doctor is remembered whether the press ends in a booking or
    // a call.
    rememberDoctor(doctor);
    // An online doctor can be booked under the filter even where the location does not otherwise
    // allow it. The strict comparison treats a missing flag as offline.
    const isOnlineNow = onlineNowFilterSelected && hospital.doc_online_available === true;
    if (!canBookInApp(hospital) && !isOnlineNow) return callHelpline();
    NavigateTo(screen, "Booking", { source: SOURCE, bookingObj: bookingObjectOf({ doctor, hospital }) });
  }

  return {
    openProfile,
    bookAppointment,
    bookVideo,
    call: call.start,
    pressLocation,
    pressCard: () => {
      openProfile();
      rememberDoctor(doctor);
    },
    pressHelpline: () => {
      callHelpline();
      rememberDoctor(doctor);
    },
    sheets: (
      <>
        {call.prompts}
        <BookableHospitalsSheets
          visible={picker.visible}
          bookableHospitals={picker.videoOnly ? videoClinics : clinics}
          onItemClick={book}
          onCloseSheet={() => setPicker({ ...picker, visible: false })}
        />
      </>
    ),
  };
}
