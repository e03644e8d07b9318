import type { StyleProp, ViewStyle } from "react-native";

export type CameraFacing = "front" | "back";

/** Holds the camera for as long as it is mounted, and needs the "camera" permission. */
export interface CameraPreviewProps {
  facing?: CameraFacing;
  style?: StyleProp<ViewStyle>;
  /** The phone has no such camera, or it cannot be opened. */
  onUnavailable?: () => void;
}
