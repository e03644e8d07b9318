/*
 * Lets the patient choose between satisfied and not satisfied and describe the visit in their own
 * words. Both values come from the draft and go back through `change`, each on its own, so
 * switching the choice keeps the text. The choice also decides whether the text is marked as
 * optional or required; the rule itself is enforced by `isComplete` in the draft module.
 */
import { StyleSheet, View } from "react-native";

import { TextArea } from "@/components/fields/TextArea";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { feedbackColors } from "@/components/tokens/feedbackColors";
import { Touchable } from "@foundation/press/Touchable";

import { THUMB_DOWN, THUMB_UP } from "../Thumbs";
import { FeedbackCard } from "./FeedbackCard";
import type { DraftProps } from "./useVisitFeedback";
import { MAX_TEXT_LENGTH } from "./visitDraft";

/**
 * The answer and icon come from the shared thumbs. The keys after the spread win, so thumbs down
 * gets this red ink whatever `THUMB_DOWN` holds, while thumbs up keeps its own.
 */
const CHOICES = [
  { ...THUMB_DOWN, ink: ClassicColors.red_color, tint: feedbackColors.unhappyTint, text: "I’m not satisfied" },
  { ...THUMB_UP, tint: ClassicColors.green_tint, text: "I’m satisfied" },
];

/** Whether the patient is satisfied, and why. One who is not has to say why. */
export function ThumbsComponent({ title, draft: { satisfied, experience }, change }: DraftProps & { title: string }) {
  // The note beside the heading waits for a choice: with `satisfied` undefined there is none, with
  // true it reads "(Optional)", and with false "(Required)" in red. The counter shows the length
  // against the limit, so 12 typed characters give "12/500".
  return (
    <FeedbackCard title={title}>
      <View role="radiogroup" aria-label={title} style={styles.choices}>
        {CHOICES.map(({ answer, text, icon: Icon, ink, tint }) => {
          // While `satisfied` is undefined neither choice matches, so the group opens with nothing
          // selected.
          const chosen = answer === satisfied;
          return (
            <Touchable
              key={text}
              role="radio"
              checked={chosen}
              onPress={() => change({ satisfied: answer })}
              style={[styles.choice, chosen && { backgroundColor: tint }]}
            >
              <Icon size={18} color={ink} />
              <CustomFontTextView variant="label" style={[styles.text, chosen && { color: ink }]}>
                {text}
              </CustomFontTextView>
            </Touchable>
          );
        })}
      </View>
      <TextArea
        aria-label="Share your experience"
        heading={
          <CustomFontTextView variant="strong">
            Share your experience
            {satisfied !== undefined && (
              <CustomFontTextView variant="note" style={!satisfied && styles.required}>
                {satisfied ? " (Optional)" : " (Required)"}
              </CustomFontTextView>
            )}
          </CustomFontTextView>
        }
        height={96}
        maxLength={MAX_TEXT_LENGTH}
        counter={`${experience.length}/${MAX_TEXT_LENGTH}`}
        value={experience}
        onChangeText={(text) => change({ experience: text })}
      />
    </FeedbackCard>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: "row", gap: 8 },
  choice: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minHeight: 48,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ClassicColors.listing_separator,
  },
  text: { flexShrink: 1, color: ClassicColors.neutral_dark },
  required: { color: ClassicColors.alert_red },
});
