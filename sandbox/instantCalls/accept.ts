/*
 * Turns a waiting instant call into a confirmed appointment that starts at once. The doctor,
 * practice and account are all looked up before the first change, so a failed match leaves the
 * entry queued for another try. After that the appointment is stored, the entry leaves the queue
 * and the device gets its push.
 */
import type { Appointment } from "../appointments/appointment";
import { newKey, nextId } from "../core/ids";
import { runCommand } from "../device/commands";
import { fullName, isOnline } from "../directory/doctors";
import { newBill } from "../payments/bill";
import type { World } from "../world";
import type { QueueEntry } from "./queue";

/** An online doctor takes a queued call: it becomes an appointment, and the phone is told. Without one, nothing happens. */
export function acceptInstantCall(world: World, entry: QueueEntry) {
  const doctor = world.directory.doctors.find(
    ({ onlineNow, specialtyId }) => onlineNow && specialtyId === entry.specialtyId,
  );
  const practice = doctor?.practices.find(isOnline);
  const account = world.accounts.find(({ id }) => id === entry.accountId);
  if (!doctor || !practice || !account) return undefined;

  // An entry whose patient is not in the family falls back to the account holder.
  const patient = account.family.find(({ id }) => id === entry.patientId) ?? account.holder;
  // The bill shows what was charged, not the practice's price: 300 from the wallet and 700 online
  // give a fee of 1000 with no offer. An entry without payment is covered as free.
  const { method = "CASH", fromWallet = 0, online = 0 } = entry.paid ?? {};
  const unpaid = newBill(practice);
  const appointment: Appointment = {
    id: nextId(world.appointments),
    key: newKey(),
    accountId: account.id,
    patientId: patient.id,
    patientName: patient.name,
    doctorId: doctor.id,
    hospitalId: practice.hospitalId,
    bookedAt: Date.now(),
    start: Date.now(),
    minutes: practice.slotMinutes,
    state: "confirmed",
    instant: true,
    bill: entry.paid
      ? {
          ...unpaid,
          fee: fromWallet + online,
          offer: 0,
          method,
          paid: { ...unpaid.paid, fromWallet, online },
          receipt: "pdf",
        }
      : { ...unpaid, cover: "free" },
  };
  world.appointments.push(appointment);
  // Replaces the array, so a reference to the old one still holds the entry.
  world.instantQueue = world.instantQueue.filter((other) => other !== entry);

  const data = { type: "instant_call_patient", appointment_id: String(appointment.id), name: fullName(doctor) };
  runCommand(world.device, { push: { data } });
  return doctor;
}
