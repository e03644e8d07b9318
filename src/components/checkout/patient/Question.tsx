/*
 * Asks one question with a row of radio pills. The answer lives with the caller, so a press shows
 * only once the new `answer` comes back.
 */
import { StyleSheet, View } from "react-native";

import { RadioPill } from "../../options/RadioPill";
import { AppText } from "../../text/AppText";

type Props<Value> = {
  question: string;
  options: readonly { label: string; value: Value }[];
  /**
   * Compared with `===`, so object values must be the same instance. An answer that matches no
   * option leaves every pill unselected.
   */
  answer: Value;
  onAnswer: (value: Value) => void;
};

export function Question<Value>({ question, options, answer, onAnswer }: Props<Value>) {
  // Pressing the chosen pill again reports nothing. Labels serve as keys and must differ.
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
