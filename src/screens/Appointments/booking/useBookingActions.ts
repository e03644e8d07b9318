/*
 * Gathers what the user can do with a booking into one object of handlers, which take the booking
 * as an argument and navigate, ask or send a request. Actions that may alter the booking elsewhere
 * set the mayHaveChanged mark before they leave. On return the mark decides between dropping the
 * loaded record and merely refreshing it. Cancelling and requesting a prescription act through
 * shared hooks, whose callbacks go back or adjust the record in place.
 */
import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";

import { getObjForBooking } from "@/model/bookingObject";
import type { BookingDetailRecord } from "@/model/bookingRecord";
import { GoBack, NavigateTo } from "@/navigation/NavigationHelpers";
import { joinVideoConsultation } from "@/navigation/NavigationService";
import { LABS_SPEC_IDS } from "@/services/constants";
import type { FileSource } from "@/widgets/files/FileSources";
import { useOnReturn } from "@foundation/screen/useOnReturn";
import { showAlert } from "@platform/alerts";

import { useCancelAppointment, usePrescriptionRequest } from "../shared/appointmentChanges";
import { isVideoBooking } from "../shared/bookingFields";
import { openPayment } from "../shared/openPayment";
import { useRebooking } from "../shared/useRebooking";
import { isAppointment } from "./bookingRules";
import type { BookingDetail } from "./useBookingDetail";

const LABS = { id: LABS_SPEC_IDS, name: "Lab", type: "specialty", goSomeWhere: "AvaiableLabsList" };
const MEDICINES = { screen: "MedicineListing", params: { pharmacyId: 1 } } as const;

/**
 * The ids become strings here, and a missing one becomes an empty string instead of the text
 * "undefined" or "null". The booking's own id has no such fallback and must be present.
 */
const idsOf = (booking: BookingDetailRecord) => ({
  AppoId: String(booking.id),
  doc_id: String(booking.provider_id ?? ""),
  hospital_id: String(booking.hospital_id ?? ""),
  patient_id: String(booking.patient_id ?? ""),
});

/**
 * Builds the input for rebooking from one booking. The two doctor names may differ: bookingObj
 * prefers the title, while the selection prefers provider_name.
 */
function rescheduleOf(booking: BookingDetailRecord) {
  const { AppoId, doc_id, hospital_id, patient_id } = idsOf(booking);
  const { title, provider_name, location_name = "" } = booking;

  return {
    source: "Appointment Detail",
    appointment: { AppoId, appt_id: AppoId, patient_id, startTime: booking.scheduled_time ?? undefined },
    bookingObj: getObjForBooking({
      doctorId: doc_id,
      doctorName: title || provider_name,
      doctorPicture: booking.thumbnail,
      hospitalId: hospital_id,
      hospitalName: location_name,
      specialtyId: booking.primary_specialty_id,
      primarySpecialty: booking.primary_specialty_name,
    }),
    selection: {
      doctor: { worker: doc_id, doc_name: provider_name || title || "" },
      hospital: { hospital_id, subs_name: location_name, video_consultation: isVideoBooking(booking) ? "1" : "0" },
    },
    calendarParams: { profile_id: doc_id, hospital_id },
  } as const;
}

/**
 * Everything that can be done with a booking. The server's flags decide which of it the card offers. The route's `params` are
 * renewed when the booking is opened once more, and when records have been added to it.
 */
export function useBookingActions(detail: BookingDetail, params: object) {
  const screen = { navigation: useNavigation() };
  const rebooking = useRebooking();
  const cancellation = useCancelAppointment(() => GoBack(screen), "Could not cancel the appointment");
  const prescription = usePrescriptionRequest(() =>
    detail.update((booking) => booking && { ...booking, enable_prescription_request_button: false }),
  );

  // However the user comes back from paying, moving or attending the booking, its old price, time and state must not show.
  const mayHaveChanged = useRef(false);
  // The mark is a ref, so setting it causes no render and this callback still reads its latest
  // value.
  useOnReturn(() => {
    if (mayHaveChanged.current) discard();
    else detail.revalidate();
  }, params);

  // The mark is cleared first, so the next return is an ordinary refresh. Payment calls this
  // through onGoBack as well.
  function discard() {
    mayHaveChanged.current = false;
    detail.discard();
  }

  // Without a provider_id nothing happens, since the profile could not be told whom to show.
  function viewProfile({ provider_id, provider_name }: BookingDetailRecord) {
    if (provider_id)
      NavigateTo(screen, "DoctorDetail", { doctor: { worker: String(provider_id), name: provider_name } });
  }

  return {
    cancelling: cancellation.busy,
    viewProfile,
    // The callback given to the hook above switches the button's flag off in the loaded record, so
    // the card changes without a reload.
    requestPrescription: ({ id }: BookingDetailRecord) => prescription.run(id),

    startConsultation({ id }: BookingDetailRecord) {
      mayHaveChanged.current = true;
      joinVideoConsultation({ AppoId: String(id) });
    },

    pay(booking: BookingDetailRecord) {
      // After AppoId and patient_id are taken out, `ids` holds doc_id and hospital_id only.
      const { AppoId, patient_id, ...ids } = idsOf(booking);
      mayHaveChanged.current = true;
      openPayment(screen, {
        paymentUrl: booking.payment_url,
        start: booking.scheduled_time,
        booking: { ...ids, doc_name: booking.title, hospital_name: booking.subtitle },
        // An order's id may be that of another appointment.
        apptObj: isAppointment(booking) ? { AppoId, patient_id } : undefined,
        onGoBack: discard,
      });
    },

    reschedule(booking: BookingDetailRecord) {
      mayHaveChanged.current = true;
      rebooking.reschedule(rescheduleOf(booking));
    },

    // Nothing is sent until the destructive button is pressed. No mark is needed, because the
    // hook's callback leaves the screen.
    cancel({ id, provider_id }: BookingDetailRecord) {
      showAlert({
        title: "Cancel Appointment",
        message: "Are you sure you want to cancel this appointment?",
        buttons: [
          { text: "Keep", style: "cancel" },
          { text: "Cancel", style: "destructive", onPress: () => cancellation.run(id, provider_id) },
        ],
      });
    },

    // A booking has one type, so at most one branch runs. An appointment leads to the doctor's
    // profile, and a type not named here does nothing.
    bookAnother(booking: BookingDetailRecord) {
      if (booking.booking_type === "LAB_ORDER") NavigateTo(screen, "AvaiableLabsList", LABS);
      if (booking.booking_type === "MEDICINE_ORDER") NavigateTo(screen, "MedicineStack", MEDICINES);
      if (booking.booking_type === "APPOINTMENT") viewProfile(booking);
    },

    // Sets no mark, so coming back from the upload refreshes the record without dropping it.
    upload(booking: BookingDetailRecord, category: FileSource) {
      NavigateTo(screen, "UploadRecord", {
        category,
        appointmentId: booking.id,
        consultationInfo: booking,
        returnTo: "AppointmentDetailRedesigned",
      });
    },
  };
}

export type BookingActions = ReturnType<typeof useBookingActions>;
