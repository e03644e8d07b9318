/*
 * Holds the catalogue of filter pills and turns lists of pill values into the pills a row draws.
 * The kind of user picks the values and their order, the listing's item may reword a label, and
 * the applied filters set the state of each pill. No state is kept here: pillsOf builds new
 * objects on each call.
 */
import {
  IC_CROWN_P,
  IC_INSURE_LOGO,
  IC_LISTING_AVL_TODAY,
  IC_LISTING_DISCOUNT,
  IC_LISTING_DOC_NEAR,
  IC_LISTING_EXP,
  IC_LISTING_FEMALE,
  IC_LISTING_HIGHEST,
  IC_LISTING_LOWEST_FEE,
  IC_LISTING_MALE,
  IC_LISTING_ONLINE,
  IC_LISTING_VIDEO_CONSULT,
} from "@/assets/imageAssets";

/**
 * The label on screen and the name that logPillPress reports both come from `key`, so rewording
 * one also changes the analytics events.
 */
const PILLS = {
  female: { key: "Female Doctors", hasMultipleOptions: true, image: IC_LISTING_FEMALE },
  male: { key: "Male Doctors", hasMultipleOptions: true, image: IC_LISTING_MALE },
  discount: { key: "Discounts", hasMultipleOptions: false, image: IC_LISTING_DISCOUNT },
  lowest_fee: { key: "Lowest Fee", hasMultipleOptions: false, image: IC_LISTING_LOWEST_FEE },
  near_me: { key: "Doctors Near Me", hasMultipleOptions: false, image: IC_LISTING_DOC_NEAR },
  most_exp: { key: "Most Experienced", hasMultipleOptions: true, image: IC_LISTING_EXP },
  online_now: { key: "Online Now", hasMultipleOptions: false, image: IC_LISTING_ONLINE },
  availability: { key: "Available Today", hasMultipleOptions: true, image: IC_LISTING_AVL_TODAY },
  video_consultation: { key: "Video Consultation", hasMultipleOptions: false, image: IC_LISTING_VIDEO_CONSULT },
  highest_rated: { key: "Highest Rated", hasMultipleOptions: true, image: IC_LISTING_HIGHEST },
  platinum_doctor: { key: "Platinum Doctors", hasMultipleOptions: false, image: IC_CROWN_P },
  insurance: { key: "health plan", hasMultipleOptions: false, image: IC_INSURE_LOGO },
};

export type PillValue = keyof typeof PILLS;

/** What can narrow or sort a listing. The last two have no pill of their own. */
export type Filter = PillValue | "distance" | "heliva_care";

/** Its `key` is its label. */
export type DoctorFilterPill = (typeof PILLS)[PillValue] & { value: PillValue; isApplied: boolean };

/**
 * The order matters: pillsOf maps the values one by one, so the pills come out in this order.
 */
const getNormalUserFilters = (): PillValue[] => [
  "female",
  "discount",
  "lowest_fee",
  "near_me",
  "most_exp",
  "online_now",
  "availability",
  "video_consultation",
  "highest_rated",
];

export const getInsuredUserFilters = (): PillValue[] => [
  "most_exp",
  "female",
  "online_now",
  "platinum_doctor",
  "availability",
  "highest_rated",
  "male",
];

export const getFiltersByUserType = (isInsured: boolean) =>
  isInsured ? getInsuredUserFilters() : getNormalUserFilters();

/**
 * False for distance and heliva_care, which can be applied but have no entry to build a pill from.
 */
export const isPill = (filter: Filter): filter is PillValue => filter in PILLS;

/** Labs are listed like the doctors of a specialty with this name. */
export const isLabListing = (itemName: string | undefined) => itemName === "Lab";

type Labels = Partial<Record<PillValue, string>>;

export const labelsFor = (itemName: string | undefined): Labels =>
  isLabListing(itemName) ? { near_me: "Labs Near Me" } : {};

export const pillOf = (value: PillValue): DoctorFilterPill => ({ ...PILLS[value], value, isApplied: false });

/**
 * Applied filters outside `values` are ignored. With the values female and near_me, the filters
 * near_me and distance applied and the labels of Lab, it gives Female Doctors switched off and
 * Labs Near Me switched on.
 */
export const pillsOf = (values: readonly PillValue[], applied: readonly Filter[], labels: Labels = {}) =>
  values.map((value) => ({
    ...pillOf(value),
    key: labels[value] ?? PILLS[value].key,
    isApplied: applied.includes(value),
  }));
