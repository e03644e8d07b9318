/*
 * Draws a question above two answers that lie side by side, and reports the one pressed as a
 * boolean. It keeps no state, so what happens after an answer, including whether the question
 * stays, is up to the caller.
 */
import type { LucideIcon } from "lucide-react-native";
import Check from "lucide-react-native/icons/check";
import X from "lucide-react-native/icons/x";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  question: string;
  /**
   * Changes only the wording: the left button reports false whatever it says.
   */
  noText?: string;
  /** Shared equally by the question and the answers. */
  height: number;
  onAnswer: (yes: boolean) => void;
};

export function YesNoQuestion({ question, noText = "No", height, onAnswer }: Props) {
  // With a height of 80, the question and the answers each get at least 40. These are minimums, so
  // a question that wraps onto more lines can make the box taller.
  return (
    <View style={styles.box}>
      <View style={[styles.centred, { minHeight: height / 2 }]}>
        <CustomFontTextView style={styles.question}>{question}</CustomFontTextView>
      </View>
      <View style={[styles.answers, { minHeight: height / 2 }]}>
        <QuestionButton
          icon={X}
          text={noText}
          color={ClassicColors.answer_grey}
          style={styles.divided}
          onPress={() => onAnswer(false)}
        />
        <QuestionButton icon={Check} text="Yes" color={ClassicColors.green_color} onPress={() => onAnswer(true)} />
      </View>
    </View>
  );
}

type ButtonProps = { icon: LucideIcon; text: string; color: string; style?: StyleProp<ViewStyle>; onPress: () => void };

/**
 * `icon` is renamed because JSX takes a lowercase tag for a built-in element. The caller's `style`
 * comes last, so it can add to the shared ones, as the divider of the left button does.
 */
function QuestionButton({ icon: Icon, text, color, style, onPress }: ButtonProps) {
  return (
    <Touchable commits onPress={onPress} style={[styles.centred, styles.button, style]}>
      <Icon size={16} color={color} />
      <CustomFontTextView style={[commonStyles.semiBoldStyle, { color }]}>{text}</CustomFontTextView>
    </Touchable>
  );
}

/**
 * One colour for the line above the answers and the one between them.
 */
const LINE = ClassicColors.slots_border;

const styles = StyleSheet.create({
  box: { borderRadius: 8, backgroundColor: ClassicColors.listing_separator },
  centred: { alignItems: "center", justifyContent: "center" },
  question: { ...commonStyles.normalHeadingText, textAlign: "center" },
  answers: { flexDirection: "row", borderTopWidth: 1, borderColor: LINE },
  button: { flex: 1, flexDirection: "row", gap: 6 },
  divided: { borderRightWidth: 1, borderColor: LINE },
});
