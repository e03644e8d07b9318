import type { UserAppointmentsResponse } from "@/model/appointment";

import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { fail, refuse } from "../core/refusals";
import { labVisitDetail, labVisitRow } from "../orders/labVisitViews";
import { hasVoucher, isOpen } from "../orders/order";
import { refund } from "../payments/bill";
import { offersPrescription } from "./actions";
import { canCancel, isCalledOff, isUpcoming } from "./appointment";
import { appointmentIn, appointmentsOf } from "./parties";
import { appointmentDetail, legacyAppointment } from "./views/olderViews";

const done = (message: string) => ({ status: true, message });

/** The older services show a lab voucher as an appointment, under an id of its own. */
function detail(call: Call) {
  const labVisit = call.world.orders
    .filter(hasVoucher)
    .find(({ voucher }) => voucher.visitId === call.number("appt_id"));
  return labVisit
    ? labVisitDetail(call, call.owned(labVisit))
    : appointmentDetail(call, appointmentIn(call, "appt_id"));
}

function olderList(call: Call): UserAppointmentsResponse {
  const appointments = appointmentsOf(call)
    .filter((appointment) => !isCalledOff(appointment))
    .sort((a, b) => b.start - a.start);
  const labVisits = call.own(call.world.orders).filter(hasVoucher);
  const rows = (upcoming: boolean) => [
    ...appointments.filter((entry) => isUpcoming(entry) === upcoming).map((entry) => legacyAppointment(call, entry)),
    ...labVisits.filter((order) => isOpen(order) === upcoming).map((order) => labVisitRow(call, order)),
  ];
  return { "recent-appointments": rows(true), "old-appointments": rows(false) };
}

function cancel(call: Call) {
  const appointment = appointmentIn(call, "appo");
  if (isCalledOff(appointment)) refuse("This appointment has already been cancelled.");
  if (!canCancel(appointment)) refuse("It is too late to cancel this appointment.");
  appointment.state = "cancelled";
  refund(appointment.bill, call.account());
  return done("Your appointment has been cancelled");
}

function requestPrescription(call: Call) {
  const appointment = appointmentIn(call, "appt_id");
  if (!offersPrescription(call.world, appointment)) refuse("A prescription cannot be requested for this appointment.");
  if (appointment.prescriptionRequested) refuse("You have already asked for this prescription.");
  appointment.prescriptionRequested = true;
  return done("Your request has been sent to the doctor.");
}

function setReminder(call: Call) {
  const appointment = appointmentIn(call, "appointment_id");
  const date = call.required("remind_on_date");
  if (!/^\d{4}-\d\d-\d\d$/.test(date)) fail(422, "The reminder date is not valid.");
  const others = call.world.reminders.filter(({ appointmentId }) => appointmentId !== appointment.id);
  call.world.reminders = [...others, { appointmentId: appointment.id, date }];
  return done("Your reminder has been set.");
}

export function appointmentRoutes(api: Api) {
  api.get("api/v5/patient/fetch_appointments_detail", detail);
  api.get("api/v5/patient/fetch_patient_appointments", olderList);
  api.post("api/v2/appointment/delete", cancel);
  api.post("api/v5/hv/user/send_prescription_request", requestPrescription);
  api.post("api/v5/hv/reminder", setReminder);
}
