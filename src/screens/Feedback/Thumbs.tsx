/*
 * Asks a yes or no question with thumb buttons that act as one radio group. It keeps no answer
 * itself: the caller passes the current one in and gets the pressed one through onAnswer.
 * THUMB_DOWN and THUMB_UP tie an answer to its icon and colors.
 */
import ThumbsDown from "lucide-react-native/icons/thumbs-down";
import ThumbsUp from "lucide-react-native/icons/thumbs-up";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { feedbackColors } from "@/components/tokens/feedbackColors";

/**
 * `ink` colors the icon and `tint` the circle behind it, both only while this thumb is the chosen
 * one. `answer` also decides the label and the key, so thumbs of one question need different
 * answers.
 */
export const THUMB_DOWN = {
  answer: false,
  icon: ThumbsDown,
  ink: ClassicColors.alert_red,
  tint: feedbackColors.thumbDownTint,
};
export const THUMB_UP = {
  answer: true,
  icon: ThumbsUp,
  ink: ClassicColors.green_color,
  tint: feedbackColors.thumbUpTint,
};

type Props = {
  question: string;
  /**
   * Undefined means not answered yet, which is not the same as false, the answer no.
   */
  answer: boolean | undefined;
  onAnswer: (yes: boolean) => void;
  /**
   * Drawn in the given order. By default no comes before yes.
   */
  thumbs?: readonly (typeof THUMB_UP)[];
};

/** A question with a thumb for no and one for yes. */
export function ThumbsQuestion({ question, answer, onAnswer, thumbs = [THUMB_DOWN, THUMB_UP] }: Props) {
  return (
    <View role="radiogroup" aria-label={question} style={styles.row}>
      <CustomFontTextView variant="caption" style={styles.question}>
        {question}
      </CustomFontTextView>
      {thumbs.map((thumb) => {
        // The strict comparison keeps an unanswered question without a chosen thumb: undefined is
        // not equal to false. With false, only the thumb down is chosen.
        const chosen = thumb.answer === answer;
        return (
          <IconButton
            key={String(thumb.answer)}
            role="radio"
            label={thumb.answer ? "Yes" : "No"}
            checked={chosen}
            icon={thumb.icon}
            size={18}
            color={chosen ? thumb.ink : ClassicColors.answer_grey}
            onPress={() => onAnswer(thumb.answer)}
            style={[styles.thumb, chosen && { backgroundColor: thumb.tint }]}
          />
        );
      })}
    </View>
  );
}

/**
 * A radius of 20 on a 40 by 40 button makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  question: { flex: 1, color: ClassicColors.title_color },
  thumb: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    backgroundColor: ClassicColors.listing_separator,
  },
});
