/*
 * Sums up what patients thought of a doctor: the overall percentage in a disc, bars for three
 * aspects, and one featured review with a masked name. The card leaves itself out when there is no
 * percentage or the doctor does not count as recommended. The button under the featured review
 * calls back to the page, which moves to the full reviews.
 */
import { StyleSheet, View } from "react-native";

import { IC_STAR_FILLED } from "@/assets/imageAssets";
import { CardHeading } from "@/components/layout/CardHeading";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ProfileDoctor } from "@/model/doctorProfile";
import { Picture } from "@foundation/pictures/Picture";

import { isRecommended } from "../insuredProfile";
import { CardButton } from "./CardButton";
import { ProfileCard } from "./ProfileCard";

/**
 * The keys are looked up in the doctor's feedback record, and as const keeps them as literals so
 * that the lookup is type checked.
 */
const ASPECTS = [
  { key: "doctor_checkup", label: "Doctor checkup" },
  { key: "clinic_environment", label: "Clinic environment" },
  { key: "staff_behaviour", label: "Staff behaviour" },
] as const;

/** "Sara Khan" gives "S** ***n". */
function maskedName(name: string | undefined) {
  // A missing or blank name becomes two asterisks, which then give "*** ****". A single letter is
  // used at both ends: "A" gives "A** ***a".
  const letters = name?.trim() || "**";
  return `${letters.charAt(0).toUpperCase()}** ***${letters.slice(-1).toLowerCase()}`;
}

/**
 * The bar needs a number but the caption prints the value as it came. "85" fills 85% of the track;
 * text that is not a number gives an empty bar. The track clips whatever would run past its end.
 */
function Score({ label, value }: { label: string; value: string | number }) {
  return (
    <View>
      <CustomFontTextView variant="bodySmall">{label}</CustomFontTextView>
      <View style={styles.score}>
        <View style={styles.track}>
          <View style={[styles.bar, { width: `${Number(value) || 0}%` }]} />
        </View>
        <CustomFontTextView variant="muted">{`${value}%`}</CustomFontTextView>
      </View>
    </View>
  );
}

export function FeedbackCard({ doctor, onReadReviews }: { doctor: ProfileDoctor; onReadReviews: () => void }) {
  const { feedback_percentage, users_who_recommended: patients, feedback, featured_review: featured } = doctor;
  // A percentage of 0 counts as no feedback and hides the card.
  if (!feedback_percentage || !isRecommended(doctor)) return null;

  // The bars appear when feedback has at least one key, and an aspect missing from it then reads
  // 0%: { doctor_checkup: 90 } gives 90%, 0% and 0%. The column itself stays either way, so the
  // disc keeps its place. Without a patient count the button reads "Read more reviews".
  return (
    <ProfileCard>
      <CardHeading
        icon={<Picture source={IC_STAR_FILLED} size={18} />}
        title={`Reviews of ${doctor.doc_name ?? ""}`}
        count={patients}
        numberOfLines={2}
      />
      <View style={styles.figures}>
        <View style={styles.overall}>
          <View style={styles.disc}>
            <CustomFontTextView variant="titleSmall" style={styles.percentage}>
              {feedback_percentage}
            </CustomFontTextView>
          </View>
          <CustomFontTextView variant="muted" style={styles.caption}>
            {`Satisfied out of ${patients} Patients`}
          </CustomFontTextView>
        </View>
        <View style={styles.scores}>
          {Object.keys(feedback ?? {}).length > 0 &&
            ASPECTS.map(({ key, label }) => <Score key={key} label={label} value={feedback?.[key] ?? 0} />)}
        </View>
      </View>
      {featured?.text ? (
        <View style={styles.featured}>
          <CustomFontTextView variant="bodySmall" style={styles.quote}>
            {featured.text}
          </CustomFontTextView>
          <CustomFontTextView variant="muted">
            {`Verified patient: ${maskedName(featured.review_by)}`}
          </CustomFontTextView>
          <CardButton
            label={patients ? `Read all ${patients} reviews` : "Read more reviews"}
            look="outlined"
            onPress={onReadReviews}
          />
        </View>
      ) : null}
    </ProfileCard>
  );
}

/**
 * The disc and the bars share the row 2 to 3. The track is 180 wide at most and shrinks on narrow
 * screens so that the percentage beside it still fits.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: "row", alignItems: "center", gap: 12, padding: 15 },
  overall: { flex: 2, alignItems: "center", gap: 8 },
  disc: {
    alignItems: "center",
    justifyContent: "center",
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: ClassicColors.dark_color,
  },
  percentage: { color: ClassicColors.white },
  caption: { textAlign: "center" },
  scores: { flex: 3, gap: 6 },
  score: { flexDirection: "row", alignItems: "center", gap: 8 },
  track: {
    flexShrink: 1,
    width: 180,
    height: 4,
    borderRadius: 2,
    overflow: "hidden",
    backgroundColor: ClassicColors.separator_color,
  },
  bar: { height: 4, backgroundColor: ClassicColors.app_blue },
  featured: { gap: 10, padding: 15, paddingTop: 0 },
  quote: { padding: 12, borderWidth: 1, borderRadius: 8, borderColor: ClassicColors.border_color },
});
