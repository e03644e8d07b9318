import { useOnMount } from "@foundation/hooks/useOnMount";

import { FitScreenViewCategories, logScreenView } from "../../shared-core/analytics";
import type { FitScreenProps } from "../../shared-core/navigation/fitParams";
import { HEALTH_CARD_CHOICES, METRIC_CHOICES } from "./choiceKinds";
import { DashboardChoices } from "./DashboardChoices";
import { ProviderPicker } from "./ProviderPicker";

/** Lists the brands to connect or, in its two other modes, what the dashboard may show. */
export function BrandSelection({ route }: FitScreenProps<"BrandSelection">) {
  const { title = "Select Brand", type, isHealthCardMode, isMetricMode } = route.params ?? {};

  useOnMount(() => {
    const source = type === "app-device" ? "Apps & Devices" : "Fit Home";
    if (type) logScreenView("Select Brand", FitScreenViewCategories.Fit.FIT_HOME_WITH_PAIR_SCREEN, source);
  });

  if (isHealthCardMode) return <DashboardChoices key="cards" title={title} kind={HEALTH_CARD_CHOICES} />;
  if (isMetricMode) return <DashboardChoices key="metrics" title={title} kind={METRIC_CHOICES} />;
  return <ProviderPicker title={title} />;
}
