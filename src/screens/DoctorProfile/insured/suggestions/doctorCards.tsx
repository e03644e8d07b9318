/*
 * Draws the tiles that fill the suggestion rows: a doctor with a recommendation tag, a doctor with
 * a booking button, and a closing tile that leads to a listing. The two doctor tiles share
 * `Summary` for the name, experience and availability, and differ in the picture block and in how
 * they are pressed. Navigation stays with the caller, which passes in the handlers.
 */
import ThumbsUp from "lucide-react-native/icons/thumbs-up";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { windowWidth } from "@/components/tokens/windowMetrics";
import type { SuggestedDoctor } from "@/model/doctorProfile";
import { doctorAvailability } from "@/services/doctors/availability";
import { experienceText } from "@/services/doctors/figures";
import { handleSingularPlural } from "@/services/texts/text";
import { AvailabilityLine } from "@/widgets/doctors/AvailabilityLine";
import { DocImageWithRating } from "@/widgets/doctors/DocImageWithRating";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { PressableCard } from "@foundation/press/PressableCard";
import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { CardButton } from "../cards/CardButton";
import { isRecommended } from "../insuredProfile";

type Props = { doc: SuggestedDoctor; onViewProfileClicked: (doc: SuggestedDoctor) => void };

/**
 * Builds the text block of both doctor tiles. `filter(Boolean)` drops a missing specialty line,
 * while the "Experience: N/A" fallback keeps the experience line in place for every doctor. Each
 * line is its own key, so the two texts have to differ. `useToday` is called inside the JSX but on
 * every render, which keeps the hook order stable; it must not move behind a condition.
 */
function Summary({ doc, specializations }: { doc: SuggestedDoctor; specializations?: string }) {
  return (
    <>
      <CustomFontTextView numberOfLines={1} variant="strongSmall">
        {doc.doc_name}
      </CustomFontTextView>
      {[specializations, experienceText(doc.experience) || "Experience: N/A"].filter(Boolean).map((line) => (
        <CustomFontTextView key={line} numberOfLines={1} variant="muted">
          {line}
        </CustomFontTextView>
      ))}
      <AvailabilityLine {...doctorAvailability(doc, useToday())} />
    </>
  );
}

/**
 * The tag and the patient count appear together, and only when there is a percentage and
 * `isRecommended` agrees. The condition is a ternary ending in null because a bare `&&` would hand
 * a percentage of 0 to the `View`, and React Native does not accept a number outside a text
 * element. The percentage is printed as it arrives, with no sign added.
 */
export function AlternateDoctorCard({ doc, onViewProfileClicked }: Props) {
  const { feedback_percentage, users_who_recommended: patients } = doc;

  return (
    <Touchable onPress={() => onViewProfileClicked(doc)} style={[styles.card, styles.alternate]}>
      <View style={styles.portrait}>
        <DoctorPicture uri={doc.pic} size={56} />
        {feedback_percentage && isRecommended(doc) ? (
          <>
            <View style={styles.tag}>
              <ThumbsUp size={10} color={ClassicColors.white} />
              <CustomFontTextView variant="muted" style={styles.tagText}>
                {feedback_percentage}
              </CustomFontTextView>
            </View>
            <CustomFontTextView variant="muted" style={styles.patients}>
              {`${patients} patient${handleSingularPlural(patients)}`}
            </CustomFontTextView>
          </>
        ) : null}
      </View>
      <View style={styles.texts}>
        <Summary doc={doc} specializations={doc.specializations} />
      </View>
    </Touchable>
  );
}

/**
 * The card and its button share one handler, so "Book Appointment" opens the doctor's profile just
 * as a press on the card does. The "Doctor" label stands in for a null or undefined name, not for
 * an empty one.
 */
export function SimilarDoctorCard({ doc, onViewProfileClicked }: Props) {
  const openProfile = () => onViewProfileClicked(doc);

  return (
    <PressableCard label={doc.doc_name ?? "Doctor"} onPress={openProfile} style={[styles.card, styles.similar]}>
      <DocImageWithRating doc={doc} showFeedback />
      <View style={styles.texts}>
        <Summary doc={doc} />
        <CardButton label="Book Appointment" look="orange" low onPress={openProfile} style={styles.book} />
      </View>
    </PressableCard>
  );
}

/**
 * Uses the same `alternate` size as the doctor tiles beside it, so the row keeps an even width.
 * The place may run to two lines before it is cut off.
 */
export function ViewAllCard({ text, place, onPress }: { text: string; place: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={[styles.card, styles.alternate]}>
      <View style={styles.texts}>
        <CustomFontTextView variant="bodySmall" style={styles.centred}>
          {text}
        </CustomFontTextView>
        <CustomFontTextView numberOfLines={2} variant="titleSmall" style={[styles.centred, styles.link]}>
          {place}
        </CustomFontTextView>
      </View>
    </Touchable>
  );
}

/**
 * The alternate width is worked out once, when the module loads. On a window 390 wide it is about
 * 279, so after the row's padding of 15 and gap of 10 some 86 points of the next tile show and
 * hint at scrolling. The tag's margin of -8 outweighs the portrait's gap of 2 and lays the tag 6
 * points over the picture.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ClassicColors.border_color,
  },
  alternate: { width: windowWidth / 1.4, minHeight: 112 },
  similar: { width: 300, minHeight: 120 },
  portrait: { alignItems: "center", gap: 2 },
  tag: {
    flexDirection: "row",
    alignItems: "center",
    gap: 3,
    marginTop: -8,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 8,
    backgroundColor: ClassicColors.green_color,
  },
  tagText: { fontSize: 10, color: ClassicColors.white },
  patients: { fontSize: 10 },
  texts: { flex: 1, gap: 3 },
  book: { marginTop: 3 },
  centred: { textAlign: "center" },
  link: { color: ClassicColors.link_color },
});
