import * as Sdk from "@microsoft/react-native-clarity";

import type { Clarity } from "../types";

/** A session recording that misses a detail is not worth a word to anyone. */
const attempt = (call: Promise<boolean>) => void call.catch(() => false);

export const clarity: Clarity = {
  start: (projectId) => Sdk.initialize(projectId, { logLevel: Sdk.LogLevel.None }),
  onSessionStart: (listener) => void Sdk.setOnSessionStartedCallback(listener),
  setUserId: (id) => attempt(Sdk.setCustomUserId(id)),
  setScreenName: (name) => attempt(Sdk.setCurrentScreenName(name)),
  sendEvent: (text) => attempt(Sdk.sendCustomEvent(text)),
};
