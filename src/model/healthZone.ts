import type { DoctorRecord } from "./doctor";
import { isSameId, type ServerId } from "./flags";

export type HealthZoneCategory = {
  category_id: ServerId;
  category_name?: string;
  icon?: string;
  /** Whether the user follows it. */
  selected?: boolean;
};

export interface HealthZoneCategoryDetail {
  category_id: ServerId;
  specialty_id?: ServerId;
  specialty_name?: string;
  description?: string;
}

/** An article or a video, as lists show it. */
export type HealthZonePost = {
  ID: ServerId;
  /** "video"; anything else is an article. */
  type?: string;
  title?: string;
  post_title?: string;
  post_image?: string;
  /** An article's slug, or a video's whole address. */
  post_url?: string;
  post_time?: string;
  category_title?: string;
  category_id?: ServerId;
  category_name?: string;
  specialty_id?: ServerId;
  spacialty_name?: string;
};

export interface HealthZoneArticle {
  ID: ServerId;
  title?: string;
  description_html?: string;
  post_image?: string;
  specialty_id?: ServerId;
  speciality_slug?: string | null;
  doctor_id?: ServerId;
  doctor_name?: string;
  doctor_image?: string;
  /** Joined by commas. */
  doctor_specialization?: string | null;
  doctor_intro?: string | null;
  posted_on?: string;
}

export interface HealthZoneVideo {
  id: ServerId;
  ID?: ServerId;
  title?: string;
  video_url?: string;
  thumbnail?: string;
  published_at?: string;
  specialty_id?: ServerId;
  category_id?: ServerId;
}

export interface HealthZoneVideoDetail {
  main_video?: HealthZoneVideo[];
  related_video?: HealthZoneVideo[];
}

export type CarouselDoctor = DoctorRecord & { ID?: ServerId; consultation_fee?: number | string };

/** The followed categories first, marked as such, then the others in their order. */
export function getSelectedCategories(all: readonly HealthZoneCategory[], followed: readonly HealthZoneCategory[]) {
  return [
    ...followed.map((category) => ({ ...category, selected: true })),
    ...all.filter((category) => !followed.some(({ category_id }) => isSameId(category_id, category.category_id))),
  ];
}

export const followedAmong = (categories: readonly HealthZoneCategory[]) =>
  categories.filter(({ selected }) => selected);

/** As the server takes several categories. */
export const joinedIds = (categories: readonly HealthZoneCategory[]) =>
  categories.map(({ category_id }) => category_id).join(",");

export const withToggled = (categories: readonly HealthZoneCategory[], index: number) =>
  categories.map((category, position) =>
    position === index ? { ...category, selected: !category.selected } : category,
  );
