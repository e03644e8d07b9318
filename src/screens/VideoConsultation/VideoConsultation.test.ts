/*
 * Drives the video call screens as a patient would. A test opens a route as a seeded user, plays
 * the room's part by firing native events at its mocked view, and then checks the current route,
 * the notification tray and the requests that reached the sandbox. One seeded visit is within its
 * time window and serves as the default; another is still to come and serves for doctors who ring
 * early. The sandbox, the phone and the mocks hold the shared state, so a fault or a revoked
 * session has to be set before the step that should meet it.
 */
import { StackActions } from "@react-navigation/native";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { AndroidForegroundServiceType } from "react-native-notify-kit";

import { resetNavigationStack, ReturnTo } from "@/navigation/NavigationHelpers";
import { joinVideoConsultation, navigationRef, openDestination, screenInView } from "@/navigation/NavigationService";
import { receiveInBackground } from "@/Router/push/arrivingPushes";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { isCallRunning } from "@/services/consultations/videoCalls";
import { whileUploading } from "@/services/files/whileUploading";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { ACCOUNTS, seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { callDoctor, consultationOf } from "@sandbox/consultations/consultation";
import { eventsSentTo } from "@test/analytics";
import { holdReply } from "@test/holdReply";
import { press, pressOnSlowServer } from "@test/interact";
import { mockHeadphones, mockRoom } from "@test/native/video";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox, sessionOf } from "@test/sandbox";

const {
  FOREGROUND_SERVICE_TYPE_DATA_SYNC: DATA_SYNC,
  FOREGROUND_SERVICE_TYPE_CAMERA: CAMERA,
  FOREGROUND_SERVICE_TYPE_MICROPHONE: MICROPHONE,
} = AndroidForegroundServiceType;
/**
 * Kept as a text, the form in which push data carries it; lookups in the sandbox use the seed's
 * own value.
 */
const appointmentId = String(APPOINTMENTS.videoInWindow);
const ONGOING = "ongoing_video_call";
const RINGING = "incoming_call_notification_id";

/**
 * The params of a test are spread last, so they can replace the default appointment.
 */
const open = (params?: object) => openRoute("VideoConsultation", { appointmentId, ...params }, { as: "regular" });
/**
 * Lists the root stack from bottom to top, which also shows what lies beneath the screen in view.
 */
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
/**
 * Waits until the room is rendered before it fires the event. The async `act` gives the promises
 * that the event sets off a chance to settle.
 */
const inRoom = async (event: string, details: object = {}) => {
  const room = await screen.findByTestId("room");
  await act(async () => fireEvent(room, event, details));
};
const flip = async (name: string) => {
  const control = await screen.findByRole("switch", { name });
  await act(async () => fireEvent.press(control));
};

test("the room connects with the patient's choice, once, and is left from the notification", async () => {
  // With both kinds of headphones attached, the Bluetooth one is expected to win.
  mockHeadphones.wired = mockHeadphones.bluetooth = true;
  await open();
  await screen.findByText("Join Consultation");
  // The microphone starts switched on, so one press turns it off, and the connect call has to
  // carry that as `enableAudio: false`.
  await flip("Microphone");
  await pressOnSlowServer(screen.getByText("Join Consultation"), "call_user");
  await inRoom("roomDidConnect");
  expect(sandbox.requestsTo("call_user")).toHaveLength(1);
  // Matching the whole list of calls also fixes its length, so a second connect would fail here.
  expect(mockRoom.connect.mock.calls).toMatchObject([[{ enableVideo: true, enableAudio: false }]]);
  // The choice has to outlast the connecting too: nothing may switch the microphone on afterwards.
  expect(mockRoom.setLocalAudioEnabled).not.toHaveBeenCalledWith(true);
  expect(mockRoom.setBluetoothHeadsetConnected).toHaveBeenLastCalledWith(true);

  await inRoom("roomParticipantDidConnect");
  await waitFor(() => expect(phone.tray.get(ONGOING)).toMatchObject({ android: { asForegroundService: true } }));
  // Searching the notification as one text finds such a value however deeply it is nested.
  expect(JSON.stringify(phone.tray.get(ONGOING))).not.toContain("room-");

  await phone.pressNotification(ONGOING, "end-ongoing-call");
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ name: "VideoConsultationFeedback", params: { appointmentId } }),
  );
  expect(mockRoom.disconnect).toHaveBeenCalledTimes(1);
  expect([phone.tray.size, isCallRunning()]).toEqual([0, false]);
});

