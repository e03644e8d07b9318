/*
 * Runs a consultation from joining to leaving, and picks between the app's room and a hosted
 * meeting page. The call state, the sheet and the way out are created here and handed down, so
 * both kinds of call end through the same `endCall`. The notification, the booking events and the
 * back key hang on the same call state.
 */
import { useEffect } from "react";
import { DeviceEventEmitter } from "react-native";

import { isInstantConsultation } from "@/model/appointment";
import { isHostedMeeting } from "@/model/videoConsultation";
import { CALL_ACCEPTED, videoRef } from "@/services/consultations/videoCalls";
import { useBackKey } from "@foundation/screen/useBackKey";

import { MeetingPage } from "../call/MeetingPage";
import type { Media } from "../call/roomState";
import { useCall } from "../call/useCall";
import type { InfoLoad } from "../useVideoConsultationInfo";
import type { CallPermissions } from "../useVideoConsultationPermissions";
import { CallSheet, useCallSheet } from "./CallSheet";
import { ConsultationRoom } from "./ConsultationRoom";
import { useEndVideoCall } from "./useEndVideoCall";
import { useInstantCallEvents } from "./useInstantCallEvents";
import { useVideoConsultationNotification } from "./useVideoConsultationNotification";

type Props = {
  appointmentId: string;
  info: InfoLoad;
  permissions: CallPermissions;
  /** What the patient joined with. */
  choice: Media;
  isInstant: boolean;
  uploadSuccess: boolean | undefined;
};

/** The call itself, in the app's room or on the other provider's page. */
export function RunningConsultation({ appointmentId, info, permissions, choice, isInstant, uploadSuccess }: Props) {
  const call = useCall(videoRef, appointmentId, info);
  const sheet = useCallSheet();
  const endVideoCall = useEndVideoCall(appointmentId, info.data);
  // Defined only while the doctor is in a call that has not ended. The two hooks below take its
  // presence as the sign that the doctor is there, so the notification goes when the doctor
  // leaves.
  const doctorsCall = call.participantInfo.status === "joined" && !call.hasEnded ? info.data : undefined;

  useVideoConsultationNotification(appointmentId, doctorsCall, permissions);
  useInstantCallEvents(isInstant, doctorsCall);
  useBackKey(() => sheet.show("end_call"), !call.hasEnded);

  // A waiting room beneath may wait for this very call, even if it was joined by a link or from Bookings.
  const mayBeAwaited = info.data !== undefined && isInstantConsultation(info.data);
  // Depends on a boolean and the id, not on `info.data`, so a reload that brings a new object for
  // the same call does not announce it again.
  useEffect(() => {
    if (mayBeAwaited) DeviceEventEmitter.emit(CALL_ACCEPTED, appointmentId);
  }, [mayBeAwaited, appointmentId]);

  // Reached from the confirmation, from the meeting page and from the room closing. More than one
  // may fire for the same call, and `endVideoCall` acts on the first alone.
  function endCall() {
    sheet.close();
    endVideoCall();
  }

  return (
    <>
      {isHostedMeeting(info.data) ? (
        // The page has a camera switch of its own, and starts with it off.
        !call.hasEnded && (
          <MeetingPage link={info.data?.video_consultation_link} media={{ ...choice, video: false }} onLeft={endCall} />
        )
      ) : (
        <ConsultationRoom
          call={call}
          info={info}
          permissions={permissions}
          choice={choice}
          appointmentId={appointmentId}
          onRecordPress={() => sheet.show("medical_record")}
          onDeclinePress={() => sheet.show("end_call")}
          onClosed={endCall}
        />
      )}
      <CallSheet sheet={sheet} consultationInfo={info.data} uploadSuccess={uploadSuccess} onEndCall={endCall} />
    </>
  );
}
