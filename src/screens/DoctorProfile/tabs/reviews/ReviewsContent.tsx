/*
 * Shows a doctor's star rating above the list of their written reviews. The rating comes from the
 * profile that is passed in, so it does not wait for the reviews, while useAllReviews supplies the
 * reviews, their total and the state of loading. An empty list is replaced by what renderNoReviews
 * picks. Once there are reviews they stay on screen, and a failed or running request for more is
 * told below them.
 */
import { StyleSheet, View } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { StarRow } from "@/components/reviews/StarRow";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { ProfileDoctor } from "@/model/doctorProfile";
import { formatReviewCount } from "@/services/texts/text";

import { cardStyles } from "../cardStyles";
import { NoticeCard, ReviewCard, ReviewSkeletonList } from "./ReviewCard";
import { useAllReviews } from "./useAllReviews";

const { gray } = Colors.content;

export function ReviewsContent({ doctor }: { doctor: ProfileDoctor }) {
  const { items, meta: total, loading, loadingMore, error, reload, moreError, loadMore } = useAllReviews(doctor.worker);
  const rating = doctor.profile?.star_rating;

  // Called only while there are no items. Loading is checked before the error, so a running load
  // shows the skeleton, and the notice is left for a load that ended without a failure.
  function renderNoReviews() {
    if (loading) return <ReviewSkeletonList />;
    if (error) return <LoadFailure compact error={error} onRetry={reload} />;
    return <NoticeCard text="No reviews available yet." />;
  }

  return (
    <>
      <View style={cardStyles.spread}>
        <View style={styles.rating}>
          <AppText variant="h1Bold" color={gray.emphasis}>
            {rating}
            <AppText color={gray.secondary}>{" / 5"}</AppText>
          </AppText>
          {total ? (
            <AppText variant="captionRegular" color={gray.secondary}>{`${formatReviewCount(total)} ratings`}</AppText>
          ) : null}
        </View>
        <StarRow size={13} filled={rating} />
      </View>
      <View style={styles.list}>
        {items.map((review, index) => (
          <ReviewCard key={index} review={review} />
        ))}
        {items.length === 0 && renderNoReviews()}
        {moreError !== undefined && <LoadFailure compact error={moreError} onRetry={loadMore} />}
        {loadingMore && <NoticeCard text="Loading more reviews..." />}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  rating: { gap: 2 },
  list: { gap: 12 },
});
