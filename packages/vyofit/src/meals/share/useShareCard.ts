import { useRef } from "react";
import { View } from "react-native";

import { log } from "@platform/log";
import { captureView } from "@platform/viewCapture";

const CAPTURE = { quality: 0.95, fileName: "ShareMeal-Meal-" };

/** Attach `cardRef` to a view; `captureCard` gives the address of its picture, or nothing when that failed. */
export function useShareCard() {
  const cardRef = useRef<View>(null);

  async function captureCard() {
    try {
      if (cardRef.current) return await captureView(cardRef.current, CAPTURE);
      log.warn("[useShareCard] cardRef is not attached");
    } catch (failure) {
      log.error("[useShareCard] Capture failed:", failure);
    }
    return undefined;
  }

  return { cardRef, captureCard };
}
