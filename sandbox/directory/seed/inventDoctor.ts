/*
 * Derives a whole doctor from a single number, with no randomness. Remainders of n switch traits
 * on and off, and the same n picks from tables of different lengths, which keeps the combinations
 * varied. inventDoctor settles the person, then passes n, the city and the online state on to
 * inventPractices.
 */
import { pick } from "../pick";
import type { Doctor, Practice } from "../types";
import { hospitalsIn } from "./hospitals";
import { clinicPractice, onlinePractice, SCHEDULES } from "./practices";
import { findSpecialty } from "./specialties";

const words = (text: string) => text.split(" ");

const FIRST_NAMES = {
  female: words(
    "Ayesha Sana Hira Maryam Zainab Amna Rabia Sadia Mehwish Farah Nadia Iqra Saba Uzma Komal Bushra Nimra Samina Areeba Huma",
  ),
  male: words(
    "Usman Bilal Hamza Faisal Adeel Imran Kashif Salman Waqas Junaid Omer Tariq Naveed Asad Fahad Shoaib Zeeshan Rizwan Arsalan Nabeel",
  ),
};

// 37 family names against 40 first names: no full name comes up twice in 1,480 doctors.
const FAMILY_NAMES = words(
  "Qureshi Malik Siddiqui Chaudhry Sheikh Abbasi Raza Farooqi Hashmi Javed Mirza Awan Cheema Bajwa Naqvi Ansari Rehman Baig Niazi Gondal Warraich Khattak Rana Zaidi Usmani Bukhari Dar Janjua Memon Soomro Alvi Gilani Tarar Yousafzai Khokhar Rizvi Saleem",
);

const FEES = [1500, 2000, 1200, 2500, 1800, 3000, 1000, 2200, 3500, 1600, 2800];
const CLINIC_HOURS = [SCHEDULES.evenings, SCHEDULES.mornings, SCHEDULES.daily];
const SECOND_CLINIC_HOURS = [SCHEDULES.weekends, SCHEDULES.alternateDays];
const COVERS = ["free", "none", "cashless", "free", "none"] as const;

/**
 * For n = 1 in Lahore: a main clinic at 2000 with 10% off, a second clinic at 2500 because 1 % 4
 * is 1, and an online practice at 1700 because 1 % 3 is 1.
 */
function inventPractices(n: number, city: string, onlineNow: boolean): Practice[] {
  // Needs a city with at least one hospital; seedDirectory staffs no doctors in Sialkot, which has
  // none.
  const hospitals = hospitalsIn(city);
  const fee = pick(FEES, n);
  const cover = pick(COVERS, n);
  const mainClinic = clinicPractice(pick(hospitals, n), fee, {
    cover,
    discountPercent: pick([0, 10, 0, 0, 20, 0, 0], n),
    schedule: pick(CLINIC_HOURS, Math.floor(n / 2)),
    slotMinutes: pick([30, 20, 15], n),
    ...(n % 7 === 3 && { walkInFee: fee + 500 }),
  });
  const practices = [mainClinic];
  // In a city with a single hospital there is no other clinic to add.
  if (n % 4 === 1 && hospitals.length > 1) {
    practices.push(
      clinicPractice(pick(hospitals, n + 1), fee + 500, {
        cover,
        schedule: pick(SECOND_CLINIC_HOURS, Math.floor(n / 4)),
      }),
    );
  }
  // A doctor who is online now gets an online practice whatever n is, open all day. The lowest fee
  // of 1000 still leaves 700 here.
  if (onlineNow || n % 3 === 1) {
    practices.push(
      onlinePractice(fee - 300, {
        cover: cover === "none" ? "none" : "free",
        schedule: onlineNow ? SCHEDULES.allDay : SCHEDULES.daily,
      }),
    );
  }
  return practices;
}

/** The n-th invented doctor: always the same person for the same number. */
export function inventDoctor(n: number, specialtyId: string, city: string): Doctor {
  const gender = n % 2 === 0 ? "female" : "male";
  // Runs from 2 to 28, so the professor's title falls to those with 26 years or more.
  const experienceYears = 2 + ((n * 11) % 27);
  const onlineNow = n % 3 === 0;
  return {
    id: 10_000 + n,
    title: experienceYears > 25 ? "Prof. Dr." : "Dr.",
    name: `${pick(FIRST_NAMES[gender], Math.floor(n / 2))} ${pick(FAMILY_NAMES, n * 7)}`,
    gender,
    specialtyId,
    experienceYears,
    waitMinutes: pick([10, 15, 25, 5, 20, 35, 15, 70], n),
    reviewCount: 3 + ((n * 29) % 61),
    subscribed: true,
    platinum: n % 8 === 5,
    surgeon: findSpecialty(specialtyId)?.name.includes("Surgeon") ?? false,
    onlineNow,
    practices: inventPractices(n, city, onlineNow),
  };
}
