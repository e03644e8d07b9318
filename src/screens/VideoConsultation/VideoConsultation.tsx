/*
 * Shows either the setup or the running call for one appointment. The outer component keys the
 * inner one by the appointment's id, so that the state below lasts only while the id stays the
 * same. The details and permissions are read here and handed to whichever view is shown. A join
 * from the setup goes to the back end first, and its success stores the chosen media, which is
 * what switches to the call.
 */
import { useState } from "react";

import { failureText, isSessionOver, Refusal } from "@/api/core/failures";
import { callJoinByUser } from "@/api/videoConsultation";
import type { ScreenProps } from "@/navigation/routeParams";
import { inSession } from "@/services/account/inSession";
import { noteAnswer } from "@/services/consultations/currentCall";
import { showAlertWithTitleMessageOnly } from "@/services/device/alerts";
import { useUser } from "@/state/hooks";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAction } from "@foundation/loading/useAction";

import type { Media } from "./call/roomState";
import type { VideoConsultationParams } from "./params";
import { RunningConsultation } from "./room/RunningConsultation";
import { SetupConsultation } from "./setup/SetupConsultation";
import { useVideoConsultationInfo } from "./useVideoConsultationInfo";
import { useVideoConsultationPermissions } from "./useVideoConsultationPermissions";

const JOIN_FAILURE = "Failed to join consultation. Please try again.";
const SILENT: Media = { video: false, audio: false };

export function VideoConsultation({ route: { params } }: ScreenProps<"VideoConsultation">) {
  const appointmentId = String(params.appointmentId ?? "");
  // Another appointment starts from its own setup.
  return <Consultation key={appointmentId} {...params} appointmentId={appointmentId} />;
}

/** The camera and microphone setup, and then the call. */
function Consultation({
  appointmentId,
  videoConsultationHash,
  skipSetup,
  uploadSuccess,
}: VideoConsultationParams & { appointmentId: string }) {
  const user = useUser();
  useOnMount(() => void noteAnswer(appointmentId, "opened"));
  // Fixed at the first render, from whether there is an id or a hash to look the details up by.
  const [autoFetch] = useState(Boolean(appointmentId || videoConsultationHash));
  const info = useVideoConsultationInfo({ appointmentId, videoConsultationHash, autoFetch });
  const permissions = useVideoConsultationPermissions();
  // Kept, since screens that return here leave `skipSetup` out. It can also arrive while the setup is open.
  const [isInstant, setInstant] = useState(Boolean(skipSetup));
  // Setting state while rendering makes React render again before it draws the children; the
  // `!isInstant` check keeps that from looping.
  if (skipSetup && !isInstant) setInstant(true);
  const [chosen, setChosen] = useState<Media>();
  // The patient's own choice wins. Without one, an instant call starts with camera and microphone
  // off, and any other stays in the setup.
  const joinedWith = chosen ?? (isInstant ? SILENT : undefined);

  const join = useAction(
    async (choice: Media) => {
      // Without an id the join stops here, before the request is made.
      if (!appointmentId) throw new Refusal(undefined, "Missing required information to join consultation");
      await inSession(user, (token) => callJoinByUser({ token, appointmentId }));
      return choice;
    },
    {
      onSuccess: setChosen,
      onError(failure) {
        // The log-in opens, and the alert would lie over it.
        if (!isSessionOver(failure)) showAlertWithTitleMessageOnly("Error", failureText(failure, JOIN_FAILURE));
      },
    },
  );

  const shared = { info, permissions, uploadSuccess };
  return joinedWith ? (
    <RunningConsultation {...shared} appointmentId={appointmentId} choice={joinedWith} isInstant={isInstant} />
  ) : (
    <SetupConsultation {...shared} isJoining={join.busy} onJoin={join.run} />
  );
}
