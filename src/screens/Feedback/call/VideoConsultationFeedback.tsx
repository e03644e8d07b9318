/*
 * Collects star ratings and a review after a video consultation. The screen works out which
 * appointment is meant and hands it to Rating, which gets its data and actions from
 * useVideoFeedback. Rating then shows one of three views: thanks after sending, a failure with a
 * remedy, or the form itself. Leaving goes through leaveCall, and from the form it is held back
 * while a submission runs.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { Button } from "@/components/buttons/Button";
import { Outcome } from "@/components/feedback/Outcome";
import type { Remedy } from "@/components/feedback/remedyFor";
import { formField } from "@/components/fields/formField";
import { OutlinedCard } from "@/components/layout/OutlinedCard";
import { PanelScreen } from "@/components/layout/PanelScreen";
import { Screen } from "@/components/layout/Screen";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { ServerId } from "@/model/flags";
import { leaveCall } from "@/navigation/leaveCall";
import { navigate } from "@/navigation/NavigationService";
import type { ScreenProps } from "@/navigation/routeParams";
import { FeedbackBottomBar } from "@/widgets/callFeedback/FeedbackBottomBar";
import { FeedbackTextInput, RatedQuestion, RatingIntro } from "@/widgets/callFeedback/RatingViews";
import { useBackKey } from "@foundation/screen/useBackKey";

import type { ConsultedDoctor } from "../params";
import { FeedbackSkeleton } from "./FeedbackSkeleton";
import { useVideoFeedback } from "./useVideoFeedback";

/** The last step of a video consultation. */
export function VideoConsultationFeedback(screen: ScreenProps<"VideoConsultationFeedback">) {
  // The default doctor covers undefined alone. Its fields may still be absent, hence the fallbacks
  // wherever they are read.
  const { appointmentId, consultationInfo: doctor = {} } = screen.route.params;
  // The route's own id goes first, then the one in the doctor's details. The last step turns null
  // into undefined, which is what Rating's type accepts.
  const id = appointmentId ?? doctor.appointment_id ?? undefined;

  // The key remounts Rating when the id changes, so stars, review and the submitted state of one
  // appointment do not carry over to another.
  return <Rating key={id} feedbackOn={id} doctor={doctor} onExit={() => leaveCall(screen, "Appointments")} />;
}

type Props = { feedbackOn: ServerId | undefined; doctor: ConsultedDoctor; onExit: () => void };

function Rating({ feedbackOn, doctor, onExit }: Props) {
  const feedback = useVideoFeedback(feedbackOn);
  // Skip, the header's back button and the back key share this check, so none of them can leave
  // the form before the server has answered.
  function leave() {
    if (!feedback.submitting) onExit();
  }
  useBackKey(leave);

  // Thanks is tested before the error so that feedback already sent is not hidden by a load that
  // fails later. Both returns stay below the hooks, which also keeps the back key working in all
  // three views.
  if (feedback.submitted) return <Thanks onExit={onExit} />;
  // A failed load replaces the form, but Rating stays mounted, so a review already typed is there
  // again when a retry succeeds.
  if (feedback.error) return <Failure text={feedback.error} remedy={feedback.remedy} onExit={onExit} />;
  return (
    <PanelScreen
      title="Consultation Feedback"
      onBack={leave}
      footer={
        <FeedbackBottomBar
          cancelText="Skip"
          submitText={feedback.submitting ? "Submitting..." : "Submit Feedback"}
          submitDisabled={feedback.submitDisabled}
          onCancel={leave}
          onSubmit={feedback.submit}
        />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={formField.form}>
        <RatingIntro
          picture={doctor.doctor_picture ?? undefined}
          initials={doctor.doctor_name_initials || doctor.doctor_name?.[0]}
          heading={"Help us make your future\nconsultations better"}
        />
        {feedback.loading ? (
          <FeedbackSkeleton />
        ) : (
          <OutlinedCard>
            <RatedQuestion
              question={feedback.callQuestion ?? "How was the call?"}
              rating={feedback.overall}
              onRate={feedback.setOverall}
            />
          </OutlinedCard>
        )}
        {feedback.questions.map(({ id, question }) => (
          <OutlinedCard key={id}>
            <RatedQuestion
              question={question}
              rating={feedback.ratings[id]}
              onRate={(stars) => feedback.handleQuestionRating(id, stars)}
            />
          </OutlinedCard>
        ))}
        <FeedbackTextInput feedbackText={feedback.review} onChangeText={feedback.setReview} />
      </ScrollView>
    </PanelScreen>
  );
}

/**
 * Offers the way to the appointments once the feedback has arrived.
 */
function Thanks({ onExit }: Pick<Props, "onExit">) {
  // Leaving comes first, then the move to Appointments, which goes through the navigation service
  // and not this screen's own props.
  function viewBookings() {
    onExit();
    // Over what the call has interrupted, which is one step back.
    navigate("Appointments");
  }

  return (
    <Screen>
      <Outcome title="Thank you!" description="Your feedback has been submitted successfully.">
        <AnimatedPressable type="ghost" label="View Appointment Details" onPress={viewBookings} />
      </Outcome>
    </Screen>
  );
}

/**
 * Text and button both come from the hook, so the same view can offer a plain retry or, for an
 * ended session, a log-in. Going back needs no check here, as the form is not shown.
 */
function Failure({ text, remedy, onExit }: Pick<Props, "onExit"> & { text: string; remedy: Remedy }) {
  return (
    <PanelScreen title="Feedback" onBack={onExit}>
      <View style={styles.failure}>
        <AppText role="alert" variant="body2Regular" color={Colors.content.danger.emphasis} align="center">
          {text}
        </AppText>
        <Button look="primary" size="medium" onPress={remedy.onPress} style={styles.retry}>
          {remedy.text}
        </Button>
      </View>
    </PanelScreen>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
  retry: { minWidth: 160 },
});
