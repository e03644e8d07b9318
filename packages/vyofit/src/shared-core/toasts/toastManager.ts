import { log } from "@platform/log";

import { type FailureTexts, apiErrorMessage } from "../api/replies";

export interface ToastOptions {
  type?: "success" | "error" | "info" | "warning";
  position?: "top" | "bottom";
  duration?: number;
}

type Display = (message: string, options: ToastOptions) => void;

const REPEAT_MS = 2000;

const shownAt = new Map<string, number>();
let display: Display | undefined;

export const toastManager = {
  registerCallback(callback: Display) {
    display = callback;
  },
  /** Lets every message count as new again. */
  clearAll: () => shownAt.clear(),
};

/** Drops a toast that repeats one of the last two seconds. */
export function showToast(message: string, options: ToastOptions = {}) {
  if (!display) return log.warn("Toast callback not registered. Falling back to console:", message);
  const now = Date.now();
  for (const [key, time] of shownAt) if (now - time >= REPEAT_MS) shownAt.delete(key);

  const key = `${message}-${JSON.stringify(options)}`;
  if (shownAt.has(key)) return;
  shownAt.set(key, now);
  display(message, options);
}

const showing = (type: ToastOptions["type"]) => (message: string, options?: ToastOptions) =>
  showToast(message, { position: "bottom", ...options, type });

export const showSuccessToast = showing("success");
export const showErrorToast = showing("error");
/** @public */
export const showInfoToast = showing("info");
/** @public */
export const showWarningToast = showing("warning");
export const clearAllToasts = toastManager.clearAll;

/** An `onError` that tells the user why. */
export const toastFailure = (texts: FailureTexts) => (failure: unknown) =>
  showErrorToast(apiErrorMessage(failure, texts));
