/*
 * Puts the visit form together and decides from the draft which part is on show. An undefined
 * `visited` opens the dialog, false brings the reasons, and true brings the satisfaction card,
 * followed by the optional questions once satisfaction is known. All cards share the one draft of
 * `useVisitFeedback`, and a finished submission replaces the whole form with the thanks.
 */
import { StyleSheet } from "react-native";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { visitQuestionsIn } from "@/model/feedback";

import type { FeedbackRouteParams } from "../params";
import { FeedbackAlert } from "./FeedbackAlert";
import { QuestionsCard } from "./QuestionsCard";
import type { QuestionSet } from "./questionSet";
import { ReasonsCard } from "./ReasonsCard";
import { ThumbsComponent } from "./ThumbsComponent";
import { useVisitFeedback } from "./useVisitFeedback";
import { isComplete } from "./visitDraft";
import { VisitSubmitBar } from "./VisitSubmitBar";
import { VisitThanks } from "./VisitThanks";

type Props = { set: QuestionSet; params: FeedbackRouteParams; onLeave: () => void };

/**
 * Kept as a string because the booking type is converted with `String` before comparing, so 5 and
 * "5" both match, while a missing type becomes "undefined" and does not.
 */
const LAB_VISIT = "5";

export function VisitFeedbackForm({ set, params, onLeave }: Props) {
  const { draft, change, sending, submitted, submit, bookAnother } = useVisitFeedback(set, params);
  const questions = visitQuestionsIn(set);
  // Uses `||` for the loaded name, so an empty one also falls back to the name from the route.
  const name = set.doc_details.name || (params.docName ?? "");
  const isLab = String(params.appointment?.booking_type) === LAB_VISIT;

  if (submitted) {
    return <VisitThanks draft={draft} docName={name} helpNumber={set.vc_whatsapp_number} onBook={bookAnother} />;
  }
  // The submit bar stays away until `visited` is answered. Closing the dialog leaves the screen,
  // because without that answer there is no card to show. When the server sends no reasons the
  // list is empty and the card offers just the patient's own reason.
  return (
    <Screen
      scroll
      edges={["bottom"]}
      backgroundColor={ClassicColors.background_color}
      contentStyle={styles.cards}
      overlay={HVBaseComponent.renderLoaderWithText("Please wait...", sending)}
      footer={
        draft.visited !== undefined && <VisitSubmitBar ready={isComplete(draft)} sending={sending} onSubmit={submit} />
      }
    >
      <FeedbackAlert
        visible={draft.visited === undefined}
        docName={name}
        onAnswer={(visited) => change({ visited })}
        onClose={onLeave}
      />
      {draft.visited === false && (
        <ReasonsCard
          title={`Mind telling us why you were unable to ${isLab ? "visit" : "see Dr."} ${name}?`}
          reasons={set.feedbackQuestions?.notVisitedQuestion ?? []}
          draft={draft}
          change={change}
        />
      )}
      {draft.visited && (
        <ThumbsComponent
          title={`Are you satisfied with your recent visit to ${isLab ? name : `Dr. ${name}`}?`}
          draft={draft}
          change={change}
        />
      )}
      {draft.visited && draft.satisfied !== undefined && !isLab && questions.length > 0 && (
        <QuestionsCard questions={questions} draft={draft} change={change} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 24, paddingHorizontal: 15, paddingVertical: 24 },
});
