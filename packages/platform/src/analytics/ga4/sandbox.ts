/*
 * Records GA4 calls in the sandbox; switching collection off is noted but holds no event back.
 */
import { recorder } from "../recorder";
import type { Ga4 } from "../types";

const record = recorder("ga4");

export const ga4: Ga4 = {
  setCollectionEnabled: async (enabled) => record("$collection", { enabled }),
  logEvent: async (name, params) => record(name, params),
};
