import { useRef, useState } from "react";
import { View } from "react-native";

import { pause } from "@foundation/timing/pause";
import { log } from "@platform/log";
import { captureView } from "@platform/viewCapture";

/** After this long, a photo that has stalled counts as one that could not be loaded. */
const PATIENCE_MS = 5000;
const CAPTURE = { quality: 0.95, fileName: "ShareMeal-Meal-" };

function awaitedPhoto() {
  let onLoaded = () => {};
  const loaded = new Promise<void>((resolve) => (onLoaded = resolve));
  return { loaded, onLoaded };
}

/**
 * Attach `cardRef` to a view, and `onPhotoLoaded` to the photo in it, if any: a picture that is taken earlier lacks it.
 * `captureCard` gives the picture's address, or nothing when that failed.
 */
export function useShareCard(hasPhoto: boolean) {
  const cardRef = useRef<View>(null);
  const [photo] = useState(awaitedPhoto);

  async function captureCard() {
    try {
      if (hasPhoto) await Promise.race([photo.loaded, pause(PATIENCE_MS)]);
      if (cardRef.current) return await captureView(cardRef.current, CAPTURE);
      log.warn("[useShareCard] cardRef is not attached");
    } catch (failure) {
      log.error("[useShareCard] Capture failed:", failure);
    }
    return undefined;
  }

  return { cardRef, captureCard, onPhotoLoaded: photo.onLoaded };
}
