import { reloadAppAsync } from "expo";

import { askSandbox } from "./askSandbox";
import type { DeviceRecord, DeviceUpdate } from "./protocol";

const RETRY_MS = 3000;

/** Polls for what happens to the phone. `onUpdate` gets nothing when the sandbox cannot be reached. */
export async function followDevice(onUpdate: (update: DeviceUpdate | undefined) => void) {
  let cursor: number | undefined;
  for (;;) {
    const update = await askSandbox<DeviceUpdate>("device/events", { cursor }).catch(() => undefined);
    // Left unconfirmed, the event is delivered again to the restarted app.
    if (cursor !== undefined && update?.events.some(({ state }) => state === "quit")) return reloadAppAsync();

    onUpdate(update);
    // The next poll confirms this update, so what the app had to say about it goes first.
    await lastReport;
    if (update) cursor = update.cursor;
    else await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
  }
}

let lastReport: Promise<unknown> = Promise.resolve();
const unsent: Partial<DeviceRecord>[] = [];

/** Reports go out in order, and those made meanwhile together. */
export function sendReport(entries: Partial<DeviceRecord>) {
  if (unsent.push(entries) > 1) return;
  lastReport = lastReport.then(() => askSandbox("device/reports", unsent.splice(0))).catch(() => undefined);
}
