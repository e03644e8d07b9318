/*
 * Records each call in the sandbox, where no Clarity session exists.
 */
import { recorder } from "../recorder";
import type { Clarity } from "../types";

const record = recorder("clarity");

export const clarity: Clarity = {
  start: (projectId) => record("$start", { projectId }),
  // Waits for a microtask, so that the listener runs after this call has returned.
  onSessionStart: (listener) => queueMicrotask(listener),
  setUserId: (id) => record("$user", { id }),
  setScreenName: (name) => record("$screen", { name }),
  sendEvent: (text) => record(text),
};
