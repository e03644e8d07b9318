export type HealthZoneCategory = {
  category_id: number | string;
  category_name?: string;
  /** Whether the user follows it. */
  selected?: boolean;
};

/** An article or a video, as lists show it. */
export type HealthZonePost = {
  ID: number | string;
  type?: string;
  post_title?: string;
  post_image?: string;
};

/** The followed categories first, marked as such, then the others in their order. @public */
export function getSelectedCategories(all: readonly HealthZoneCategory[], followed: readonly HealthZoneCategory[]) {
  const followedIds = new Set(followed.map((category) => category.category_id));
  return [
    ...followed.map((category) => ({ ...category, selected: true })),
    ...all.filter((category) => !followedIds.has(category.category_id)),
  ];
}
