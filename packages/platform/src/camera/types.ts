import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

import type { LocalFile } from "../files/types";

export type CameraFacing = "front" | "back";

export interface CameraHandle {
  /** A JPEG of what the preview shows. */
  capture: () => Promise<LocalFile>;
}

/** Holds the camera for as long as it is mounted, and needs the "camera" permission. */
export interface CameraPreviewProps {
  facing?: CameraFacing;
  style?: StyleProp<ViewStyle>;
  /** The picture is live, and a photo can be taken. */
  onReady?: () => void;
  ref?: Ref<CameraHandle>;
  /** The phone has no such camera, or it cannot be opened. */
  onUnavailable?: () => void;
}
