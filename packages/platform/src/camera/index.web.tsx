/*
 * Shows a camera stream in a video element and takes photos by copying its current frame to a
 * canvas. The drawn scenes are passed along as the substitute picture, a face-like one for the
 * front and a plate for the back.
 */
import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";

import { element } from "../browser/dom.web";
import { holdFile } from "../browser/heldFiles.web";
import { holdStream } from "../browser/mediaStreams.web";
import { drawnCamera, drawnPlate } from "./drawnCamera.web";
import type { CameraPreviewProps } from "./types";

const FILL = { position: "absolute", width: "100%", height: "100%", objectFit: "cover" } as const;

async function snapshotOf(video: HTMLVideoElement | null) {
  if (!video) throw new Error("The camera is closed.");
  // A video without a frame yet measures 0 by 0. Such a canvas gives a null blob, which ends in
  // the error below.
  const canvas = element("canvas", { width: video.videoWidth, height: video.videoHeight });
  // This copies the stream's own frame, so the mirroring in the element's style does not reach the
  // photo.
  canvas.getContext("2d")?.drawImage(video, 0, 0);
  const photo = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, "image/jpeg"));
  if (!photo) throw new Error("The camera shows no picture.");
  return { uri: holdFile(photo), name: "photo.jpg", type: photo.type };
}

export function CameraPreview({ facing = "front", style, onReady, ref }: CameraPreviewProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({ capture: () => snapshotOf(video.current) }));

  useEffect(() => {
    const facingMode = facing === "front" ? "user" : "environment";
    const show = (srcObject: MediaStream) => video.current && Object.assign(video.current, { srcObject });
    // What holdStream returns becomes the effect's cleanup, so it runs on unmount and before a
    // change of facing asks for another stream.
    return holdStream({ video: { facingMode } }, show, facing === "front" ? drawnCamera : drawnPlate);
  }, [facing]);

  return (
    <View style={style}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        aria-hidden
        onLoadedData={onReady}
        style={{ ...FILL, scale: facing === "front" ? "-1 1" : "1" }}
      />
    </View>
  );
}