test("a patient who has been logged out meanwhile is led to the log-in, and not to a call", async () => {
  await open();
  await screen.findByText("Join Consultation");
  // Emptying the tokens ends the session on the server while the app still believes in it, so the
  // next request is the one that finds out.
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await press("Join Consultation");
  await waitFor(() => expect(currentRoute()?.name).toBe("CheckPhoneNumber"));
  expect(phone.alerts).toEqual([]);
});

test("a patient who has logged in again while they joined comes into the call", async () => {
  await open();
  await screen.findByText("Join Consultation");
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  // Holding the reply back fixes the order: the join is sent, the patient logs in again, and only
  // then does the answer arrive.
  const answer = holdReply("call_user");
  await press("Join Consultation");
  act(() => void store.dispatch(setUser(sessionOf("regular"))));
  await answer();
  await screen.findByTestId("room");
});

test("a patient whose session ends during a call is not led out of it", async () => {
  await open({ skipSetup: true });
  await inRoom("roomDidConnect");
  // The doctor's leaving brings up the rejoin button, whose request then meets the ended session.
  await inRoom("roomParticipantDidDisconnect", { participant: { sid: "doctor" } });
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await press("Rejoin Consultation");
  await screen.findByTestId("error-toast");
  // On the setup the same loss leads to the log-in; during a call it must end in a toast, with the
  // screen left in place.
  expect(currentRoute()?.name).toBe("VideoConsultation");
});

test("a call that starts during an upload may use the microphone in the background", async () => {
  let finish = () => {};
  // The upload stays pending until `finish` is called, so its notification is still in the tray
  // when the call starts.
  const upload = whileUploading("Uploading", () => new Promise<void>((resolve) => (finish = resolve)));
  await open();
  await press("Join Consultation");
  await inRoom("roomParticipantDidConnect");
  // The call's camera and microphone types are expected on the upload's own notification, next to
  // data sync. The tray is searched by value, since the test does not know that notification's id.
  await waitFor(() =>
    expect([...phone.tray.values()]).toContainEqual(
      expect.objectContaining({
        title: "Uploading",
        android: expect.objectContaining({ foregroundServiceTypes: [DATA_SYNC, CAMERA, MICROPHONE] }),
      }),
    ),
  );
  finish();
  await upload;
});

test("a call whose doctor joins while another app is in front gets its service on the patient's return", async () => {
  await open();
  await press("Join Consultation");
  await phone.setAppState("background");
  await inRoom("roomParticipantDidConnect");
  await waitFor(() => expect(phone.tray.get(ONGOING)).toBeDefined());
  // Android restricts starting a camera or microphone service from the background, so the
  // notification first appears as a plain one.
  expect(phone.tray.get(ONGOING)?.android?.asForegroundService).toBeUndefined();

  await phone.setAppState("active");
  await waitFor(() =>
    expect(phone.tray.get(ONGOING)?.android).toMatchObject({ foregroundServiceTypes: [CAMERA, MICROPHONE] }),
  );
});

test("the call's window shows, and accepts, the call that rings now", async () => {
  const ring = (name: string, appt_id: string) =>
    act(() => receiveInBackground({ data: { type: "call_patient", name, appt_id } }));
  await ring("Dr. Amna", "7");
  await openRoute("CallScreen", undefined, { as: "regular" });
  await screen.findByText("Dr. Amna");
  // The second ring arrives while the window still shows the first. Accepting must then open
  // appointment 8, not the 7 that the window was opened for.
  await ring("Dr. Bilal", "8");
  await screen.findByText("Dr. Bilal");
  // Accepts by the accessibility action, the way a screen reader does, rather than by a touch
  // gesture.
  await act(async () => fireEvent(screen.getByLabelText("Accept the call"), "accessibilityAction"));
  expect(phone.opened).toEqual([expect.stringMatching(/\/vc\/8$/)]);
});

