import type { Locator, Page } from "@playwright/test";

import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { consultationOf, roomTokenOf } from "@sandbox/consultations/consultation";
import { Sandbox } from "@sandbox/core/sandbox";

import { App } from "./support/App";
import { appointmentIn } from "./support/appointments";
import { doubleTap } from "./support/doubleTap";
import { photo, pickFiles } from "./support/files";
import { expect, test } from "./support/fixtures";
import { watchTimers, watchTracks } from "./support/leftRunning";

const appointmentId = APPOINTMENTS.videoInWindow;
const CLOCK = /^00:(?!00)\d\d$/;
const NOTIFYING = /^We are notifying the doctor/;

const doctor = async (app: App, action: string, appointment_id?: number) =>
  expect(await app.page.request.post(`${app.origin}/_sandbox/doctor`, { data: { action, appointment_id } })).toBeOK();

const roomOf = (sandbox: Sandbox) => consultationOf(sandbox.world, { id: appointmentId });
const control = (app: App, name: string) => app.page.getByRole("switch", { name, exact: true });

async function startAllowed(app: App) {
  await app.start({ as: "regular" });
  for (const permission of ["camera", "microphone"]) await app.device({ permission, answer: "granted" });
}

async function drag(page: Page, target: Locator, dx: number, dy: number) {
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + dx, y + height / 2 + dy, { steps: 20 });
  await page.mouse.up();
}

test("a booked consultation is joined, outlives the doctor's leaving, and ends in feedback", async ({
  app,
  page,
  sandbox,
}) => {
  await startAllowed(app);
  const liveTracks = await watchTracks(page);
  await app.open("AppointmentDetailRedesigned", { appointmentId, type: "APPOINTMENT" });
  await app.see("Start Consultation");
  const liveTimers = await watchTimers(page);
  const logged: string[] = [];
  page.on("console", (line) => logged.push(line.text()));
  await app.press("Start Consultation");
  await app.see("Video Consultation", "Join Consultation");
  await expect.poll(liveTracks).toEqual(["video"]);
  await app.screenshot("video-setup");

  await doubleTap(app.button("Join Consultation"), 250);
  await app.see(NOTIFYING);
  await app.screenshot("video-waiting");
  await app.see(CLOCK);
  expect(sandbox.requestsTo("call_user")).toHaveLength(1);
  const frame = await page.getByTestId("doctor-video").innerHTML();
  await expect.poll(() => page.getByTestId("doctor-video").innerHTML()).not.toBe(frame);
  await expect.poll(liveTracks).toEqual(["audio", "video"]);

  const own = page.getByTestId("own-picture");
  await drag(page, own, -280, -600);
  await expect.poll(() => own.boundingBox()).toMatchObject({ x: 16, y: 150 });
  await control(app, "Microphone").click();
  await control(app, "Camera").click();
  await expect.poll(liveTracks).toEqual([]);
  await expect.poll(() => roomOf(sandbox).patient).toEqual({ video: false, audio: false });
  await app.see("Turn on video for better experience");
  await app.screenshot("video-own-camera-off");
  await control(app, "Camera").click();

  await doctor(app, "microphone");
  await app.see("Dr. is Muted", "1 notification");
  await app.screenshot("video-muted");
  await doctor(app, "camera");
  await app.see("Dr.'s camera is off", "Dr. is muted");
  await app.screenshot("video-camera-off");
  await doctor(app, "leave");
  await app.see("Rejoin Consultation");
  await app.screenshot("video-left");
  await app.press("Rejoin Consultation");
  await app.see(NOTIFYING, CLOCK);
  expect(roomOf(sandbox).events).toContainEqual({
    event_name: "VC_VIDEO_UNMUTED",
    event_data: { appointment_id: appointmentId, user_type: "Patient", message: "Video call enabled on rejoin" },
  });

  expect(await liveTimers()).not.toEqual([]);
  const kept = [logged, sandbox.world.device.record, await page.evaluate(() => Object.entries(localStorage))];
  expect(JSON.stringify(kept)).not.toContain(roomTokenOf(appointmentIn(sandbox, appointmentId)));

  await app.button("End the call").click();
  await app.see(/^Are you sure you want to end your consultation/);
  await app.screenshot("video-end");
  await app.press("End Call");
  await app.see("Consultation Feedback");
  await app.seeNo("Your video call", "1 notification");
  await expect.poll(liveTracks).toEqual([]);
  await expect.poll(liveTimers).toEqual([]);
});

test("a record is uploaded during a call, which goes on meanwhile", async ({ app, page, sandbox }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await startAllowed(app);
  await app.open("AppointmentDetailRedesigned", { appointmentId, type: "APPOINTMENT" });
  // At this size the setup's own button comes to lie under the finger.
  await doubleTap(app.text("Start Consultation"), 400);
  await app.see("Upload Medical Records");
  await expect(app.button("Join Consultation")).toBeEnabled();
  expect(sandbox.requestsTo("call_user")).toEqual([]);
  await app.screenshot("small-setup");
  await app.press("Join Consultation");
  await app.see(NOTIFYING);
  await app.screenshot("small-waiting");
  await app.see(CLOCK);

  await app.button("Medical records").click();
  await app.press("Shared by Doctor");
  await app.seeNo("Upload Medical Records");
  await app.press("Shared by you");
  await app.settled();
  const thumbnails = app.button(/^Record \d+$/);
  const before = await thumbnails.count();
  await app.press("Upload Medical Records");
  await pickFiles(page, () => app.press("Upload from Gallery"), photo("rash"));
  await app.press("Select");
  await app.press("Prescription");
  await app.press("Upload Medical Record");
  await app.see("Shared Medical Records");
  await expect(thumbnails).toHaveCount(before + 1);
  await app.screenshot("small-records");

  await app.device({ back: true });
  await app.seeNo("Shared Medical Records", NOTIFYING);
  await expect(page.getByTestId("doctor-video")).toBeVisible();
  expect(sandbox.requestsTo("video_consultation_info")).toHaveLength(1);
  await doctor(app, "leave");
  await app.see("Rejoin Consultation");
  await app.screenshot("small-left");
});

