/*
 * Puts the classic call on screen: the doctor, the signal, the patient's own picture and the
 * button bar, or a failure notice in place of the first three. All state comes from the call hook,
 * and the room reports back through dispatch, end and logStart. The room itself is mounted only
 * while there is an access token, so the hook makes it leave or enter by withdrawing or giving the
 * token.
 */
import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Screen } from "@/components/layout/Screen";
import { TitleBar } from "@/components/layout/TitleBar";
import { classicTypography } from "@/components/tokens/classicTypography";
import { colorScheme } from "@/components/tokens/colorScheme";
import { KeepAwake } from "@/widgets/calls/KeepAwake";
import type { VideoRoomHandle } from "@platform/videoRoom/types";

import { CallFailure } from "../../call/CallFailure";
import { TwillioVideoView } from "../../call/TwillioVideoView";
import type { CallActionButton } from "../callActionButtons";
import { ActionButtonView } from "./ActionButtonView";
import { DoctorArea } from "./DoctorArea";
import { DragPreview, VideoDisable } from "./ownPicture";
import { SignalStrength, SignalToolTip } from "./signal";
import type { ClassicCall } from "./useClassicCall";

type Props = { classic: ClassicCall; onEndPress: () => void };

export function ClassicRoom({ classic, onEndPress }: Props) {
  const { call, info, media, caller, accessToken } = classic;
  // Empty while no room is mounted, so a camera flip then does nothing.
  const room = useRef<VideoRoomHandle>(null);
  // Undefined until a level is known. The bars then show strength 4, and neither the bad-network
  // tip nor the turn-on-video tip appears. A known level below 2 brings up the first tip, one of 4
  // or more the second.
  const level = call.levels.patient;

  // Of the buttons that reach this, only the camera flip has no `switches`; the bar handles the
  // records button itself.
  const press = ({ switches }: CallActionButton) => (switches ? classic.toggle(switches) : room.current?.flipCamera());

  // The button bar stands outside the failure branch, so the records stay within reach when the
  // call has failed. The own picture falls back to the initials when the video is off, the camera
  // is interrupted or there is no room.
  return (
    <ConsultationPreview doctorName={info?.doctor_name} onEndPress={onEndPress}>
      {classic.hasFailed ? (
        <CallFailure error={classic.error} onRetry={classic.reconnect} />
      ) : (
        <>
          <DoctorArea call={call} info={info} onRejoin={classic.reconnect} />
          <View style={styles.signal}>
            {level !== undefined && level < 2 && <SignalToolTip />}
            <SignalStrength strength={level ?? 4} />
          </View>
          {/* On Android, a new room doesn't film into the preview of the last one. So the preview goes with its room. */}
          {accessToken && media.video && !call.isCameraInterrupted ? (
            <DragPreview isMuted={!media.audio} />
          ) : (
            <VideoDisable
              initials={info?.patient_name_initials}
              isMuted={!media.audio}
              isShowToolTip={(level ?? 0) >= 4}
            />
          )}
        </>
      )}
      <ActionButtonView media={media} info={info} onPressAction={press} />
      {accessToken && (
        <TwillioVideoView
          room={room}
          accessToken={accessToken}
          caller={caller}
          media={media}
          topLevel={Infinity}
          onEvent={call.dispatch}
          onClosed={classic.end}
          onStarted={classic.logStart}
        />
      )}
    </ConsultationPreview>
  );
}

type FrameProps = { doctorName: string | undefined; onEndPress: () => void; children: ReactNode };

/**
 * The frame stays the same whether the call runs or has failed, so the patient can end it and the
 * screen is kept awake in both cases.
 */
function ConsultationPreview({ doctorName, onEndPress, children }: FrameProps) {
  const endButton = (
    <Button look="navy" size="small" color={colorScheme.AppRed} onPress={onEndPress} style={styles.end}>
      End Call
    </Button>
  );
  return (
    <Screen header={<TitleBar title={doctorName} titleStyle={classicTypography.heading} actions={endButton} />}>
      <KeepAwake />
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  end: { paddingHorizontal: 16 },
  signal: {
    position: "absolute",
    top: 16,
    // Beside the patient's own picture.
    left: 134,
    right: 16,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: 12,
  },
});
