/*
 * Renders a pressable row that looks up the phone's position, turns it into a city name and hands
 * that name to the caller. A press runs one action: `findPosition` gets the position, `cityAt`
 * names the city, and `onCityFound` receives the name. The `permitted` flag, raised from inside
 * the lookup, decides together with the action's busy state when the loader replaces the icon.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { IC_CURRENT_LOCATION } from "@/assets/imageAssets";
import { Loader } from "@/components/feedback/Loader";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { showAlert, showAlertWithTitleMessageOnly } from "@/services/device/alerts";
import { cityAt } from "@/services/position/cityAt";
import { findPosition, type PositionRequest } from "@/services/position/findPosition";
import { useAction } from "@foundation/loading/useAction";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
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

export function CurrentLocationRow({ onCityFound }: { onCityFound: (name: string) => void }) {
  const [permitted, setPermitted] = useState(false);
  const locate = useAction(
    async () => {
      // Lowered on every run, since a flag left true by an earlier press would show the loader
      // before `onLocating` is called this time.
      setPermitted(false);
      const { position } = await findPosition({ ...REQUEST, onLocating: () => setPermitted(true) });
      // A missing position is returned as it is, without calling `cityAt`, and the falsy result
      // then keeps `onSuccess` from calling `onCityFound`.
      return position && cityAt(position);
    },
    { onSuccess: (city) => city && onCityFound(city) },
  );
  // Busy alone would also cover the wait before `onLocating`, when the user may still be answering
  // a permission dialog.
  const locating = locate.busy && permitted;

  return (
    <Touchable disabled={locating} onPress={() => locate.run()} style={styles.row}>
      <AppText variant="body3Medium" color={Colors.content.primary.default}>
        Use current location
      </AppText>
      {locating ? <Loader size="small" /> : <Picture source={IC_CURRENT_LOCATION} size={20} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: Colors.background.primary.light,
  },
});
