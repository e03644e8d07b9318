import { domToBlob } from "modern-screenshot";

import { holdFile } from "../browser/heldFiles.web";
import type { CaptureView } from "./types";

/** About the density of a phone's screen. */
const SCALE = 3;

export const captureView: CaptureView = async (view, { quality, fileName }) => {
  const node: unknown = view;
  if (!(node instanceof HTMLElement)) throw new Error("The view is not on screen.");
  const picture = await domToBlob(node, { type: "image/jpeg", quality, scale: SCALE, backgroundColor: "white" });
  return holdFile(picture, `/cache/${fileName}${Date.now()}.jpg`);
};
