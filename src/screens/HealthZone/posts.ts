/*
 * Gathers the small rules about posts that the health zone's screens share: telling videos from
 * articles, building links, opening screens and reading ids and dates. For a video id, the "v"
 * parameter wins. Without one, the query and fragment are cut off and the last path segment is
 * taken, so "embed/abc123?rel=0" gives "abc123".
 */
import type { ServerId } from "@/model/flags";
import type { HealthZonePost } from "@/model/healthZone";
import { NavigateTo, type ScreenContext } from "@/navigation/NavigationHelpers";
import { queryParam } from "@/services/addresses/links";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { readDate } from "@/services/dates/readDate";

export const WENT_WRONG = "Something went wrong.";

export const isVideo = (post: HealthZonePost) => post.type === "video";

export const articleLink = (specialtyId: ServerId | undefined, { post_url, ID }: Partial<HealthZonePost>) =>
  `${WEB_ADDRESS}/health-zone/${specialtyId}/${post_url}/${ID}`;

/**
 * The whole post travels in the route's parameters, so the opened screen has it from the start.
 */
export const openPost = (screen: ScreenContext, item: HealthZonePost) =>
  NavigateTo(screen, isVideo(item) ? "Vlogs" : "Blogs", { item });

export const openSpecialty = (screen: ScreenContext, id: ServerId | undefined, name = "") =>
  NavigateTo(screen, "DoctorListing", { item: { id, name, type: "specialty" } });

/** The player's id for a watch page's address, or for one that ends in the id. */
export const videoIdOf = (address: string | null | undefined) =>
  queryParam(address, "v") ||
  address
    ?.replace(/[?#].*/s, "")
    .split("/")
    .at(-1);

const DAY_MS = 86_400_000;

/**
 * Order doesn't matter, and a started day counts as a whole one: 36 hours apart gives 2, the same
 * instant 0.
 */
export const daysBetween = (date: string | undefined, now: number) =>
  Math.ceil(Math.abs(now - readDate(date).valueOf()) / DAY_MS);
