import type { View } from "react-native";

export interface CaptureOptions {
  /** From 0 to 1. */
  quality: number;
  /** How the file's name begins. */
  fileName: string;
}

/** Draws a view into a temporary JPEG file, and gives its address. The view must not be `collapsable`. */
export type CaptureView = (view: View, options: CaptureOptions) => Promise<string>;
