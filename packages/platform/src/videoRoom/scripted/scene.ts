import type { RoomEvent } from "../types";

/** The sandbox's room at one moment. */
export interface Scene {
  doctor: { video: boolean; audio: boolean } | null;
  /** The patient's, 0 to 5. */
  networkLevel: number;
}

const track = { participantSid: "doctor", videoTrackSid: "doctor-camera" };

/** What a real room would have reported on the way from one scene to the next. */
export function eventsBetween(before: Scene | undefined, { doctor, networkLevel }: Scene) {
  const was = before?.doctor;
  const events: (RoomEvent | false)[] = [
    !before && { type: "connected" },
    !!doctor && !was && { type: "participantConnected" },
    !!doctor && doctor.video !== was?.video && { type: "video", track, enabled: doctor.video },
    !!doctor && doctor.audio !== was?.audio && { type: "audio", enabled: doctor.audio },
    !doctor && !!was && { type: "participantDisconnected", participantSid: track.participantSid },
    networkLevel !== before?.networkLevel && { type: "networkLevel", isLocalUser: true, quality: networkLevel },
  ];
  return events.filter((event) => event !== false);
}
