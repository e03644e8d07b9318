/*
 * Looks up the city the phone is in, for a button that needs just a press handler and a loading
 * flag. `onPress` starts the lookup, the alerts in `REQUEST` are handed to `findPosition` for the
 * cases where it is held up, and a city name, once found, goes to `onFound`.
 */
import { useState } from "react";

import { showAlert, showAlertWithTitleMessageOnly } from "@/services/device/alerts";
import { cityAt } from "@/services/position/cityAt";
import { findPosition, type PositionRequest } from "@/services/position/findPosition";
import { useAction } from "@foundation/loading/useAction";
import { showAlert as showSystemAlert } from "@platform/alerts";
import { openAppSettings } from "@platform/permissions";

const openSettings = () => void openAppSettings();

const REQUEST: PositionRequest = {
  timeoutMs: 20_000,
  offerSwitchOn: true,
  alerts: {
    blocked: () => showAlert("Permission required", "Enable location in settings", "OPEN SETTINGS", openSettings),
    permission: () =>
      showSystemAlert({
        title: "Permission Required",
        message: "Enable location permission",
        buttons: [
          { text: "Cancel", style: "cancel" },
          { text: "Open Settings", onPress: openSettings },
        ],
      }),
    servicesOff: () => showAlertWithTitleMessageOnly("Location Services Disabled", "Please enable location services"),
  },
};

/** Finds the name of the city that the phone is in. Nothing spins while the permission is being asked for. */
export function useCurrentCity(onFound: (name: string) => void) {
  const [permitted, setPermitted] = useState(false);
  const locate = useAction(
    async () => {
      // A second press starts again from false, so the spinner waits for this lookup's own
      // `onLocating`.
      setPermitted(false);
      const { position } = await findPosition({ ...REQUEST, onLocating: () => setPermitted(true) });
      // No position means no city: the falsy value skips both `cityAt` and `onFound`.
      return position && cityAt(position);
    },
    { onSuccess: (city) => city && onFound(city) },
  );

  return { loading: locate.busy && permitted, onPress: () => locate.run() };
}