test("a doctor who rings before the time can be answered, even once the ringing is over", async () => {
  const early = String(APPOINTMENTS.videoSoon);
  await openRoute("VideoConsultation", { appointmentId: early }, { as: "regular" });
  expect(await screen.findByRole("button", { name: /^Start Call in / })).toBeDisabled();
  // The doctor calls in the sandbox's world as well as by push, so the server's side also has the
  // early call.
  callDoctor(consultationOf(sandbox.world, { id: APPOINTMENTS.videoSoon }));
  await act(() => receiveInBackground({ data: { type: "call_patient", appointment_id: early } }));
  // Declining stops the ringing, but it must not take back the chance to join early that the ring
  // gave.
  await phone.pressNotification(RINGING, "decline-incoming-call");
  await press("Join Consultation");
  await inRoom("roomDidConnect");
});

test("a doctor who rang early during another call can be joined after it, whoever else rings", async () => {
  const early = String(APPOINTMENTS.videoSoon);
  await open({ skipSetup: true });
  await inRoom("roomDidConnect");
  const ring = (appointment_id: string) => receiveInBackground({ data: { type: "call_patient", appointment_id } });
  // Two rings arrive together: one for the early visit and one for the call that is already
  // running. The later one must not wipe out what was remembered of the first.
  await act(() => Promise.all([early, appointmentId].map(ring)));
  phone.pressBack();
  await press("End Call");
  await waitFor(() => expect(currentRoute()?.name).toBe("VideoConsultationFeedback"));
  await act(async () => joinVideoConsultation(early));
  // Either label will do, since the button may still count down; what matters is that it can be
  // pressed.
  expect(await screen.findByRole("button", { name: /^(Start Call in|Join Consultation)/ })).toBeEnabled();
});

test.each([
  ["regular", "AppointmentDetailRedesigned"],
  ["regular", "AppointmentDetail"],
  ["regular", "AppointmentListingsLegacy"],
  ["insured", "InsuredHomeScreen"],
] as const)("a doctor whose early call was missed can be joined by a %s user from %s", async (as, route) => {
  const { world } = sandbox;
  const { videoSoon } = APPOINTMENTS;
  // With only the early visit left, and owned by the user under test, a join button that turns up
  // can belong to no other visit.
  world.appointments = world.appointments.filter(({ id }) => id === videoSoon);
  for (const appointment of world.appointments) appointment.accountId = ACCOUNTS[as].id;
  await openRoute(route, { appointmentId: videoSoon, type: "APPOINTMENT" }, { as });
  await screen.findAllByText(/Dr\. /);
  // The wording differs between the screens, so "start" and "join" both match, with or without
  // "video". The query returns null when there is no button, which lets one helper check both its
  // absence and its presence.
  const findWay = () => screen.queryByRole("button", { name: /^(start|join) (video )?consultation$/i });
  expect(findWay()).toBeNull();

  await act(() => receiveInBackground({ data: { type: "call_patient", appointment_id: String(videoSoon) } }));
  await phone.pressNotification(RINGING, "decline-incoming-call");
  await waitFor(() => expect(findWay()).toBeEnabled());
  // Texts that tell the patient to wait would contradict a visit that can now be joined.
  expect(screen.queryByText(/ Remaining$|^Your Appointment is in|^Upcoming Appointment$/)).toBeNull();
});

test("a ring no longer counts an hour later, when the visit may have been moved", async () => {
  // Stamps the ring 61 minutes into the past, one minute beyond the hour. The clock is restored
  // before the screen opens, so the screen compares that ring with the present time.
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() - 61 * 60_000);
  const appointment_id = String(APPOINTMENTS.videoSoon);
  await receiveInBackground({ data: { type: "call_patient", appointment_id } });
  clock.mockRestore();
  await open({ appointmentId: appointment_id });
  expect(await screen.findByRole("button", { name: /^Start Call in / })).toBeDisabled();
});

