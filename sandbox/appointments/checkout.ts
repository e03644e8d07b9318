/*
 * Takes a booking from the request to a confirmed appointment or one that awaits payment, and lets
 * it be retried or moved. `create` and `update` read the request, `checkSlot` guards a start that
 * is not yet held, and `settle` decides whether the bill can be met at once. A new appointment
 * joins the world's list only after it is settled, so a refused one leaves nothing behind.
 */
import type { CreateAppointmentResponse } from "@/model/booking";

import { ownPatient } from "../accounts/patientRoutes";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { newKey, nextId } from "../core/ids";
import { fail, refuse } from "../core/refusals";
import { MINUTE, readServerTime } from "../core/time";
import { charge, isPaid, newBill, sharesAhead, sharesAtClinic } from "../payments/bill";
import { methodIn } from "../payments/methods";
import { discountInfo } from "../payments/paymentDetails";
import { clashesAt, isScheduled } from "../slots/openSlots";
import { practiceIn } from "../slots/routes";
import { canReschedule, confirm, isVideo, stateOf, type Appointment } from "./appointment";
import { appointmentIn, partiesOf } from "./parties";
import { createdAppointment } from "./views/olderViews";

const TIME_TO_PAY = 30 * MINUTE;

/**
 * The name is stored with the appointment, so a later edit of the patient does not change it.
 */
function patientIn(call: Call) {
  const patient = ownPatient(call.account(), Number(call.required("patient_id")));
  return { patientId: patient.id, patientName: call.text("name") ?? patient.name };
}

/**
 * With `||` a NaN is refused too, which `??` would let through.
 */
const startIn = (call: Call) =>
  readServerTime(call.required("start_time")) || fail(422, "The start time is not valid.");

/** Refuses unless the appointment may have this start. */
function checkSlot({ world, origin }: Call, appointment: Appointment, start: number) {
  const { doctor, practice } = partiesOf(world, appointment);
  if (!isScheduled(practice, start)) refuse("The doctor is not available at this time.");
  // Leaves the appointment itself out, so that it never clashes with the slot it already holds.
  if (clashesAt(world.appointments, doctor, practice, start).some((other) => other !== appointment)) {
    refuse("This slot has just been booked. Please choose another time.", {
      is_slot_booked: true,
      link: `${origin}/appointment/${practice.hospitalId}/${doctor.id}`,
    });
  }
}

/** An appointment stays with its doctor and location, because its price was fixed for them. */
function checkSamePractice(call: Call, appointment: Appointment) {
  if (practiceIn(call, "prov_id", "subs_id").practice !== partiesOf(call.world, appointment).practice) {
    refuse("This appointment is with another doctor or at another location.");
  }
}

/**
 * Reads the wallet as it stands now, so it must be called after any charge.
 */
function reply(call: Call, appointment: Appointment, message: string): CreateAppointmentResponse {
  const appo = createdAppointment(call, appointment);
  return { status: true, message, appo, payment_url: appo.payment_url, wallet_balance: call.account().wallet };
}

/**
 * Confirms the appointment when the plan, the wallet or the clinic's desk can take the whole bill.
 * Otherwise nothing is debited here: the gateway takes every share at once.
 */
