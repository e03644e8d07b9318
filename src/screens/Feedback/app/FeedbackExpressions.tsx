/*
 * Asks how satisfied the user is and offers three faces as one radio group. The choice is held by
 * the caller: `selected` comes in as a level's text, and a press hands the pressed level's text to
 * onSelect. Only the chosen face gets its color, a pointer and a pill with its name, while the
 * others stay grey and show no text.
 */
import { StyleSheet, View } from "react-native";

import { IC_HAPPY, IC_NORMAL, IC_SAD } from "@/assets/feedbackImages";
import { Disc } from "@/components/layout/Disc";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { feedbackColors } from "@/components/tokens/feedbackColors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

/**
 * Exported because AppFeedback compares the sent level with it to decide whether its sheet asks
 * for a rating.
 */
export const NOT_SATISFIED = "Not Satisfied";

/**
 * Drawn from left to right in this order. `text` is at once the key, the label, the caption and
 * the value reported to the caller, so each must be different, and rewording one changes what is
 * sent.
 */
const SatisfactionLevels = [
  { text: NOT_SATISFIED, picture: IC_SAD, color: feedbackColors.notSatisfied },
  { text: "Moderate", picture: IC_NORMAL, color: feedbackColors.moderate },
  { text: "Satisfied", picture: IC_HAPPY, color: feedbackColors.satisfied },
];

/**
 * Used twice, as the visible heading and as the group's label for screen readers.
 */
const QUESTION = "How’s your Experience on heliva so far?";

/**
 * `selected` is undefined until a level is chosen, which matches none of the texts.
 */
type Props = { selected: string | undefined; onSelect: (level: string) => void };

export function FeedbackExpressions({ selected, onSelect }: Props) {
  return (
    <View role="radiogroup" aria-label={QUESTION}>
      <CustomFontTextView variant="heading" style={styles.question}>
        {QUESTION}
      </CustomFontTextView>
      <View style={styles.levels}>
        {SatisfactionLevels.map(({ text, picture, color }) => (
          <Touchable
            key={text}
            role="radio"
            label={text}
            checked={text === selected}
            onPress={() => onSelect(text)}
            style={styles.level}
          >
            <Disc size={56} color={text === selected ? color : ClassicColors.listing_separator}>
              <Picture source={picture} size={36} />
            </Disc>
            {text === selected && (
              <>
                <View style={[styles.pointer, { backgroundColor: color }]} />
                <CustomFontTextView variant="label" style={[styles.pill, { backgroundColor: color }]}>
                  {text}
                </CustomFontTextView>
              </>
            )}
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The pointer is a square turned by 45 degrees, and its negative margin tucks it 6 under the pill
 * so that only a tip shows. The disc of 56 and the pointer's 8 + 10 - 6 put the pill at 68, so the
 * minimum height of 100 keeps 32 for it, and choosing a level need not push down what follows.
 */
const styles = StyleSheet.create({
  question: { margin: 16, textAlign: "center" },
  levels: { flexDirection: "row", minHeight: 100, marginHorizontal: 16, marginTop: 8 },
  level: { flex: 1, alignItems: "center" },
  pointer: { width: 10, height: 10, marginTop: 8, marginBottom: -6, transform: [{ rotate: "45deg" }] },
  pill: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: 14, textAlign: "center" },
});
