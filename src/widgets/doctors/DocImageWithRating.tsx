/*
 * Shows a doctor's portrait in one of two settings, with an optional feedback figure below. On a
 * profile, a doctor flagged as online is drawn over a ripple; otherwise the portrait sits in a
 * clipping frame that callers may restyle. Both settings use one local function for the picture,
 * so the source and the placeholder stay the same.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { DOC_GENERAL_PLACEHOLDER, IC_FEEDBACK_THUMB } from "@/assets/imageAssets";
import { RippleAnimation } from "@/components/animations/RippleAnimation";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { heightPercentage } from "@/components/tokens/windowMetrics";
import type { DoctorRecord } from "@/model/doctor";
import { isSet } from "@/model/flags";
import { Picture, type PictureStyle } from "@foundation/pictures/Picture";

type Props = {
  doc: Pick<DoctorRecord, "pic" | "doc_online_available" | "feedback_percentage">;
  /** On a profile, a doctor who is online gets a ripple. */
  is_from_detail?: boolean;
  showFeedback?: boolean;
  /**
   * Reaches the framed portrait alone, as does `circleImageStyle`; the rippling one ignores both.
   */
  circleImageContainer?: StyleProp<ViewStyle>;
  circleImageStyle?: PictureStyle;
};

/** A doctor's round portrait, with the share of positive feedback under it. */
export function DocImageWithRating({
  doc,
  is_from_detail,
  showFeedback,
  circleImageContainer,
  circleImageStyle,
}: Props) {
  // A null or empty `pic` falls back to the general picture, which also fills the space while a
  // photo loads.
  const portrait = (style: PictureStyle) => (
    <Picture
      source={doc.pic || DOC_GENERAL_PLACEHOLDER}
      placeholder={DOC_GENERAL_PLACEHOLDER}
      placeholderContentFit="cover"
      contentFit="cover"
      style={[styles.portrait, style]}
    />
  );

  // The portrait comes after the ripple and is absolute, so it lies on top. `Boolean` keeps an
  // empty string or 0 from being rendered as a stray child.
  return (
    <View style={styles.column}>
      {is_from_detail && isSet(doc.doc_online_available) ? (
        <View style={[styles.centred, styles.portrait]}>
          <RippleAnimation />
          {portrait(styles.overRipple)}
        </View>
      ) : (
        <View style={[styles.centred, styles.frame, circleImageContainer]}>{portrait(circleImageStyle)}</View>
      )}
      {showFeedback && Boolean(doc.feedback_percentage) && (
        <View style={styles.feedback}>
          <Picture source={IC_FEEDBACK_THUMB} size={12} label="Positive feedback" />
          <CustomFontTextView allowFontScaling={false} style={styles.percentage}>
            {doc.feedback_percentage}
          </CustomFontTextView>
        </View>
      )}
    </View>
  );
}

/**
 * The portrait is 71 points wide in a clipping frame of 69, so the frame trims one point from each
 * side. The ripple's wrapper does not clip, so the ripple may spread beyond it.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center", paddingTop: heightPercentage(1) },
  centred: { alignItems: "center", justifyContent: "center" },
  frame: { width: 69, height: 69, borderRadius: 34.5, overflow: "hidden" },
  portrait: { width: 71, height: 71, borderRadius: 35.5 },
  overRipple: { position: "absolute" },
  feedback: { flexDirection: "row", alignItems: "center", gap: 3, marginTop: 3 },
  percentage: { fontSize: ClassicDimensions.normal_body_size, color: ClassicColors.neutral_Gray },
});
