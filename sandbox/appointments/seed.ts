import type { PaymentMethodKey } from "@/model/payment";

import { ACCOUNTS } from "../accounts/seed";
import { newKey } from "../core/ids";
import { DATE, DAY, daysFromToday, inPakistan, MINUTE } from "../core/time";
import { isOnline } from "../directory/doctors";
import { DOCTORS } from "../directory/seed/namedDoctors";
import type { Doctor } from "../directory/types";
import { newBill, type Bill } from "../payments/bill";
import type { Appointment, Reminder } from "./appointment";

/** Ids of the seeded appointments. All but the insured ones belong to the regular account. */
export const APPOINTMENTS = {
  /** Paid, and can be joined for about 40 minutes from seeding. */
  videoInWindow: 7001,
  /** Paid, 20 minutes away: too late to move or cancel, too early to join. */
  videoSoon: 7002,
  /** Tomorrow; expires 30 minutes from seeding. */
  unpaidVideo: 7003,
  /** Can be joined as soon as it is paid; expires 20 minutes from seeding. */
  unpaidVideoDue: 7004,
  /** In two days, to be paid at the clinic or online with a discount. */
  cashVisit: 7005,
  /** In three days; Rs. 2,000 paid by card, with a PDF receipt. */
  paidVisit: 7006,
  /** In four days, for the account holder's mother; its receipt is a picture. */
  familyVisit: 7007,
  /** Two days ago; asks for feedback and offers a prescription request. Its receipt answers 404. */
  awaitingFeedback: 7008,
  /** Nine days ago; has feedback and medical records. */
  reviewedVisit: 7009,
  cancelledAndRefunded: 7010,
  instantCall: 7011,
  /** In two days, free under the health plan. */
  insuredVisit: 7101,
  insuredAwaitingFeedback: 7102,
} as const;

const FIRST_OLDER_ID = 6901;
const OLDER_DOCTORS = [DOCTORS.oneClinic, DOCTORS.manyReviews, DOCTORS.cardiologist, DOCTORS.covered];

export const PATIENTS = {
  holder: { accountId: ACCOUNTS.regular.id, patientId: 100, patientName: "Ayesha Khan" },
  mother: { accountId: ACCOUNTS.regular.id, patientId: 101, patientName: "Nasreen Khan" },
  son: { accountId: ACCOUNTS.regular.id, patientId: 102, patientName: "Hamza Khan" },
  insured: { accountId: ACCOUNTS.insured.id, patientId: 300, patientName: "Sana Malik" },
};

interface Details extends Partial<Omit<Appointment, "bill">> {
  video?: boolean;
  paidBy?: PaymentMethodKey;
  bill?: Partial<Bill>;
}

function seed(id: number, doctor: Doctor, start: number, { video = false, paidBy, bill, ...details }: Details = {}) {
  const practice = doctor.practices.find((candidate) => isOnline(candidate) === video);
  if (!practice) throw new Error(`${doctor.name} has no such practice`);
  const unpaid = newBill(practice);
  const paid = { ...unpaid.paid, discount: unpaid.offer, online: unpaid.fee - unpaid.offer };
  const appointment: Appointment = {
    id,
    key: newKey(),
    ...PATIENTS.holder,
    doctorId: doctor.id,
    hospitalId: practice.hospitalId,
    bookedAt: Math.min(start, Date.now()) - DAY,
    start,
    minutes: practice.slotMinutes,
    state: "confirmed",
    bill: { ...unpaid, ...(paidBy && { method: paidBy, paid, receipt: "pdf" }), ...bill },
    ...details,
  };
  return appointment;
}

const inMinutes = (minutes: number) => (Math.floor(Date.now() / MINUTE) + minutes) * MINUTE;

const unpaidVideo = (minutesToPay: number): Details => ({
  video: true,
  state: "tentative",
  payBy: inMinutes(minutesToPay),
  bill: { method: "CREDIT_CARD" },
});

const satisfied = (daysAgo: number, comment = "") => ({
  feedback: { givenAt: Date.now() - daysAgo * DAY, visited: true, recommended: true, comment },
});

export function seedAppointments(): Appointment[] {
  const ids = APPOINTMENTS;
  const { onlineOnly, cardiologist, threeClinics, discounted, oneClinic, covered } = DOCTORS;
  const paidVideo: Details = { video: true, paidBy: "CREDIT_CARD" };
  const insured: Details = { ...PATIENTS.insured, bill: { cover: "free" } };

  const olderVisits = [...OLDER_DOCTORS, ...OLDER_DOCTORS].map((doctor, n) =>
    seed(FIRST_OLDER_ID + n, doctor, daysFromToday(-30 - n * 21, "17:30"), satisfied(29 + n * 21)),
  );

  return [
    seed(ids.videoInWindow, onlineOnly, inMinutes(-2), paidVideo),
    seed(ids.videoSoon, cardiologist, inMinutes(20), { ...paidVideo, ...PATIENTS.mother }),
    seed(ids.unpaidVideo, onlineOnly, daysFromToday(1, "19:00"), unpaidVideo(30)),
    seed(ids.unpaidVideoDue, threeClinics, inMinutes(8), { ...unpaidVideo(20), ...PATIENTS.son }),
    seed(ids.cashVisit, discounted, daysFromToday(2, "12:00")),
    seed(ids.paidVisit, oneClinic, daysFromToday(3, "18:00"), { paidBy: "CREDIT_CARD" }),
    seed(ids.familyVisit, cardiologist, daysFromToday(4, "11:30"), {
      ...PATIENTS.mother,
      paidBy: "JAZZ_CASH",
      bill: { receipt: "png" },
    }),
    seed(ids.awaitingFeedback, covered, daysFromToday(-2, "11:00"), {
      paidBy: "CREDIT_CARD",
      bill: { receipt: "missing" },
    }),
    seed(ids.reviewedVisit, threeClinics, daysFromToday(-9, "18:30"), {
      paidBy: "CREDIT_CARD",
      ...satisfied(8, "She listened carefully and explained every step of the treatment."),
    }),
    seed(ids.cancelledAndRefunded, DOCTORS.cashless, daysFromToday(-12, "13:00"), {
      state: "cancelled",
      paidBy: "CREDIT_CARD",
      bill: { refunded: true },
    }),
    seed(ids.instantCall, onlineOnly, daysFromToday(-20, "21:10"), { ...paidVideo, instant: true, ...satisfied(20) }),
    ...olderVisits,
    seed(ids.insuredVisit, threeClinics, daysFromToday(2, "18:00"), insured),
    seed(ids.insuredAwaitingFeedback, covered, daysFromToday(-3, "12:30"), insured),
  ];
}

export const seedReminders = (): Reminder[] => [
  { appointmentId: APPOINTMENTS.insuredAwaitingFeedback, date: inPakistan(Date.now() + 4 * DAY).format(DATE) },
];
