import type { Call } from "../core/call";
import { fail } from "../core/refusals";
import { findDoctor, findPractice, hospitalOf, specialtyOf } from "../directory/doctors";
import type { World } from "../world";
import type { Appointment } from "./appointment";

/** The directory's entries that an appointment points at. */
export function partiesOf({ directory }: World, { doctorId, hospitalId }: Appointment) {
  const doctor = findDoctor(directory, doctorId);
  const practice = doctor && findPractice(doctor, hospitalId);
  if (!doctor || !practice) throw new Error(`Doctor ${doctorId} has no practice at ${hospitalId}`);
  return { doctor, practice, hospital: hospitalOf(practice), specialty: specialtyOf(doctor) };
}

export const appointmentsOf = (call: Call) => call.own(call.world.appointments);

/** The appointment that a field of the request names, which must be the caller's. */
export function appointmentIn(call: Call, field: string) {
  const id = Number(call.required(field));
  return call.owned(call.world.appointments.find((entry) => entry.id === id) ?? fail(404, "Appointment not found."));
}
