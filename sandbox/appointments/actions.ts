/*
 * Decides which payment and prescription actions an appointment offers, from its state, its bill
 * and the medical records.
 */
import { isPaid } from "../payments/bill";
import type { World } from "../world";
import { isUpcoming, stateOf, type Appointment } from "./appointment";
import { partiesOf } from "./parties";

/**
 * Nothing can be paid online once the appointment is over or called off, or where the practice
 * asks for no prepayment.
 */
export const canPayOnline = (world: World, appointment: Appointment) =>
  isUpcoming(appointment) && !isPaid(appointment.bill) && partiesOf(world, appointment).practice.prepayment !== "none";

/** After a visit, until the doctor has added a prescription. */
export const offersPrescription = ({ medicalRecords }: World, appointment: Appointment) =>
  stateOf(appointment) === "completed" &&
  !medicalRecords.some(({ appointmentId, addedBy }) => appointmentId === appointment.id && addedBy === "DOCTOR");

/**
 * After a request the button stays visible but disabled.
 */
export const prescriptionButton = (world: World, appointment: Appointment) => ({
  show_prescription_request_button: offersPrescription(world, appointment),
  enable_prescription_request_button: !appointment.prescriptionRequested,
});
