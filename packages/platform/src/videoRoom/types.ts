import type { ComponentType, Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type VideoTrackId = { participantSid: string; videoTrackSid: string };
export type AudioRoute = "bluetooth" | "wired" | "speaker";

/** What the room reports. Tracks are those of the other participants. */
export type RoomEvent =
  /** Also once a lost connection is back. */
  | { type: "connected" }
  /** It has lost the connection, and tries to restore it. */
  | { type: "reconnecting" }
  /** The server has closed it, for everybody. */
  | { type: "closed" }
  /** It could not connect, or lost the connection for good. */
  | { type: "failed"; error: unknown }
  | { type: "participantConnected" }
  | { type: "participantDisconnected"; participantSid: string }
  /** A track was added or enabled, or else removed or disabled. */
  | { type: "video"; track: VideoTrackId; enabled: boolean }
  | { type: "audio"; enabled: boolean }
  | { type: "networkLevel"; isLocalUser: boolean; quality: number }
  /** The system took the camera away, or gave it back. */
  | { type: "cameraInterruption"; interrupted: boolean };

export interface VideoRoomHandle {
  flipCamera(): void;
  setAudioRoute(route: AudioRoute): void;
  turnSpeakerOn(): void;
}

/** Is in the room for as long as it is mounted, and draws nothing. */
export interface VideoRoomProps {
  ref?: Ref<VideoRoomHandle>;
  accessToken: string;
  /** What it sends, from the first moment on. */
  video: boolean;
  audio: boolean;
  onEvent: (event: RoomEvent) => void;
}

export type LocalVideoProps = { style: StyleProp<ViewStyle> };
export type RemoteVideoProps = LocalVideoProps & { track: VideoTrackId };

export interface VideoClient {
  VideoRoom: ComponentType<VideoRoomProps>;
  LocalVideoView: ComponentType<LocalVideoProps>;
  RemoteVideoView: ComponentType<RemoteVideoProps>;
}
