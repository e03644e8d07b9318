/*
 * Loads a doctor's reviews page by page without waiting for a scroll. fetchPage turns a page
 * number into an offset, and the effect in useAllReviews asks for another page whenever the count
 * of items changes.
 */
import { useEffect, useEffectEvent } from "react";

import { failureText } from "@/api/core/failures";
import { fetchDoctorComments } from "@/api/doctors";
import type { ServerId } from "@/model/flags";
import type { ReviewRecord } from "@/model/review";
import { usePagedList } from "@foundation/loading/usePagedList";
import { log } from "@platform/log";

const PAGE_SIZE = 10;

/**
 * Page 3 starts at offset (3 - 1) * 10 = 20. A page with fewer than 10 items is the last one.
 */
async function fetchPage(doctorId: ServerId, page: number) {
  const reply = await fetchDoctorComments(doctorId, (page - 1) * PAGE_SIZE);
  const items = reply.text_reviews ?? [];
  return { items, hasMore: items.length >= PAGE_SIZE, meta: reply.total_reviews };
}

/** A doctor's reviews; `meta` is their total. Each page that arrives asks for the next, so a failure ends the run. */
export function useAllReviews(doctorId: ServerId) {
  const reviews = usePagedList<ReviewRecord, number>((page) => fetchPage(doctorId, page), [doctorId], {
    onError: (failure) => log.debug("Could not load the reviews:", failureText(failure)),
  });
  const loadMore = useEffectEvent(reviews.loadMore);
  const count = reviews.items.length;

  // An empty page leaves the count as it was, so nothing more is asked for.
  useEffect(() => {
    if (count > 0) loadMore();
  }, [count]);

  return reviews;
}
