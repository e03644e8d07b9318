/*
 * Holds the fixed list of specialty shortcuts and the two lookups over it. The rows are written
 * without a `type`, which the closing `map` adds to each of them once, when the module loads. Both
 * lookups scan from the front and hand out the list's own object, or undefined when nothing
 * matches, so a caller that changed a result would change it everywhere. Reordering the rows
 * alters the order on offer and can alter what a lookup by key finds.
 */
import * as images from "@/assets/specialtyImages";
import { isSameId } from "@/model/flags";

import { SPECIALITY } from "../constants";

/**
 * `id` is kept as text, and `icon` is the number that React Native gives a bundled image. `key`
 * can't be derived from `name`: "Pulmonologist" has "chest-specialist" and "Diabetes Specialist"
 * has "diabetologist". Nor does it identify a row, as `id` does.
 */
export type Specialty = { id: string; name: string; key: string; icon: number; type: typeof SPECIALITY };

/** The specialty shortcuts, in the order they are offered. */
export const ALL_SPECIALTIES: Specialty[] = [
  { id: "15", name: "Skin Specialist", key: "skin-specialist", icon: images.skinSpecialist },
  { id: "72", name: "Gynecologist", key: "gynecologist", icon: images.gynecologist },
  { id: "70", name: "Urologist", key: "urologist", icon: images.urologist },
  { id: "52", name: "Child Specialist", key: "child-specialist", icon: images.childSpecialist },
  { id: "47", name: "Orthopedic Surgeon", key: "orthopedic-surgeon", icon: images.orthopedicSurgeon },
  { id: "238", name: "Consultant Physician", key: "general-physician", icon: images.generalPhysician },
  { id: "17", name: "ENT Specialist", key: "ent-specialist", icon: images.entSpecialist },
  { id: "36", name: "Neurologist", key: "neurologist", icon: images.neurologist },
  { id: "20", name: "Eye Specialist", key: "eye-specialist", icon: images.eyeSpecialist },
  { id: "59", name: "Psychiatrist", key: "psychiatrist", icon: images.psychiatrist },
  { id: "14", name: "Dentist", key: "dentist", icon: images.dentist },
  { id: "22", name: "Gastroenterologist", key: "gastroenterologist", icon: images.gastroenterologist },
  { id: "6", name: "Heart Specialist", key: "heart-specialist", icon: images.heartSpecialist },
  { id: "61", name: "Pulmonologist", key: "chest-specialist", icon: images.chestSpecialist },
  { id: "58", name: "General Physician", key: "general-physician", icon: images.generalPhysician },
  { id: "79", name: "Diabetes Specialist", key: "diabetologist", icon: images.diabetologist },
  { id: "23", name: "General Surgeon", key: "general-surgeon", icon: images.generalSurgeon },
  { id: "19", name: "Endocrinologist", key: "endocrinologist", icon: images.endocrinologist },
  { id: "35", name: "Kidney Specialist", key: "kidney-specialist", icon: images.kidneySpecialist },
  { id: "192", name: "Pain Management Specialist", key: "pain-management", icon: images.painManagement },
  { id: "60", name: "Psychologist", key: "psychologist", icon: images.psychologist },
  { id: "43", name: "Oncologist", key: "oncologist", icon: images.oncologist },
  { id: "88", name: "Blood Specialist", key: "blood-specialist", icon: images.bloodSpecialist },
  { id: "41", name: "Nutritionist", key: "nutritionist", icon: images.nutritionist },
  {
    id: "67",
    name: "Sports Medicine Specialist",
    key: "sports-medicine-specialist",
    icon: images.sportsMedicineSpecialist,
  },
  { id: "66", name: "Speech Therapist", key: "speech-therapist", icon: images.speechTherapist },
  { id: "1", name: "Acupuncturist", key: "acupuncturist", icon: images.acupuncturist },
  { id: "26", name: "Liver Specialist", key: "liver-specialist", icon: images.liverSpecialist },
  { id: "62", name: "Radiologist", key: "radiologist", icon: images.radiologist },
  { id: "164", name: "Physiotherapist", key: "physiotherapist", icon: images.physiotherapist },
  { id: "206", name: "Cosmetologist", key: "cosmetic-surgeon", icon: images.cosmetologist },
].map((specialty) => ({ ...specialty, type: SPECIALITY }));

/** Two specialties share the key "general-physician"; the first one wins. */
export const specialtyByKey = (key: string | null | undefined) =>
  ALL_SPECIALTIES.find((specialty) => specialty.key === key);

/**
 * Tells apart the rows that share a key: 58 gives "General Physician" and 238 "Consultant
 * Physician", whereas their common key leads only to 238. `isSameId` does the comparing because
 * the parameter may be a number while the list holds text, and `===` would never match 58 with
 * "58".
 */
export const specialtyById = (id: string | number | null | undefined) =>
  ALL_SPECIALTIES.find((specialty) => isSameId(specialty.id, id));
