/*
 * Asks whether the patient was able to see the doctor of a past appointment, and offers No and Yes
 * side by side. Neither answer is sent from here: a press opens the feedback screen with the
 * appointment's details and the answer, and that screen takes over.
 */
import { useNavigation } from "@react-navigation/native";
import Check from "lucide-react-native/icons/check";
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { MissingFeedbackItem } from "@/model/homeCards";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { Touchable } from "@foundation/press/Touchable";

import { bannerStyles } from "./bannerStyles";

/**
 * The order is that on screen, from left to right. The visited flag is the answer passed on, and
 * it also marks the right half, which draws the dividing line; a change of order has to take that
 * into account.
 */
const ANSWERS = [
  { text: "No", visited: false, Icon: X, color: colorScheme.AppRed },
  { text: "Yes", visited: true, Icon: Check, color: colorScheme.AppGreen },
];

export function FeedbackQuestionCard({
  data: { appointmentId, appointmentHash, docName },
}: {
  data: MissingFeedbackItem;
}) {
  const navigation = useNavigation();
  // Both answers lead to the same screen with the same details and differ only in visited.
  const answer = (visited: boolean) =>
    NavigateTo({ navigation }, "Feedback", { appointmentId, appointmentHash, docName, visited, from: true });

  return (
    <View style={bannerStyles.card}>
      <View style={styles.dot} />
      <CustomFontTextView numberOfLines={2} variant="title" style={styles.question}>
        {`Were you able to see Dr. ${docName ?? ""}?`}
      </CustomFontTextView>
      <View style={styles.bar}>
        {ANSWERS.map(({ text, visited, Icon, color }) => (
          <Touchable
            key={text}
            onPress={() => answer(visited)}
            style={[bannerStyles.row, styles.answer, visited && styles.divided]}
          >
            <Icon size={18} color={color} />
            <CustomFontTextView variant="strong">{text}</CustomFontTextView>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * Each answer takes half of the bar through flex 1. The border is on the left of Yes alone, so a
 * single line parts the two.
 */
const styles = StyleSheet.create({
  dot: { alignSelf: "flex-end", width: 8, height: 8, borderRadius: 4, backgroundColor: colorScheme.AppRed },
  question: { paddingHorizontal: 24, textAlign: "center" },
  bar: { flexDirection: "row", borderRadius: 12, backgroundColor: colorScheme.AppLightGray },
  answer: { flex: 1, justifyContent: "center", minHeight: 52 },
  divided: { borderLeftWidth: 1, borderColor: colorScheme.AppGrayLight },
});
