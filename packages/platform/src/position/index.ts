/*
 * Gets the phone's position from expo-location and turns each expected obstacle into a
 * `PositionError` with its reason. Permission and location services are checked first, then a
 * recent enough known position is used, and only without one is a new fix requested.
 */
import * as Location from "expo-location";

import { checkPermission } from "../permissions";
import { type Position, PositionError } from "./types";

/**
 * The timer and the request race, and the first to settle the promise wins. A timeout doesn't stop
 * the request, whose late result is ignored.
 */
const newFix = (accuracy: Location.Accuracy, timeoutMs: number) =>
  new Promise<Location.LocationObject>((resolve, reject) => {
    const timer = setTimeout(() => reject(new PositionError("timeout")), timeoutMs);
    Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false })
      .then(resolve, () => reject(new PositionError("unavailable")))
      .finally(() => clearTimeout(timer));
  });

export const { getCurrentPosition, switchLocationOn }: Position = {
  async getCurrentPosition({ highAccuracy = false, timeoutMs = 20_000, maximumAgeMs } = {}) {
    if ((await checkPermission("location")) !== "granted") throw new PositionError("permission");
    if (!(await Location.hasServicesEnabledAsync())) throw new PositionError("servicesOff");

    // Without a `maximumAgeMs`, or with 0, a new fix is always taken.
    const recent = maximumAgeMs ? await Location.getLastKnownPositionAsync({ maxAge: maximumAgeMs }) : null;
    const accuracy = highAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
    const { coords } = recent ?? (await newFix(accuracy, timeoutMs));
    return { latitude: coords.latitude, longitude: coords.longitude };
  },

  async switchLocationOn() {
    if (await Location.hasServicesEnabledAsync()) return;
    await Location.enableNetworkProviderAsync().catch(() => Promise.reject(new PositionError("servicesOff")));
  },
};
