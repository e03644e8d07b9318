import { leadingNumber } from "../shared-core/format/numbers";
import { useFitNavigation } from "../shared-core/navigation/fitParams";
import type { FitHomeSummary } from "./model";

/** Leads to the paired devices when there are any, and else to pairing one. */
export function useConnectWearable({ wearablesCount }: FitHomeSummary) {
  const navigation = useFitNavigation();

  return () => {
    if (leadingNumber(wearablesCount) > 0) navigation.navigate("ManageWearables");
    else
      navigation.navigate("BrandSelection", {
        title: "Select Brand",
        showAddRemoveIcon: false,
        type: "connect-device-from-home",
      });
  };
}
