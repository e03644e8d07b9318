/*
 * Runs `getCurrentPosition` against the mocked phone, first through its failure reasons and then
 * with the approximate location alone. Each test changes the shared `phone` before the call.
 */
import * as Location from "expo-location";

import { phone } from "@test/phone";

import { getCurrentPosition } from ".";

beforeEach(() => {
  phone.permissions.location = "granted";
});

test.each([
  ["permission", { permissions: {} }],
  ["servicesOff", { locationEnabled: false }],
  ["unavailable", { position: null }],
])("fails with the reason %s", async (reason, setUp) => {
  Object.assign(phone, setUp);
  await expect(getCurrentPosition()).rejects.toMatchObject({ reason });
});

test("gives up on a fix that never comes", async () => {
  // This promise never settles, so only the 1 ms timer can end the call.
  jest.spyOn(Location, "getCurrentPositionAsync").mockReturnValueOnce(new Promise(() => undefined));
  await expect(getCurrentPosition({ timeoutMs: 1 })).rejects.toMatchObject({ reason: "timeout" });
});

test("the approximate location alone is enough", async () => {
  // Replaces the whole permissions object, and with it the precise location that `beforeEach`
  // granted.
  Object.assign(phone, { permissions: { "approximate location": "granted" } });
  await expect(getCurrentPosition()).resolves.toEqual(phone.position);
});
