/*
 * Passes calls on to Firebase Analytics; being async, both turn a thrown error into a rejected
 * promise.
 */
import { getAnalytics, logEvent, setAnalyticsCollectionEnabled } from "@react-native-firebase/analytics";

import type { Ga4 } from "../types";

export const ga4: Ga4 = {
  setCollectionEnabled: async (enabled) => setAnalyticsCollectionEnabled(getAnalytics(), enabled),
  logEvent: async (name, params) => logEvent(getAnalytics(), name, params),
};
