import type { InitialState } from "@react-navigation/native";
import { useEffect, useState } from "react";

import type { Destination } from "@/navigation/NavigationService";
import { useOnboardingGate } from "@/screens/Onboarding/firstRun";
import { findAcceptedCall } from "@/services/consultations/currentCall";

import { linkingConfig } from "./links/linkingConfig";
import { isTabs } from "./routeTable";
import { fromRoot } from "./stacks/stackRules";

/** The call that the app was launched for, or else the screen named by the link or the tapped push that launched it. */
async function launchDestination(): Promise<Destination | undefined> {
  // Android may name no link: it reads that of the window in front, which can still be the one where the call rang.
  const appointmentId = await findAcceptedCall();
  if (appointmentId) return { name: "VideoConsultation", params: { appointmentId } };
  const url = await linkingConfig.getInitialURL();
  return url ? linkingConfig.resolve(url) : undefined;
}

/** What the root stack opens with: a linked screen, the onboarding or the splash. Nothing until that is known. */
export function useFirstState(): InitialState | undefined {
  const { resolved, shouldOnboard } = useOnboardingGate();
  const [launch, setLaunch] = useState<{ destination?: Destination }>();

  useEffect(() => {
    launchDestination().then(
      (destination) => setLaunch({ destination }),
      () => setLaunch({}),
    );
  }, []);

  if (!resolved || !launch) return undefined;
  if (!launch.destination) return { routes: [{ name: shouldOnboard ? "Onboarding" : "AuthLoading" }] };

  const linked = fromRoot(launch.destination);
  // The tabs lie beneath a linked screen, so that the way back ends on Home.
  return { routes: isTabs(linked.name) ? [linked] : [{ name: "BottomTabs" }, linked] };
}
