import type { DoctorRecord } from "@/model/doctor";

import { Experience } from "../texts/labels";

type Figure = string | number | undefined;

/** A figure whose description is empty is not shown. */
export interface ProfileInfoEntry {
  title: string;
  description: string;
}

/** The whole number that a figure begins with, else 0. */
export const whole = (value: Figure) => Number.parseInt(String(value), 10) || 0;

export const isPlatinum = ({ is_partner }: DoctorRecord) => Boolean(is_partner) && is_partner !== "0";

/** The row of the doctor card and the About tab. The card passes the doctor's `star_rating`, the tab the profile's. */
export function keyFigures(doctor: DoctorRecord, rating: Figure): ProfileInfoEntry[] {
  const { experience, users_who_recommended: patients, average_wait_time: wait } = doctor;
  return [
    { title: Experience, description: whole(experience) > 0 ? `${experience} Yrs` : "" },
    { title: "Ratings", description: whole(patients) > 0 && Number(rating) > 0 ? `${rating} (${patients})` : "" },
    { title: "Wait Time", description: whole(wait) > 0 ? `${whole(wait)} mins` : "" },
  ];
}

/** "98% (57)", or nothing while no patient has recommended the doctor. */
export const satisfactionText = (doctor: Pick<DoctorRecord, "feedback_percentage" | "users_who_recommended">) =>
  doctor.feedback_percentage && whole(doctor.users_who_recommended) > 0
    ? `${doctor.feedback_percentage} (${doctor.users_who_recommended})`
    : "";

/** The row of the classic doctor card: only the figures that the doctor has. */
export function classicFigures(doctor: DoctorRecord, windowWidth: number): ProfileInfoEntry[] {
  const years = whole(doctor.experience);
  return [
    { title: "Wait Time", description: doctor.wait_time?.replace("1+ hour", "Over 1 hour") ?? "" },
    { title: Experience, description: years > 0 ? `${doctor.experience} ${years === 1 ? "Year" : "Years"}` : "" },
    { title: windowWidth > 375 ? "Satisfied Patients" : "Satisfied", description: satisfactionText(doctor) },
  ].filter(({ description }) => description !== "");
}

/** "12 years experience", or nothing for none. */
export function experienceText(experience: Figure) {
  const years = whole(experience);
  return years > 0 ? `${experience} ${years === 1 ? "year" : "years"} experience` : "";
}
