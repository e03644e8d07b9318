/*
 * Covers feedback on a clinic visit, on a video call and on the app itself. The visit tests reach
 * the same appointment either from its detail screen or through a link that asks a guest to sign
 * in. Answers are picked from radio groups, submitted, and then checked both in the screen that
 * follows and in what the sandbox received or stored.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import type { Sandbox } from "@sandbox/core/sandbox";
import { fullName } from "@sandbox/directory/doctors";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import type { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { openFromDrawer } from "./support/drawer";
import { expect, test } from "./support/fixtures";
import { choose } from "./support/personForm";
import { signIn } from "./support/signIn";

const { awaitingFeedback, videoInWindow } = APPOINTMENTS;
const DOCTOR = DOCTORS.covered;

/**
 * Gives undefined for an unknown id, hence the optional chaining where it is used.
 */
const appointment = ({ world }: Sandbox, wanted: number) => world.appointments.find(({ id }) => id === wanted);

/**
 * Playwright matches a string name as a case-insensitive part of the whole, so a fragment such as
 * "listen" is enough to find its question. The fragment must fit one group only, or the click
 * fails.
 */
const answer = (app: App, question: string, name: string) =>
  app.page.getByRole("radiogroup", { name: question }).getByRole("radio", { name }).click();

/**
 * Stops just after the visit is confirmed, where the patient is asked about being satisfied; the
 * callers go on from there.
 */
async function sayVisited(app: App) {
  await app.start({ as: "regular" });
  await app.open("AppointmentDetail", { appointmentId: awaitingFeedback });
  await app.press("Yes");
}

test("a satisfied patient answers the questions and is offered a follow-up", async ({ app, sandbox }) => {
  await sayVisited(app);
  await app.press("I’m satisfied");
  await app.see(/^Tell us more about your visit/);
  await choose(app, "How long did you wait\\?", "15 to 30 minutes");
  await answer(app, "explained", "Yes");
  await answer(app, "listen", "No");
  await app.screenshot("feedback-satisfied");
  // The delay holds each of the two presses for 125 ms, as a finger would. The single-element
  // array expected below shows that they may send the feedback only once.
  await app.button("Submit Feedback").dblclick({ delay: 125 });

  await app.see("Yes, Book appointment now!");
  // What is sent differs from what is shown: "15 to 30 minutes" travels as "25", and the question
  // found by "listen" is named "listened".
  expect(sandbox.requestsTo("give_feedback").map(({ json }) => json)).toMatchObject([
    {
      recommended: true,
      overcharged_fee: "0",
      questions: [
        { question: "explained", answer: true },
        { question: "listened", answer: false },
        { question: "wait_time", answer: "25" },
      ],
    },
  ]);
  await app.device({ back: true });
  // Lets the screen finish loading first, since the visit question would also be missing from a
  // screen that is not ready yet.
  await app.settled();
  await app.seeNo(/^Were you able to see/);
  await app.screenshot("feedback-given");
});

test("an unhappy patient says why, reports an overcharge, and is offered help", async ({ app, sandbox }) => {
  await sayVisited(app);
  await app.press("I’m not satisfied");
  // An unhappy patient has to write something first: the button is disabled here and can be
  // pressed once the experience is filled in.
  await expect(app.button("Submit Feedback")).toBeDisabled();
  await app.field("Share your experience").fill("The visit was rushed.");
  await answer(app, "charged", "Yes");
  // Submitted on purpose with the overcharge confirmed but no amount, to bring out the message.
  // The 500 entered next is stored as text, where the satisfied patient's feedback had "0".
  await app.press("Submit Feedback");
  await app.see("Please enter over charged amount");
  await app.field("Amount").fill("500");
  await app.screenshot("feedback-unhappy");
  await app.press("Submit Feedback");

  await app.see(/^We are sorry to hear/, "Help Centre Chat");
  await app.screenshot("feedback-sorry");
  expect(appointment(sandbox, awaitingFeedback)?.feedback?.submitted).toMatchObject({ overcharged_fee: "500" });
  // The second tap falls on the profile's own booking button.
  await doubleTap(app.text("Book Another Appointment"), 300);
  await app.see(fullName(DOCTOR), "About");
});

test("a link asks a guest to sign in, and then why the visit fell through", async ({ app, sandbox }) => {
  // The link carries the appointment's key, not its id, and no account is given, so the app starts
  // as a guest. After signing in, the user must still arrive at the question the link was for.
  await app.start({ link: `f/appointment_feedback/${appointment(sandbox, awaitingFeedback)?.key}` });
  await signIn(app);
  await app.see(`Were you able to see Dr. ${DOCTOR.name}?`);
  await app.screenshot("feedback-visit-question");
  await app.press("No");
  await app.see(/^Mind telling us why/);
  await app.press("Other reason");
  await app.screenshot("feedback-reasons");
  await app.press("The wait was too long");
  await app.press("Submit Feedback");
  await app.see("Thank you for your feedback!");
  expect(appointment(sandbox, awaitingFeedback)?.feedback).toMatchObject({ visited: false });
});

test("a video call is rated", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.open("VideoConsultationFeedback", {
    appointmentId: videoInWindow,
    consultationInfo: { doctor_name: "Amna" },
  });
  await answer(app, "listen", "2 stars");
  await answer(app, "explained", "3 stars");
  // Sent before sound and picture are rated, to show that the overall rating is required; the two
  // answers already given must survive the refusal.
  await app.press("Submit Feedback");
  await app.see("Please provide overall ratting");
  await answer(app, "sound and picture", "4 stars");
  await app.screenshot("feedback-video");
  await app.press("Submit Feedback");
  await app.see("Thank you!");
  await app.screenshot("feedback-video-thanks");
  await app.press("View Appointment Details");
  await app.see("Upcoming");
  // Stars on the questions are stored as yes or no: 2 stars became false and 3 became true. The
  // rating for sound and picture keeps its number, 4.
  expect(appointment(sandbox, videoInWindow)).toMatchObject({
    callQuality: 4,
    feedback: { submitted: { questions: [{ answer: false }, { answer: true }] } },
  });
});

test("a suggestion ends on the offer to rate the app, and an issue does not", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  await openFromDrawer(app, "Give your Feedback");
  await app.press("Suggestion or Feedback");
  await page.getByRole("radio", { name: "Satisfied", exact: true }).click();
  await app.screenshot("feedback-app");
  await app.button("Submit").dblclick({ delay: 125 });
  await app.see("Feedback submitted successfully!");
  await app.screenshot("feedback-app-sent");
  await app.press("Rate us on Playstore");
  await app.see("Bookings");
  // Equality with a one-element array means that the store was opened once and nothing else was.
  await expect.poll(() => sandbox.world.device.record.opened).toEqual([expect.stringContaining("store")]);

  await openFromDrawer(app, "Give your Feedback");
  await app.press("Report an issue");
  await app.field("Your Feedback Details").fill("The map does not open.");
  await app.screenshot("feedback-issue");
  await app.press("Submit");
  await app.see("Back to home");
  await app.device({ back: true });
  await app.see("Bookings");
  // Both array lengths must agree, so the double click on the first form may not have left a
  // second suggestion behind.
  expect(sandbox.world.appFeedback).toMatchObject([{ satisfaction: "Satisfied" }, { type: "issue" }]);
});
