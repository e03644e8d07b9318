/*
 * Writes the prose and the career history of a doctor's profile. The specialty supplies the
 * services, conditions and degree, while years are counted back from today by the doctor's
 * experience. Choices among the tables go by the doctor's id and not by chance, though the years
 * move on with the calendar.
 */
import type { DoctorProfileTexts } from "@/model/doctorProfile";

import { clinicsOf, fullName, homeOf, specialtyOf } from "../doctors";
import { pick } from "../pick";
import { starRatingOf } from "../reviews";
import type { Doctor } from "../types";

const TEACHING_HOSPITALS = [
  "Five Rivers Teaching Hospital",
  "Indus Bend University Hospital",
  "Salt Range Institute of Medicine",
];
const SOCIETIES = ["Society of Clinical Practice", "Association for Patient Safety", "Forum of Medical Educators"];
const LANGUAGES = ["Punjabi", "Pashto", "Sindhi", "Saraiki"];
const APPROACHES = [
  "believes in explaining every option before starting treatment",
  "is known for unhurried consultations and careful follow-up",
  "prefers simple, affordable treatment wherever it does the job",
];

/**
 * Turns the last comma into "and": three items read "A, B and C", while one item or none passes
 * unchanged.
 */
const inWords = (items: string[]) => items.join(", ").replace(/, ([^,]+)$/, " and $1");

function aboutText(doctor: Doctor) {
  const { name, services, conditions } = specialtyOf(doctor);
  const they = doctor.gender === "female" ? "She" : "He";
  // Without clinics this is an empty string, which makes the sentence below say "by video call".
  const clinics = inWords(clinicsOf(doctor).map((clinic) => clinic.name));
  // U stays out of the vowel test: it is "an ENT Specialist" but "a Urologist".
  return [
    `<p><strong>${fullName(doctor)}</strong> is ${/^[AEIO]/.test(name) ? "an" : "a"} ${name} in ${homeOf(doctor).city}`,
    `with ${doctor.experienceYears} years of experience. ${they} ${pick(APPROACHES, doctor.id)},`,
    `and sees patients ${clinics ? `at ${clinics}` : "by video call"}.</p>`,
    `<p>${they} most often treats ${inWords(conditions.slice(0, 3))}, and has a special interest in ${pick(services, doctor.id)}.</p>`,
  ].join(" ");
}

export function profileTexts(doctor: Doctor): DoctorProfileTexts {
  const { name, degree, services, conditions } = specialtyOf(doctor);
  // With 10 years of experience in 2030 this is 2020, and a degree of two parts is dated 2016 and
  // 2020.
  const firstYear = new Date().getFullYear() - doctor.experienceYears;
  // Rounds down: for 10 years from 2020, a share of 0.5 gives 2025 and 0.8 gives 2028.
  const careerYear = (share: number) => String(firstYear + Math.floor(doctor.experienceYears * share));
  return {
    about: aboutText(doctor),
    star_rating: starRatingOf(doctor),
    specializations: name,
    services: services.join(", "),
    conditions: conditions.join(", "),
    educations: degree.split(", ").map((title, index) => ({ title, year: String(firstYear - 4 + index * 4) })),
    doc_exp: [
      {
        title: "Registrar",
        institution: pick(TEACHING_HOSPITALS, doctor.id),
        year_start: careerYear(0),
        year_end: careerYear(0.5),
      },
      {
        title: "Consultant",
        institution: clinicsOf(doctor)[0]?.name ?? "Private practice",
        year_start: careerYear(0.5),
        year_end: "Present",
      },
    ],
    awards: doctor.platinum ? [{ dwa_title: "Patients' Choice Award", dwa_year: careerYear(0.8) }] : [],
    memberships: [pick(SOCIETIES, doctor.id), pick(SOCIETIES, doctor.id + 1)],
    languages: ["English", "Urdu", pick(LANGUAGES, doctor.id)],
  };
}
