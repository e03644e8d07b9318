/*
 * Lists the reasons for a missed visit as a radio group, with the patient's own reason added at
 * the end. The choice and the typed text both live in the draft, and a text field appears only
 * while the own reason is chosen.
 */
import Check from "lucide-react-native/icons/check";
import { StyleSheet, View } from "react-native";

import { TextArea } from "@/components/fields/TextArea";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

import { FeedbackCard } from "./FeedbackCard";
import type { DraftProps } from "./useVisitFeedback";
import { MAX_TEXT_LENGTH, OTHER_REASON, type Reason } from "./visitDraft";

type Props = DraftProps & { title: string; reasons: readonly Reason[] };

/** Why the visit did not take place. */
export function ReasonsCard({ title, reasons, draft, change }: Props) {
  // Each press also clears `reasonText`, since the submission would otherwise send text typed for
  // the own reason along with a listed one. Pressing the own reason again empties its text too.
  // The index serves as key because that reason has no id.
  return (
    <FeedbackCard title={title}>
      <View role="radiogroup" aria-label={title}>
        {[...reasons, OTHER_REASON].map((reason, index) => {
          // Compares by reference, so the draft must hold the very object from `reasons` or the
          // shared `OTHER_REASON`; an equal copy would not show as chosen.
          const chosen = reason === draft.reason;
          return (
            <Touchable
              key={index}
              role="radio"
              exactTouchArea
              checked={chosen}
              onPress={() => change({ reason, reasonText: "" })}
              style={[styles.row, index > 0 && styles.divided]}
            >
              <CustomFontTextView variant={chosen ? "strong" : "body"} style={[styles.text, chosen && styles.chosen]}>
                {reason.question}
              </CustomFontTextView>
              {chosen && <Check size={18} color={ClassicColors.app_blue} />}
            </Touchable>
          );
        })}
      </View>
      {draft.reason === OTHER_REASON && (
        <TextArea
          aria-label="Your reason"
          maxLength={MAX_TEXT_LENGTH}
          counter={`${draft.reasonText.length}/${MAX_TEXT_LENGTH} characters`}
          value={draft.reasonText}
          onChangeText={(reasonText) => change({ reasonText })}
        />
      )}
    </FeedbackCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 48, paddingVertical: 8 },
  divided: { borderTopWidth: 1, borderTopColor: ClassicColors.listing_separator },
  text: { flex: 1, color: ClassicColors.subtitle_color },
  chosen: { color: ClassicColors.app_blue },
});
