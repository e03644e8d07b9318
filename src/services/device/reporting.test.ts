/*
 * Holds both reporters to silence. The spies must be in place before the calls, since they record
 * only what comes after them.
 */
import { Alert } from "react-native";

import { isAndroidDevice } from "./layout";
import { AlertData, logger } from "./reporting";

test("on Android, a report reaches neither the user nor the log", () => {
  const outlets = [jest.spyOn(Alert, "alert"), jest.spyOn(console, "log"), jest.spyOn(console, "debug")];

  AlertData({ title: "Error", message: "Failed to delete payment method" });
  logger({ error: "token=abc" });

  expect(isAndroidDevice()).toBe(true);
  for (const outlet of outlets) expect(outlet).not.toHaveBeenCalled();
});
