import { pick } from "../pick";
import type { Hospital } from "../types";
import { CITIES } from "./cities";

/** A city's n-th hospital stands in its n-th locality. */
const NAMES_BY_CITY: Record<string, string[]> = {
  Lahore: [
    "Gulmohar General Hospital",
    "Ravi Crest Medical Centre",
    "Amaltas Family Clinic",
    "Carnation Specialist Hospital",
    "Canal Grove Clinic",
    "Chambeli Medical Complex",
  ],
  Karachi: ["Harbour Light Hospital", "Mangrove Medical Centre", "Sea Lantern Clinic"],
  Islamabad: ["Pine Ridge Hospital", "Kachnar Specialist Clinic"],
  Rawalpindi: ["Soan Bridge Hospital"],
  Multan: ["Blue Tile Medical Centre"],
  Faisalabad: ["Eight Bazaars Hospital"],
  Peshawar: ["Chinar Gate Hospital"],
  Gujranwala: ["Sheesham Medical Centre"],
  Bahawalpur: ["Desert Rose Hospital"],
};

const STREETS = ["Main Boulevard", "College Road", "Park Avenue", "Club Road", "Canal Bank"];

/** In degrees from the city centre: from a short walk to well beyond "near me". */
const OFFSETS = [0.004, -0.02, 0.035, -0.09, 0.015, -0.045];

export const ALL_HOSPITALS: Hospital[] = CITIES.flatMap((city) =>
  (NAMES_BY_CITY[city.name] ?? []).map((name, index) => {
    const locality = pick(city.localities, index);
    return {
      id: 5000 + city.id * 10 + index,
      name,
      city: city.name,
      locality,
      address: `${12 + index * 17} ${pick(STREETS, city.id + index)}, ${locality}, ${city.name}`,
      position: {
        latitude: Number((city.latitude + pick(OFFSETS, index)).toFixed(4)),
        longitude: Number((city.longitude - pick(OFFSETS, index)).toFixed(4)),
      },
      hasOffer: index === 0,
    };
  }),
);

/** Every video consultation is held here. Its pseudo-city makes its doctors findable from anywhere. */
export const ONLINE_CLINIC: Hospital = {
  id: 9000,
  name: "Online Video Consultation",
  city: "Video Consultation",
  locality: "",
  address: "",
  position: null,
  hasOffer: false,
};

export const hospitalsIn = (city: string) => ALL_HOSPITALS.filter((hospital) => hospital.city === city);

const BY_ID = new Map([...ALL_HOSPITALS, ONLINE_CLINIC].map((hospital) => [String(hospital.id), hospital]));

export const findHospital = (id: string | number | undefined) => BY_ID.get(String(id));

const inLahore = (index: number) => pick(hospitalsIn("Lahore"), index);

/** Hospitals that journeys rely on, all in Lahore. */
export const HOSPITALS = {
  /** Has an offer, more than six specialities and more than a page of doctors. */
  large: inLahore(0),
  joharTown: inLahore(1),
  /** Runs the referral campaign. */
  partnerClinic: inLahore(2),
  /** Too far from the city centre to be "near me". */
  outOfTown: inLahore(3),
  /** The partner lab: a booking there asks for test types and a date of birth. */
  partnerLab: inLahore(5),
};
