/*
 * Draws one of three things for a visit: the patient's verdict, the question whether the visit
 * took place, or nothing. The verdict is tried first, so it wins when a visit is both answered and
 * flagged for asking. A caller can test beforehand, with the same conditions, whether anything
 * will be drawn. Answers and edit requests leave through the callbacks, and the only state kept
 * here is whether a long comment is expanded.
 */
import Pencil from "lucide-react-native/icons/pencil";
import ThumbsDown from "lucide-react-native/icons/thumbs-down";
import ThumbsUp from "lucide-react-native/icons/thumbs-up";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { isLabVisit, type AppointmentFeedbackState } from "@/model/appointment";
import { isSet } from "@/model/flags";
import { Touchable } from "@foundation/press/Touchable";

import { YesNoQuestion } from "./YesNoQuestion";

type Visit = AppointmentFeedbackState & { booking_type?: string | number };

type Props = {
  appointment: Visit;
  /** The patient said whether the visit took place. */
  onPress: (visited: boolean) => void;
  onEdit: () => void;
};

/**
 * Decides both where the text is cut and whether a label follows, so the two cannot disagree.
 */
const COLLAPSED_LENGTH = 35;

/**
 * Both parts are needed: with feedback given but another status, the visit falls through to the
 * question if that is flagged, and otherwise to nothing.
 */
const isAnswered = (visit: Visit) => isSet(visit.feedback_given) && visit.visit_status === "Visited";

export const hasFeedbackChip = (visit: Visit) => isAnswered(visit) || isSet(visit.add_visit_status_feedback);

/** The patient's verdict on a past visit, or the question whether it took place. */
export function FeedbackChip({ appointment, onPress, onEdit }: Props) {
  if (isAnswered(appointment)) return <Verdict visit={appointment} onEdit={onEdit} />;
  // An answered visit has returned above, so what counts here is add_visit_status_feedback alone.
  if (!hasFeedbackChip(appointment)) return null;

  return (
    <View style={styles.asking}>
      <CustomFontTextView style={styles.caption}>
        Your feedback can help people get good medical care
      </CustomFontTextView>
      <YesNoQuestion
        question={isLabVisit(appointment) ? "Were you able to visit Lab?" : "Were you able to see the Doctor?"}
        height={80}
        onAnswer={onPress}
      />
    </View>
  );
}

const SATISFIED = { Icon: ThumbsUp, text: "Satisfied", color: ClassicColors.green_color };
const NOT_SATISFIED = { Icon: ThumbsDown, text: "Not Satisfied", color: ClassicColors.alert_red };

function Verdict({ visit, onEdit }: { visit: Visit; onEdit: () => void }) {
  // There is no third state: a `recommended` that does not count as set shows as not satisfied.
  const { Icon, text, color } = isSet(visit.recommended) ? SATISFIED : NOT_SATISFIED;

  // Only the number 0 in change_comment hides the edit button, so a visit without that field can
  // be edited. The comment uses a ternary with null because `&&` could put an empty string
  // straight into a View, where React Native allows no bare text.
  return (
    <View style={styles.verdict}>
      <View style={styles.status}>
        <Icon size={16} color={color} />
        <CustomFontTextView style={[styles.statusText, { color }]}>{text}</CustomFontTextView>
        {visit.change_comment !== 0 && <IconButton icon={Pencil} size={16} label="Edit feedback" onPress={onEdit} />}
      </View>
      {visit.patient_feedback ? <Comment text={visit.patient_feedback} /> : null}
    </View>
  );
}

function Comment({ text }: { text: string }) {
  const [expanded, setExpanded] = useState(false);

  // A text of 35 characters is shown whole and gets no label. One of 36 shows its first 35 and "
  // See More" until pressed.
  return (
    <Touchable aria-expanded={expanded} exactTouchArea onPress={() => setExpanded(!expanded)}>
      <CustomFontTextView style={styles.comment}>
        {expanded ? text : text.slice(0, COLLAPSED_LENGTH)}
        {text.length > COLLAPSED_LENGTH && (
          <CustomFontTextView style={commonStyles.normalHeadingText}>
            {expanded ? " See Less" : " See More"}
          </CustomFontTextView>
        )}
      </CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  asking: { gap: 8 },
  caption: { ...commonStyles.regularTextStyle, fontSize: 11, color: ClassicColors.neutral_Gray },
  verdict: { gap: 6, padding: 12, borderRadius: 8, backgroundColor: ClassicColors.background_color },
  status: { flexDirection: "row", alignItems: "center", gap: 8 },
  statusText: { ...commonStyles.semiBoldStyle, flex: 1 },
  comment: { ...commonStyles.regularTextStyle, lineHeight: 18, color: ClassicColors.neutral_dark },
});
