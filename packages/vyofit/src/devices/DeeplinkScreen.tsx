import { useLoad } from "@foundation/loading/useLoad";

import type { FitScreenProps } from "../shared-core/navigation/fitParams";
import { showErrorToast } from "../shared-core/toasts/toastManager";
import { Centered } from "../shared-core/ui/Centered";
import { FitScreen } from "../shared-core/ui/FitScreen";
import { Spinner } from "../shared-core/ui/Spinner";
import { hasConnectedWearable } from "./requests";

/** Sends the link "connect-device" to the paired devices, or to the brands for a user who has none. */
export function DeeplinkScreen({ navigation, route }: FitScreenProps<"DeepLink">) {
  const { path } = route.params;

  function pageFor(isConnected: boolean) {
    if (path !== "connect-device") return [];
    const brands = { name: "BrandSelection", params: { title: "Select Brand", type: "app-device" } } as const;
    return [isConnected ? ({ name: "ManageWearables" } as const) : brands];
  }

  useLoad(hasConnectedWearable, [path], {
    onSuccess(isConnected) {
      const above = pageFor(isConnected);
      navigation.reset({ index: above.length, routes: [{ name: "Dashboard" }, ...above] });
    },
    onError() {
      showErrorToast("Error fetching user details:");
      navigation.goBack();
    },
  });

  return (
    <FitScreen>
      <Centered>
        <Spinner size="large" />
      </Centered>
    </FitScreen>
  );
}
