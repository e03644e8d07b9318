/*
 * Asks for a star rating of the call, a thumb for each question about the appointment and a free
 * review. The state and the sending live in useClassicFeedback, and this screen lays them out and
 * decides where to go next. Success and the back key lead to Home, while Skip leads to
 * Appointments. While a submission is running, Skip, Submit and the back key are all held.
 */
import { StyleSheet, View } from "react-native";

import { Bars } from "@/components/animations/Bars";
import { Button } from "@/components/buttons/Button";
import { formField } from "@/components/fields/formField";
import { TextArea } from "@/components/fields/TextArea";
import { FooterBar } from "@/components/layout/FooterBar";
import { Screen } from "@/components/layout/Screen";
import { StarRow } from "@/components/reviews/StarRow";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { leaveCall } from "@/navigation/leaveCall";
import type { ScreenProps } from "@/navigation/routeParams";
import { useBackKey } from "@foundation/screen/useBackKey";

import { THUMB_DOWN, THUMB_UP, ThumbsQuestion } from "../Thumbs";
import { useClassicFeedback } from "./useClassicFeedback";

/**
 * The shared thumbs are copied with the classic colours, which leaves the originals as they are
 * for other users. Built once outside the component, the array keeps its identity between renders.
 */
const BLUE_THUMBS = [THUMB_UP, THUMB_DOWN].map((thumb) => ({
  ...thumb,
  ink: ClassicColors.app_blue,
  tint: ClassicColors.LIGHT_PURPLE_COLOR,
}));

/** Closes a consultation that was held on the classic call screen. */
export function AppointmentFeedback(screen: ScreenProps<"AppointmentFeedback">) {
  const goHome = () => leaveCall(screen, "Home");
  // The hook calls goHome after a successful submission, once it has shown its thanks. A failed
  // one stays on the form with the answers intact.
  const feedback = useClassicFeedback(screen.route.params.appointmentId, goHome);
  // One who left while the feedback is on its way would not hear of its refusal.
  useBackKey(() => {
    // While submitting, the key press is taken and nothing happens, so the screen stays until the
    // answer is in.
    if (!feedback.submitting) goHome();
  });

  // Loading covers both finding the appointment's id and fetching its questions. This return has
  // to stay below the hooks, since React needs them called in the same order on each render.
  // Failed questions end the loading too, and then the form appears without thumbs.
  if (feedback.loading) {
    return (
      <Screen contentStyle={styles.loading}>
        <Bars />
      </Screen>
    );
  }
  return (
    <Screen
      scroll
      contentStyle={formField.form}
      footer={
        <FooterBar>
          <View style={styles.row}>
            <Button
              look="navyOutlined"
              size="large"
              commits
              disabled={feedback.submitting}
              onPress={() => leaveCall(screen, "Appointments")}
              style={styles.half}
            >
              Skip
            </Button>
            <Button
              look="navy"
              size="large"
              commits
              loading={feedback.submitting}
              disabled={feedback.submitting}
              onPress={feedback.handleSubmitButtonPressed}
              style={styles.half}
            >
              Submit
            </Button>
          </View>
        </FooterBar>
      }
    >
      <View style={styles.row}>
        <CustomFontTextView role="heading" variant="heading">
          Call feedback
          <CustomFontTextView variant="heading" style={styles.red}>
            {" "}
            *
          </CustomFontTextView>
        </CustomFontTextView>
        {feedback.lacksRating && (
          <CustomFontTextView role="alert" variant="caption" style={styles.red}>
            This is required
          </CustomFontTextView>
        )}
      </View>
      <CustomFontTextView variant="body">{feedback.callQuestion}</CustomFontTextView>
      <View style={styles.stars}>
        <StarRow size={36} gap={12} filled={feedback.rating} onStarPress={feedback.setRating} />
      </View>
      <CustomFontTextView role="heading" variant="heading">
        Appointment feedback
      </CustomFontTextView>
      {feedback.questions.map(({ id, question, satisfied }) => (
        <ThumbsQuestion
          key={id}
          question={`• ${question}`}
          thumbs={BLUE_THUMBS}
          answer={satisfied}
          onAnswer={(yes) => feedback.onFeedback(id, yes)}
        />
      ))}
      <TextArea
        aria-label="Share your experience"
        heading={<CustomFontTextView variant="title">Share your experience</CustomFontTextView>}
        placeholder="Please write your review here"
        value={feedback.review}
        onChangeText={feedback.setReview}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: "center", justifyContent: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  half: { flex: 1 },
  red: { color: ClassicColors.red_color },
  stars: { alignItems: "center", marginBottom: 16 },
});
