/*
 * Flattens the optional fields of a profile's texts into lists of ready-made lines, so that
 * readers get an array for each card even when a field is missing.
 */
import type { DoctorProfileTexts, TextList } from "@/model/doctorProfile";
import { getListDataFromString } from "@/services/texts/text";

export type InfoLists = ReturnType<typeof infoListsOf>;

/**
 * Text that is not a string gives an empty list.
 */
const textList = (text: TextList | undefined) => (typeof text === "string" ? getListDataFromString(text) : []);
const followedBy = (text: string | undefined, separator: string) => (text ? text + separator : "");

/** The lines of the insured profile's bulleted cards. */
export const infoListsOf = (profile: DoctorProfileTexts) => ({
  services: textList(profile.services),
  conditions: textList(profile.conditions),
  education: (profile.educations ?? []).map(({ title, year }) =>
    [title, year !== "0" && year].filter(Boolean).join(", "),
  ),
  specializations: textList(profile.specializations),
  experience: (profile.doc_exp ?? []).map(({ year_start, year_end, title, institution }) => {
    // 2006 and 2016 give "2006 - 2016, ", and a missing end year leaves "2006 - ". Without a start
    // year the end year is left out too.
    const years = year_start ? `${year_start} - ${followedBy(year_end, ", ")}` : "";
    return years + followedBy(title, ", ") + (institution ?? "");
  }),
  awards: (profile.awards ?? []).map(({ dwa_title, dwa_year }) => followedBy(dwa_title, ", ") + (dwa_year ?? "")),
  memberships: profile.memberships ?? [],
  languages: profile.languages ?? [],
});
