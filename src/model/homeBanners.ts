import type { HomeBanner, HomeCardGroup, ListedBanner, ListedGroup, ListedType } from "./homeCards";

export type BannerOf<Type extends HomeBanner["banner_type"]> = Extract<HomeBanner, { banner_type: Type }>;

/** The server sends a list, a single item or nothing in the same place. */
export function listOf<Item>(items: Item | Item[] | null | undefined): Item[] {
  if (Array.isArray(items)) return items;
  return items ? [items] : [];
}

const listedBanners = <Type extends ListedType>({ banner_type, data }: ListedGroup<Type>): ListedBanner<Type>[] =>
  listOf(data).map((item) => ({ ...item, banner_type }));

function bannersIn(group: HomeCardGroup): HomeBanner[] {
  if (group.banner_type !== "instant_consultations_queue") return listedBanners(group);
  const { banner_type, data } = group;
  if (Array.isArray(data)) return data.map((item) => ({ ...item, banner_type }));
  return listOf(data?.consultations).map((item) => ({ ...item, heading: data?.heading, banner_type }));
}

/** One card for each item of each group, in the server's order. */
export const flattenBanners = (groups: HomeCardGroup[] | null | undefined) => (groups ?? []).flatMap(bannersIn);

export const bannersOfType = <Type extends HomeBanner["banner_type"]>(banners: readonly HomeBanner[], type: Type) =>
  banners.filter((banner): banner is BannerOf<Type> => banner.banner_type === type);
