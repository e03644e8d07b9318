import { useRef, useState } from "react";
import { View } from "react-native";

import { log } from "@platform/log";
import { captureView } from "@platform/viewCapture";

const CAPTURE = { quality: 0.95, fileName: "ShareMeal-Meal-" };

/** Attach `cardRef` to a view; `captureCard` gives the address of its picture, or nothing when that failed. */
export function useShareCard() {
  const cardRef = useRef<View>(null);
  const [capturedUri, setCapturedUri] = useState<string>();
  const [isCapturing, setIsCapturing] = useState(false);

  async function capture() {
    try {
      if (cardRef.current) return await captureView(cardRef.current, CAPTURE);
      log.warn("[useShareCard] cardRef is not attached");
    } catch (failure) {
      log.error("[useShareCard] Capture failed:", failure);
    }
    return undefined;
  }

  async function captureCard() {
    setIsCapturing(true);
    const uri = await capture();
    if (uri) setCapturedUri(uri);
    setIsCapturing(false);
    return uri;
  }

  return { cardRef, captureCard, capturedUri, isCapturing, cleanup: () => setCapturedUri(undefined) };
}
