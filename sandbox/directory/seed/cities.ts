/*
 * Expands a compact table into the seed's cities and finds one by name. The hospital seed builds
 * on the result, so the order of the rows and of the localities matters.
 */
import type { City } from "../types";

const ROWS: [name: string, dialCode: string, latitude: number, longitude: number, localities: string][] = [
  ["Lahore", "042", 31.5204, 74.3587, "Gulberg, Johar Town, Model Town, DHA Phase 5, Garden Town, Shadman, Wapda Town"],
  ["Karachi", "021", 24.8607, 67.0011, "Clifton, Gulshan-e-Iqbal, North Nazimabad, Saddar"],
  ["Islamabad", "051", 33.6844, 73.0479, "Blue Area, F-8 Markaz, G-11 Markaz"],
  ["Rawalpindi", "051", 33.5651, 73.0169, "Satellite Town, Chaklala"],
  ["Multan", "061", 30.1575, 71.5249, "Gulgasht Colony, Bosan Road"],
  ["Faisalabad", "041", 31.4504, 73.135, "Peoples Colony, Madina Town"],
  ["Peshawar", "091", 34.0151, 71.5249, "Hayatabad, University Town"],
  ["Gujranwala", "055", 32.1877, 74.1945, "Civil Lines"],
  ["Bahawalpur", "062", 29.3544, 71.6911, "Circular Road"],
  ["Sialkot", "052", 32.4945, 74.5229, "Paris Road"],
];

/**
 * Ids follow row order, and hospital ids are computed from them, so a row put in the middle
 * renumbers the hospitals of later cities.
 */
export const CITIES: City[] = ROWS.map(([name, dialCode, latitude, longitude, localities], index) => ({
  id: index + 1,
  name,
  latitude,
  longitude,
  helpline: `${dialCode}00000100`,
  localities: localities.split(", "),
}));

/**
 * Ignores case; an undefined name matches no city.
 */
export const findCity = (name: string | undefined) =>
  CITIES.find((city) => city.name.toLowerCase() === name?.toLowerCase());
