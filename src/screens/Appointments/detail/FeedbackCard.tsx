/*
 * Shows the feedback given or asked for on an appointment, with its age in the heading, and draws
 * nothing when hasFeedbackChip says there is no chip to show.
 */
import { View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import type { AppointmentDetailRecord } from "@/model/appointment";
import { FeedbackChip, hasFeedbackChip } from "@/widgets/visitFeedback/FeedbackChip";
import { useFeedbackActions } from "@/widgets/visitFeedback/useFeedbackActions";

import { classic } from "../shared/classicStyles";
import { feedbackAge } from "./detailRules";

export function FeedbackCard({ appointment }: { appointment: AppointmentDetailRecord }) {
  // Called before the early return, because hooks must run in the same order on each render. The
  // result is spread into FeedbackChip, so its field names have to match that component's props.
  const feedback = useFeedbackActions({
    appointment,
    appointmentId: appointment.appt_id,
    appointmentHash: appointment.feedback_hash,
    docName: appointment.doc_name,
  });
  if (!hasFeedbackChip(appointment)) return null;

  return (
    <View style={classic.card}>
      <View style={classic.row}>
        <CustomFontTextView role="heading" variant="strong" style={classic.fill}>
          Appointment Feedback
        </CustomFontTextView>
        <CustomFontTextView variant="muted">{feedbackAge(appointment)}</CustomFontTextView>
      </View>
      <FeedbackChip appointment={appointment} {...feedback} />
    </View>
  );
}
