/*
 * Searches for doctors at one endpoint in two ways, and loads listings from ready-made addresses.
 * Both searches turn a `DoctorSearch` into query fields through `searchQuery`, where a `Spelling`
 * settles what becomes of missing values. One then goes through `apiClient`, with the words of a
 * link as further path segments, the other through the token helper, which queues when offline.
 * Whichever way a reply comes, `unlessRefused` makes an empty or refusing one reject.
 */
import type { DoctorSearchResponse } from "@/model/doctorSearch";
import type { ServerId } from "@/model/flags";

import { HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import { apiClient } from "./core/clients";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders } from "./core/requestHelpers";
import { unlessRefused } from "./core/settle";
import { bit, segment, type Fields, type WireValue } from "./core/wire";

const DOCTOR_LISTING_API = "provider/search_doctors";

export interface DoctorSearch {
  token?: Token;
  specialization?: ServerId;
  service?: ServerId;
  disease?: ServerId;
  name?: string;
  city?: string;
  locality?: string;
  page?: number;
  /** "female", "male" or "female_male". */
  gender?: string;
  availability?: string;
  sorting?: string;
  /** The web address of a listing that was opened by a link or a push. */
  urlToSend?: string;
  docId?: ServerId;
  discountParam?: boolean;
  nearMeParam?: boolean;
  latitude?: string | number;
  longitude?: string | number;
  videoConsultationParam?: boolean;
  helivaCareFilterApplied?: boolean;
  onlineNowFilterApplied?: boolean;
  insurancePackageType?: string;
  /**
   * Written by `bit` in both searches, so it goes as 0 even when unset.
   */
  excludeInsuredLocations?: boolean;
  /**
   * A number and not a switch, so it passes through `value`: the redesigned search drops a 0, the
   * older one sends it.
   */
  platinumDoc?: number;
}

/** Both searches send the same keys in the same order, and differ in how they write what is missing. */
interface Spelling {
  value: (value: WireValue) => WireValue;
  flag: (flag: boolean | undefined) => WireValue;
}

const searchQuery = (search: DoctorSearch, { value, flag }: Spelling): Fields => ({
  specialization: value(search.specialization),
  service: value(search.service),
  disease: value(search.disease),
  city: value(search.city),
  gender: value(search.gender),
  availability: value(search.availability),
  sort_by: value(search.sorting),
  name: value(search.name),
  locality: value(search.locality),
  page: value(search.page),
  url: value(search.urlToSend ?? ""),
  doctor_id: value(search.docId),
  discount_available: flag(search.discountParam),
  near_me: flag(search.nearMeParam),
  latitude: value(search.latitude ?? ""),
  longitude: value(search.longitude ?? ""),
  show_video_consultancy_doctors: flag(search.videoConsultationParam),
  heliva_care: flag(search.helivaCareFilterApplied),
  online_now: flag(search.onlineNowFilterApplied),
  insurance_type: value(search.insurancePackageType ?? ""),
  corporate_exclude_locations: bit(search.excludeInsuredLocations),
  platinum_doctors: value(search.platinumDoc),
});

const OMIT_MISSING: Spelling = {
  // Zero and the empty text count as missing too, so page 0 is left out while page 1 is sent.
  value: (value) => value || undefined,
  // Only an unset switch is missing. One that is off goes as 0, which `value` would have dropped.
  flag: (flag) => (flag === undefined ? undefined : bit(flag)),
};
/**
 * Undefined is passed on for the trailing query style to spell out, while `bit` makes an unset
 * switch 0, the same as one that is off.
 */
const SEND_EVERYTHING: Spelling = { value: (value) => value, flag: bit };

/** `appendableParams` are the words of a listing link, such as ["pakistan", "lahore", "dentist"]. */
export async function fetchDoctorListings({
  appendableParams = [],
  ...search
}: DoctorSearch & { appendableParams?: string[] }) {
  // Each word is encoded by itself, so a "/" within one cannot start a new segment. A word that is
  // "." or ".." throws, which an async function turns into a rejection.
  const path = [DOCTOR_LISTING_API, ...appendableParams.map(segment)].join("/");
  const params = searchQuery(search, OMIT_MISSING);
  return unlessRefused(apiClient.get<DoctorSearchResponse>(path, { params, token: search.token }));
}

/**
 * Needs the full address, as the helper adds no base, and takes no link words.
 */
export const performDoctorListingsRequest = (search: DoctorSearch) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<DoctorSearchResponse>(
      HV_BASE_URL_VERSION_FIVE + DOCTOR_LISTING_API,
      searchQuery(search, SEND_EVERYTHING),
      search.token,
    ),
  );

/** A listing at an address that the server supplied. */
export const fetchDoctorForInsurance = (token: Token, url: string) =>
  unlessRefused(performGetRequestWithTokenInHeaders<DoctorSearchResponse>(url, null, token));
