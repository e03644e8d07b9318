/*
 * Shows the dialog that has to be answered before the visit form can go on. It keeps no state: the
 * caller decides when it is visible, and a press reports true or false through `onAnswer`. Closing
 * it reports no answer at all, which the caller has to treat as a third outcome.
 */
import Check from "lucide-react-native/icons/check";
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { feedbackColors } from "@/components/tokens/feedbackColors";

type Props = { visible: boolean; docName: string; onAnswer: (visited: boolean) => void; onClose: () => void };

const TITLE = "Appointment Feedback";

/**
 * The text doubles as the React key, so the two texts must differ. `visited` is what reaches
 * `onAnswer`: pressing "No" passes false, not undefined.
 */
const ANSWERS = [
  { text: "No", visited: false, icon: X, color: ClassicColors.red_color },
  { text: "Yes", visited: true, icon: Check, color: ClassicColors.green_color },
];

/** Asks whether the visit took place at all. */
export function FeedbackAlert({ visible, docName, onAnswer, onClose }: Props) {
  // The close button and the dialog's own closing share one handler, so both leave the question
  // unanswered.
  return (
    <Dialog visible={visible} label={TITLE} backdropColor={feedbackColors.scrim} onClose={onClose} style={styles.card}>
      <View style={styles.heading}>
        <CustomFontTextView role="heading" variant="heading">
          {TITLE}
        </CustomFontTextView>
        <IconButton icon={X} label="Close" onPress={onClose} />
      </View>
      <CustomFontTextView variant="title" style={styles.question}>
        {`Were you able to see Dr. ${docName}?`}
      </CustomFontTextView>
      <View style={styles.answers}>
        {ANSWERS.map(({ text, visited, icon, color }) => (
          <Button
            key={text}
            look="navyOutlined"
            size="large"
            icon={icon}
            color={color}
            onPress={() => onAnswer(visited)}
            style={styles.answer}
          >
            {text}
          </Button>
        ))}
      </View>
    </Dialog>
  );
}

/**
 * The buttons are square and borderless; the row's radius with hidden overflow rounds the outer
 * corners, and its gap of 2 separates the answers.
 */
const styles = StyleSheet.create({
  card: { padding: 14 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  question: { marginTop: 24, marginBottom: 8 },
  answers: { flexDirection: "row", gap: 2, overflow: "hidden", borderRadius: 8 },
  answer: { flex: 1, borderWidth: 0, borderRadius: 0, backgroundColor: ClassicColors.listing_separator },
});
