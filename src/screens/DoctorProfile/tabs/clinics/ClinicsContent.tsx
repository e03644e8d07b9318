/*
 * Lists the locations where the doctor can be booked and starts a booking from the one pressed.
 * `ClinicCard` does the drawing and hands its location back, and this component adds the doctor
 * and the analytics event.
 */
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";
import { isOnlineLocation } from "@/model/practiceLocation";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { DOCTOR_DETAIL_SCREEN } from "@/services/doctors/profileView";
import { useStartBooking } from "@/widgets/doctors/useStartBooking";

import { ClinicCard } from "./ClinicCard";

export function ClinicsContent({ doctor }: { doctor: DoctorRecord }) {
  const startBooking = useStartBooking({ source: "Doctor Detail" });

  // Logs the press first, then starts the booking. The event's entity name tells online
  // consultations from clinic visits.
  function handleHospitalPress(hospital: PracticeLocationRecord) {
    logGA4AndWebEngageEvent({
      actionName: UserActionTypes.CLICK,
      entityType: "card",
      data: {
        entity_name: isOnlineLocation(hospital) ? "Online Video Consultation Clinics" : "Clinic Visits Clinics",
        screen_name: DOCTOR_DETAIL_SCREEN,
        source_of_action: "Doctor Profile",
      },
    });
    startBooking({ doctor, hospital });
  }

  // Without a list of bookable locations only the heading is left, a case in which `visibleTabs`
  // hides the Clinics tab.
  return (
    <>
      <AppText role="heading" variant="body3Medium" color={Colors.content.gray.secondary}>
        Clinic locations
      </AppText>
      {doctor.bookable_hospitals?.map((item) => (
        <ClinicCard key={item.hospital_id} item={item} handleHospitalPress={handleHospitalPress} />
      ))}
    </>
  );
}
