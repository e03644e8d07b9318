/*
 * Turns a Search into an ordered list of matches. Doctors are first tested as people (doctorFits),
 * then each one's practices are tested for place, time and price (practiceFits), and a doctor
 * stays only if at least one practice passes. matchOf gathers the practices to offer with the
 * lowest fee and shortest distance, which the ranking then reads.
 */
import { fullName, homeOf, hospitalOf, isOnline, payableFee, specialtyOf } from "../doctors";
import { isOnlineNow, nextOpening } from "../openingHours";
import { satisfactionOf } from "../reviews";
import { CONDITIONS, SERVICES } from "../seed/specialties";
import type { Doctor, Position, Practice } from "../types";
import { isCovered, type Viewer } from "../viewer";
import { isNationwide, type Search } from "./readSearch";

const NEAR_ME_KM = 10;
const KM_PER_DEGREE = 111.2;

export interface Match {
  doctor: Doctor;
  /** The locations to offer, those that fit the search first. */
  practices: Practice[];
  lowestFee: number;
  /** Infinite without a position. */
  distanceKm: number;
}

const same = (a: string, b: string) => a.toLowerCase() === b.toLowerCase();

function distanceTo(practice: Practice, from: Position | undefined) {
  const to = hospitalOf(practice).position;
  if (!from || !to) return Infinity;
  // A degree of longitude shrinks with the cosine of the latitude. At latitude 31.5 the factor is
  // about 0.853, so one degree east is about 95 km against 111.2 km for one degree north. This
  // flat approximation suits short distances.
  const east = (to.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot(east, to.latitude - from.latitude) * KM_PER_DEGREE;
}

/**
 * The search carries an id while a specialty lists its services and conditions by name, so the
 * catalogue links the two.
 */
const offers = (names: string[], catalogue: typeof SERVICES, id: string) =>
  catalogue.some((entry) => entry.id === id && names.includes(entry.name));

/**
 * A criterion that is not set lets everyone pass. With uncoveredOnly, one covered practice is
 * enough to drop the doctor, even if the others are not covered.
 */
function doctorFits(doctor: Doctor, search: Search, viewer: Viewer) {
  const { services, conditions } = specialtyOf(doctor);
  return (
    (!search.specialtyId || search.specialtyId === doctor.specialtyId) &&
    (!search.serviceId || offers(services, SERVICES, search.serviceId)) &&
    (!search.conditionId || offers(conditions, CONDITIONS, search.conditionId)) &&
    (!search.name || fullName(doctor).toLowerCase().includes(search.name.toLowerCase())) &&
    (!search.genders || search.genders.includes(doctor.gender)) &&
    (!search.platinum || doctor.platinum) &&
    (!search.uncoveredOnly || !doctor.practices.some((practice) => isCovered(practice, viewer)))
  );
}

/**
 * The tests run in order of precedence: a nationwide search takes online practices wherever the
 * doctor is, then near me applies its radius, then city and locality are compared. Near me without
 * a position falls through to the city test. An online practice has no town of its own to compare,
 * so it takes the doctor's home.
 */
function isInPlace(doctor: Doctor, practice: Practice, search: Search) {
  if (isNationwide(search)) return isOnline(practice);
  if (search.nearMe && search.position) return distanceTo(practice, search.position) <= NEAR_ME_KM;
  const { city, locality } = isOnline(practice) ? homeOf(doctor) : hospitalOf(practice);
  return (!search.city || same(city, search.city)) && (!search.locality || same(locality, search.locality));
}

const practiceFits = (doctor: Doctor, practice: Practice, search: Search) =>
  isInPlace(doctor, practice, search) &&
  (!search.onlineNow || isOnlineNow(doctor, practice)) &&
  (!search.discounted || practice.discountPercent > 0 || practice.walkInFee !== undefined) &&
  (!search.careNetwork || practice.walkInFee !== undefined) &&
  (!search.availableToday || nextOpening(doctor, practice)?.inDays === 0);

/**
 * Returns a list of one or none, so that flatMap drops doctors without a fitting practice.
 */
function matchOf(doctor: Doctor, search: Search, viewer: Viewer): Match[] {
  const offered = doctor.practices.filter((practice) => !search.coveredOnly || isCovered(practice, viewer));
  const fitting = offered.filter((practice) => practiceFits(doctor, practice, search));
  // Math.min of nothing is Infinity, so this return must come before the fee and distance are
  // worked out.
  if (fitting.length === 0) return [];
  // The Set removes repeats and keeps first positions: if A, B and C are offered and only C fits,
  // practices is C, A, B. Fee and distance come from the fitting ones alone.
  return [
    {
      doctor,
      practices: [...new Set([...fitting, ...offered])],
      lowestFee: Math.min(...fitting.map(payableFee)),
      distanceKm: Math.min(...fitting.map((practice) => distanceTo(practice, search.position))),
    },
  ];
}

/** The lowest rank comes first. */
const RANKS: Record<string, (match: Match) => number> = {
  lowest_fee: ({ lowestFee }) => lowestFee,
  rating: ({ doctor }) => -satisfactionOf(doctor),
  experience: ({ doctor }) => -doctor.experienceYears,
  distance: ({ distanceKm }) => distanceKm,
};

export function findMatches(doctors: Doctor[], search: Search, viewer: Viewer) {
  // An explicit sort_by wins over near me. With neither, or with a name that has no rank, rankOf
  // is undefined and all unpinned matches get rank 0.
  const rankOf = RANKS[search.sortBy ?? (search.nearMe ? "distance" : "")];
  // The pinned doctor gets -Infinity and so comes first, but only after passing the filters.
  // Subtracting equal infinities gives NaN, as for two matches without a distance, and "|| 0"
  // makes that a tie. Sorting is stable, so ties keep the directory's order.
  return doctors
    .filter((doctor) => doctorFits(doctor, search, viewer))
    .flatMap((doctor) => matchOf(doctor, search, viewer))
    .map((match) => ({ match, rank: match.doctor.id === search.pinnedDoctorId ? -Infinity : (rankOf?.(match) ?? 0) }))
    .sort((a, b) => a.rank - b.rank || 0)
    .map(({ match }) => match);
}
