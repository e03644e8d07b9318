/*
 * Gathers the query parameters and the words of a listing address into one Search, the only form
 * in which findMatches and searchResponse see the request. readAddress matches address words
 * against the slugs of the seed data. For specialty, service and condition an explicit parameter
 * wins over the address; for the place it is the other way round.
 */
import type { Call } from "../../core/call";
import { CITIES } from "../seed/cities";
import { CONDITIONS, SERVICES, SPECIALTIES, SPECIALTY_IDS } from "../seed/specialties";
import { slugOf } from "../slug";

/** What the words of a listing address name: "/pakistan/lahore/dentist/gulberg", "/pakistan/lahore/condition/acne". */
function readAddress(address = "") {
  // Takes the part after "/pakistan/" without its query: "/pakistan/lahore/dentist/gulberg?page=2"
  // gives lahore, dentist and gulberg. An address without that part gives no words, so nothing is
  // found.
  const words = address.toLowerCase().replace(/\?.*/, "").split("/pakistan/")[1]?.split("/") ?? [];
  const isNamed = (name: string) => words.includes(slugOf(name));
  const city = CITIES.find(({ name }) => isNamed(name));
  // Proper names are tried across all specialties before common names and icons, so a looser word
  // cannot win over an exact name.
  const specialty =
    SPECIALTIES.find(({ name }) => isNamed(name)) ??
    SPECIALTIES.find(({ commonName, icon }) => isNamed(commonName) || isNamed(icon));
  // The words are matched wherever they stand, but a locality is sought only within the city that
  // was found.
  return {
    city: city?.name,
    locality: city?.localities.find(isNamed),
    specialtyId: specialty?.id,
    serviceId: SERVICES.find(({ name }) => isNamed(name))?.id,
    conditionId: CONDITIONS.find(({ name }) => isNamed(name))?.id,
  };
}

function readPosition(call: Call) {
  const [latitude, longitude] = [call.number("latitude"), call.number("longitude")];
  // Half a position counts as none. The test is against undefined because 0 is a valid coordinate.
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
}

export function readSearch(call: Call) {
  // A link names its own place, whatever city the app has selected.
  const linked = readAddress(call.text("url") ?? call.url.pathname);
  const planType = call.text("insurance_type");
  // When the link names a city, its locality is used even if undefined, so the app's locality is
  // not paired with another city. An insurance_type limits the search to covered practices unless
  // corporate_exclude_locations is set, which asks for uncovered doctors instead, so the two
  // limits are not on together. Pages below 1 become 1.
  return {
    specialtyId:
      call.text("specialization") ??
      linked.specialtyId ??
      (planType === "gp" ? SPECIALTY_IDS.generalPractice : undefined),
    serviceId: call.text("service") ?? linked.serviceId,
    conditionId: call.text("disease") ?? linked.conditionId,
    name: call.text("name"),
    city: linked.city ?? call.text("city"),
    locality: linked.city ? linked.locality : call.text("locality"),
    position: readPosition(call),
    nearMe: call.flag("near_me"),
    genders: call.text("gender")?.split("_"),
    availableToday: call.text("availability") === "available-today",
    discounted: call.flag("discount_available") || call.flag("discount"),
    careNetwork: call.flag("heliva_care"),
    video: call.flag("show_video_consultancy_doctors") || planType === "vc",
    onlineNow: call.flag("online_now"),
    platinum: call.flag("platinum_doctors"),
    coveredOnly: planType !== undefined && !call.flag("corporate_exclude_locations"),
    uncoveredOnly: call.flag("corporate_exclude_locations"),
    sortBy: call.text("sort_by"),
    pinnedDoctorId: call.number("doctor_id"),
    page: Math.max(call.number("page") ?? 1, 1),
  };
}

export type Search = ReturnType<typeof readSearch>;

/** Video consultations are offered across the country. */
export const isNationwide = (search: Search) => search.video || search.onlineNow;
