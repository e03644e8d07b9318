/*
 * Passes hand-made notification events to onEvent and checks what follows: how often showAgain
 * runs after a dismissal, and which addresses land in phone.opened after a press or an action. The
 * app is not started here, so presses and accepted calls have to go through links instead of
 * navigation.
 */
import { APP_SCHEME_ADDRESS } from "@/services/addresses/siteAddresses";
import type { NotificationEvent } from "@platform/notifications/types";
import { phone } from "@test/phone";

import { onEvent } from "./notificationEvents";

// The limit is strict: a call dismissed at 10,000 of 45,000 ms returns, one at exactly 45,000 does
// not. Without a timeout the limit is 0, so even an age of 0 is too old.
test.each([
  ["incoming_call_notification_id", 10_000, 45_000, 1],
  ["incoming_call_notification_id", 45_000, 45_000, 0],
  ["ongoing_video_call", 0, undefined, 0],
])("%s, dismissed after %i ms of %s, comes back %i times", async (id, age, timeoutAfter, times) => {
  const showAgain = jest.fn();
  await onEvent({
    type: "dismissed",
    notification: { id, data: { createdAt: Date.now() - age } },
    timeoutAfter,
    showAgain,
  });
  expect(showAgain).toHaveBeenCalledTimes(times);
});

// An id with a space is encoded into the link, while one that holds a path, as in the last row,
// opens nothing.
test.each<[Pick<NotificationEvent, "type" | "actionId" | "notification">, string[]]>([
  [{ type: "press", notification: { id: "ongoing_video_call", data: { appointmentId: "7" } } }, [APP_SCHEME_ADDRESS]],
  [{ type: "press", notification: { data: { type: "SCAN_SUCCESS", dishId: "5" } } }, ["vyofit://meal_detail_screen/5"]],
  [
    { type: "press", notification: { data: { type: "claimDetail", claim_id: "8" } } },
    [`${APP_SCHEME_ADDRESS}/claims/8/-/-`],
  ],
  [
    { type: "action", actionId: "accept-incoming-call", notification: { data: { appt_id: "7 a" } } },
    [`${APP_SCHEME_ADDRESS}/vc/7%20a`],
  ],
  [{ type: "action", actionId: "accept-incoming-call", notification: { data: { appt_id: "../wallet" } } }, []],
])("before the app has started, %j opens %j", async (event, opened) => {
  await onEvent({ ...event, showAgain: jest.fn() });
  expect(phone.opened).toEqual(opened);
});

test.each([
  ["medical-record-image-notification-id", { payload: { pathToSave: "/Download/a.png" } }, ["file:///Download/a.png"]],
  ["medical-record-pdf-notification-id", { pathToSave: "/Download/a.pdf" }, ["file:///Download/a.pdf"]],
  ["medical-record-pdf-notification-id", { pathToSave: "/Download/deleted.pdf" }, []],
  ["medical-record-image-notification-id", {}, []],
])("a press on %s with %j opens %j", async (id, data, opened) => {
  // deleted.pdf is missing from these downloads, which is why its row expects nothing to open.
  phone.downloads.push({ url: "", name: "a.png" }, { url: "", name: "a.pdf" });
  await onEvent({ type: "press", notification: { id, data }, showAgain: jest.fn() });
  expect(phone.opened).toEqual(opened);
});
