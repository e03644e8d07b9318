/*
 * Runs the booking reducer on a doctor and clinic chosen during a reschedule, whose appointment is
 * stored first and must survive the choice.
 */
import { bookingSlice, setDoctorSelection, updateBookedAppointmentDetails } from "./booking";

// The number 1 gives the type "VC" but leaves `video_consultation` false, which only the text "1"
// sets.
test.each([
  ["1", "VC", true],
  [1, "VC", false],
  [undefined, "OPD", false],
])("a clinic whose video flag is %p starts a booking of type %s", (flag, type, isVideo) => {
  const rescheduling = bookingSlice.reducer(undefined, updateBookedAppointmentDetails({ AppoId: "9" }));
  const choice = { doctor: { worker: "3" }, hospital: { hospital_id: "5", video_consultation: flag } };

  expect(bookingSlice.reducer(rescheduling, setDoctorSelection(choice))).toEqual({
    booking_type: type,
    bookingInfo: {
      doctor: { worker: "3" },
      hospital: { hospital_id: "5", is_vc: flag, video_consultation: isVideo },
      slot: null,
      booked_appointment_details: { AppoId: "9" },
    },
  });
});