test("a refused join says why and unlocks the setup", async () => {
  sandbox.faults = [{ match: "call_user", mode: "refuse", times: 1 }];
  await open();
  await press("Join Consultation");
  await waitFor(() => expect(phone.alerts).toMatchObject([{ title: "Error" }]));
  // A refusal must give the setup back, or the patient could not change a choice before the next
  // try.
  expect(screen.getByRole("switch", { name: "Camera" })).toBeEnabled();
  expect(mockRoom.connect).not.toHaveBeenCalled();
});

test("an instant call whose details or room fail says so, can be tried again, and can be ended", async () => {
  // Two different steps fail in turn: first the request for the details, then the room itself.
  sandbox.faults = [{ match: "video_consultation_info", mode: "http-500", times: 1 }];
  await open({ skipSetup: true });
  await press("Try again");
  await inRoom("roomDidFailToConnect", { error: "No signal" });
  expect(screen.queryByText(/We are notifying the doctor/)).toBeNull();
  // Counted before the second try, which has to fetch the details once more instead of using those
  // of the failed room.
  const info = sandbox.requestsTo("video_consultation_info").length;
  await press("Try again");
  await waitFor(() => expect(mockRoom.connect).toHaveBeenCalledTimes(2));
  expect(sandbox.requestsTo("video_consultation_info")).toHaveLength(info + 1);

  // The doctor joins, leaves and joins again, yet the booking may be reported only once.
  for (const event of ["roomParticipantDidConnect", "roomParticipantDidDisconnect", "roomParticipantDidConnect"]) {
    await inRoom(event, { participant: { sid: "doctor" } });
  }
  expect(
    eventsSentTo("ga4", "user_action").filter((event) => event?.action_name === "booked_appointment"),
  ).toHaveLength(1);
  // Skipping the setup means that the patient does not ring the doctor, and trying again must not
  // change that.
  expect(sandbox.requestsTo("call_user")).toEqual([]);
});

test("a call whose details never load still leads to its feedback", async () => {
  sandbox.faults = [{ match: "video_consultation_info", mode: "refuse", times: 1 }];
  await open({ skipSetup: true });
  await screen.findByText("Try again");
  phone.pressBack();
  await press("End Call");
  // The feedback still has to receive the appointment's id, although no details ever arrived.
  expect(currentRoute()).toMatchObject({ name: "VideoConsultationFeedback", params: { appointmentId } });
});

test("a push for the consultation whose setup is open takes the patient straight to the room", async () => {
  await open();
  await screen.findByText("Join Consultation");
  const data = { type: "instant_call_patient", appointment_id: appointmentId };
  await phone.receive({ push: { data }, state: "foreground" });
  await inRoom("roomDidConnect");
  // The push says that the doctor is calling, so the patient's side must not ring back.
  expect(sandbox.requestsTo("call_user")).toEqual([]);
});

