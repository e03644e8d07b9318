import type { Doctor, Gender, Practice } from "../types";
import { HOSPITALS } from "./hospitals";
import { clinicPractice, onlinePractice, SCHEDULES } from "./practices";
import { SPECIALTY_IDS } from "./specialties";

const { large, joharTown, partnerClinic, outOfTown } = HOSPITALS;

const doctor = (
  id: number,
  name: string,
  gender: Gender,
  practices: Practice[],
  changes?: Partial<Doctor>,
): Doctor => ({
  id,
  title: "Dr.",
  name,
  gender,
  specialtyId: SPECIALTY_IDS.skin,
  experienceYears: 7 + ((id * 5) % 16),
  waitMinutes: 10 + (id % 3) * 5,
  reviewCount: 9 + ((id * 7) % 40),
  subscribed: true,
  platinum: false,
  surgeon: false,
  onlineNow: false,
  practices,
  ...changes,
});

/**
 * Doctors that journeys rely on. All work in Lahore, every day; unless a row says otherwise
 * they are skin specialists, and they head that listing in this order.
 */
export const DOCTORS = {
  /** Three clinics and an online practice, all covered by the health plan. Platinum. */
  threeClinics: doctor(
    1001,
    "Mahnoor Kazmi",
    "female",
    [
      clinicPractice(large, 2500, { cover: "free" }),
      clinicPractice(joharTown, 2000, { cover: "cashless", discountPercent: 10 }),
      clinicPractice(partnerClinic, 3000, { cover: "free" }),
      onlinePractice(1500, { cover: "free" }),
    ],
    { platinum: true, reviewCount: 57 },
  ),
  /** No discount and no cover; cash or online payment. */
  oneClinic: doctor(1002, "Taimur Lodhi", "male", [clinicPractice(large, 2000)]),
  /** 20% off when paid online. */
  discounted: doctor(1003, "Anoushey Durrani", "female", [clinicPractice(joharTown, 2500, { discountPercent: 20 })]),
  /** Free under the health plan. */
  covered: doctor(1004, "Shahzeb Gardezi", "male", [clinicPractice(large, 1800, { cover: "free" })], {
    platinum: true,
  }),
  /** Paid out of the plan's OPD balance. */
  cashless: doctor(1005, "Rameen Tirmizi", "female", [clinicPractice(partnerClinic, 2000, { cover: "cashless" })]),
  /** Video consultations only, paid in advance. Online now. */
  onlineOnly: doctor(1006, "Zarmina Afridi", "female", [onlinePractice(1200, { schedule: SCHEDULES.allDay })], {
    onlineNow: true,
  }),
  /** 23 reviews. Takes cash only. */
  manyReviews: doctor(1007, "Daniyal Sethi", "male", [clinicPractice(large, 1500, { prepayment: "none" })], {
    reviewCount: 23,
  }),
  /** Off on Sundays; works into the night on other days. */
  dayOffAndNights: doctor(1008, "Haris Mengal", "male", [
    clinicPractice(outOfTown, 2200, { schedule: SCHEDULES.lateExceptSunday }),
  ]),
  /** Bookable, but offers no slots. Has no reviews. */
  noSlots: doctor(1009, "Sabeen Kasuri", "female", [clinicPractice(joharTown, 1700, { schedule: SCHEDULES.none })], {
    reviewCount: 0,
  }),
  /** A full profile that cannot be booked: two clinics, each with its own number. */
  callOnly: doctor(
    1010,
    "Jahanzeb Tiwana",
    "male",
    [clinicPractice(large, 3500, { bookable: false }), clinicPractice(outOfTown, 3000, { bookable: false })],
    { title: "Prof. Dr.", experienceYears: 31 },
  ),
  /** No listing plan, so the profile is reduced and offers other doctors. One number. */
  reducedProfile: doctor(1011, "Nighat Leghari", "female", [clinicPractice(joharTown, 1000, { bookable: false })], {
    subscribed: false,
    reviewCount: 0,
  }),
  /** A general surgeon whose clinic is covered and has to be paid in advance otherwise. */
  surgeon: doctor(
    1012,
    "Mustafa Khakwani",
    "male",
    [clinicPractice(large, 4000, { cover: "free", prepayment: "required" })],
    { specialtyId: SPECIALTY_IDS.generalSurgery, surgeon: true },
  ),
  /** Found by typing "car", like her specialty and her hospital. */
  cardiologist: doctor(1013, "Caroline Sandhu", "female", [clinicPractice(outOfTown, 3000), onlinePractice(2000)], {
    specialtyId: SPECIALTY_IDS.heart,
  }),
} satisfies Record<string, Doctor>;
