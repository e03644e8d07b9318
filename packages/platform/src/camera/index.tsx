import { CameraView } from "expo-camera";

import type { CameraPreviewProps } from "./types";

export function CameraPreview({ facing = "front", style, onUnavailable }: CameraPreviewProps) {
  return <CameraView facing={facing} style={style} onMountError={onUnavailable} />;
}
