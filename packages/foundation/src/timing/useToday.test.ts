/*
 * Shows that the return to the foreground alone renews the date: `setSystemTime` moves the faked
 * clock without running its timers, so the interval never gets to check.
 */
import { renderHook } from "@testing-library/react-native";

import { phone } from "@test/phone";

import { useToday } from "./useToday";

afterEach(() => jest.useRealTimers());

test("whoever comes back to the app on another day finds its date at once", async () => {
  jest.useFakeTimers({ now: new Date(2026, 3, 30, 22) });
  const { result } = renderHook(useToday);
  await phone.setAppState("background");
  jest.setSystemTime(new Date(2026, 4, 1, 8));
  await phone.setAppState("active");
  expect(new Date(result.current)).toEqual(new Date(2026, 4, 1));
});
