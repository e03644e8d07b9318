/*
 * Checks the throttling in createNetworkLog on fake timers, with the sending function mocked so
 * that its arguments can be read back.
 */
import { sendVideoEventToServer } from "@/api/videoConsultation";

import { createNetworkLog } from "./videoEvents";

jest.mock("@/api/videoConsultation");

afterEach(() => jest.useRealTimers());

test("network changes are reported at most once in 30 seconds, against the level last reported", async () => {
  jest.useFakeTimers();
  const logNetwork = createNetworkLog();
  // The waits add up, so the calls fall at 0, 5, 31 and 91 seconds. Level 2 comes too early, and
  // the last call repeats level 1, which leaves two reports.
  for (const [afterSeconds, level] of [
    [0, 3],
    [5, 2],
    [26, 1],
    [60, 1],
  ] as const) {
    jest.advanceTimersByTime(afterSeconds * 1000);
    await logNetwork({ token: "t", appointmentId: 7 }, level);
  }
  expect(jest.mocked(sendVideoEventToServer).mock.calls.map(([, , data]) => data)).toMatchObject([
    { message: "Participant network level[null -> 3]", level: "3", network: "wifi", rtt: "", user_type: "Patient" },
    { message: "Participant network level[3 -> 1]", level: "1" },
  ]);
});
