/*
 * Links the simulated phone to the control page, the tests and the app. A command raises the
 * device's cursor; the app polls with the last cursor it saw, which confirms the events up to
 * there, and gets the settings and the remaining queue. The command's own request can wait for
 * that confirmation, so the two handlers meet in the device and in `openPolls`.
 */
import { setTimeout as sleep } from "node:timers/promises";

import type { DeviceRecord, DeviceUpdate } from "@platform/sandbox/protocol";

import { type Api, respond } from "../core/api";
import type { World } from "../world";
import { runCommand } from "./commands";
import { controlPage } from "./controlPage";
import { announce, confirm } from "./device";
import { remarkOn } from "./remarks";

const POLL_MS = 5000;
const CONFIRMATION_MS = 3000;
const RECORD_LIMIT = 2000;

async function waitUntil(condition: () => boolean, ms: number) {
  const deadline = Date.now() + ms;
  // The condition is checked before any sleep, so one that already holds costs no time. With `ref:
  // false` the timer does not keep the process alive.
  while (!condition() && Date.now() < deadline) await sleep(20, undefined, { ref: false });
}

function receiveCodes({ device, outbox }: World) {
  // With 3 codes in the outbox and 1 received, the last two become events.
  for (const sms of outbox.slice(device.codesReceived)) announce(device, { sms });
  device.codesReceived = outbox.length;
}

const isReportList = (body: unknown): body is Partial<DeviceRecord>[] => Array.isArray(body);

function addToRecord(record: Record<string, unknown[]>, report: Partial<DeviceRecord>) {
  for (const [kind, entries] of Object.entries(report)) {
    record[kind] = [...(record[kind] ?? []), ...entries].slice(-RECORD_LIMIT);
  }
}

export function deviceRoutes(api: Api) {
  let openPolls = 0;

  api.get("_sandbox", () => respond(controlPage(), "text/html; charset=utf-8"));
  api.get("_sandbox/device", ({ world }) => world.device.record);
  api.get("_sandbox/device/settings", ({ world }) => world.device.settings);

  // With the app open, the answer waits until it has acted, so that a test can go straight on.
  api.post("_sandbox/device", async ({ world, json }) => {
    const { device } = world;
    const cursor = runCommand(device, json);
    // Without an open poll no app is listening, and waiting would only use up the three seconds.
    if (openPolls > 0) await waitUntil(() => device.confirmed >= cursor, CONFIRMATION_MS);
    return { status: true, message: remarkOn(world, json), cursor: device.cursor, settings: device.settings };
  });

  api.post("_sandbox/device/events", async (call): Promise<DeviceUpdate> => {
    const { device } = call.world;
    const seen = call.number("cursor") ?? 0;
    confirm(device, seen);

    openPolls += 1;
    // Codes are collected inside the condition, so one sent during the wait raises the cursor and
    // ends it.
    await waitUntil(() => {
      receiveCodes(call.world);
      return device.cursor > seen;
    }, POLL_MS);
    openPolls -= 1;

    return { cursor: device.cursor, settings: device.settings, events: device.queue.map(({ event }) => event) };
  });

  api.post("_sandbox/device/reports", ({ world, json }) => {
    for (const report of isReportList(json) ? json : []) addToRecord(world.device.record, report);
    return { status: true };
  });
}
