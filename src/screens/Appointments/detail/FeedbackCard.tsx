import { View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { FeedbackChip, hasFeedbackChip } from "@/components/visitFeedback/FeedbackChip";
import { useFeedbackActions } from "@/components/visitFeedback/useFeedbackActions";
import type { AppointmentDetailRecord } from "@/model/appointment";

import { classic } from "../shared/classicStyles";
import { feedbackAge } from "./detailRules";

export function FeedbackCard({ appointment }: { appointment: AppointmentDetailRecord }) {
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
        <CustomFontTextView role="heading" style={[classic.strong, classic.fill]}>
          Appointment Feedback
        </CustomFontTextView>
        <CustomFontTextView style={classic.muted}>{feedbackAge(appointment)}</CustomFontTextView>
      </View>
      <FeedbackChip appointment={appointment} {...feedback} />
    </View>
  );
}
