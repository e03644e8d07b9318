import type { Scene } from "@platform/videoRoom/scripted/scene";

import type { Appointment } from "../appointments/appointment";
import { APPOINTMENTS } from "../appointments/seed";
import type { World } from "../world";

export const GOOD_NETWORK = 5;
const DOCTOR_ANSWERS_AFTER_MS = 2500;

/** The room of one video appointment. */
export interface Consultation {
  appointmentId: number;
  provider: "TWILIO" | "DYTE";
  openedAt: number;
  /** From when on the doctor is in the room; null while nobody has called, and once the doctor has left. */
  doctorFrom: number | null;
  doctor: { video: boolean; audio: boolean };
  /** What the patient's app sent when it was last heard of. */
  patient?: { video: boolean; audio: boolean };
  networkLevel: number;
  events: unknown[];
}

const emptyRoom = (appointmentId: number): Consultation => ({
  appointmentId,
  provider: "TWILIO",
  openedAt: 0,
  doctorFrom: null,
  doctor: { video: true, audio: true },
  networkLevel: GOOD_NETWORK,
  events: [],
});

export const seedConsultations = (): Consultation[] => [
  emptyRoom(APPOINTMENTS.videoInWindow),
  { ...emptyRoom(APPOINTMENTS.unpaidVideoDue), provider: "DYTE" },
];

export function consultationOf({ consultations }: World, { id, instant }: Pick<Appointment, "id" | "instant">) {
  const known = consultations.find(({ appointmentId }) => appointmentId === id);
  if (known) return known;
  const opened = emptyRoom(id);
  // The doctor who accepted an instant call is on the way already.
  if (instant) callDoctor(opened);
  consultations.push(opened);
  return opened;
}

export function callDoctor(consultation: Consultation) {
  consultation.doctorFrom ??= Date.now() + DOCTOR_ANSWERS_AFTER_MS;
}

export const sceneOf = ({ doctorFrom, doctor, networkLevel }: Consultation): Scene => ({
  doctor: doctorFrom !== null && doctorFrom <= Date.now() ? doctor : null,
  networkLevel,
});

export const roomTokenOf = ({ key }: Appointment) => `room-${key}`;
