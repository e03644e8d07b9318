/** The phone's health stores under the ids that the app knows them by, and invented brands that link on the web. */
export const PROVIDERS = [
  { id: 1, slug: "apple", name: "Apple Health", picture: "icons/heart-rate" },
  { id: 2, slug: "stridewell", name: "Stridewell", picture: "logos/company-1" },
  { id: 3, slug: "nimbus-ring", name: "Nimbus Ring", picture: "logos/company-4" },
  { id: 5, slug: "health-connect", name: "Health Connect", picture: "icons/health-connect" },
  { id: 7, slug: "kestrel", name: "Kestrel", picture: "logos/company-3" },
  { id: 9, slug: "samsung-health-data", name: "Samsung Health Data", picture: "icons/smart-watch" },
  { id: 12, slug: "tidal-band", name: "Tidal Band", picture: "logos/2", comingSoon: true },
];

/**
 * Joins the names that the health-data calls use for the stores to the provider slugs above. A
 * grant for samsungHealthData is thus paired as "samsung-health-data".
 */
export const STORE_SLUGS = { healthConnect: "health-connect", samsungHealthData: "samsung-health-data" };

/**
 * New members start with all of these cards, in this order. Routes address a card by its id, while
 * members store its slug.
 */
export const HEALTH_CARDS = [
  { id: 1, slug: "nutritions", title: "Nutrition" },
  { id: 2, slug: "activity", title: "Activity" },
  { id: 3, slug: "calories-balance", title: "Calories Balance" },
  { id: 4, slug: "sleep-insights", title: "Sleep Insights" },
  { id: 5, slug: "stress-check", title: "Stress Check" },
] as const;

/**
 * These have no id: the slug serves in the address, in the member's list and as the icon's file
 * name.
 */
export const ACTIVITY_METRICS = [
  { slug: "distance", title: "Distance" },
  { slug: "floors-climbed", title: "Floors Climbed" },
  { slug: "heart-rate", title: "Resting Heart Rate" },
  { slug: "breathing-rate", title: "Breathing Rate" },
  { slug: "blood-oxygen", title: "Blood Oxygen" },
] as const;

/**
 * Taken from the list, so a new card extends the type by itself. It relies on the "as const"
 * above, without which it would be any string.
 */
export type CardSlug = (typeof HEALTH_CARDS)[number]["slug"];
export type MetricSlug = (typeof ACTIVITY_METRICS)[number]["slug"];
