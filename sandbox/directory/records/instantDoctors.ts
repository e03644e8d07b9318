/*
 * Lists the specialties open to instant calls, each with its price and the doctors online now.
 * INSTANT_PRICES decides which specialties appear and in what order.
 */
import type { InstantDoctorsList, InstantSpeciality } from "@/model/instantCall";

import { portraitUrl } from "../doctors";
import { SPECIALTIES, SPECIALTY_IDS } from "../seed/specialties";
import type { Directory } from "../types";

/** The specialties that take instant calls, with their prices. */
export const INSTANT_PRICES = new Map([
  [SPECIALTY_IDS.generalPractice, 500],
  [SPECIALTY_IDS.skin, 900],
  [SPECIALTY_IDS.gynecology, 1000],
  [SPECIALTY_IDS.children, 800],
]);

export function instantDoctorsList({ doctors }: Directory, origin: string) {
  // A priced id without an entry in SPECIALTIES yields nothing and is dropped by flatMap. A
  // specialty with nobody online stays in the list with a count of 0.
  const list = [...INSTANT_PRICES].flatMap(([id, price]) =>
    SPECIALTIES.filter((specialty) => specialty.id === id).map(({ name, icon }) => {
      const online = doctors.filter((doctor) => doctor.onlineNow && doctor.specialtyId === id);
      return {
        specialization_id: Number(id),
        specialization_name: name,
        specialization_icon: `${origin}/media/icons/${icon}.svg`,
        price,
        online_doctors_count: online.length,
        doctors: online.map((doctor) => portraitUrl(doctor, origin)),
      } satisfies InstantSpeciality;
    }),
  );
  // Joins the portraits in list order. With two doctors online in the first specialty and three in
  // the third, the count is 5 and the three pictures shown are the first two and one of the third.
  const portraits = list.flatMap((speciality) => speciality.doctors);
  return {
    list,
    online_doctors: { count: portraits.length, doctors: portraits.slice(0, 3) },
    waiting_time: "2 mins",
    listing_modal_time: 20,
    listing_modal_text:
      "Our doctors are busy with other patients. You can keep waiting, or book a video consultation for later.",
    payment_methods: [],
  } satisfies InstantDoctorsList;
}
