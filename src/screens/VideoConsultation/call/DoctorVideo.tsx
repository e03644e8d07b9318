import { useState } from "react";
import { StyleSheet } from "react-native";

import { useOnUncovered } from "@foundation/screen/useOnUncovered";
import { RemoteVideoView } from "@platform/videoRoom";
import type { VideoTrackId } from "@platform/videoRoom/types";

/** The doctor's tracks, filling their parent. */
export function DoctorVideo({ tracks }: { tracks: VideoTrackId[] }) {
  // Android's video surface stays black once another screen has covered it, so it is drawn afresh.
  const [returns, setReturns] = useState(0);
  useOnUncovered(() => setReturns(returns + 1));

  return tracks.map((track) => (
    <RemoteVideoView
      key={`${track.participantSid}-${track.videoTrackSid}-${returns}`}
      track={track}
      style={StyleSheet.absoluteFill}
    />
  ));
}
