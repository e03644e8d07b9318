import { readWholeAmount } from "@/model/amount";
import type { BookedAppointment, BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import { readDate } from "@/services/dates/readDate";
import { formatInPakistanTime } from "@/services/dates/zones";

type Booking = Partial<BookingObject>;

/** Some replies name an appointment by its id alone. */
export const asAppointment = (appointment: BookedAppointment | ServerId = ""): BookedAppointment =>
  typeof appointment === "object" ? appointment : { AppoId: String(appointment) };

/** The chosen day and time in device time; empty until there is a slot. */
export const slotStartOf = ({ date, time }: Booking) => (date && time ? `${date.date} ${time}` : "");

/** The fee that a booking is reported with: the discounted one where there is a discount. */
export const getFeesOfAnAppointment = ({ discount_available, app_payable_fee, fee }: Booking) =>
  readWholeAmount(discount_available === 1 && app_payable_fee ? app_payable_fee : fee) ?? 0;

export const bookingTypeOf = ({ video_consultation }: Booking) => (Number(video_consultation) === 0 ? "OPD" : "VC");

export const integerOf = (value: ServerId | undefined) => Number.parseInt(String(value), 10);

/** What every marketing event of a booking says about its doctor, place and time. */
export function visitAttributes(booking: Booking) {
  const start = slotStartOf(booking);
  return {
    "Doctor name": booking.doc_name,
    "Doctor ID": integerOf(booking.doc_id),
    "Specialty ID": integerOf(booking.speciality),
    City: booking.hospital_city,
    "Practice location": booking.hospital_name,
    ...(readDate(start).isValid() && {
      "Appointment datetime": readDate(start).toISOString(),
      "Appointment date": formatInPakistanTime(start, "MMM DD"),
      "Appointment time slot": formatInPakistanTime(start, "h:mm A"),
    }),
    Specialty: booking.primarySpecialty,
  };
}

/** What the events of a booking that has an appointment add. */
export const appointmentAttributes = (booking: Booking, appointment: BookedAppointment) => ({
  ...visitAttributes(booking),
  "Appointment ID": integerOf(appointment.AppoId),
  "Appointment type": booking.video_consultation === "1" ? "Video Consultation" : "Physical",
  "Patient ID": appointment.patient_id,
  "Patient name": appointment.patient_name,
  Fee: getFeesOfAnAppointment(booking),
  Platform: "App",
});
