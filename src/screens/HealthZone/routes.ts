/*
 * Declares the health zone's routes twice over: as types, so that navigation calls are checked
 * against each screen's parameters, and as a list that ties each name to its screen. A name must
 * be the same in both.
 */
import type { ServerId } from "@/model/flags";
import type { HealthZonePost, HealthZoneVideo } from "@/model/healthZone";
import { identityOf, route } from "@/navigation/routeDefinition";

/**
 * Everything is optional because a post can arrive in two ways: as a whole item from inside the
 * app, or as separate fields from a link.
 */
interface PostParams {
  item?: HealthZonePost;
  /** These come from a link. */
  ID?: ServerId;
  slug?: string;
  specialityID?: string;
  category_id?: ServerId;
}

/**
 * This merges into the RouteParams interface declared elsewhere rather than replacing it. A route
 * marked undefined takes no parameters.
 */
declare module "@/navigation/routeParams" {
  interface RouteParams {
    HealthZone: undefined;
    HealthZoneTopics: undefined;
    SearchTopic: undefined;
    CategoryDetail: { categoryId: ServerId };
    Blogs: PostParams;
    /** An article hands over the video to play, and the others beside it. */
    Vlogs: PostParams & { selectedVideo?: HealthZoneVideo; videos?: HealthZoneVideo[] };
  }
}

/**
 * Each screen sits behind a dynamic import, so its module is loaded only when the screen function
 * is called.
 */
export const healthZoneRoutes = [
  route("HealthZone", { screen: () => import("./Healthzone").then((file) => file.Healthzone) }),
  route("HealthZoneTopics", {
    screen: () => import("./topics/HealthZoneTopics").then((file) => file.HealthZoneTopics),
  }),
  route("SearchTopic", { screen: () => import("./topics/SearchTopic").then((file) => file.SearchTopic) }),
  route("CategoryDetail", { screen: () => import("./topics/CategoryDetail").then((file) => file.CategoryDetail) }),
  route("Blogs", {
    screen: () => import("./article/Blogs").then((file) => file.Blogs),
    // An article is identified by its post id, wherever that comes from. The default for ID reads
    // item, so item has to stand before it in the pattern.
    identity: ({ item, ID = item?.ID }) => identityOf([ID]),
  }),
  route("Vlogs", { screen: () => import("./video/Vlogs").then((file) => file.Vlogs) }),
];
