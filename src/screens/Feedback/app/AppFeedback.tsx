/*
 * Collects a satisfaction level and an optional text, sends them as a suggestion and follows up
 * with a sheet. The level and the text live here, while useAppFeedback does the sending and
 * supplies the sheet's state. The button works only with a level chosen and no request running.
 * Closing the sheet leads to the home screen.
 */
import { useState } from "react";

import { formField } from "@/components/fields/formField";
import { Screen } from "@/components/layout/Screen";
import { isInsured } from "@/model/user";
import { GoBack, navigateToHomeScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useUser } from "@/state/hooks";

import { FeedbackExpressions, NOT_SATISFIED } from "./FeedbackExpressions";
import { HeaderWithCancelButton, StickyViewWithButton, TextInputArea } from "./formViews";
import { SheetView } from "./SheetView";
import { useAppFeedback } from "./useAppFeedback";

/** A suggestion about the app, with how satisfied the user is. */
export function AppFeedback(screen: ScreenProps<"AppFeedback">) {
  const user = useUser();
  const [level, setLevel] = useState<string>();
  // The level as it was when sent. The callback given to useAppFeedback clears `level`, but the
  // sheet still needs to know what was chosen to decide whether to ask for a rating.
  const [sentLevel, setSentLevel] = useState<string>();
  const [description, setDescription] = useState("");
  const { submit, busy, sheet } = useAppFeedback(() => setLevel(undefined));

  // The type requires a string, so a missing level becomes empty text, though the button is
  // disabled without one.
  function send() {
    setSentLevel(level);
    submit({ type: "suggestion", satisfactionRating: level ?? "", description });
  }

  return (
    <Screen
      scroll
      contentStyle={formField.form}
      header={
        <HeaderWithCancelButton centeredText="Feedback" rightText="Cancel" onCancelPress={() => GoBack(screen)} />
      }
      footer={<StickyViewWithButton disable={busy || !level} onButtonPress={send} />}
    >
      <FeedbackExpressions selected={level} onSelect={setLevel} />
      <TextInputArea
        heading="Your Feedback"
        placeholder="Any feedback or suggestion about your experience on heliva"
        value={description}
        onChangeText={setDescription}
      />
      <SheetView
        {...sheet}
        asksForRating={sentLevel !== NOT_SATISFIED}
        onClosed={() => navigateToHomeScreen(screen, { insured: isInsured(user) })}
      />
    </Screen>
  );
}
