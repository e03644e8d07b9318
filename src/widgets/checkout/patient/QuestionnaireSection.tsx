/*
 * Renders a question with its options as a group of radio pills, and holds the wording of the
 * consultation questions. The current answer belongs to the caller, which receives each new one
 * through `onAnswer`.
 */
import { StyleSheet, View } from "react-native";

import { RadioPill } from "@/components/options/RadioPill";
import { AppText } from "@/components/text/AppText";

/**
 * `as const` keeps the values as literal types, so `onAnswer` receives "myself" or "family" rather
 * than any string.
 */
export const QUESTION_CONFIG = {
  consultation_purpose: {
    question: "Purpose of Consultation",
    options: [
      { label: "Normal", value: "normal" },
      { label: "Surgery", value: "surgery" },
    ],
  },
  consultation_for: {
    question: "Who is Consultation for?",
    options: [
      { label: "Myself", value: "myself" },
      { label: "Family Member", value: "family" },
    ],
  },
} as const;

type Props<Value> = {
  question: string;
  options: readonly { label: string; value: Value }[];
  answer: Value;
  onAnswer: (value: Value) => void;
};

/**
 * A press on the selected option is ignored. In `PatientStep`, repeating "family" would otherwise
 * replace the choice and lose its `memberId`. Labels serve as keys, so they must differ within a
 * question.
 */
export function QuestionnaireSection<Value>({ question, options, answer, onAnswer }: Props<Value>) {
  return (
    <View role="radiogroup" aria-label={question}>
      <AppText variant="body2Medium">{question}</AppText>
      <View style={styles.options}>
        {options.map(({ label, value }) => (
          <RadioPill
            key={label}
            label={label}
            selected={value === answer}
            onPress={() => value !== answer && onAnswer(value)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: "row", flexWrap: "wrap", columnGap: 32, marginTop: 8 },
});
