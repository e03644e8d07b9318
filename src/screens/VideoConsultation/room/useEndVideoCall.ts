/*
 * Gives the screen one function that ends the video call and moves on, however often it is called.
 */
import { useNavigation, useRoute } from "@react-navigation/native";
import { useRef } from "react";

import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { leaveCall } from "@/navigation/leaveCall";
import { replaceCall } from "@/navigation/NavigationService";
import { videoRef } from "@/services/consultations/videoCalls";

import { endVideoCallUtility } from "../call/endCall";

/** Leaves the call for its feedback, or for good when there is no appointment to rate. */
export function useEndVideoCall(routeAppointmentId: string, consultationInfo: VideoConsultationInfo | undefined) {
  const screen = { navigation: useNavigation(), route: useRoute() };
  const hasEnded = useRef(false);

  return function endVideoCall() {
    // A ref changes at once, without waiting for a render, so a second call right after the first
    // already stops here and does not navigate twice.
    if (hasEnded.current) return;
    hasEnded.current = true;
    // Not awaited, so the patient moves on without waiting for the room to shut down.
    void endVideoCallUtility(videoRef);
    const appointmentId = consultationInfo?.appointment_id ?? routeAppointmentId;
    if (appointmentId) replaceCall({ name: "VideoConsultationFeedback", params: { appointmentId, consultationInfo } });
    else leaveCall(screen, "Home");
  };
}
