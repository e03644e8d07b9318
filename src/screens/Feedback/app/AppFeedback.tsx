import { useState } from "react";
import { StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { formField } from "@/components/fields/formField";
import { TextArea } from "@/components/fields/TextArea";
import { Screen } from "@/components/layout/Screen";
import { TitleBar } from "@/components/layout/TitleBar";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { isInsured } from "@/model/user";
import { GoBack, navigateToHomeScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useUser } from "@/state/hooks";
import { Touchable } from "@foundation/press/Touchable";

import { SubmitBar } from "../SubmitBar";
import { FeedbackExpressions, NOT_SATISFIED } from "./FeedbackExpressions";
import { ResultSheet } from "./ResultSheet";
import { useAppFeedback } from "./useAppFeedback";

/** A suggestion about the app, with how satisfied the user is. */
export function AppFeedback(screen: ScreenProps<"AppFeedback">) {
  const user = useUser();
  const [level, setLevel] = useState<string>();
  const [sentLevel, setSentLevel] = useState<string>();
  const [description, setDescription] = useState("");
  const { submit, busy, sheet } = useAppFeedback(() => setLevel(undefined));

  function send() {
    setSentLevel(level);
    submit({ type: "suggestion", satisfactionRating: level ?? "", description });
  }

  return (
    <Screen
      scroll
      contentStyle={formField.form}
      header={<HeaderWithCancelButton onCancelPress={() => GoBack(screen)} />}
      footer={
        <SubmitBar promise="Heliva keeps your feedback private">
          <Button look="primary" size="large" commits disabled={busy || !level} onPress={send}>
            Submit
          </Button>
        </SubmitBar>
      }
    >
      <FeedbackExpressions selected={level} onSelect={setLevel} />
      <TextArea
        label="Your Feedback"
        heading={<CustomFontTextView variant="strong">Your Feedback</CustomFontTextView>}
        placeholder="Any feedback or suggestion about your experience on heliva"
        height={163}
        maxLength={500}
        value={description}
        onChangeText={setDescription}
      />
      <ResultSheet
        {...sheet}
        asksForRating={sentLevel !== NOT_SATISFIED}
        onClosed={() => navigateToHomeScreen(screen, { insured: isInsured(user) })}
      />
    </Screen>
  );
}

function HeaderWithCancelButton({ onCancelPress }: { onCancelPress: () => void }) {
  return (
    <TitleBar
      title="Feedback"
      titleStyle={styles.title}
      actions={
        <Touchable onPress={onCancelPress} style={styles.cancel}>
          <CustomFontTextView variant="note">Cancel</CustomFontTextView>
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({
  title: { textAlign: "center" },
  cancel: { position: "absolute", right: 16 },
});
