/*
 * Lists a doctor's revealed reviews under a heading, with a button for more while some are still
 * hidden. The paging hook holds the reviews, and this card only draws its result.
 */
import { StyleSheet } from "react-native";

import { CardHeading } from "@/components/layout/CardHeading";
import type { DoctorRecord } from "@/model/doctor";
import type { ReviewRecord } from "@/model/review";

import { CardButton } from "../cards/CardButton";
import { ProfileCard } from "../cards/ProfileCard";
import { CommentCard } from "./CommentCard";
import { useReviewPaging } from "./useReviewPaging";

export function ReviewsCard({ doctor, firstReviews }: { doctor: DoctorRecord; firstReviews: ReviewRecord[] }) {
  const { reviews, hasMore, loading, handleLoadMore } = useReviewPaging(doctor.worker, firstReviews);
  // With no first reviews the card is left out, button included, so nothing is ever fetched.
  if (reviews.length === 0) return null;

  // Positions serve as keys because new reviews are only added at the end, so an opened review
  // keeps its place.
  return (
    <ProfileCard>
      <CardHeading title={`Reviews about ${doctor.doc_name ?? ""}`} count={doctor.users_who_recommended} />
      {reviews.map((review, index) => (
        <CommentCard key={index} content={review} />
      ))}
      {hasMore && (
        <CardButton
          label={loading ? "Loading" : "Load More"}
          look="outlined"
          low
          loading={loading}
          onPress={handleLoadMore}
          style={styles.more}
        />
      )}
    </ProfileCard>
  );
}

const styles = StyleSheet.create({
  more: { margin: 15 },
});
