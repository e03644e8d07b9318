/*
 * Captures a view as a temporary JPEG file with react-native-view-shot.
 */
import { captureRef } from "react-native-view-shot";

import type { CaptureView } from "./types";

export const captureView: CaptureView = (view, options) =>
  captureRef(view, { ...options, format: "jpg", result: "tmpfile" });
