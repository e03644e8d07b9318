/*
 * Acts out an update with an alert, steered by the device's `update` setting. `startUpdate`
 * resolves once the alert is open; the statuses follow when a button is pressed.
 */
import { showAlert } from "../alerts";
import { deviceSettings } from "../sandbox/device";
import type { AppUpdates } from "./types";

export const { isUpdateAvailable, startUpdate }: AppUpdates = {
  isUpdateAvailable: async () => (await deviceSettings()).update !== "none",

  async startUpdate(kind, onStatus) {
    const { update } = await deviceSettings();
    const download = () => {
      onStatus("downloading");
      // Both statuses come in the same turn. Any setting other than "downloaded" ends in "failed".
      onStatus(update === "downloaded" ? "downloaded" : "failed");
    };
    showAlert({
      title: "Update available",
      message: kind === "immediate" ? "To use this app, download the latest version." : "A new version is ready.",
      buttons: [
        { text: "No thanks", onPress: () => onStatus("cancelled") },
        { text: "Update", onPress: download },
      ],
    });
  },
};