// Runs the same cases on both call screens. The third entry is the route that has to take the
// call's place in the stack once it is over.
describe.each([
  ["VideoConsultation", { appointmentId, skipSetup: true }, "VideoConsultationFeedback"],
  ["CallScreenActivity", { appointmentId }, "ConsultationConfirmation"],
] as const)("a call on %s", (route, params, feedback) => {
  // Ends with the patient alone in the room. Cases that need the notification of a running call
  // let the doctor join themselves.
  const start = async () => {
    await openRoute(route, params, { as: "regular" });
    await inRoom("roomDidConnect");
  };

  // A room closed by the other side reports no error or "Room completed", and both end the call.
  // "Signaling connection lost" instead leaves the patient on the screen with a way to try again.
  it.each([{}, { error: "Room completed" }])(
    "ends when the doctor's side closes the room (%j), which a lost connection does not",
    async (closing) => {
      await start();
      await inRoom("roomIsReconnecting", { error: "Signaling connection lost" });
      await inRoom("roomDidDisconnect", { error: "Signaling connection lost" });
      await press("Try again");
      // This loss heals by itself. Its error must not linger, or the close that follows could be
      // taken for another lost connection.
      await inRoom("roomIsReconnecting", { error: "Signaling connection lost" });
      await inRoom("roomDidReconnect");
      await inRoom("roomDidDisconnect", closing);
      await waitFor(() => expect(currentRoute()?.name).toBe(feedback));
    },
  );

  it("rings for a patient who has put the phone away until they are back, in the same room", async () => {
    const ring = () =>
      act(() => receiveInBackground({ data: { type: "call_patient", appointment_id: appointmentId } }));
    await ring();
    expect(phone.tray.get(RINGING)?.android?.fullScreenAction).toBeDefined();
    await start();
    expect(phone.tray.has(RINGING)).toBe(false);

    await phone.setAppState("background");
    await ring();
    await inRoom("roomParticipantDidConnect");
    // During a call the ring is an ordinary notification that opens the app when pressed; only the
    // ring before the call asked for the full screen.
    expect(phone.tray.get(RINGING)?.android).toMatchObject({ pressAction: { id: "default" } });
    expect(phone.tray.get(RINGING)?.android?.fullScreenAction).toBeUndefined();
    await phone.setAppState("active");
    expect(phone.tray.has(RINGING)).toBe(false);
    await ring();
    await phone.pressNotification(RINGING, "accept-incoming-call");

    // Accepting leads back to the room that is already connected, so there is no alert, no change
    // of route and no second connect.
    expect([phone.tray.has(RINGING), phone.alerts, currentRoute()?.name]).toEqual([false, [], route]);
    expect(mockRoom.connect).toHaveBeenCalledTimes(1);
  });

  it("is not entered again once the consultation is over", async () => {
    await start();
    await inRoom("roomIsReconnecting", { error: "Signaling connection lost" });
    await inRoom("roomDidDisconnect", { error: "Signaling connection lost" });
    // No `times` is given, unlike in the tests whose fault strikes once: the consultation is over,
    // and trying again is not meant to help.
    sandbox.faults = [{ match: "video_consultation_info", mode: "refuse" }];
    await press("Try again");
    expect(await screen.findByText("Try again")).toBeOnTheScreen();
    // A refusal is not a network problem, so the advice about the connection would mislead. The
    // call must also stop counting as running.
    expect(screen.queryByText(/check your connection/)).toBeNull();
    expect(mockRoom.connect).toHaveBeenCalledTimes(1);
    expect(isCallRunning()).toBe(false);
  });

  it("keeps the phone awake while the patient waits, since one that sleeps leaves the room", async () => {
    // The mocked module is shared with the screens, so a spy placed on it sees their calls.
    const keepAwake = jest.requireMock<typeof import("expo-keep-awake")>("expo-keep-awake");
    const useKeepAwake = jest.spyOn(keepAwake, "useKeepAwake");
    await start();
    expect(useKeepAwake).toHaveBeenCalled();
  });

  it("shows no signal while it reconnects", async () => {
    await start();
    await inRoom("roomParticipantDidConnect");
    // A good level is reported first, so the 0 that follows can only come from the reconnecting,
    // and it has to go once the room is back.
    await inRoom("networkQualityLevelsChanged", { isLocalUser: true, quality: 4 });
    await inRoom("roomIsReconnecting", { error: "Signaling connection lost" });
    expect(screen.getByLabelText(/^Network: 0 of/)).toBeOnTheScreen();
    await inRoom("roomDidReconnect");
    expect(screen.queryByLabelText(/^Network: 0 of/)).toBeNull();
  });

  it("ends from its notification beneath what the patient is doing", async () => {
    await start();
    await inRoom("roomParticipantDidConnect");
    await waitFor(() => expect(phone.tray.has(ONGOING)).toBe(true));
    // Puts another screen on top of the call. The feedback must then take the call's place in the
    // middle of the stack, without disturbing what the patient is looking at.
    await act(async () => openDestination({ name: "Referral" }));
    await phone.pressNotification(ONGOING, "end-ongoing-call");
    await waitFor(() => expect(openRoutes()).toEqual(["BottomTabs", feedback, "Referral"]));
  });

  it("is the only one, and stays open whatever is opened meanwhile", async () => {
    await start();
    await inRoom("roomParticipantDidConnect");
    // A link to the call in progress passes without an alert, while the link to another visit
    // further down is refused with one.
    await phone.receive({ link: `${WEB_ADDRESS}/vc/${appointmentId}` });
    expect(phone.alerts).toEqual([]);
    const other = APPOINTMENTS.videoSoon;
    await phone.receive({ link: `${WEB_ADDRESS}/vc/${other}` });
    expect(phone.alerts).toMatchObject([{ title: "You are in a call" }]);
    await phone.receive({ link: `${WEB_ADDRESS}/appts` });
    expect(currentRoute()?.name).toBe("AppointmentListings");
    // A reset and a return to the tabs both show Home, whereas `popToTop` stops at the call.
    // Whichever way is taken, the room must stay connected, which the last two checks confirm for
    // the whole test.
    await act(async () => resetNavigationStack(screenInView()));
    expect(currentRoute()?.name).toBe("HomeScreen");
    // Asking for the other visit brings the running call to the front, still with its own
    // appointment.
    await act(async () => joinVideoConsultation(other));
    expect(currentRoute()).toMatchObject({ name: route, params: { appointmentId } });
    await act(async () => openDestination({ name: "Referral" }));
    await act(async () => ReturnTo(screenInView(), { name: "BottomTabs" }));
    expect(currentRoute()?.name).toBe("HomeScreen");
    await act(async () => openDestination({ name: "Referral" }));
    await act(async () => screenInView().navigation.dispatch(StackActions.popToTop()));
    expect(currentRoute()).toMatchObject({ name: route, params: { appointmentId } });

    await phone.receive({ link: `${WEB_ADDRESS}/appts` });
    await phone.pressNotification(ONGOING);
    expect(currentRoute()).toMatchObject({ name: route, params: { appointmentId } });
    expect(mockRoom.disconnect).not.toHaveBeenCalled();
    expect(mockRoom.connect).toHaveBeenCalledTimes(1);
  });
});

