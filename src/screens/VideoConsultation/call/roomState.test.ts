/*
 * Replays short lists of actions through `roomAfter`, starting from the empty room, and checks
 * what is then known of the doctor.
 */
import { EMPTY_ROOM, type RoomAction, roomAfter } from "./roomState";

const track = { participantSid: "doctor", videoTrackSid: "camera" };
const joins: RoomAction = { type: "participantConnected" };
const leaves: RoomAction = { type: "participantDisconnected", participantSid: "doctor" };
/**
 * The participant stays the same and only the track's id varies, so `old` followed by `camera` is
 * one doctor changing tracks.
 */
const camera = (enabled: boolean, videoTrackSid = "camera"): RoomAction => ({
  type: "video",
  track: { ...track, videoTrackSid },
  enabled,
});

test.each<[string, RoomAction[], object]>([
  [
    "a track that arrives switched off",
    [joins, camera(false)],
    { status: "joined", isVideoEnabled: false, videoTrack: [] },
  ],
  [
    "a new track in place of an old one",
    [camera(true, "old"), camera(true), camera(false, "old")],
    { isVideoEnabled: true, videoTrack: [track] },
  ],
  ["a track removed after the doctor left", [camera(true), leaves, camera(false)], { status: "left", videoTrack: [] }],
  [
    "another participant leaving",
    [camera(true), { ...leaves, participantSid: "nurse" }],
    { status: "joined", videoTrack: [track] },
  ],
  [
    "a doctor who is back before the request's reply",
    [joins, leaves, joins, { type: "doctorCalled" }],
    { status: "joined" },
  ],
  ["a lost connection", [camera(true), { type: "failed", error: "lost" }], { status: "not_joined", videoTrack: [] }],
])("%s", (_, actions, doctor) => {
  // `toMatchObject` compares only the fields that a case names, but a `videoTrack` list must match
  // in full, so an extra track fails the test.
  expect(actions.reduce(roomAfter, EMPTY_ROOM).participantInfo).toMatchObject(doctor);
});
