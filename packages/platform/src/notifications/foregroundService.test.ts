/*
 * Tests when the foreground service is stopped: after the last claim is released, and only if its
 * notification was really shown.
 */
import notifee from "react-native-notify-kit";

import { notifications } from ".";
import { claimForegroundService } from "./foregroundService";

test("a transfer that ends during a call leaves the call's service running", async () => {
  const stop = jest.spyOn(notifications, "stopForegroundService");
  const [call, transfer] = [claimForegroundService(), claimForegroundService()];
  expect(transfer.isFirst).toBe(false);

  // This release takes the count from 2 to 1, so nothing stops; the call's release takes it to 0.
  await transfer.release();
  expect(stop).not.toHaveBeenCalled();
  await call.release();
  expect(stop).toHaveBeenCalledTimes(1);
});

test("a service that Android refused to start is not stopped", async () => {
  const service = { channelId: "calls", asForegroundService: true };
  // Only the next display fails. The later one succeeds, which shows that the first stop was
  // skipped because of the failure and not in general.
  jest.mocked(notifee.displayNotification).mockRejectedValueOnce(new Error("Not allowed in the background"));
  await expect(notifications.display(service)).rejects.toThrow();
  await notifications.stopForegroundService();
  expect(notifee.stopForegroundService).not.toHaveBeenCalled();

  await notifications.display(service);
  await notifications.stopForegroundService();
  expect(notifee.stopForegroundService).toHaveBeenCalledTimes(1);
});
