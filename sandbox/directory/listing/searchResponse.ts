/*
 * Builds the complete answer to a doctor search. findMatches runs once, and the page of doctors,
 * the totals, the headings and the carousels are all cut from that one ordered list. Counts and
 * carousels therefore describe the whole result, not the page shown. Viewers with a plan get an
 * extra set of fields from insuredExtras.
 */
import type { DoctorRecord } from "@/model/doctor";
import type { DoctorSearchResponse, OnlineNowBlock } from "@/model/doctorSearch";

import { isOnline, specialtyOf } from "../doctors";
import { pick } from "../pick";
import { doctorRecord } from "../records/doctorRecord";
import { CITIES, findCity } from "../seed/cities";
import { CONDITIONS, findSpecialty, SERVICES, SPECIALTY_IDS } from "../seed/specialties";
import { listingUrl } from "../slug";
import type { Directory, Practice } from "../types";
import { coverageText, isCovered, type Viewer } from "../viewer";
import { findMatches, type Match } from "./findMatches";
import { isNationwide, type Search } from "./readSearch";

const PAGE_SIZE = 20;
/**
 * Limits the cards in a carousel, not the counts sent beside it.
 */
const CAROUSEL_SIZE = 6;

function headings(search: Search, count: number, origin: string) {
  const specialty = findSpecialty(search.specialtyId)?.name ?? "Doctor";
  // A service takes precedence over a condition when both are set. With neither, the id sought is
  // undefined and need stays empty.
  const need = [...SERVICES, ...CONDITIONS].find(({ id }) => id === (search.serviceId ?? search.conditionId))?.name;
  // A nationwide search names the country even if a city is selected, as does a search without any
  // place.
  const place = isNationwide(search)
    ? "Pakistan"
    : [search.locality, search.city].filter(Boolean).join(", ") || "Pakistan";
  const forNeed = need ? ` for ${need}` : "";
  const words = need ? [search.serviceId ? "treatment" : "condition", need] : [specialty];
  // One match for the condition Acne in Lahore with no specialty reads "1 Doctor for Acne
  // available in Lahore", under the title "Doctors for Acne in Lahore". The url needs a city, so
  // it falls back to Lahore, and it leaves the locality out.
  return {
    listing_title: `${specialty}s${forNeed} in ${place}`,
    search_results_string: `${count} ${specialty}${count === 1 ? "" : "s"}${forNeed} available in ${place}`,
    url: listingUrl(origin, search.city ?? "Lahore", ...words),
  };
}

/**
 * The distance fields must come after the spread, because doctorRecord sets should_show_distance
 * to 0. An infinite distance means none is known, and spreading false adds nothing.
 */
const listedRecord = ({ doctor, practices, distanceKm }: Match, viewer: Viewer): DoctorRecord => ({
  ...doctorRecord(doctor, viewer, practices),
  ...(Number.isFinite(distanceKm) && { distance: `${distanceKm.toFixed(1)} km away`, should_show_distance: 1 }),
});

const carousel = (
  matches: Match[],
  viewer: Viewer,
  extras: (record: DoctorRecord, match: Match) => Partial<DoctorRecord>,
) =>
  matches.slice(0, CAROUSEL_SIZE).map((match) => {
    const record = listedRecord(match, viewer);
    // The extras are spread last so that they can replace fields of the record as well as add to
    // it.
    return { ...record, ...extras(record, match) };
  });

/**
 * Returns null rather than an empty block when nobody is online. The count covers all online
 * doctors, so with nine online it says 9 beside six cards.
 */
function onlineNowBlock(matches: Match[], viewer: Viewer): OnlineNowBlock | null {
  const online = matches.filter(({ doctor }) => doctor.onlineNow);
  if (online.length === 0) return null;
  return {
    carousal_type: "online_now",
    mobile_show_online_now_list_after_doctor_cards: 3,
    online_now_doctors_count: online.length,
    online_now_doctors: carousel(online, viewer, (_, { doctor }) => {
      // Looks through all the doctor's practices, not the match's narrowed list, and gives the fee
      // before any discount.
      const fee = doctor.practices.find(isOnline)?.fee;
      return {
        is_online: true,
        fee,
        fee_sort: fee,
        pmdc_id: `${doctor.id}-P`,
        primary_specialization: specialtyOf(doctor).name,
      };
    }),
  };
}

function insuredExtras(matches: Match[], search: Search, viewer: Viewer): DoctorSearchResponse {
  // One covered practice among those on offer, on any page of the result, is enough for the
  // covered state and its text.
  const covered = matches.some(({ practices }) => practices.some((practice) => isCovered(practice, viewer)));
  // The app prefers the platinum carousel, so later pages leave it out to make room for the other.
  const platinum = search.page === 1 && !search.uncoveredOnly ? matches.filter(({ doctor }) => doctor.platinum) : [];
  return {
    package_type: "opd",
    gp_specialization_id: SPECIALTY_IDS.generalPractice,
    insurance_state: { is_covered: covered, text: covered ? coverageText(viewer) : "" },
    platinum_doctors_carousal: carousel(platinum, viewer, (record) => ({
      image: record.pic,
      verified_patients: String(record.users_who_recommended),
    })),
  };
}

export function searchResponse({ doctors }: Directory, search: Search, viewer: Viewer): DoctorSearchResponse {
  const matches = findMatches(doctors, search, viewer);
  // Tests the practices on offer, which a search for covered ones has already narrowed, so a
  // doctor's other locations do not count.
  const having = (test: (practice: Practice) => boolean) => matches.filter(({ practices }) => practices.some(test));
  const careNetwork = having(({ walkInFee }) => walkInFee !== undefined);
  // Page 2 takes indexes 20 to 39, and a page past the end is empty while total_records stays the
  // same. The online block is left out when the search is itself for doctors online now. Spreading
  // a missing plan adds no fields.
  return {
    doctors: matches
      .slice((search.page - 1) * PAGE_SIZE, search.page * PAGE_SIZE)
      .map((match) => listedRecord(match, viewer)),
    records_per_page: PAGE_SIZE,
    total_records: matches.length,
    max_limit_near_me: 50,
    ...headings(search, matches.length, viewer.origin),
    call_center_number: (findCity(search.city) ?? pick(CITIES, 0)).helpline,
    show_discount_filter: careNetwork.length + having(({ discountPercent }) => discountPercent > 0).length > 0,
    show_online_now_filter: true,
    online_now_config_and_doctors: search.onlineNow ? null : onlineNowBlock(matches, viewer),
    heliva_care_clinic_config_and_doctors: { heliva_care_clinic_doctors: carousel(careNetwork, viewer, () => ({})) },
    ...(viewer.plan && insuredExtras(matches, search, viewer)),
  };
}
