import { useNavigation } from "@react-navigation/native";
import { useRef } from "react";

import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { ReplaceScreen, resetNavigationStack } from "@/navigation/NavigationHelpers";
import { videoRef } from "@/services/consultations/videoCalls";

import { endVideoCallUtility } from "../call/endCall";

/** Leaves the call for its feedback, or for the tabs when there is no appointment to rate. */
export function useEndVideoCall(routeAppointmentId: string, consultationInfo: VideoConsultationInfo | undefined) {
  const navigation = useNavigation();
  const hasEnded = useRef(false);

  return function endVideoCall() {
    if (hasEnded.current) return;
    hasEnded.current = true;
    void endVideoCallUtility(videoRef);
    const appointmentId = consultationInfo?.appointment_id ?? routeAppointmentId;
    if (appointmentId) ReplaceScreen({ navigation }, "VideoConsultationFeedback", { appointmentId, consultationInfo });
    else resetNavigationStack({ navigation });
  };
}
