import { fetchHomeCarouselCards, fetchHomeScreenData } from "@/api/home";
import { withHeadStart } from "@foundation/loading/withHeadStart";

/** What Home waits for before it can show its sections. The splash asks for it already. */
export const homeCards = withHeadStart(fetchHomeCarouselCards);
export const homeScreenData = withHeadStart(fetchHomeScreenData);
