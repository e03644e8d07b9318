import { useEffect, useRef } from "react";
import { View } from "react-native";

import { holdStream } from "../browser/mediaStreams.web";
import { drawnCamera } from "./drawnCamera.web";
import type { CameraPreviewProps } from "./types";

const FILL = { position: "absolute", width: "100%", height: "100%", objectFit: "cover" } as const;

export function CameraPreview({ facing = "front", style }: CameraPreviewProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const facingMode = facing === "front" ? "user" : "environment";
    const show = (srcObject: MediaStream) => video.current && Object.assign(video.current, { srcObject });
    return holdStream({ video: { facingMode } }, show, drawnCamera);
  }, [facing]);

  return (
    <View style={style}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        aria-hidden
        style={{ ...FILL, scale: facing === "front" ? "-1 1" : "1" }}
      />
    </View>
  );
}