function settle(call: Call, appointment: Appointment): CreateAppointmentResponse {
  const account = call.account();
  const { bill } = appointment;
  const { prepayment } = partiesOf(call.world, appointment).practice;
  const method = methodIn(call);
  // A practice without prepayment is paid at the desk whatever method was sent. Where prepayment
  // is optional, only CASH leads there.
  const inCash = prepayment === "none" || (method === "CASH" && prepayment === "optional");
  const shares = inCash
    ? sharesAtClinic(bill, account)
    : sharesAhead(bill, account, method !== "CASH" && call.flag("wallet_usage"));

  // For a fee of 2,000 with the wallet in use, a balance of 5,000 leaves nothing to pay online and
  // confirms at once, while 300 leaves 1,700 for the gateway.
  if (shares.online === 0) {
    // A bill that is already paid keeps the method that paid it, even if a retry names another.
    if (!isPaid(bill)) bill.method = inCash ? "CASH" : method;
    charge(bill, account, shares);
    confirm(appointment);
    return { ...reply(call, appointment, "Your appointment is confirmed."), complete_booking: true };
  }

  // An appointment confirmed earlier, such as one to be paid at the desk, keeps its method and
  // gets no deadline while the patient tries to pay online.
  if (appointment.state === "tentative") {
    bill.method = method === "CASH" ? "CREDIT_CARD" : method;
    // An unpaid video booking holds its slot for 30 minutes but not beyond its start: one that
    // begins in 10 minutes has 10. Each retry sets this anew.
    if (isVideo(appointment)) appointment.payBy = Math.min(Date.now() + TIME_TO_PAY, appointment.start);
  }
  return {
    ...reply(call, appointment, "Please pay to confirm your appointment."),
    move_to_payment: true,
    discount_info: discountInfo(bill),
    ...(method === "CASH" && { error_message: "This doctor takes payment in advance." }),
  };
}

/** Another attempt at the same booking, perhaps for another patient, time or way to pay. */
function retry(call: Call, appointment: Appointment, start = appointment.start) {
  const state = stateOf(appointment);
  if (state === "cancelled" || state === "completed") refuse("This appointment can no longer be changed.");
  const moves = start !== appointment.start;
  // A tentative appointment may still move after the cut-off; a confirmed one may not.
  if (moves && state === "confirmed" && !canReschedule(appointment)) refuse("It is too late to change the time.");
  // This and the slot check come before any change, so a refusal leaves the appointment as it was.
  const patient = patientIn(call);
  // An expired appointment has given up its slot, which someone else may hold by now, so even the
  // same start is checked again.
  if (state === "expired" || moves) checkSlot(call, appointment, start);
  return settle(call, Object.assign(appointment, patient, { start }));
}

function update(call: Call) {
  const appointment = appointmentIn(call, "appt_id");
  checkSamePractice(call, appointment);
  return retry(call, appointment, startIn(call));
}

function create(call: Call) {
  if (call.text("appt_id")) return update(call);
  const account = call.account();
  const { appointments } = call.world;
  const { doctor, practice } = practiceIn(call, "prov_id", "subs_id");
  const start = startIn(call);

  // A patient who left the gateway and starts over is not locked out of the slot by their own unpaid booking.
  const unpaid = call
    .own(appointments)
    .filter((held) => stateOf(held) === "tentative" && partiesOf(call.world, held).practice === practice);
  // Only the same start counts as the same booking. An unpaid one at another time is left alone,
  // and a new appointment is made.
  const earlier = unpaid.find((held) => held.start === start);
  if (earlier) return retry(call, earlier, start);

  const appointment: Appointment = {
    id: nextId(appointments),
    key: newKey(),
    accountId: account.id,
    ...patientIn(call),
    doctorId: doctor.id,
    hospitalId: practice.hospitalId,
    bookedAt: Date.now(),
    start,
    minutes: practice.slotMinutes,
    state: "tentative",
    bill: newBill(practice, account),
  };
  checkSlot(call, appointment, start);
  const answer = settle(call, appointment);
  appointments.push(appointment);
  return answer;
}

function reschedule(call: Call) {
  const appointment = appointmentIn(call, "appointment_id");
  const start = startIn(call);
  if (!canReschedule(appointment)) refuse("This appointment can no longer be rescheduled.");
  checkSamePractice(call, appointment);
  checkSlot(call, appointment, start);
  // The bill and the state stay as they are, so moving an appointment never charges again.
  Object.assign(appointment, patientIn(call), { start, rescheduled: true });
  return reply(call, appointment, "Your appointment has been rescheduled.");
}

export function checkoutRoutes(api: Api) {
  api.post("api/v4/patient/create_appointment", create);
  api.post("api/v4/patient/update_appointment", update);
  // Passes no start, so the appointment keeps its own and only the patient and the payment can
  // change.
  api.post("api/v5/appointment/update", (call) => retry(call, appointmentIn(call, "appt_id")));
  api.post("api/v3/patient/update_appointment", reschedule);
}
