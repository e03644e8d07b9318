/*
 * Shows one review as a verdict with a thumb, the quoted text, and a line with its time. Flags on
 * the record decide whether it appears at all and which verdict it gets. Text beyond a set length
 * starts out cut, and a link switches between the cut and the whole text, with the choice kept in
 * the card.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import ThumbsDown from "lucide-react-native/icons/thumbs-down";
import ThumbsUp from "lucide-react-native/icons/thumbs-up";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { ChevronLink } from "@/components/buttons/ChevronLink";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isSet } from "@/model/flags";
import type { ReviewRecord } from "@/model/review";
import { COMMENT_LENGTH } from "@/services/constants";

/**
 * Icon, colour and verdict are kept together, so one choice sets all three and they cannot be
 * mixed.
 */
const SATISFIED = { Thumb: ThumbsUp, color: ClassicColors.green_color, verdict: "Satisfied" };
const NOT_SATISFIED = { Thumb: ThumbsDown, color: ClassicColors.red_semantic, verdict: "Not Satisfied" };

/** A verified patient's review; any other is not shown. */
export function CommentCard({ content }: { content: ReviewRecord }) {
  const [showMore, setShowMore] = useState(false);
  // The state hook has to stay above this return, because hooks must run on every render, even
  // when nothing is shown.
  if (!isSet(content.verified)) return null;

  // A recommended flag that is not set gives "Not Satisfied"; there is no neutral verdict.
  const { Thumb, color, verdict } = isSet(content.recommended) ? SATISFIED : NOT_SATISFIED;
  const review = content.complete_review ?? "";
  // Text of exactly COMMENT_LENGTH characters is not long and gets no link. The closing quotation
  // mark appears only with the whole text, so a cut review visibly stays open.
  const isLong = review.length > COMMENT_LENGTH;

  return (
    <View role="article" style={styles.card}>
      <View style={styles.head}>
        <Thumb size={16} color={color} />
        <CustomFontTextView variant="strongSmall">{verdict}</CustomFontTextView>
      </View>
      <CustomFontTextView variant="bodySmall">
        {isLong && !showMore ? `“ ${review.slice(0, COMMENT_LENGTH)}` : `“ ${review} ”`}
      </CustomFontTextView>
      {isLong && (
        <ChevronLink
          text={showMore ? "Show less" : "Read more"}
          chevron={showMore ? ChevronUp : ChevronDown}
          expanded={showMore}
          onPress={() => setShowMore(!showMore)}
        />
      )}
      <CustomFontTextView variant="muted">{`Verified Patient • ${content.time ?? ""}`}</CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: 15, borderBottomWidth: 1, borderColor: ClassicColors.separator_color },
  head: { flexDirection: "row", alignItems: "center", gap: 8 },
});
