/*
 * Shows two option cards above a details field. Picking the suggestion card moves on to
 * AppFeedback, while the text written here is sent through useAppFeedback with the type "issue".
 * Once it is sent, that hook raises the confirming sheet, and closing the sheet ends the screen.
 * The route's index both preselects a card and decides the way out: index 1 is replaced by
 * BottomTabs, while 0 or undefined goes back.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { FieldLabel } from "@/components/fields/FieldLabel";
import { formField } from "@/components/fields/formField";
import { FormHeader } from "@/components/layout/FormHeader";
import { Screen } from "@/components/layout/Screen";
import { AppText } from "@/components/text/AppText";
import { GoBack, NavigateTo, ReplaceScreen } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AlertBanner } from "@/widgets/familyMember/AlertBanner";
import { useOnUncovered } from "@foundation/screen/useOnUncovered";

import { FeedbackTextArea } from "./formViews";
import { OptionCard } from "./OptionCard";
import { SheetView } from "./SheetView";
import { useAppFeedback } from "./useAppFeedback";

const FeedbackOptionItems = [
  {
    heading: "Suggestion or Feedback",
    description: "Share your ideas to help us to improve and enhance your experience",
  },
  { heading: "Report an issue", description: "Let us know if something isn’t working as expected" },
];

const DETAILS = "Your Feedback Details";
/**
 * SUGGESTION and ISSUE are positions in FeedbackOptionItems, so reordering the cards means
 * changing these numbers too.
 */
const SUGGESTION = 0;
const ISSUE = 1;

/** Leads to the suggestion form, or takes the report of an issue itself. */
export function FeedbackOption(screen: ScreenProps<"FeedbackOption">) {
  const { index } = screen.route.params;
  const [chosen, setChosen] = useState(index);
  const [details, setDetails] = useState("");
  const { submit, busy, sheet } = useAppFeedback();
  // One character other than a space is enough: "   " keeps Submit disabled, " a " enables it. The
  // text itself is sent untrimmed.
  const isDetailText = /[^ ]/.test(details);

  // Neither card stays marked after the return from another screen. With undefined chosen, the
  // sheet does ask for a rating, since ISSUE alone turns that off.
  useOnUncovered(() => setChosen(undefined));

  function choose(option: number) {
    setChosen(option);
    if (option === SUGGESTION) NavigateTo(screen, "AppFeedback");
  }

  return (
    <Screen scroll header={<FormHeader title="Give your Feedback" />} contentStyle={formField.form}>
      <AppText variant="body2Medium">Choose an option</AppText>
      <View role="radiogroup" aria-label="Choose an option" style={styles.options}>
        {FeedbackOptionItems.map((item, option) => (
          <OptionCard key={item.heading} {...item} selected={option === chosen} onPress={() => choose(option)} />
        ))}
      </View>
      <FeedbackTextArea
        aria-label={DETAILS}
        heading={<FieldLabel label={DETAILS} required />}
        value={details}
        onChangeText={setDetails}
      />
      <Button
        look="primary"
        size="large"
        commits
        disabled={busy || !isDetailText}
        onPress={() => submit({ type: "issue", satisfactionRating: "", description: details })}
      >
        Submit
      </Button>
      <AlertBanner text="We’ll keep your feedback private" />
      <SheetView
        {...sheet}
        asksForRating={chosen !== ISSUE}
        onClosed={() => (index ? ReplaceScreen(screen, "BottomTabs") : GoBack(screen))}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  options: { gap: 12 },
});
