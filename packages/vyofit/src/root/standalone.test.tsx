/*
 * Checks the module running on its own: that it carries out a navigation asked for before it is
 * rendered, and that links reach their screens with converted params.
 */
import { getStateFromPath } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";

import { fitSession } from "@sandbox/fitness/authRoutes";
import { sandbox } from "@test/sandbox";

import { getHelivaFitRoot } from "../HelivaFitRoot";
import { useAuthStore } from "../shared-core/auth/useAuthStore";
import { vyoFit } from "../vyoFit";
import { fitNavigate, linking } from "./linking";

test("the module runs in a container of its own, which an early navigation waits for", async () => {
  vyoFit.initSDK({ apiKey: "key", environment: "demo", appName: "fit", appVersion: "1.0" });
  await act(async () => useAuthStore.setState(fitSession(sandbox.world, "regular")));
  const Root = getHelivaFitRoot();

  // Nothing is rendered yet, so the first attempt fails and the retry has to succeed.
  fitNavigate("ConnectDevice");
  render(<Root />);
  expect(await screen.findByText("Connect Wearable Devices", {}, { timeout: 20_000 })).toBeOnTheScreen();
});

// Broken JSON falls back to an empty list, "1" is not "true" and so gives false, and "4" becomes a
// number.
test.each([
  ["brand-selection?listData=%7Bbroken&showAddRemoveIcon=1", { listData: [], showAddRemoveIcon: false }],
  ["nutrients?dishId=4", { dishId: 4 }],
])("the link %s gives its screen typed params", (path, params) => {
  expect(getStateFromPath(path, linking.config)?.routes[0]?.params).toEqual(params);
});
