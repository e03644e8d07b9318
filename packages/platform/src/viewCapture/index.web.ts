import { domToBlob } from "modern-screenshot";

import { holdFile } from "../browser/heldFiles.web";
import type { CaptureView } from "./types";

/** About the density of a phone's screen. */
const SCALE = 3;
/** The library waits for pictures that are still loading, which a phone's capture does not. */
const PICTURE_MS = 5000;

export const captureView: CaptureView = async (view, { quality, fileName }) => {
  const node: unknown = view;
  if (!(node instanceof HTMLElement)) throw new Error("The view is not on screen.");
  const looks = { type: "image/jpeg", quality, scale: SCALE, backgroundColor: "white" };
  const picture = await domToBlob(node, { ...looks, timeout: PICTURE_MS });
  return holdFile(picture, `/cache/${fileName}${Date.now()}.jpg`);
};
