import { MINUTE } from "../core/time";
import { ONLINE_CLINIC } from "../directory/seed/hospitals";
import type { Bill } from "../payments/bill";

/** An appointment can be moved or cancelled until this many minutes before it starts. */
export const CUT_OFF_MINUTES = 30;
const JOIN_EARLY = 10 * MINUTE;
const JOIN_LATE = 15 * MINUTE;

interface Feedback {
  givenAt: number;
  visited: boolean;
  recommended: boolean;
  comment: string;
  /** The whole submission, with its answers. */
  submitted?: unknown;
}

export interface Appointment {
  id: number;
  /** Names it in addresses: its payment page, receipt, video room and feedback link. */
  key: string;
  accountId: number;
  patientId: number;
  patientName: string;
  doctorId: number;
  hospitalId: number;
  bookedAt: number;
  start: number;
  minutes: number;
  /** Tentative until it is paid for. Read it through `stateOf`, which also knows of expiry. */
  state: "tentative" | "confirmed" | "cancelled";
  /** When a tentative video consultation gives up its slot. */
  payBy?: number;
  bill: Bill;
  instant?: boolean;
  rescheduled?: boolean;
  prescriptionRequested?: boolean;
  feedback?: Feedback;
  /** The stars that the patient gave the call. */
  callQuality?: number;
}

/** The wish to be reminded of a follow-up to an appointment. */
export interface Reminder {
  appointmentId: number;
  /** "YYYY-MM-DD" */
  date: string;
}

export const isVideo = ({ hospitalId }: Appointment) => hospitalId === ONLINE_CLINIC.id;

export const endOf = ({ start, minutes }: Appointment) => start + minutes * MINUTE;

export const joinWindow = (appointment: Appointment) => ({
  from: appointment.start - JOIN_EARLY,
  to: endOf(appointment) + JOIN_LATE,
});

export function stateOf(appointment: Appointment) {
  const { state, payBy, start } = appointment;
  if (state === "tentative" && Date.now() >= (payBy ?? start)) return "expired";
  const over = isVideo(appointment) ? joinWindow(appointment).to : endOf(appointment);
  return state === "confirmed" && Date.now() >= over ? "completed" : state;
}

/** Whether it still lies ahead or is under way, and so holds its slot. */
export const isUpcoming = (appointment: Appointment) => ["tentative", "confirmed"].includes(stateOf(appointment));

export const isCalledOff = (appointment: Appointment) => ["cancelled", "expired"].includes(stateOf(appointment));

const isBeforeCutOff = ({ start }: Appointment) => start - Date.now() >= CUT_OFF_MINUTES * MINUTE;

export const canReschedule = (appointment: Appointment) =>
  stateOf(appointment) === "confirmed" && isBeforeCutOff(appointment);

export const canCancel = (appointment: Appointment) =>
  stateOf(appointment) === "tentative" || canReschedule(appointment);

export const awaitsFeedback = (appointment: Appointment) =>
  stateOf(appointment) === "completed" && !appointment.feedback;

export function confirm(appointment: Appointment) {
  appointment.state = "confirmed";
  delete appointment.payBy;
}