test("a call rings full-screen: a short swipe does nothing, a long one accepts, and a second call is declined", async ({
  app,
  page,
}) => {
  await startAllowed(app);
  // Before its time.
  await doctor(app, "ring", APPOINTMENTS.videoSoon);
  await app.see("Incoming online call...", "Appointment Details", "Swipe to accept");
  await app.screenshot("video-ringing");
  await drag(page, app.button("Accept the call"), 0, -80);
  await page.waitForTimeout(500);
  await app.see("Incoming online call...");
  await drag(page, app.button("Accept the call"), 0, -180);
  await app.see("Join Consultation");
  await app.seeNo("Incoming online call...", "Incoming Video Call");

  await doctor(app, "ring");
  await app.see("Incoming online call...");
  await app.button("Decline").last().click();
  await app.seeNo("Incoming online call...", "Incoming Video Call");
  await app.press("Join Consultation");
  await app.see(CLOCK);

  await app.button("End the call").click();
  await app.press("End Call");
  await app.see("Consultation Feedback");
  await app.seeNo(/^You can give feedback after/);
});

test("an early visit waits, and missing permissions are asked for", async ({ app }) => {
  await app.start({ as: "regular" });
  await app.open("VideoConsultation", { appointmentId: APPOINTMENTS.videoSoon });
  await app.press("Allow");
  await app.press("Don't allow");
  await app.see(/^We need access to your camera and microphone/);
  await app.screenshot("video-permissions");
  await control(app, "Camera").last().click();
  await app.press("Allow");
  await app.seeNo(/^We need access/);
  await expect(app.button(/^Start Call in 00 : \d\d : \d\d$/)).toBeDisabled();
  await expect(control(app, "Camera")).toBeChecked();
  await app.screenshot("video-early");

  await app.device({ permission: "camera", answer: "blocked" });
  await control(app, "Microphone").click();
  await app.see("Permission Required", "Open Settings");
});

test("a hosted meeting asks before the back key leaves it, and ends from its own page", async ({
  app,
  page,
  sandbox,
}) => {
  roomOf(sandbox).provider = "DYTE";
  await startAllowed(app);
  await app.open("VideoConsultation", { appointmentId });
  await app.press("Join Consultation");
  const meeting = page.frameLocator("iframe");
  await expect(meeting.getByText("Microphone on, camera off")).toBeVisible();
  await app.device({ back: true });
  await app.press("Cancel");
  await app.screenshot("video-meeting");
  await meeting.getByText("Leave meeting").click();
  await app.see("Consultation Feedback");
});

test("the classic call goes from its landing to its feedback, and an expired one offers help", async ({
  app,
  sandbox,
}) => {
  await startAllowed(app);
  await app.open("CallStack", { appointmentId: APPOINTMENTS.instantCall });
  await app.see("Appointment Time Expired", "Call Helpline");
  await app.screenshot("classic-expired");
  await app.button("Close").click();

  await app.open("CallStack", { appointmentId });
  await app.see("Join Video Consultation", "1 notification");
  await app.screenshot("classic-landing");
  await app.button("Stop Video").click();
  await app.press("Join Video Consultation");
  await app.see(NOTIFYING);
  await app.screenshot("classic-waiting");
  await expect(app.page.getByTestId("doctor-video")).toBeVisible();
  expect(roomOf(sandbox).patient).toEqual({ video: false, audio: true });

  await app.button("Resume Video").click();
  await doctor(app, "microphone");
  await doctor(app, "network");
  await app.see(/Mic is Off$/, /^Please move to an area/, "1 notification");
  await app.screenshot("classic-call");
  await doctor(app, "camera");
  await expect(app.page.getByTestId("doctor-video")).toBeHidden();
  await app.screenshot("classic-audio");
  await doctor(app, "leave");
  await app.press("Rejoin");
  await doctor(app, "join");
  await expect(app.page.getByTestId("doctor-video")).toBeVisible();

  await app.press("End Call");
  await app.screenshot("classic-end");
  await app.press("Yes");
  await app.seeNo("End Call", "1 notification");
  await expect.poll(() => sandbox.requestsTo("hv/feedback")).not.toEqual([]);
});

test("the setting-up notification opens the landing in a window of its own, which joins through the app", async ({
  app,
  page,
}) => {
  await startAllowed(app);
  await app.open("CallStack", { appointmentId });
  await app.press("Setting-UP Video Consultation");
  await page.locator(".system-activity").getByText("Add Records").click();
  await app.press("Add Medical Records");
  await app.see("Add a record");
  await app.device({ back: true });
  await page.locator(".system-activity").getByText("Join Video Consultation").click();
  await app.see(NOTIFYING);
  await expect(page.locator(".system-activity")).toHaveCount(0);
});
