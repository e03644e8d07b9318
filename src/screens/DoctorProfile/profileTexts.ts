/*
 * Turns the loosely shaped doctor record into lists and lines for display, and works out which
 * tabs have something to show. The tab choice reads the same `servicesOf` lists as the services
 * tab, so the two agree.
 */
import type { ProfileDoctor, TextList } from "@/model/doctorProfile";

const TABS = ["About", "Services", "Clinics", "Reviews"] as const;
export type Tab = (typeof TABS)[number];

/**
 * "a, b,,c" gives "a", "b" and "c". A list that is already an array is not trimmed, and null gives
 * an empty list.
 */
function splitList(list: TextList | null | undefined) {
  const entries = typeof list === "string" ? list.split(",").map((entry) => entry.trim()) : list;
  return (entries ?? []).filter(Boolean);
}

export const specialitiesLine = (text = "") =>
  text
    .split(",")
    .map((speciality) => speciality.trim())
    .join(", ");

export const specialisationsOf = (doctor: ProfileDoctor) =>
  splitList(doctor.profile?.specializations || doctor.specializations);

/**
 * A missing year leaves the title alone, without the separator.
 */
export const educationsOf = ({ profile }: ProfileDoctor) =>
  (profile?.educations ?? []).map(({ title, year }) => [title, year].filter(Boolean).join(" | "));

export const servicesOf = (doctor: ProfileDoctor | undefined) => ({
  expertise: splitList(doctor?.profile?.services || doctor?.services),
  conditions: splitList(doctor?.profile?.conditions),
});

export function visibleTabs(doctor: ProfileDoctor | undefined) {
  const { expertise, conditions } = servicesOf(doctor);
  const shown: Record<Tab, boolean> = {
    About: true,
    Services: expertise.length + conditions.length > 0,
    Clinics: Boolean(doctor?.bookable_hospitals?.length),
    Reviews: true,
  };
  // Filtering `TABS` keeps its order. An undefined doctor leaves About and Reviews.
  return TABS.filter((tab) => shown[tab]);
}
