export type HealthZoneCategory = {
  category_id: number | string;
  category_name?: string;
  /** Whether the user follows it. */
  selected?: boolean;
};

/** The followed categories first, marked as such, then the others in their order. */
export function getSelectedCategories(all: readonly HealthZoneCategory[], followed: readonly HealthZoneCategory[]) {
  const followedIds = new Set(followed.map((category) => category.category_id));
  return [
    ...followed.map((category) => ({ ...category, selected: true })),
    ...all.filter((category) => !followedIds.has(category.category_id)),
  ];
}
