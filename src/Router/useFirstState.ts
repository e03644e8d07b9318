import type { InitialState } from "@react-navigation/native";
import { useEffect, useState } from "react";

import { getLaunchLink } from "@/platform/links";
import { push } from "@/platform/push";
import { hasSeenOnboarding } from "@/screens/Onboarding/firstRun";
import { getNotificationUrl } from "@/services/notificationUrl";

import { resolveLink } from "./links/resolveLink";
import { fromRoot } from "./stacks/stackRules";

/** The screen named by the link, or the tapped push, that launched the app. */
async function launchDestination() {
  const url = (await getLaunchLink()) ?? getNotificationUrl((await push.getLaunchMessage())?.data);
  return url ? resolveLink(url) : undefined;
}

async function firstState(): Promise<InitialState> {
  const [seen, destination] = await Promise.all([hasSeenOnboarding(), launchDestination().catch(() => undefined)]);
  if (!destination) return { routes: [{ name: seen ? "AuthLoading" : "Onboarding" }] };

  const linked = fromRoot(destination);
  // The tabs lie beneath a linked screen, so that the way back ends on Home.
  return { routes: linked.name.startsWith("BottomTabs") ? [linked] : [{ name: "BottomTabs" }, linked] };
}

/** What the root stack opens with: a linked screen, the onboarding or the splash. Nothing until that is known. */
export function useFirstState() {
  const [state, setState] = useState<InitialState>();
  useEffect(() => void firstState().then(setState), []);
  return state;
}