test("a classic call without a stored choice sends no video, and its notification holds no token", async () => {
  await openRoute("CallScreenActivity", { appointmentId }, { as: "regular" });
  await inRoom("roomDidConnect");
  expect(mockRoom.connect.mock.calls).toMatchObject([[{ enableVideo: false, enableAudio: true }]]);
  // Comparing the data as a whole means that a token added to it would fail the test. The id is a
  // number here, although the route was given a text.
  await waitFor(() =>
    expect(phone.tray.get(ONGOING)?.data).toEqual({ info: { appointment_id: Number(appointmentId), userType: "0" } }),
  );

  await phone.pressNotification(ONGOING, "end-ongoing-call");
  expect(currentRoute()).toMatchObject({
    name: "ConsultationConfirmation",
    params: { screenType: "feedback", appointmentId },
  });
  expect(mockRoom.disconnect).toHaveBeenCalledTimes(1);
});

test("a classic call whose room failed is tried again with a fresh token", async () => {
  await openRoute("CallScreenActivity", { appointmentId }, { as: "regular" });
  await inRoom("roomDidFailToConnect", { error: "Access Token expired" });
  await press("Try again");
  await waitFor(() => expect(mockRoom.connect).toHaveBeenCalledTimes(2));
  // The first request opened the call and the second belongs to the retry, since a token that has
  // expired would fail again.
  expect(sandbox.requestsTo("video_consultation_info")).toHaveLength(2);
});

test("the room that a classic call rejoins has a new view of the patient's camera", async () => {
  await openRoute("CallScreenActivity", { appointmentId }, { as: "regular" });
  await inRoom("roomDidConnect");
  // The call starts without video, so the camera has to be switched on before there is a view to
  // replace.
  await act(async () => fireEvent.press(screen.getByLabelText("Resume Video")));
  await screen.findByTestId("own-video");

  await inRoom("roomParticipantDidDisconnect", { participant: { sid: "doctor" } });
  await press("Rejoin");
  // The old view has to be gone before the new one appears, which shows that it was mounted afresh
  // and not reused.
  expect(screen.queryByTestId("own-video")).toBeNull();
  await screen.findByTestId("own-video");
});

