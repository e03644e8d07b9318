/*
 * Checks when an early reply is used, first through the functions of `withHeadStart` alone, then
 * through a screen that loads with `useLoad`.
 */
import { renderHook, waitFor } from "@testing-library/react-native";

import { useLoad } from "./useLoad";
import { withHeadStart } from "./withHeadStart";

test("an early reply is given once, to the screen that it was asked for, and neither late nor when it has failed", async () => {
  jest.useFakeTimers();
  let sent = 0;
  const send = jest.fn(async (city: string) => `${city} ${++sent}`);
  const { start, load } = withHeadStart(send);

  start("Lahore");
  expect([await load("Lahore"), await load("Lahore")]).toEqual(["Lahore 1", "Lahore 2"]);

  start("Lahore");
  // The number tells which request replied: the early one took 3, so Karachi's own is 4.
  expect(await load("Karachi")).toBe("Karachi 4");

  start("Lahore");
  // Past `FRESH_MS`, so reply 5 is passed over.
  jest.advanceTimersByTime(60_000);
  expect(await load("Lahore")).toBe("Lahore 6");

  send.mockRejectedValueOnce(new Error("offline"));
  start("Lahore");
  // Lets the rejection clear the early request before `load` looks for it. The mocked failure
  // skips the counter, so 7 comes next.
  await jest.advanceTimersByTimeAsync(0);
  expect(await load("Lahore")).toBe("Lahore 7");
});

test("a screen opens with the early reply if it is there, and asks for nothing more", async () => {
  const send = jest.fn(async (city: string) => [city]);
  const { start, arrived, load } = withHeadStart(send);
  start("Lahore");
  await send.mock.results[0]?.value;

  const seen: unknown[] = [];
  const { result } = renderHook(() => {
    const loaded = useLoad(() => load("Lahore"), [], { arrived: () => arrived("Lahore") });
    seen.push(loaded.data);
    return loaded;
  });
  await waitFor(() => expect(result.current.pending).toBe(false));
  // An opening render without data would have added `undefined` here.
  expect(new Set(seen)).toEqual(new Set([["Lahore"]]));
  expect(send).toHaveBeenCalledTimes(1);
});
