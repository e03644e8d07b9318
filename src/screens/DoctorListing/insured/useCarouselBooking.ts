/*
 * Opens the booking screen for a doctor picked in a carousel. Both returned functions map their
 * own fields to a booking source and share `navigateToBooking`, which adds the doctor's identity
 * and skips the detail screen.
 */
import { useNavigation } from "@react-navigation/native";

import { type BookingSource, getObjForBooking } from "@/model/bookingObject";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";
import { rememberDoctor } from "@/services/doctors/recentSearches";
import { useUser } from "@/state/hooks";

import { insuredEvents } from "./insuredEvents";

/** The bookings that start from a carousel. */
export function useCarouselBooking() {
  const navigation = useNavigation();
  const user = useUser();

  function navigateToBooking(doctor: DoctorRecord, details: Omit<BookingSource, "doctorId" | "doctorName">) {
    // `name` stands in when `doc_name` is null or undefined, but not when it is an empty string.
    const bookingObj = getObjForBooking({
      doctorId: doctor.worker,
      doctorName: doctor.doc_name ?? doctor.name,
      ...details,
    });
    navigation.navigate("Booking", { skipDoctorDetailScreen: true, source: "Doctor Listing", bookingObj });
  }

  function bookAt(doctor: DoctorRecord, { hospital_id, subs_name, locality, city }: PracticeLocationRecord) {
    navigateToBooking(doctor, {
      hospitalId: hospital_id,
      hospitalName: subs_name,
      hospitalLocality: locality,
      hospitalCity: city,
    });
  }

  // The online clinic takes the hospital's place here, with the doctor's city as its name. Unlike
  // `bookAt`, this path logs an event and adds the doctor to the recent searches.
  function startConsultation(doctor: DoctorRecord) {
    insuredEvents.consultationStarted(doctor, user);
    navigateToBooking(doctor, {
      hospitalId: doctor.online_clinic_id,
      hospitalName: doctor.city,
      doctorLocality: doctor.locality,
      doctorCity: doctor.city,
      doctorPicture: doctor.pic,
      fee: doctor.fee_sort,
      specialtyId: doctor.pmdc_id,
      primarySpecialty: doctor.primary_specialization,
    });
    rememberDoctor(doctor);
  }

  return { bookAt, startConsultation };
}
