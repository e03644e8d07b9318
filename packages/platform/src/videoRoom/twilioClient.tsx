/*
 * Ties a Twilio room to a component's life: mounting connects, unmounting disconnects, and later
 * changes of the props switch the local tracks. The SDK's callbacks are turned into RoomEvent
 * values, and the ref offers the camera and audio controls. Whether the room is connected is
 * state, because effects wait for it; whether it is reconnecting is a ref, because only the
 * disconnect handler reads it and nothing is drawn from it.
 */
import {
  type TrackEventCbArgs,
  TwilioVideo,
  TwilioVideoLocalView,
  TwilioVideoParticipantView,
} from "@twilio/video-react-native-sdk";
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";

import type { VideoClient, VideoRoomProps } from "./types";

function VideoRoom({ ref, accessToken, video, audio, onEvent }: VideoRoomProps) {
  const room = useRef<TwilioVideo>(null);
  const [isConnected, setConnected] = useState(false);
  const isReconnecting = useRef(false);

  // An effect event sees the latest props without being a dependency, so a new token or a switched
  // track does not connect a second time.
  const connect = useEffectEvent(() =>
    room.current?.connect({ accessToken, enableVideo: video, enableAudio: audio, enableNetworkQualityReporting: true }),
  );
  useEffect(() => connect(), []);

  // An unmounted view forgets its room without leaving it, and only a layout effect ends before that.
  useLayoutEffect(() => {
    // Taken while the view is mounted, so that the cleanup does not depend on the ref still being
    // set.
    const view = room.current;
    return () => view?.disconnect();
  }, []);

  // A track that is switched on while connecting would never be published.
  useEffect(() => {
    // Runs on connecting too, with the value of that moment, and so makes up for a switch that
    // came after connect had taken its own value.
    if (isConnected) void room.current?.setLocalVideoEnabled(video);
  }, [isConnected, video]);
  useEffect(() => {
    if (isConnected) void room.current?.setLocalAudioEnabled(audio);
  }, [isConnected, audio]);

  useImperativeHandle(ref, () => ({
    flipCamera: () => room.current?.flipCamera(),
    setAudioRoute(route) {
      // Bluetooth is turned on for its own route and off for the two others. Only "wired" also
      // switches the speaker off; "speaker" does not switch it on here, which is left to
      // turnSpeakerOn.
      void room.current?.setBluetoothHeadsetConnected(route === "bluetooth");
      if (route === "wired") room.current?.toggleSoundSetup(false);
    },
    turnSpeakerOn: () => room.current?.toggleSoundSetup(true),
  }));

  // Serves four callbacks: an added track reports its own state, and a removed one counts as
  // disabled.
  const reportVideo = ({ participant, track }: TrackEventCbArgs, enabled: boolean) =>
    onEvent({ type: "video", track: { participantSid: participant.sid, videoTrackSid: track.trackSid }, enabled });

  return (
    <TwilioVideo
      ref={room}
      onRoomDidConnect={() => {
        setConnected(true);
        onEvent({ type: "connected" });
      }}
      onRoomDidFailToConnect={({ error }) => onEvent({ type: "failed", error })}
      onRoomIsReconnecting={() => {
        isReconnecting.current = true;
        onEvent({ type: "reconnecting" });
      }}
      onRoomDidReconnect={() => {
        // Cleared so that an ending after a successful reconnection is reported as closed and not
        // as failed.
        isReconnecting.current = false;
        onEvent({ type: "connected" });
      }}
      onRoomDidDisconnect={({ error }) =>
        // A lost connection is given up only after attempts to reconnect. A room that ends without them was closed.
        onEvent(isReconnecting.current ? { type: "failed", error } : { type: "closed" })
      }
      onRoomParticipantDidConnect={() => onEvent({ type: "participantConnected" })}
      onRoomParticipantDidDisconnect={({ participant }) =>
        onEvent({ type: "participantDisconnected", participantSid: participant.sid })
      }
      onParticipantAddedVideoTrack={(event) => reportVideo(event, event.track.enabled)}
      onParticipantEnabledVideoTrack={(event) => reportVideo(event, true)}
      onParticipantDisabledVideoTrack={(event) => reportVideo(event, false)}
      onParticipantRemovedVideoTrack={(event) => reportVideo(event, false)}
      onParticipantAddedAudioTrack={({ track }) => onEvent({ type: "audio", enabled: track.enabled })}
      onParticipantEnabledAudioTrack={() => onEvent({ type: "audio", enabled: true })}
      onParticipantDisabledAudioTrack={() => onEvent({ type: "audio", enabled: false })}
      onParticipantRemovedAudioTrack={() => onEvent({ type: "audio", enabled: false })}
      onNetworkQualityLevelsChanged={({ isLocalUser, quality }) =>
        onEvent({ type: "networkLevel", isLocalUser, quality })
      }
      onCameraWasInterrupted={() => onEvent({ type: "cameraInterruption", interrupted: true })}
      onCameraInterruptionEnded={() => onEvent({ type: "cameraInterruption", interrupted: false })}
    />
  );
}

export const twilioClient: VideoClient = {
  VideoRoom,
  LocalVideoView: ({ style }) => <TwilioVideoLocalView enabled applyZOrder scaleType="fill" style={style} />,
  RemoteVideoView: ({ track, style }) => (
    <TwilioVideoParticipantView trackIdentifier={track} scaleType="fill" style={style} />
  ),
};
