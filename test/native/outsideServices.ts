/*
 * Points the outside services at their sandbox versions and lets the sandbox's device use
 * `mockPhone` for its settings, launch event and reports.
 */
import type { DeviceRecord } from "@platform/sandbox/protocol";
import { readSettings } from "@platform/settings/readSettings";

import { sandboxedServices } from "../../config/outsideServices";
import { mockDeviceEvents, mockPhone } from "./state";

// As in an Android build without settings, the outside services are the sandbox's.
for (const facility of sandboxedServices(readSettings({})).facilities) {
  // Unlike `mock`, `doMock` is not lifted to the top, so it can use the loop's variable.
  jest.doMock(`@platform/${facility}`, () => jest.requireActual(`@platform/${facility}/sandbox`));
}

jest.mock("@platform/sandbox/device", () => ({
  // This is the live object, not a copy, so later changes show.
  deviceSettings: async () => mockPhone,
  launchEvent: async () => mockPhone.launch,
  deviceEvents: mockDeviceEvents,
  report({ analytics = [], crashes = [] }: Partial<DeviceRecord>) {
    mockPhone.analytics.push(...analytics);
    mockPhone.crashes.push(...crashes);
  },
}));
