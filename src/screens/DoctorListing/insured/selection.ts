import type { DoctorSearch } from "@/api/doctorListings";
import type { DoctorSearchResponse } from "@/model/doctorSearch";
import { isSet, type ServerId } from "@/model/flags";
import type { SelectedLocation } from "@/model/location";
import { DOCTOR, GP_TYPE, HELIVA_CARE_PARAM, HELIVA_ONLINE_NOW_PARAM, NORMAL_TYPE } from "@/services/constants";
import type { Coordinates } from "@platform/position/types";

import type { DoctorListingParams } from "../params";
import { type Exclusions, filterParams, toggled, without } from "../search/filters";
import type { Filter, PillValue } from "../search/pills";
import { constructUrlToSend, itemParams } from "../search/subject";
import type { ListingRow } from "./rows";

/** Everything that the route, the user's presses and the first pages have decided about an insured listing. */
export interface Selection {
  applied: Filter[];
  /** What the route asked for. The health plan may change the specialty, and most presses drop the doctor. */
  subject: Pick<DoctorSearch, "specialization" | "service" | "disease" | "name" | "urlToSend" | "docId">;
  /** The last fix. It is still sent after near me is switched off. */
  position?: Coordinates;
  nearMeCity?: string;
  /** The health-plan package as the server names it, once it has. */
  packageType?: string;
  gpSpecialtyId?: ServerId;
  hidesDiscounts?: boolean;
  /** Lists the doctors whom the plan does not cover. */
  excludeInsuredLocations?: boolean;
  /** The covered rows, which stay above the others until a press, another place or a new day starts the listing over. */
  covered?: { rows: ListingRow[]; place: SelectedLocation; day: number };
}

export const SORTS: readonly Filter[] = ["lowest_fee", "most_exp", "highest_rated"];
export const CHOICES: readonly Filter[] = ["female", "male", "availability"];
const NEAR_ME: readonly Filter[] = ["near_me", "distance"];

const EXCLUSIONS: Exclusions = {
  lowest_fee: [...SORTS, ...NEAR_ME],
  most_exp: [...SORTS, ...NEAR_ME],
  highest_rated: [...SORTS, ...NEAR_ME],
  female: ["male"],
  male: ["female"],
  video_consultation: NEAR_ME,
  online_now: NEAR_ME,
  near_me: [...SORTS, "distance", "video_consultation", "online_now", "heliva_care"],
  insurance: [...SORTS, ...CHOICES, "distance", "online_now"],
};

const isTrue = (value: string | boolean | undefined) => String(value) === "true";

/** At most one filter comes with the route. */
function preselected(params: DoctorListingParams): Filter[] {
  const { otherFilter } = params;
  if (params.videoConsultationFilter || otherFilter === "vc") return ["video_consultation"];
  if (params.shouldApplyHelivaCareFilter || otherFilter === "heliva_care" || isTrue(params[HELIVA_CARE_PARAM]))
    return ["heliva_care"];
  if (params.shouldApplyOnlineNowFilter || otherFilter === "online_now" || isTrue(params[HELIVA_ONLINE_NOW_PARAM]))
    return ["online_now"];
  return [];
}

export function openingSelection(params: DoctorListingParams): Selection {
  const { item, query, url, docId, sortByRating } = params;
  const subject = { ...itemParams(item), name: "", docId: "" };
  const applied = preselected(params);

  if (item?.type) {
    const names: Record<string, string | undefined> = { [NORMAL_TYPE]: item.name, [DOCTOR]: query };
    return { applied, subject: { ...subject, name: names[item.type] ?? "" } };
  }
  return {
    applied: url && sortByRating ? [...applied, "highest_rated"] : applied,
    subject: { ...subject, urlToSend: constructUrlToSend(params), docId: (url && docId) || "" },
  };
}

export const isPlanApplied = ({ applied }: Selection) => applied.includes("insurance");

export const afterFirstPage = (selection: Selection, reply: DoctorSearchResponse): Selection => ({
  ...selection,
  packageType: isPlanApplied(selection) ? selection.packageType : reply.package_type || selection.packageType,
  gpSpecialtyId: reply.gp_specialization_id,
  hidesDiscounts:
    selection.hidesDiscounts || (!isSet(reply.show_discount_filter ?? true) && !selection.applied.includes("discount")),
});

/**
 * A general-practitioner plan names its own doctors, so switching it on drops the specialty. Switching it off lists general
 * practice.
 */
function subjectAfter(selection: Selection, pressed: PillValue): Selection["subject"] {
  const { subject, packageType, gpSpecialtyId = "" } = selection;
  if ([...SORTS, ...CHOICES].includes(pressed)) return { ...subject, docId: "" };
  if (pressed !== "insurance" || packageType !== GP_TYPE) return subject;
  return { ...subject, specialization: isPlanApplied(selection) ? gpSpecialtyId : "" };
}

export const afterPress = (selection: Selection, pressed: PillValue): Selection => ({
  ...coveredOnly(selection),
  applied: toggled(selection.applied, pressed, EXCLUSIONS),
  subject: subjectAfter(selection, pressed),
  hidesDiscounts: selection.hidesDiscounts && pressed !== "insurance",
});

export function withNearMe(selection: Selection, found: Pick<Selection, "position" | "nearMeCity">): Selection {
  const next = afterPress(selection, "near_me");
  return { ...next, ...found, applied: [...next.applied, "distance"] };
}

/** Starts over with the doctors whom the plan covers. */
export const coveredOnly = (selection: Selection): Selection => ({
  ...selection,
  excludeInsuredLocations: false,
  covered: undefined,
});

/** The whole city, nearest first. */
export const expanded = (selection: Selection): Selection => ({
  ...coveredOnly(selection),
  applied: [...without(selection.applied, [...NEAR_ME, "video_consultation"]), "distance"],
  subject: { ...selection.subject, docId: "" },
});

export const searchOf = (selection: Selection): DoctorSearch => ({
  ...selection.subject,
  ...filterParams(selection.applied),
  latitude: selection.position?.latitude,
  longitude: selection.position?.longitude,
  insurancePackageType: isPlanApplied(selection) ? selection.packageType : "",
  excludeInsuredLocations: Boolean(selection.excludeInsuredLocations),
});
