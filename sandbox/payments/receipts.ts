/*
 * Finds the appointment or order that a receipt's file name belongs to and answers with a
 * printable paper. Appointments are tried first, then orders paid online, and a name that matches
 * neither gets a 404. Both kinds are laid out as label and text rows through the same helper, so
 * they share one title and format.
 */
import type { Appointment } from "../appointments/appointment";
import { partiesOf } from "../appointments/parties";
import type { Call } from "../core/call";
import { fail } from "../core/refusals";
import { inPakistan } from "../core/time";
import { fullName } from "../directory/doctors";
import { chargesOf, totalOf, type Order } from "../orders/order";
import type { Paper } from "../papers/paper";
import { respondWithPaper } from "../papers/respond";
import type { World } from "../world";
import { paidByPatient } from "./bill";
import { rupees } from "./money";

/**
 * Rows print in the order in which the keys are written, since Object.entries keeps insertion
 * order for names like these.
 */
const receipt = (rows: Record<string, string>): Paper => ({ title: "Heliva receipt", rows: Object.entries(rows) });

function appointmentReceipt(world: World, appointment: Appointment) {
  const { doctor, hospital } = partiesOf(world, appointment);
  const { bill } = appointment;
  return receipt({
    Appointment: String(appointment.id),
    Patient: appointment.patientName,
    Doctor: fullName(doctor),
    Place: hospital.name,
    Time: inPakistan(appointment.start).format("DD MMM YYYY, h:mm A [PKT]"),
    "Consultation fee": rupees(bill.fee),
    Discount: rupees(bill.paid.discount),
    Paid: rupees(paidByPatient(bill)),
  });
}

/**
 * Each charge row shows the line's total, not its unit price: 3 strips at 45 give "Rs. 135".
 */
const orderReceipt = (order: Order) =>
  receipt({
    Order: String(order.id),
    Patient: order.patientName,
    From: order.provider,
    ...Object.fromEntries(chargesOf(order).map(({ name, price, quantity }) => [name, rupees(price * quantity)])),
    Paid: rupees(totalOf(order)),
  });

/** Receipts are downloaded without a token; the key in the file's name guards them. */
export function serveReceipt(call: Call) {
  const { world } = call;
  const file = call.required("file");

  // The bill's own format is part of the name compared, so asking for a .png of a bill whose
  // receipt is "pdf" finds nothing.
  const appointment = world.appointments.find(({ key, bill }) => file === `${key}.${bill.receipt}`);
  const format = appointment?.bill.receipt;
  // Also narrows the type to the two formats passed on to respondWithPaper.
  if (appointment && (format === "pdf" || format === "png")) {
    return respondWithPaper(appointmentReceipt(world, appointment), format);
  }
  // An order not paid online gets the same 404 as an unknown key, and orders come as PDF only.
  const order = world.orders.find(({ key, paidOnline }) => paidOnline && file === `${key}.pdf`);
  return order ? respondWithPaper(orderReceipt(order), "pdf") : fail(404, "The receipt is not available yet.");
}
