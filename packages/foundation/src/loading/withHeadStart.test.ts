import { withHeadStart } from "./withHeadStart";

test("an early reply is given once, to the screen that it was asked for, and neither late nor when it has failed", async () => {
  jest.useFakeTimers();
  let sent = 0;
  const send = jest.fn(async (city: string) => `${city} ${++sent}`);
  const { start, load } = withHeadStart(send);

  start("Lahore");
  expect([await load("Lahore"), await load("Lahore")]).toEqual(["Lahore 1", "Lahore 2"]);

  start("Lahore");
  expect(await load("Karachi")).toBe("Karachi 4");

  start("Lahore");
  jest.advanceTimersByTime(60_000);
  expect(await load("Lahore")).toBe("Lahore 6");

  send.mockRejectedValueOnce(new Error("offline"));
  start("Lahore");
  await jest.advanceTimersByTimeAsync(0);
  expect(await load("Lahore")).toBe("Lahore 7");
});
