import { notifications } from ".";
import { claimForegroundService } from "./foregroundService";

test("a transfer that ends during a call leaves the call's service running", async () => {
  const stop = jest.spyOn(notifications, "stopForegroundService");
  const [call, transfer] = [claimForegroundService(), claimForegroundService()];
  expect(transfer.isFirst).toBe(false);

  await transfer.release();
  expect(stop).not.toHaveBeenCalled();
  await call.release();
  expect(stop).toHaveBeenCalledTimes(1);
});
