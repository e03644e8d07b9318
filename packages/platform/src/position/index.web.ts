/*
 * Gives the position set in the sandbox's device settings, with the same failure reasons as on a
 * phone. The options for accuracy, timeout and age have no effect here, as nothing is measured.
 */
import { choose } from "../browser/dialog.web";
import { changeDevice, deviceSettings } from "../sandbox/device";
import { type Position, PositionError } from "./types";

// The position is the sandbox's, since its doctors and labs are not wherever the browser happens to be.
export const { getCurrentPosition, switchLocationOn }: Position = {
  async getCurrentPosition() {
    const { permissions, locationEnabled, position } = await deviceSettings();
    // The order matters when several obstacles hold at once: a missing permission is reported
    // before location being off.
    if (permissions.location !== "granted") throw new PositionError("permission");
    if (!locationEnabled) throw new PositionError("servicesOff");
    if (!position) throw new PositionError("unavailable");
    return position;
  },

  async switchLocationOn() {
    if ((await deviceSettings()).locationEnabled) return;
    const choice = await choose({ title: "To continue, turn on device location" }, ["No thanks", "Turn on"]);
    if (choice !== "Turn on") throw new PositionError("servicesOff");
    await changeDevice({ locationEnabled: true });
  },
};
