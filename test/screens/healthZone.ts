/*
 * Opens the articles, topics and videos, mostly without an account. What a screen should open with
 * comes from ids in the params or, for the first case, from the store.
 */
import type { ScreenCase } from "./screenCase";

const followed = { category_id: 1, category_name: "Heart Health", selected: true };

export const healthZoneScreens: ScreenCase[] = [
  {
    route: "HealthZone",
    // This case names no account, so the followed topic is put straight into the store. Only the
    // healthzoneCategories slice is given.
    state: () => ({ healthzoneCategories: { showTopics: true, allCategories: [followed] } }),
    shows: "Five small habits that help your heart",
    loads: ["health_zone/articles"],
  },
  { route: "HealthZoneTopics", as: "regular", shows: "Skin Care", loads: ["hv/health_zone"] },
  { route: "SearchTopic", shows: "Nutrition", loads: ["hv/health_zone"] },
  {
    route: "CategoryDetail",
    // Category 2, unlike the followed category 1, is expected to list an article about skin.
    params: () => ({ categoryId: 2 }),
    shows: "Three myths about your skin",
    loads: ["health_zone/articles"],
  },
  {
    route: "Blogs",
    params: () => ({ ID: 9002, slug: "habits" }),
    shows: "Trending on heliva",
    loads: ["article_detail"],
  },
  { route: "Vlogs", params: () => ({ ID: 9012 }), shows: "Related videos", loads: ["video_detail"] },
];
