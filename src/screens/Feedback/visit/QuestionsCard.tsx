/*
 * Draws the optional questions about a visit, one row for each, and writes the answers into the
 * shared draft. The id and type of a question decide its control: the overcharge question has a
 * thumbs row with an amount field, booleans get thumbs and dropdowns a select. Nothing is stored
 * here, so each control shows what the draft holds and reports back through `change`.
 */
import { StyleSheet, View } from "react-native";

import { FormInput } from "@/components/fields/FormInput";
import { Select } from "@/components/fields/Select";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { FeedbackQuestion } from "@/model/feedback";

import { ThumbsQuestion } from "../Thumbs";
import { FeedbackCard } from "./FeedbackCard";
import type { DraftProps } from "./useVisitFeedback";
import { OVERCHARGED_FEE, withAnswer } from "./visitDraft";

/**
 * `form` is what remains of the props, `draft` and `change`, and goes to each question unchanged.
 */
export function QuestionsCard({ questions, ...form }: DraftProps & { questions: readonly FeedbackQuestion[] }) {
  return (
    <FeedbackCard
      title={
        <>
          Tell us more about your visit <CustomFontTextView variant="note">(Optional)</CustomFontTextView>
        </>
      }
    >
      {questions.map((item) => (
        <QuestionComponent key={item.id} item={item} {...form} />
      ))}
    </FeedbackCard>
  );
}

type QuestionProps = DraftProps & { item: FeedbackQuestion };

function QuestionComponent({ item, draft, change }: QuestionProps) {
  const { id, question, type } = item;
  const options = item.options ?? [];
  const given = draft.answers.find((entry) => entry.question === id)?.answer;
  // `withAnswer` returns the whole new list, since `change` replaces `answers` and does not merge
  // into it.
  const record = (answer: boolean | string) => change({ answers: withAnswer(draft, { question: id, answer }) });

  // This must come before the type checks, or a boolean overcharge question would be drawn as
  // plain thumbs and its answer would land in `answers`.
  if (id === OVERCHARGED_FEE) return <OverchargeQuestion item={item} draft={draft} change={change} />;
  // An undefined answer is passed on as undefined, so that a question not yet answered stays
  // distinct from one answered with false.
  if (type === "boolean") {
    return (
      <ThumbsQuestion question={question} answer={given === undefined ? undefined : given === true} onAnswer={record} />
    );
  }
  // A question of any other type is left out of the card.
  if (type !== "dropdown") return null;
  // The select works with texts while the draft keeps values, so both directions look the option
  // up. Before an answer is given the first option's text is shown, but nothing is recorded until
  // `onChange` runs.
  return (
    <View style={styles.row}>
      <CustomFontTextView variant="caption" style={styles.question}>
        {question}
      </CustomFontTextView>
      <Select
        placeholder={question}
        options={options.map(({ text }) => text)}
        value={(options.find(({ value }) => value === given) ?? options[0])?.text ?? ""}
        onChange={(chosen) => record(options.find(({ text }) => text === chosen)?.value ?? "")}
        style={styles.select}
        textStyle={commonStyles.regularTextStyle}
      />
    </View>
  );
}

/** Its answer is the amount, so it never enters the list of answers. */
function OverchargeQuestion({ item, draft, change }: QuestionProps) {
  // Any answer other than yes empties the amount, because the submission takes the fee from
  // `amount` alone and does not look at `overcharged`.
  return (
    <>
      <ThumbsQuestion
        question={item.question}
        answer={draft.overcharged}
        onAnswer={(overcharged) => change({ overcharged, amount: overcharged ? draft.amount : "" })}
      />
      {draft.overcharged && (
        <FormInput
          placeholder="Amount"
          keyboardType="numeric"
          returnKeyType="done"
          value={draft.amount}
          onChangeText={(amount) => change({ amount })}
          containerStyle={styles.amount}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  question: { flex: 1, color: ClassicColors.title_color },
  select: { width: 180, maxWidth: "55%", borderWidth: 0, backgroundColor: ClassicColors.listing_separator },
  amount: { alignSelf: "flex-end", width: "50%" },
});
