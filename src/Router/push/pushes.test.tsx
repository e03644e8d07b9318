/*
 * Follows pushes from arrival to the screen or notification they lead to, with the app closed, in
 * front or in the background. Some tests call the receiving functions directly; others start the
 * app first and go through phone.receive, so that the registered listeners take part. Results are
 * read from the phone's tray, its list of notifications, the current route and the remembered
 * call. The tests share videoRef and the app state, so a test that changes them must leave them as
 * it found them.
 */
import { waitFor } from "@testing-library/react-native";

import { navigationRef } from "@/navigation/NavigationService";
import { declineCall } from "@/screens/VideoConsultation/incoming/answerCall";
import { findCall } from "@/services/consultations/currentCall";
import { findRinging } from "@/services/consultations/ringing";
import { videoRef } from "@/services/consultations/videoCalls";
import { CallModule } from "@platform/callServices";
import { notifications } from "@platform/notifications";
import { currentRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";

import { receiveInBackground, receiveInForeground } from "./arrivingPushes";
import { onEvent } from "./notificationEvents";
import { handleAppOpenedNotification } from "./tappedPushes";

const CALL = "incoming_call_notification_id";

afterEach(() => {
  // A ref left behind would make the next test believe that a call is open, and its instant call
  // would not open a room.
  videoRef.current = null;
  jest.restoreAllMocks();
});

test("a call rings with the caller's name as plain text, even on a phone without ringtones", async () => {
  jest.spyOn(notifications, "getRingtones").mockResolvedValue([]);
  await receiveInBackground({ data: { type: "call_patient", name: "<a>Dr. A" } });
  // The brackets in the caller's name become entities, while the bold tags around the whole title
  // remain markup. With an empty list of ringtones the sound falls back to the default one.
  expect(phone.tray.get(CALL)).toMatchObject({
    title: "<b>&#60;a&#62;Dr. A is calling ...</b>",
    android: { sound: "default", timeoutAfter: 45_000, ongoing: true },
  });
});

test("a call in the background is noted and passed on although notifications are refused", async () => {
  phone.permissions.notifications = "blocked";
  await phone.setAppState("background");
  const data = { type: "call_patient", appt_id: "7" };
  await receiveInBackground({ data });
  // The refused permission must not stop the rest of the work: the call is still remembered and
  // the push still reaches analytics with its data unchanged.
  expect(await findCall(undefined)).toMatchObject({ appointment_id: "7" });
  expect(phone.analytics).toContainEqual(expect.objectContaining({ name: "$push", params: { message: { data } } }));
  // Puts the shared app state back for the tests that follow.
  await phone.setAppState("active");
});

test("accepting a call stops the ringing and opens its consultation", async () => {
  await startApp({ as: "regular" });
  await phone.receive({ push: { data: { type: "call_patient", appt_id: "7" } }, state: "foreground" });
  await phone.pressNotification(CALL, "accept-incoming-call");
  expect(phone.tray.size).toBe(0);
  expect(currentRoute()).toMatchObject({ name: "VideoConsultation", params: { appointmentId: "7" } });
});

// The same id may arrive under four names, and all of them have to end up as the route's
// appointmentId.
test.each(["appointment_id", "appointmentId", "appt_id", "AppoId"])(
  "an instant call opens the consultation that it names by %s, at once or when it is accepted",
  async (name) => {
    const call = (id: string) => ({ data: { type: "instant_call_patient", [name]: id } });
    await startApp({ as: "regular" });
    // In the background the call rings and waits to be accepted, which gives appointment 7. The
    // second push arrives in front and opens appointment 8 with no press at all.
    await receiveInBackground(call("7"));
    await phone.pressNotification(CALL, "accept-incoming-call");
    expect(currentRoute()?.params).toMatchObject({ appointmentId: "7" });
    await phone.receive({ push: call("8"), state: "foreground" });
    expect(currentRoute()?.params).toMatchObject({ appointmentId: "8" });
  },
);

// The launch link is read from the window in front, which may still be that of the call.
test.each([true, false])(
  "a call that is accepted while the app is closed opens with it (link given: %s)",
  async (hasLink) => {
    const notification = { id: CALL, data: { appt_id: "7" } };
    // The app has not started yet, so accepting opens a link, which is the first entry in
    // phone.opened. Where that link is withheld, the appointment has to reach the route by another
    // way.
    await onEvent({ type: "action", actionId: "accept-incoming-call", notification, showAgain: jest.fn() });
    if (hasLink) await phone.receive({ link: phone.opened[0] });
    await startApp({ as: "regular" });
    expect(currentRoute()).toMatchObject({ name: "VideoConsultation", params: { appointmentId: "7" } });
  },
);

test("a call whose notification is refused rings in its window, while the app is in front", async () => {
  const openWindow = jest.spyOn(CallModule, "showFullScreenActivity");
  phone.permissions.notifications = "blocked";
  const push = { data: { type: "call_patient", appt_id: "7", name: "Dr. Amna" } };
  await startApp({ as: "regular" });
  await phone.setAppState("background");
  await receiveInBackground(push);
  // The first push arrives in the background, where a refused notification must not open the
  // call's window.
  expect(openWindow).not.toHaveBeenCalled();

  await phone.setAppState("active");
  // Android may ask again after a first refusal, but a doctor who rings does not wait for the answer.
  delete phone.permissions.notifications;
  await phone.receive({ push, state: "foreground" });
  // The spy has been counting since before the background push, so one call in total proves that
  // only the push in front opened the window.
  expect(openWindow).toHaveBeenCalledTimes(1);
  // The call counts as ringing although no notification was allowed, and declining it has to clear
  // that state.
  expect(await findRinging()).toMatchObject(push.data);
  await declineCall(push.data);
  expect(await findRinging()).toBeUndefined();
});

test("an instant call opens the room at once, unless one is open", async () => {
  const data = { type: "instant_call_patient", appt_id: "12", patient_consultation_hash: "https://a.example/vc/abc" };
  const call = { push: { data, notification: { title: "Your doctor is ready" } }, state: "foreground" } as const;
  await startApp({ as: "regular" });

  // Any ref in place counts as an open room. The push then shows as an ordinary notification with
  // its own title, and the user stays on the home screen.
  videoRef.current = { disconnect: jest.fn() };
  await phone.receive(call);
  expect(phone.notifications).toMatchObject([{ channelId: "heliva", title: "Your doctor is ready" }]);
  expect(currentRoute()?.name).toBe("HomeScreen");

  videoRef.current = null;
  await phone.receive(call);
  // The hash is the last part of the address in patient_consultation_hash, here abc. The
  // comparison is exact, so a further param with a value would fail it.
  expect(currentRoute()?.params).toEqual({ appointmentId: "12", videoConsultationHash: "abc", skipSetup: true });
});

test.each([
  ["in front", receiveInForeground],
  ["in the background", receiveInBackground],
])("during a call, with the app %s, another doctor's shows without ringing, text or none", async (_, receive) => {
  // The running call holds its id as the number 7, while the push carries the text "7". The two
  // must be seen as the same appointment, or the first push would add a second notification to the
  // list below.
  videoRef.current = { appointmentId: 7, disconnect: jest.fn() };
  const call = (appt_id: string) => ({ data: { type: "call_patient", appt_id, name: "Dr. Bilal" } });
  await receiveInForeground(call("7"));
  await receive(call("8"));
  // The array must match in length too, so appointment 7 shows nothing and appointment 8 shows
  // once, in the ordinary channel instead of as a ringing call.
  expect(phone.notifications).toMatchObject([{ channelId: "heliva", title: "Dr. Bilal is calling ..." }]);
});

test("an instant call rings while no room could open yet", async () => {
  const data = { type: "instant_call_patient", appt_id: "12" };
  // The app was not started, so there is no navigator to open a room with. The call rings instead,
  // for 30 seconds where a call_patient push rings for 45.
  await receiveInForeground({ data });
  expect(phone.tray.get(CALL)).toMatchObject({ data, android: { timeoutAfter: 30_000 } });
});

test("a message that arrives while the app is open keeps its signs", async () => {
  const notification = { title: "Sugar <100", body: "Tests & packages" };
  await receiveInForeground({ data: { type: "Wallet" }, notification });
  // Signs that markup would swallow become numeric entities: the less-than sign turns into code 60
  // and the ampersand into code 38.
  expect(phone.notifications).toMatchObject([{ title: "Sugar &#60;100", body: "Tests &#38; packages" }]);
});

test("only a marketing message with a text is shown again when tapped", async () => {
  // The first three parse but hold no title or message, null parses to no object at all, and
  // "Sale!" is not JSON. The valid one comes last, so the others have been handled by the time it
  // shows.
  const tapped = ["5", "[]", "{}", "null", "Sale!", '{"title":"Sale","message":"Today"}'];
  for (const message_data of tapped) handleAppOpenedNotification({ data: { source: "webengage", message_data } });
  await waitFor(() => expect(phone.notifications).not.toEqual([]));
  expect(phone.notifications).toMatchObject([{ id: "webengage_notification", title: "Sale", body: "Today" }]);
});

test.each<[Record<string, string>, string, object]>([
  [{ type: "Appointment_Detail", apptId: "7" }, "AppointmentDetail", { appointmentId: "7" }],
  [{ type: "Feedback", apptHash: "h", appointmentId: "7" }, "Feedback", { appointmentId: "7" }],
  [{ type: "Listings", url: "u", docId: "1001", sortByRating: "1" }, "DoctorListing", { url: "u", docId: "1001" }],
  [{ type: "Feedback", apptHash: "../../auth" }, "Feedback", {}],
  [{ type: "Listings", url: "\ud800", sortByRating: "\ud800" }, "DoctorListing", {}],
  [{ type: "claimDetail", claim_id: "\ud800" }, "ClaimDetails", expect.objectContaining({ claim_id: "" })],
])("tapping %j opens %s", async (data, name, params) => {
  await startApp({ as: "regular" });
  // Records the route after each change of state, so a screen counts even if the app has moved on
  // from it before the check runs.
  const opened: unknown[] = [];
  const stop = navigationRef.addListener("state", () => opened.push(currentRoute()));
  await phone.receive({ push: { data }, state: "opened" });
  // The tap is acted on only after a delay of half a second, and the wait leaves ample time beyond
  // that.
  await waitFor(() => expect(opened).toContainEqual(expect.objectContaining({ name, params })), { timeout: 3000 });
  stop();
});
