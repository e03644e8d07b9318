import type { Directory } from "../types";
import { inventDoctor } from "./inventDoctor";
import { DOCTORS } from "./namedDoctors";
import { SPECIALTIES, SPECIALTY_IDS } from "./specialties";

const { skin, gynecology, children, generalPractice } = SPECIALTY_IDS;
const ALL = SPECIALTIES.map(({ id }) => id);
const COMMON = [skin, gynecology, children, generalPractice];

/** How many doctors of each listed specialty a city gets. Sialkot has none, to show an empty listing. */
const STAFFING: [city: string, specialtyIds: string[], each: number][] = [
  ["Lahore", ALL, 2],
  ["Lahore", [skin], 13],
  ["Lahore", [gynecology, children, generalPractice], 3],
  ["Karachi", ALL.slice(0, 15), 1],
  ["Karachi", COMMON, 2],
  ["Islamabad", COMMON, 2],
  ...["Rawalpindi", "Multan", "Faisalabad", "Peshawar", "Gujranwala", "Bahawalpur"].map(
    (city): [string, string[], number] => [city, COMMON, 1],
  ),
];

export function seedDirectory(): Directory {
  const posts = STAFFING.flatMap(([city, specialtyIds, each]) =>
    specialtyIds.flatMap((specialtyId) => Array.from({ length: each }, () => ({ city, specialtyId }))),
  );
  const invented = posts.map(({ specialtyId, city }, n) => inventDoctor(n, specialtyId, city));
  // A deep copy, so that a test which changes its world leaves the shared tables alone.
  return { doctors: structuredClone([...Object.values(DOCTORS), ...invented]), campaignCompletions: [] };
}

/** Adds doctors in Lahore until the specialty has `total` of them, for tests of long lists. */
export function growSpecialty({ doctors }: Directory, specialtyId: string, total: number) {
  const present = doctors.filter((doctor) => doctor.specialtyId === specialtyId).length;
  for (let count = present; count < total; count++) doctors.push(inventDoctor(doctors.length, specialtyId, "Lahore"));
}
