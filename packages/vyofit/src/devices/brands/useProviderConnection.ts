/*
 * Decides how a chosen provider is connected and keeps the state of the sheets around it. A phone
 * store runs its flow behind the waiting sheet, whose outcome closes the sheet and may set
 * `isConnected`. Any other brand needs an address from the server first, and then its web page
 * takes the place of the current screen.
 */
import { useState } from "react";

import { useAction } from "@foundation/loading/useAction";

import { FitScreenViewCategories, logClick, logScreenView } from "../../shared-core/analytics";
import { useFitNavigation } from "../../shared-core/navigation/fitParams";
import type { HealthProvider } from "../model";
import { getIntegrationUrl, toastError } from "../requests";
import { HEALTH_CONNECT, SAMSUNG_HEALTH_DATA, providerId } from "./providers";
import { type FlowOutcome, healthConnect, samsungHealthData } from "./storeFlows";

const SCREEN = "Select Brand";

/** Connects a phone store behind a waiting sheet, and any other brand on its own web pages. */
export function useProviderConnection() {
  const navigation = useFitNavigation();
  // Undefined means that no sheet is open; one value for both keeps them from showing together.
  const [sheet, setSheet] = useState<"waiting" | "help">();
  const [waitingFor, setWaitingFor] = useState("");
  const [isConnected, setIsConnected] = useState(false);

  const closeSheet = () => setSheet(undefined);

  function openSheet(kind: "waiting" | "help") {
    logScreenView("Confirmation Screen", FitScreenViewCategories.Fit.CONFIRMATION_BRAND_BOTTOM_SHEET, SCREEN);
    setSheet(kind);
  }

  // A flow runs on when its sheet is closed.
  function onSuccess(outcome: FlowOutcome) {
    // Flows resolve with "stopped" and "failed" too, so this runs for those outcomes as well and
    // the sheet does not stay behind.
    closeSheet();
    if (outcome === "connected") setIsConnected(true);
  }
  const healthConnectFlow = useAction(healthConnect, { onSuccess });
  const samsungFlow = useAction(samsungHealthData, { onSuccess });

  const webLink = useAction(async ({ name, slug }: HealthProvider) => ({ name, url: await getIntegrationUrl(slug) }), {
    onSuccess({ name, url }) {
      // `replace` takes the current screen off the stack, so going back from the web page does not
      // return to it.
      if (url) navigation.replace("BrandIntegrationWebView", { url, title: `Connect ${name}`, brandName: name });
    },
    onError: toastError("Failed to get integration URL"),
  });

  function select(provider: HealthProvider) {
    logClick("CTA", provider.name, SCREEN);
    // Picks the flow by id: 5 finds Health Connect, 9 finds Samsung Health, and any other id finds
    // nothing and falls through to the web link.
    const flow = { [HEALTH_CONNECT]: healthConnectFlow, [SAMSUNG_HEALTH_DATA]: samsungFlow }[providerId(provider)];
    if (!flow) return webLink.run(provider);
    setWaitingFor(provider.name);
    openSheet("waiting");
    flow.run();
  }

  return { select, sheet, waitingFor, openHelp: () => openSheet("help"), closeSheet, healthConnectFlow, isConnected };
}
