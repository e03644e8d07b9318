/*
 * Puts together the app's own video room: the doctor's side, the header, the patient's preview,
 * the connection to the call and the buttons. Events from the video view go into `call.dispatch`,
 * and the state that comes back in `call` decides what is drawn. The header reports where it ends,
 * and that height is handed to the doctor's view so the two do not overlap. Failures replace the
 * picture but leave the buttons in place.
 */
import { type ReactNode, useRef, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Screen } from "@/components/layout/Screen";
import { Colors } from "@/components/tokens/Colors";
import { useToken } from "@/state/hooks";
import { KeepAwake } from "@/widgets/calls/KeepAwake";
import type { VideoRoomHandle } from "@platform/videoRoom/types";

import { CallFailure } from "../call/CallFailure";
import type { Media } from "../call/roomState";
import { TwillioVideoView } from "../call/TwillioVideoView";
import type { Call } from "../call/useCall";
import { logCamera } from "../call/videoEvents";
import type { InfoLoad } from "../useVideoConsultationInfo";
import type { CallPermissions } from "../useVideoConsultationPermissions";
import { WhatsAppHelp } from "../WhatsAppHelp";
import { ActionButtons } from "./ActionButtons";
import { CountDownHeader, TOP_LEVEL } from "./CountDownHeader";
import { ABOVE_PREVIEW, LocalVideo } from "./LocalVideo";
import { OtherParticipantView } from "./OtherParticipantView";
import { useRoomMedia } from "./useRoomMedia";

type Props = {
  call: Call;
  info: InfoLoad;
  permissions: CallPermissions;
  choice: Media;
  appointmentId: string;
  onRecordPress: () => void;
  onDeclinePress: () => void;
  onClosed: () => void;
};

const BACKGROUND = Colors.background.primary.light;

/** The doctor's video runs under the system's bars. */
function VideoConsultationWrapper({ children }: { children: ReactNode }) {
  return (
    <Screen edges={[]} backgroundColor={BACKGROUND} statusBarColor={BACKGROUND}>
      {children}
    </Screen>
  );
}

/**
 * The rest, `presses`, holds the record and decline handlers, which go to the buttons unchanged.
 */
export function ConsultationRoom({ call, info, permissions, choice, appointmentId, onClosed, ...presses }: Props) {
  const insets = useSafeAreaInsets();
  // Filled by the video view and used by the preview, which are siblings, so flipping the camera
  // goes through this ref. Without a mounted video view the optional call does nothing.
  const room = useRef<VideoRoomHandle>(null);
  const [headerEnd, setHeaderEnd] = useState(0);
  // The id from the loaded consultation wins, and the one passed in serves until it is there.
  const caller = { token: useToken(), appointmentId: info.data?.appointment_id ?? appointmentId };
  const { media, toggle } = useRoomMedia(choice, permissions, caller);

  const { status } = call.participantInfo;
  const accessToken = info.data?.twillio_access_token;
  // A missing token counts as a failure only once loading is over. Without the `loading` check,
  // the failure screen would show during the first load.
  const hasFailed = call.hasFailed || (!info.loading && !accessToken);

  function retry() {
    call.dispatch({ type: "restart" });
    // The token may have run out on a patient who opened the screen long before the call.
    info.reload();
  }

  // Runs after the request to rejoin went through. It logs the camera as it is now, which may
  // differ from the choice the patient joined with.
  function onDoctorCalled() {
    call.dispatch({ type: "doctorCalled" });
    logCamera(caller, media.video, " on rejoin");
  }

  // The video view needs a token, a finished load and a call that has neither failed nor ended.
  // When one of these stops holding, it unmounts, so a reload on retry connects with the token
  // that load brings. The buttons stand outside these conditions, so the patient can end the call
  // in every state. Until the patient's network level is known, the header is given 3.
  return (
    <VideoConsultationWrapper>
      <KeepAwake />
      {hasFailed ? (
        <CallFailure error={info.error} onRetry={retry} />
      ) : (
        <>
          <OtherParticipantView
            doctor={call.participantInfo}
            picture={info.data?.doctor_picture}
            headerEnd={headerEnd}
            caller={caller}
            onDoctorCalled={onDoctorCalled}
          />
          <CountDownHeader
            doctorName={info.data?.doctor_name}
            status={status}
            networkQuality={call.levels.patient ?? 3}
            onMeasured={setHeaderEnd}
          />
          <LocalVideo
            isVideoEnabled={media.video && !call.hasEnded}
            initials={info.data?.patient_name_initials}
            onFlip={() => room.current?.flipCamera()}
          />
        </>
      )}
      {accessToken && !info.loading && !hasFailed && !call.hasEnded && (
        <TwillioVideoView
          room={room}
          accessToken={accessToken}
          caller={caller}
          media={media}
          topLevel={TOP_LEVEL}
          onEvent={call.dispatch}
          onClosed={onClosed}
          onStarted={() => logCamera(caller, media.video)}
        />
      )}
      <ActionButtons media={media} onToggle={toggle} {...presses} />
      {status !== "joined" && (
        <WhatsAppHelp number={info.data?.vc_whatsapp_number} bottom={insets.bottom + ABOVE_PREVIEW} />
      )}
    </VideoConsultationWrapper>
  );
}
