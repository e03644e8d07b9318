/*
 * Keeps the state of a screen that lists paired devices: the loaded list, the chosen device, the
 * open sheet and two blocking actions. A device has to be chosen through openActions first;
 * switchToChosen and removeChosen then act on it and do nothing without one. Both actions put the
 * list that was read back from the server in place of the shown one.
 */
import { useState } from "react";

import { useLoad } from "@foundation/loading/useLoad";
import { useBlockingAction } from "@foundation/screen/useBlockingAction";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { showSuccessToast } from "../../shared-core/toasts/toastManager";
import { isActive, type PairedWearable } from "../model";
import { toastError } from "../requests";
import { loadDevices, removeDevice, switchDevice } from "./pairedDevices";

export const LOAD_FAILURE = "Failed to load devices";

export function useManageWearables() {
  const devices = useLoad(loadDevices, [], { onError: toastError(LOAD_FAILURE) });
  useOnReturn(devices.revalidate);

  // The device outlasts its sheets, so that they do not change while they slide away.
  const [chosen, setChosen] = useState<PairedWearable>();
  const [sheet, setSheet] = useState<"actions" | "confirmation">();
  const closeSheet = () => setSheet(undefined);

  const switching = useBlockingAction(switchDevice, {
    // The switch stands even if the list could not be read again; the shown list then stays as it
    // is.
    onSuccess: (reloaded) => devices.update((shown) => reloaded ?? shown),
    onError: toastError("Couldn't switch device"),
  });

  // The confirmation stays up while the request runs and closes whether it succeeds or fails.
  const removing = useBlockingAction((device: PairedWearable) => removeDevice(device).finally(closeSheet), {
    onSuccess(reloaded) {
      // Without a reloaded list, the deleted device is taken out of the shown one by its id.
      devices.update((shown) => reloaded ?? shown.filter(({ id }) => id !== chosen?.id));
      showSuccessToast("Device removed");
    },
    onError: toastError("Couldn't remove device"),
  });

  return {
    devices,
    sheet,
    closeSheet,
    isChosenActive: chosen !== undefined && isActive(chosen),
    isSwitching: switching.busy,
    isRemoving: removing.busy,
    openActions(device: PairedWearable) {
      setChosen(device);
      setSheet("actions");
    },
    switchToChosen() {
      closeSheet();
      if (chosen) switching.run(chosen);
    },
    askToRemove: () => setSheet("confirmation"),
    removeChosen: () => chosen && removing.run(chosen),
  };
}
