import { log } from "@platform/log";

import { type FailureTexts, apiErrorMessage } from "../api/replies";

export interface ToastOptions {
  type?: "success" | "error" | "info" | "warning";
  position?: "top" | "bottom";
  duration?: number;
}

type Display = (message: string, options: ToastOptions) => void;

type Show = (message: string, options?: ToastOptions) => void;

const REPEAT_MS = 2000;

/** Hands toasts to the display, and drops one that repeats another of the last two seconds. */
class ToastManager {
  private static instance?: ToastManager;
  private toastCallback?: Display;
  private readonly shownAt = new Map<string, number>();

  static getInstance() {
    return (ToastManager.instance ??= new ToastManager());
  }

  registerCallback(callback?: Display) {
    this.toastCallback = callback;
  }

  generateKey(message: string, options: ToastOptions = {}) {
    return `${message}-${JSON.stringify(options)}`;
  }

  isDuplicate(message: string, options?: ToastOptions) {
    for (const [key, time] of this.shownAt) if (Date.now() - time >= REPEAT_MS) this.shownAt.delete(key);
    return this.shownAt.has(this.generateKey(message, options));
  }

  showToast: Show = (message, options = {}) => {
    if (!this.toastCallback) return log.warn("Toast callback not registered. Falling back to console:", message);
    if (this.isDuplicate(message, options)) return;
    this.shownAt.set(this.generateKey(message, options), Date.now());
    this.toastCallback(message, options);
  };

  showSuccess = this.showing("success");
  showError = this.showing("error");
  showInfo = this.showing("info");
  showWarning = this.showing("warning");

  /** Lets every message count as new again. */
  clearAll = () => this.shownAt.clear();

  private showing(type: ToastOptions["type"]): Show {
    return (message, options) => this.showToast(message, { position: "bottom", ...options, type });
  }
}

export const toastManager = ToastManager.getInstance();

export const showToast = toastManager.showToast;
export const showSuccessToast = toastManager.showSuccess;
export const showErrorToast = toastManager.showError;
/** @public */
export const showInfoToast = toastManager.showInfo;
/** @public */
export const showWarningToast = toastManager.showWarning;
export const clearAllToasts = toastManager.clearAll;

/** An `onError` that tells the user why. */
export const toastFailure = (texts: FailureTexts) => (failure: unknown) =>
  showErrorToast(apiErrorMessage(failure, texts));
