/*
 * Holds the paging state of a doctor's reviews and moves it on with each press. A press first
 * fetches a page if one is due, then reveals more from the result.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { isOffline, Refusal } from "@/api/core/failures";
import { performDoctorCommentListingRequest } from "@/api/doctors";
import { toastFailure } from "@/components/feedback/toastFailure";
import type { ServerId } from "@/model/flags";
import type { ReviewRecord } from "@/model/review";
import { GoBack } from "@/navigation/NavigationHelpers";
import { useAction } from "@foundation/loading/useAction";

import { offsetToFetch, revealMore, startPaging, withPage, type ReviewPaging } from "./reviewPaging";

async function withPageIfDue(paging: ReviewPaging, doctorId: ServerId) {
  const offset = offsetToFetch(paging);
  // Enough reviews are still in hand, or the last page has come, so the press needs no request.
  if (offset === undefined) return paging;
  const reply = await performDoctorCommentListingRequest(doctorId, offset);
  // A reply without a review list counts as a failure, while an empty list is a valid last page.
  if (!reply.text_reviews) throw new Refusal(reply);
  return withPage(paging, offset, reply);
}

/** Reveals a doctor's reviews a few at a time, fetching pages ahead of need. After a failure a press tries again. */
export function useReviewPaging(doctorId: ServerId, firstReviews: ReviewRecord[]) {
  const navigation = useNavigation();
  // The first reviews are read only on the first render; later changes to them do not restart the
  // paging.
  const [paging, setPaging] = useState(() => startPaging(firstReviews));
  const { run, busy } = useAction(() => withPageIfDue(paging, doctorId), {
    // State changes only on success, so after a failure the next press asks for the same offset.
    onSuccess: (next) => setPaging(revealMore(next)),
    onError(failure) {
      if (isOffline(failure)) GoBack({ navigation });
      else toastFailure(failure);
    },
  });

  return {
    reviews: paging.loaded.slice(0, paging.shown),
    hasMore: paging.loaded.length > paging.shown,
    loading: busy,
    handleLoadMore: run,
  };
}
