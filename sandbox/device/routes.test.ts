/*
 * Tests the device routes through the Hono app, without a socket. `post` sends commands, and
 * `poll` plays the app's part by asking for events; without a cursor it confirms nothing. A new
 * sandbox for each test keeps queues and settings apart.
 */
import { type DeviceUpdate, REDIRECT_HEADER } from "@platform/sandbox/protocol";

import { sendCode } from "../auth/codes";
import { Sandbox } from "../core/sandbox";

let sandbox: Sandbox;
beforeEach(() => {
  sandbox = new Sandbox();
});

const post = async (path: string, body: object) =>
  sandbox.app.request(`/_sandbox/${path}`, { method: "POST", body: JSON.stringify(body) });
const poll = async (cursor?: number): Promise<DeviceUpdate> => (await post("device/events", { cursor })).json();

test("an event waits for the app, and is delivered until the app confirms it", async () => {
  await post("device", { push: { data: { type: "Detail", docId: 7 } }, state: "quit" });

  const { events, cursor } = await poll();
  expect(events).toEqual([{ push: { data: { type: "Detail", docId: "7" } }, state: "quit" }]);
  // The first poll confirmed nothing, so the same event comes again.
  expect((await poll()).events).toEqual(events);

  // Not awaited yet, because the code is sent only on the next line. Passing `cursor` confirms the
  // push, so the SMS alone is left to arrive.
  const next = poll(cursor);
  sendCode(sandbox.world.outbox, "+923000000001");
  expect((await next).events).toEqual([{ sms: sandbox.world.outbox[0] }]);
});

test("settings add up, and a reset brings back the defaults for an app that is still open", async () => {
  await post("device", { offline: true, remoteConfig: { force_update: { value: true } } });
  await post("device", { permission: "camera", answer: "blocked" });
  // "ask" stores undefined, which JSON drops, so only the camera's answer appears below.
  await post("device", { permission: "notifications", answer: "ask" });

  const { settings } = await poll();
  expect(settings).toMatchObject({ offline: true, remoteConfig: { force_update: '{"value":true}' } });
  expect(settings.permissions).toEqual({ camera: "blocked" });

  await post("reset", {});
  expect((await poll()).settings.offline).toBe(false);
});

// In turn: no known key, an unknown permission, and an unknown app state.
test.each([{ ofline: true }, { permission: "gps", answer: "granted" }, { link: "/", state: "asleep" }])(
  "the mistaken command %j is refused",
  async (command) => expect((await post("device", command)).status).toBe(422),
);

test("the browser's web view is told a redirect's target, fragment and all", async () => {
  // Works on a route added this late because the middleware was registered in the constructor,
  // ahead of it.
  sandbox.app.get("/pay", (context) => context.redirect("/done#enter-details"));

  const revealed = await sandbox.app.request("/pay", { headers: { [REDIRECT_HEADER]: "reveal" } });
  expect([revealed.status, revealed.headers.get(REDIRECT_HEADER)]).toEqual([204, "/done#enter-details"]);
  expect((await sandbox.app.request("/pay")).status).toBe(302);
});
