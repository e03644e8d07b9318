import { phone } from "@test/phone";

import { findPosition } from "./findPosition";

test.each([
  ["blocked", { permissions: { location: "blocked" } }, false],
  ["unsupported", { permissions: { location: "unavailable" } }, false],
  ["denied", { permissions: { location: "denied" } }, false],
  ["servicesOff", { permissions: { location: "granted" }, locationEnabled: false }, true],
  ["unavailable", { permissions: { location: "granted" }, position: null }, true],
])("the problem %s raises its own alert", async (problem, device, waited) => {
  Object.assign(phone, device);
  const [alert, onLocating] = [jest.fn(), jest.fn()];

  expect(await findPosition({ offerSwitchOn: true, onLocating, alerts: { [problem]: alert } })).toEqual({ problem });
  expect(alert).toHaveBeenCalledTimes(1);
  expect(onLocating).toHaveBeenCalledTimes(Number(waited));
});
