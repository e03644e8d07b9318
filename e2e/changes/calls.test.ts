/*
 * Drives instant calls and video consultations through paying, refunding, rating and joining.
 * Instant calls are paid for through one shared payment step, while the refund row places a
 * waiting call straight into the sandbox's queue and opens the screen on it. Rows return the
 * control that sends the request, and two of them describe how to get back to it after a refusal.
 */
import { ACCOUNTS } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import type { Sandbox } from "@sandbox/core/sandbox";
import { generalPractice } from "@test/screens/instantCall";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";

/**
 * Ties the entry pushed into the queue to the paymentQueueId the screen is opened with; the two
 * must stay equal.
 */
const QUEUE_ID = 7;

async function openPaymentStep(app: App, { world }: Sandbox) {
  await app.start({ as: "regular" });
  await app.open("ConsultationConfirmation", {
    screenType: "flow",
    selectedSpeciality: generalPractice(world, app.origin),
  });
  await app.see("Ayesha Khan");
  await app.press("Confirm");
  await app.see("JazzCash");
}

async function askToLeave(app: App) {
  // A dialog left from an earlier attempt has to be gone first, or going back could act on it and
  // the old button could be found. On the first attempt there is none, and the wait ends at once.
  await app.page.getByRole("dialog").waitFor({ state: "detached" });
  await app.device({ back: true });
  return app.page.getByRole("dialog").getByRole("button", { name: "Leave Call" });
}

testChanges([
  {
    name: "paying for an instant call from the wallet",
    request: "POST create_instant_vc",
    async reach(app, sandbox) {
      await openPaymentStep(app, sandbox);
      await app.page.getByRole("switch", { name: "Use wallet balance" }).click();
      return app.button("Pay Rs. 500 from Wallet");
    },
    success: (app) => app.text(/^Payment confirmed!/),
  },
  {
    name: "booking an instant call by card",
    request: "POST create_instant_vc",
    async reach(app, sandbox) {
      await openPaymentStep(app, sandbox);
      return app.text("Credit / Debit Card");
    },
    success: (app) => app.page.getByTitle("Payment page"),
  },
  {
    name: "refunding an instant call",
    request: "POST instant_vc_refund",
    async reach(app, { world }) {
      const selectedCategory = generalPractice(world, app.origin);
      await app.start({ as: "regular" });
      // The entry has to be in the queue before the screen opens with its id. It belongs to the
      // account that is signed in and to the same specialty, with all 500 paid online and nothing
      // from the wallet.
      world.instantQueue.push({
        id: QUEUE_ID,
        accountId: ACCOUNTS.regular.id,
        specialtyId: String(selectedCategory.specialization_id),
        paid: { method: "CREDIT_CARD", fromWallet: 0, online: 500 },
        // No doctor answers before then.
        askingSince: Infinity,
      });
      await app.open("InstantConsultationSpeciality", { connecting: true, selectedCategory, paymentQueueId: QUEUE_ID });
      await app.see(/^Connecting with a /);
      return askToLeave(app);
    },
    reachAgain: askToLeave,
    success: (app) => app.text("You've Left the Call"),
  },
  {
    name: "rating an instant call",
    request: "POST give_feedback",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("ConsultationConfirmation", { screenType: "feedback", appointmentId: APPOINTMENTS.videoInWindow });
      await app.see(/^Was the treatment explained clearly/);
      // all() does not wait but takes the matches present at that moment, so the question above
      // must be visible first. One "4 stars" radio is clicked for each rating shown.
      for (const star of await app.page.getByRole("radio", { name: "4 stars" }).all()) await star.click();
      await app.screenshot("instant-rating");
      return app.button("Submit Feedback");
    },
    success: (app) => app.text("Thank you!"),
  },
  {
    name: "joining a video consultation",
    request: "GET call_user",
    async reach(app) {
      await app.start({ as: "regular" });
      // Both permissions are answered before the screen opens, so no prompt stands between the tap
      // on Join and the call.
      for (const permission of ["camera", "microphone"]) await app.device({ permission, answer: "granted" });
      await app.open("VideoConsultation", { appointmentId: APPOINTMENTS.videoInWindow });
      return app.button("Join Consultation");
    },
    async reachAgain(app) {
      // After a refusal a message has to be dismissed with OK before Join can be pressed again.
      await app.press("OK");
      return app.button("Join Consultation");
    },
    success: (app) => app.button("End the call"),
  },
]);
