import type { Token } from "@/api/core/headers";
import { fetchHomeCarouselCards, fetchHomeScreenData } from "@/api/home";
import { flattenBanners } from "@/model/homeBanners";
import { withHeadStart } from "@foundation/loading/withHeadStart";

/** What Home waits for before it can show its sections. The splash asks for it already. */
export const homeBanners = withHeadStart(async (user: { token: Token }) =>
  flattenBanners(await fetchHomeCarouselCards(user)),
);
export const homeScreenData = withHeadStart(fetchHomeScreenData);
