import type { RoomEvent, VideoTrackId } from "@platform/videoRoom/types";

export type Media = { video: boolean; audio: boolean };

/** The doctor, as the room reports. */
export interface ParticipantInfo {
  status: "not_joined" | "joined" | "left";
  /** Unknown until the doctor's microphone has been heard of. */
  isAudioEnabled?: boolean;
  isVideoEnabled: boolean;
  /** The tracks that are on, in the order they arrived. */
  videoTrack: VideoTrackId[];
}

export interface RoomState {
  hasFailed: boolean;
  participantInfo: ParticipantInfo;
  /** As reported, from 0 to 5; unknown until the first report of a connection. */
  levels: { patient?: number; doctor?: number };
  isCameraInterrupted: boolean;
}

export type RoomAction = RoomEvent | { type: "doctorCalled" } | { type: "restart" };

// The camera counts as on, so that nothing says it is off before its track arrives.
const ABSENT: ParticipantInfo = { status: "not_joined", isVideoEnabled: true, videoTrack: [] };

export const EMPTY_ROOM: RoomState = {
  hasFailed: false,
  participantInfo: ABSENT,
  levels: {},
  isCameraInterrupted: false,
};

export const clampLevel = (quality: number, top: number) => Math.min(top, Math.max(0, Math.floor(quality)));

function doctorAfter(doctor: ParticipantInfo, action: RoomAction): ParticipantInfo {
  const tracksOfOthers = (sid: string) => doctor.videoTrack.filter(({ participantSid }) => participantSid !== sid);

  switch (action.type) {
    case "participantConnected":
      return { ...doctor, status: "joined" };
    case "participantDisconnected": {
      const videoTrack = tracksOfOthers(action.participantSid);
      return videoTrack.length > 0 ? { ...doctor, videoTrack } : { ...ABSENT, status: "left" };
    }
    case "video": {
      const { track, enabled } = action;
      if (enabled) {
        return {
          ...doctor,
          status: "joined",
          isVideoEnabled: true,
          videoTrack: [...tracksOfOthers(track.participantSid), track],
        };
      }
      const videoTrack = doctor.videoTrack.filter(({ videoTrackSid }) => videoTrackSid !== track.videoTrackSid);
      return { ...doctor, isVideoEnabled: videoTrack.length > 0, videoTrack };
    }
    case "audio":
      return { ...doctor, isAudioEnabled: action.enabled };
    case "doctorCalled":
      // The doctor may be back before the request's reply.
      return doctor.status === "left" ? ABSENT : doctor;
    default:
      return doctor;
  }
}

export function roomAfter(room: RoomState, action: RoomAction): RoomState {
  switch (action.type) {
    case "restart":
      return EMPTY_ROOM;
    case "failed":
      return { ...EMPTY_ROOM, hasFailed: true };
    case "connected":
      return { ...room, levels: {} };
    case "reconnecting":
      return { ...room, levels: { patient: 0 } };
    case "cameraInterruption":
      return { ...room, isCameraInterrupted: action.interrupted };
    case "networkLevel":
      return { ...room, levels: { ...room.levels, [action.isLocalUser ? "patient" : "doctor"]: action.quality } };
    default:
      return { ...room, participantInfo: doctorAfter(room.participantInfo, action) };
  }
}
