/*
 * Answers the small questions that the routes and record builders ask about a doctor or a
 * practice: lookup by id, the place behind it, the fee after discount and picture addresses. A
 * practice holds only a hospitalId, so hospitalOf resolves it, and clinicsOf and homeOf build on
 * that. Lookups of a specialty or hospital fall back to a default, which spares callers a check
 * for undefined.
 */
import { pick } from "./pick";
import { findHospital, HOSPITALS, ONLINE_CLINIC } from "./seed/hospitals";
import { findSpecialty, SPECIALTIES } from "./seed/specialties";
import type { Directory, Doctor, Hospital, Practice } from "./types";

type Id = string | number | undefined;

/**
 * Both ids are compared as text, so 12 from a record matches "12" from a query.
 */
export const findDoctor = ({ doctors }: Directory, id: Id) =>
  doctors.find((doctor) => String(doctor.id) === String(id));

export const findPractice = (doctor: Doctor, hospitalId: Id) =>
  doctor.practices.find((practice) => String(practice.hospitalId) === String(hospitalId));

export const fullName = (doctor: Doctor) => `${doctor.title} ${doctor.name}`;

export const specialtyOf = (doctor: Doctor) => findSpecialty(doctor.specialtyId) ?? pick(SPECIALTIES, 0);

export const hospitalOf = (practice: Practice) => findHospital(practice.hospitalId) ?? ONLINE_CLINIC;

export const isOnline = (practice: Practice) => practice.hospitalId === ONLINE_CLINIC.id;

/**
 * Keeps the order of doctor.practices, which matters because homeOf takes the first clinic as the
 * doctor's home.
 */
export const clinicsOf = (doctor: Doctor) => doctor.practices.filter((practice) => !isOnline(practice)).map(hospitalOf);

/** Where a doctor is listed. Those who only consult online count as Lahore's. */
export const homeOf = (doctor: Doctor): Pick<Hospital, "city" | "locality"> =>
  clinicsOf(doctor)[0] ?? { city: HOSPITALS.large.city, locality: "" };

/** The fee when paid through the app. */
export const payableFee = ({ fee, discountPercent }: Practice) => Math.round((fee * (100 - discountPercent)) / 100);

export const portraitUrl = (doctor: Doctor, origin: string) =>
  `${origin}/media/portraits/${doctor.gender}-${doctor.id}.svg`;

export const hospitalPictureUrl = (hospital: Hospital, origin: string) =>
  `${origin}/media/hospitals/${hospital.id}.svg`;
