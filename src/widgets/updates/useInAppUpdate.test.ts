/*
 * Mounts the update hook with chosen remote settings on a fake clock, and counts the alerts by
 * which the sandbox's store announces an update. The phone keeps its state between mounts within a
 * test, which is how a repeated offer can be checked.
 */
import { act, renderHook } from "@testing-library/react-native";

import { phone } from "@test/phone";

import { useInAppUpdate } from "./useInAppUpdate";

const FORCED = { value: true, heading: "Update", text: "Please update." };

/** The sandbox's store announces each update with an alert. */
const updatesStarted = () => phone.alerts.length;

/**
 * The async form also lets promise callbacks run, so even `wait(0)` moves the hook's start along.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The settings are in place before the hook mounts. Both are strings, and `force_update` holds
 * JSON.
 */
async function mountWith(show_update_banner: string, force_update: string) {
  phone.update = "downloaded";
  phone.remoteConfig = { show_update_banner, force_update };
  const hook = renderHook(useInAppUpdate);
  await wait(0);
  return hook;
}

test("a forced update starts at once, and its dialog follows", async () => {
  const { result } = await mountWith("true", JSON.stringify(FORCED));
  expect(updatesStarted()).toBe(1);
  expect(result.current.forceUpdate.value).toBe(false);
  await wait(1000);
  expect(result.current.forceUpdate).toEqual(FORCED);
});

test("an optional update is offered once in two days", async () => {
  // The clock does not advance between the two mounts, so the second falls well within the two
  // days.
  await mountWith("true", '{"value":false}');
  await mountWith("true", '{"value":false}');
  expect(updatesStarted()).toBe(1);

  await phone.pressAlertButton("Update");
  expect(phone.analytics.at(-1)).toMatchObject({ name: "AppUpdated", params: { force_update: false } });
});

test.each([
  ["the switch is off", "false", JSON.stringify(FORCED)],
  ["the record is missing", "true", ""],
])("nothing starts when %s", async (_, banner, record) => {
  await mountWith(banner, record);
  expect(updatesStarted()).toBe(0);
  // Nothing is stored either, so a start without an offer leaves no trace.
  expect(phone.stored.size).toBe(0);
});
