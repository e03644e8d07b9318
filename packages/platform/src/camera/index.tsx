/*
 * Shows the phone's camera and lends its parent a handle that takes a photo. The photo goes back
 * as a local file whose name and type are fixed.
 */
import { CameraView } from "expo-camera";
import { useImperativeHandle, useRef } from "react";

import type { CameraPreviewProps } from "./types";

/** Plenty for a picture that is analysed, and quick to upload. */
const QUALITY = 0.7;

async function photoOf(camera: CameraView | null) {
  if (!camera) throw new Error("The camera is closed.");
  const { uri } = await camera.takePictureAsync({ quality: QUALITY, shutterSound: false });
  return { uri, name: "photo.jpg", type: "image/jpeg" };
}

export function CameraPreview({ facing = "front", style, onReady, onUnavailable, ref }: CameraPreviewProps) {
  const camera = useRef<CameraView>(null);
  // The view is looked up when a photo is asked for, so a capture without a mounted view fails
  // with an error.
  useImperativeHandle(ref, () => ({ capture: () => photoOf(camera.current) }));

  return <CameraView ref={camera} facing={facing} style={style} onCameraReady={onReady} onMountError={onUnavailable} />;
}
