/*
 * Provides the pieces of the reviews tab: a review, a card with a centred message, and
 * placeholders shaped like reviews. They share the card frame from `cardStyles`, so one can take
 * another's place without a change of border or padding.
 */
import { StyleSheet, View } from "react-native";

import { StarRow } from "@/components/reviews/StarRow";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { isSet } from "@/model/flags";
import type { ReviewRecord } from "@/model/review";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { cardStyles } from "../cardStyles";

const { gray } = Colors.content;

/**
 * The stars come from a yes or no, not from a score: a review that recommends the doctor gets 5,
 * and one that does not gets 2.
 */
export function ReviewCard({ review }: { review: ReviewRecord }) {
  return (
    <View role="article" style={[cardStyles.card, styles.card]}>
      <AppText variant="body3Bold" color={gray.emphasis}>
        {review.patient_name}
      </AppText>
      <View style={cardStyles.row}>
        <StarRow size={10} filled={isSet(review.recommended) ? 5 : 2} />
        <AppText variant="captionRegular" color={gray.secondary}>
          {review.time}
        </AppText>
      </View>
      <AppText style={styles.review}>{review.complete_review}</AppText>
    </View>
  );
}

export function NoticeCard({ text }: { text: string }) {
  return (
    <View style={cardStyles.card}>
      <AppText color={gray.secondary} align="center">
        {text}
      </AppText>
    </View>
  );
}

/**
 * Follows the layout of `ReviewCard`, with a name, a row of stars and time, and lines of text,
 * repeated three times. A size of 10 with a radius of 5 makes each star a dot. The widths are keys
 * too, so they must differ.
 */
export function ReviewSkeletonList() {
  return (
    <Skeleton repeat={3} style={styles.skeletons}>
      <View style={[cardStyles.card, styles.card]}>
        <SkeletonBlock width={120} height={16} />
        <View style={cardStyles.row}>
          {[1, 2, 3, 4, 5].map((star) => (
            <SkeletonBlock key={star} width={10} height={10} radius={5} />
          ))}
          <SkeletonBlock width={80} height={12} />
        </View>
        {(["100%", "90%", "85%"] as const).map((width) => (
          <SkeletonBlock key={width} width={width} height={14} />
        ))}
      </View>
    </Skeleton>
  );
}

/**
 * `card` comes after `cardStyles.card` in the style lists, so its gap of 6 replaces the shared 12.
 * `NoticeCard` does not use it and keeps 12.
 */
const styles = StyleSheet.create({
  card: { gap: 6 },
  review: { marginTop: 2, lineHeight: 20 },
  skeletons: { gap: 12 },
});
