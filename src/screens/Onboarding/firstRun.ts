import { useEffect, useState } from "react";

import { crashReports } from "@platform/crashReports";
import { storage } from "@platform/storage";

const ONBOARDING_SEEN_KEY = "onboarding_seen_v1";

const report = (error: unknown) => crashReports.notify(error instanceof Error ? error : new Error(String(error)));

/** An unreadable flag counts as seen, so that broken storage cannot trap the user in the carousel. */
async function hasSeenOnboarding() {
  try {
    return (await storage.getItem(ONBOARDING_SEEN_KEY)) === "true";
  } catch (error) {
    report(error);
    return true;
  }
}

export const markOnboardingSeen = () => storage.setItem(ONBOARDING_SEEN_KEY, "true").catch(report);

export function useOnboardingGate() {
  const [seen, setSeen] = useState<boolean>();
  useEffect(() => void hasSeenOnboarding().then(setSeen), []);
  return { resolved: seen !== undefined, shouldOnboard: seen === false };
}
