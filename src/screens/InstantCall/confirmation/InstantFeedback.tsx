/*
 * Collects star ratings and a comment on a finished instant call. The feedback hook loads the
 * questions, holds the answers and sends them, while this component lays them out with their
 * loading and failure states. Skip, the title bar's back and the back key all end in the same
 * onSkip. Submitting goes through the hook, which also says when the button is disabled.
 */
import { ScrollView } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { formField } from "@/components/fields/formField";
import { OutlinedCard } from "@/components/layout/OutlinedCard";
import { PanelScreen } from "@/components/layout/PanelScreen";
import type { ServerId } from "@/model/flags";
import { FeedbackBottomBar } from "@/widgets/callFeedback/FeedbackBottomBar";
import { FeedbackTextInput, RatedQuestion, RatingIntro } from "@/widgets/callFeedback/RatingViews";
import { StepIndicator } from "@/widgets/checkout/StepIndicator";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useBackKey } from "@foundation/screen/useBackKey";

import { InstantSkeletonList } from "../InstantSkeletonList";
import { logStepView, STEPS } from "./steps";
import { useInstantFeedback } from "./useInstantFeedback";

type Props = { appointmentId: ServerId | undefined; onSkip: () => void };

/** The rating of an instant call, under its steps, all ticked. */
export function InstantFeedback({ appointmentId = "", onSkip }: Props) {
  // Here set is the load of the questions, with its data, error and reload. It is split off so
  // that the rest reads as the state of the form.
  const { set, ...feedback } = useInstantFeedback(appointmentId);

  // Opening the form is logged as a view of the "appointment" step, once per mount.
  useOnMount(() => logStepView("appointment"));
  useBackKey(onSkip);

  // The indicator's current is 3, one past the last index of the three steps, so none is left as
  // the current one. In the card, three placeholder rows stand in while the questions load. A load
  // that ends without data shows a retry, and the comment field stays on screen in either case.
  // Ratings are looked up by question id, so one not yet rated passes undefined.
  return (
    <PanelScreen
      title="Consultation Feedback"
      onBack={onSkip}
      footer={
        <FeedbackBottomBar
          cancelText="Skip"
          submitText={feedback.sending ? "Submitting" : "Submit Feedback"}
          spinner={feedback.sending}
          submitDisabled={feedback.isSubmitDisabled}
          onCancel={onSkip}
          onSubmit={feedback.handleSubmitFeedback}
        />
      }
    >
      <StepIndicator labels={STEPS.map(({ label }) => label)} current={STEPS.length} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={formField.form}>
        <RatingIntro
          picture={feedback.doctor?.doctor_picture}
          heading="Help us make your future consultations better"
        />
        <OutlinedCard>
          {set.loading && <InstantSkeletonList count={3} height={32} />}
          {!set.loading && !set.data && <LoadFailure compact error={set.error} onRetry={set.reload} />}
          {feedback.questions.map(({ id, question }) => (
            <RatedQuestion
              key={id}
              required
              question={question}
              rating={feedback.ratings[id]}
              onRate={(stars) => feedback.handleRatingChange(id, stars)}
            />
          ))}
        </OutlinedCard>
        <FeedbackTextInput feedbackText={feedback.comment} onChangeText={feedback.setComment} />
      </ScrollView>
    </PanelScreen>
  );
}
