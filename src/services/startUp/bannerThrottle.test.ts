import { checkVisibility, storeTimestampForSoftUpdate } from "./bannerThrottle";

test("a banner is due again once its hours have passed", async () => {
  jest.useFakeTimers();
  expect(await checkVisibility("banner", 48)).toBe(true);

  await storeTimestampForSoftUpdate("banner");
  jest.advanceTimersByTime((48 * 60 - 1) * 60_000);
  expect(await checkVisibility("banner", 48)).toBe(false);

  jest.advanceTimersByTime(60_000);
  expect(await checkVisibility("banner", 48)).toBe(true);
});
