import type { DoctorReviewsResponse, ReviewRecord } from "@/model/review";
import { newRowsIn } from "@foundation/loading/usePagedList";

export interface ReviewPaging {
  loaded: ReviewRecord[];
  shown: number;
  /** Where the server's next page starts; none once a short page has come. */
  nextOffset: number | undefined;
  /** How many more reviews a press reveals. */
  step: number;
}

/** How many reviews come with the profile. When no more than these are left to reveal, the next page is due. */
const PROFILE_REVIEWS = 3;
const DEFAULTS = { free_text_reviews_page_size: 10, free_text_reviews_to_be_fetched: 5 };

export const startPaging = (loaded: ReviewRecord[]): ReviewPaging => ({
  loaded,
  shown: 2,
  nextOffset: Math.max(loaded.length, PROFILE_REVIEWS),
  step: DEFAULTS.free_text_reviews_to_be_fetched,
});

/** The page to fetch before revealing more, if one is due. */
export const offsetToFetch = ({ loaded, shown, nextOffset }: ReviewPaging) =>
  loaded.length - shown <= PROFILE_REVIEWS ? nextOffset : undefined;

export const revealMore = (paging: ReviewPaging) => ({ ...paging, shown: paging.shown + paging.step });

export function withPage(paging: ReviewPaging, offset: number, reply: DoctorReviewsResponse): ReviewPaging {
  const page = newRowsIn(reply.text_reviews ?? [], paging.loaded);
  const config = reply.config_param ?? DEFAULTS;
  const pageSize = Number(config.free_text_reviews_page_size);
  return {
    ...paging,
    loaded: [...paging.loaded, ...page],
    nextOffset: page.length >= pageSize ? offset + pageSize : undefined,
    step: Number(config.free_text_reviews_to_be_fetched) || paging.step,
  };
}
