/*
 * Takes the user from an appointment back into booking, either to move it or to make a new one
 * like it. Users insured or covered by the fit plan get the booking object as a route parameter.
 * For the calendar, the doctor selection is put into the store first, because the screen starts
 * from it; the dispatch must stay ahead of the navigation.
 */
import { useNavigation } from "@react-navigation/native";

import type { BookedAppointment, BookingObject } from "@/model/booking";
import { isInsured } from "@/model/user";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ParamsOf } from "@/navigation/routeParams";
import { useAppDispatch, useUser } from "@/state/hooks";
import { setDoctorSelection, updateBookedAppointmentDetails } from "@/state/slices/booking";

type Selection = Parameters<typeof setDoctorSelection>[0];

/** The calendar loads the rest of a selection from these two ids. */
const selectionOf = (worker: string, hospital_id: string): Selection => ({
  doctor: { worker },
  hospital: { hospital_id },
});

interface Rebooking {
  bookingObj: BookingObject;
  source: "Appointment Detail" | "Appointment Listing" | "Follow-up Appointment";
}

/**
 * `selection` and `calendarParams` matter only on the calendar road, `source` and
 * `bookingObj.source` aside from the ids only on the insured one.
 */
interface Reschedule extends Rebooking {
  appointment: BookedAppointment;
  coveredByFitPlan?: boolean;
  selection?: Selection;
  calendarParams?: ParamsOf<"AppointmentCalendar">;
}

/** Leads from an appointment to its doctor's slots: on the insured road, or in the calendar. */
export function useRebooking() {
  const screen = { navigation: useNavigation() };
  const dispatch = useAppDispatch();
  const insured = isInsured(useUser());

  function reschedule({ appointment, bookingObj, source, coveredByFitPlan, selection, calendarParams }: Reschedule) {
    // Done on both roads and before either screen opens, so that the stored appointment is already
    // marked as being moved.
    dispatch(updateBookedAppointmentDetails({ ...appointment, reschedule: true }));
    const moved = { appointmentId: appointment.AppoId, patientId: appointment.patient_id, isReschedule: true };
    // The fit plan is looked at first: a covered appointment opens its own screen even if the user
    // is insured as well.
    if (coveredByFitPlan || insured) {
      NavigateTo(screen, coveredByFitPlan ? "AppointmentBookingInsuredScreen" : "Booking", {
        ...moved,
        source,
        bookingObj,
      });
    } else {
      dispatch(setDoctorSelection(selection ?? selectionOf(bookingObj.doc_id, bookingObj.hospital_id)));
      // `moved` is spread last, so `calendarParams` cannot replace the appointment, the patient or
      // the reschedule mark.
      NavigateTo(screen, "AppointmentCalendar", { ...calendarParams, ...moved });
    }
  }

  // Sends no appointment id and leaves the stored appointment alone, so what follows is a new
  // booking.
  function bookAgain({ bookingObj, source }: Rebooking) {
    if (insured) return NavigateTo(screen, "Booking", { source, bookingObj });
    dispatch(setDoctorSelection(selectionOf(bookingObj.doc_id, bookingObj.hospital_id)));
    NavigateTo(screen, "AppointmentCalendar", { doctorId: bookingObj.doc_id });
  }

  return { reschedule, bookAgain };
}
