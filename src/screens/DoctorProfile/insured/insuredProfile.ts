/*
 * Turns a profile reply into the one object the insured profile page is drawn from, choosing what
 * may be shown by the doctor's subscription flag. Both outcomes share the doctor, text lists,
 * about text and booking flag, and have the same keys, so a reader need not ask which kind it
 * holds. The block order, the headings and their content checks all use the same block keys.
 */
import type { SectionHeading } from "@/components/hooks/useSectionTabs";
import type { DoctorProfileResponse, DoctorProfileTexts, ProfileDoctor } from "@/model/doctorProfile";
import { isSet } from "@/model/flags";
import { SERVICES, CONDITIONS_TREATED, EDUCATION } from "@/services/texts/labels";

import { infoListsOf, type InfoLists } from "./infoLists";

/** The page from the top. */
export const BLOCKS = [
  "doc_header_card",
  "bookable_hospitals",
  "patient_feedback",
  "alternate_doctors",
  "clinic_details",
  "services",
  "conditions",
  "education",
  "other_info",
  "reviews",
  "similar_doctors",
] as const;
export type Block = (typeof BLOCKS)[number];

/**
 * The tabs, in the order of BLOCKS. Blocks such as the header card have no entry and so get no
 * tab.
 */
const HEADINGS: SectionHeading<Block>[] = [
  { key: "patient_feedback", value: "Feedback" },
  { key: "clinic_details", value: "Clinic Details" },
  { key: "services", value: SERVICES },
  { key: "conditions", value: CONDITIONS_TREATED },
  { key: "education", value: EDUCATION },
  { key: "other_info", value: "Other Info" },
  { key: "reviews", value: "Reviews" },
];

/**
 * The count may be a number or a string; a missing one, 0 and "0" all become "0" and mean not
 * recommended.
 */
export const isRecommended = (doctor: Pick<ProfileDoctor, "users_who_recommended">) =>
  String(doctor.users_who_recommended ?? 0) !== "0";

function headingsWithContent(doctor: ProfileDoctor, lists: InfoLists, about: DoctorProfileTexts["about"]) {
  // The rest of the lists belong to the Other Info tab, so a list added to infoListsOf counts
  // towards that tab unless it is taken out here.
  const { services, conditions, education, ...others } = lists;
  // A block that is not named here, such as clinic_details, looks up as undefined and keeps its
  // heading.
  const empty: Partial<Record<Block, boolean>> = {
    patient_feedback: !doctor.feedback_percentage && !isRecommended(doctor),
    services: services.length === 0,
    conditions: conditions.length === 0,
    education: education.length === 0,
    other_info: !about && Object.values(others).flat().length === 0,
    reviews: !doctor.text_reviews?.length,
  };
  return HEADINGS.filter(({ key }) => !empty[key]);
}

export type InsuredProfile = NonNullable<ReturnType<typeof readProfile>>;

/** What an insured user is shown of a profile reply. A doctor without a listing plan gets a reduced profile. */
export function readProfile({ doc: doctor, profile, ...reply }: DoctorProfileResponse) {
  // A reply without a doctor has no profile, and callers must handle undefined; InsuredProfile
  // excludes it.
  if (!doctor) return undefined;
  const hospitals = reply.hospitals ?? [];
  const lists = infoListsOf(profile ?? {});
  const common = { doctor, lists, about: profile?.about, takesBookings: isSet(doctor.book) };

  // Alternate doctors are passed on only for the exact string "0"; another value that isSet
  // rejects gives the reduced profile with no alternates.
  if (!isSet(doctor.has_active_subscription)) {
    return {
      ...common,
      headings: HEADINGS,
      locations: hospitals,
      bookableHospitals: [],
      insuranceText: "",
      reviews: [],
      similarDoctors: [],
      alternateGroups: doctor.has_active_subscription === "0" ? (doctor.alternate_doctors ?? []) : [],
    };
  }
  // Only a doctor marked as insured has the locations narrowed to covered ones. The bookable
  // hospitals are passed on whole in either case.
  return {
    ...common,
    headings: headingsWithContent(doctor, lists, profile?.about),
    locations: isSet(doctor.is_insured) ? hospitals.filter((place) => isSet(place.covered_by_insurance)) : hospitals,
    bookableHospitals: doctor.bookable_hospitals ?? [],
    insuranceText: reply.insurance_text,
    reviews: doctor.text_reviews ?? [],
    similarDoctors: reply.similar_doctors ?? [],
    alternateGroups: [],
  };
}