// Here the meeting runs in a web page, so its progress arrives as page messages instead of room
// events.
describe("a hosted meeting", () => {
  const findPage = () => screen.findByLabelText("Video Consultation");
  const inPage = async (event: string, nativeEvent: object) => {
    const page = await findPage();
    await act(async () => fireEvent(page, event, { nativeEvent }));
  };

  beforeEach(() => {
    // Has to be changed before a test opens the screen, which then finds the other provider in the
    // details.
    consultationOf(sandbox.world, { id: APPOINTMENTS.videoInWindow }).provider = "DYTE";
  });

  it("keeps other calls from ringing, comes back after a failure, and ends only on its own word", async () => {
    await open({ skipSetup: true });
    await inPage("error", { description: "net::ERR_FAILED" });
    await press("Try again");
    await inPage("message", { data: "MEETING_JOINED" });
    await act(() => receiveInBackground({ data: { type: "call_patient", appointment_id: "1" } }));
    // Once the page reports that it was joined, the meeting counts as a running call, so the ring
    // for another appointment is dropped.
    expect([phone.tray.has(RINGING), currentRoute()?.name]).toEqual([false, "VideoConsultation"]);

    await inPage("message", { data: "MEETING_LEFT" });
    expect([currentRoute()?.name, isCallRunning()]).toEqual(["VideoConsultationFeedback", false]);
  });

  it("opens from the classic screen with the microphone on, and outlives a cancelled exit", async () => {
    await openRoute("CallScreenActivity", { appointmentId }, { as: "regular" });
    await findPage();
    phone.pressBack();
    await press("Cancel");
    // The page is looked up again after the cancelled exit, which proves that it is still there.
    // Its address carries the classic defaults: microphone on, camera off.
    expect((await findPage()).props).toMatchObject({
      source: { uri: expect.stringMatching(/&micState=1&cameraState=0$/) },
      mediaCapturePermissionGrantType: "grant",
    });
  });
});

test("an insured user's classic call ends on the call stack's feedback, which leads to the tabs", async () => {
  for (const visit of sandbox.world.appointments) {
    // The visit has to belong to the insured account, since that user is the one who opens it.
    if (visit.id === APPOINTMENTS.videoInWindow) visit.accountId = ACCOUNTS.insured.id;
  }
  await openRoute("CallScreenActivity", { appointmentId }, { as: "insured" });
  await inRoom("roomDidConnect");
  await press("End Call");
  await press("Yes");
  await screen.findByText("Appointment feedback");
  expect([currentRoute()?.name, isCallRunning()]).toEqual(["AppointmentFeedback", false]);

  await press("Skip");
  await waitFor(() => expect(currentRoute()?.name).toBe("AppointmentListings"));
});

test("a call that could not be loaded stands in no other's way until it is tried again", async () => {
  sandbox.faults = [{ match: "video_consultation_info", mode: "http-500", times: 1 }];
  await openRoute("CallScreenActivity", { appointmentId }, { as: "regular" });
  const retry = await screen.findByText("Try again");
  await act(() => receiveInBackground({ data: { type: "call_patient", appointment_id: "1" } }));
  // The window in which it rings comes to the front.
  await phone.setAppState("active");
  // A call that failed to load does not count as running, so another doctor's ring stays in the
  // tray. Trying again then makes it the running call once more.
  expect(phone.tray.has(RINGING)).toBe(true);
  fireEvent.press(retry);
  await inRoom("roomDidConnect");
  expect(isCallRunning()).toBe(true);
});

// Opened without params and with no call under way, either route has nothing to show and must lead
// to Home.
test.each(["LandingView", "CallScreenActivity"] as const)("%s leaves when there is no call", async (route) => {
  await openRoute(route, undefined, { as: "regular" });
  await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
});
