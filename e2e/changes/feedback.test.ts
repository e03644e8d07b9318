/*
 * Sends ratings and written feedback from five screens, each opened directly with the parameters
 * it needs. The two call ratings share a helper that fills in every star question before the
 * submit button is returned. None of the rows has a reachAgain, so they describe only the first
 * way to their control.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";

const { awaitingFeedback, videoInWindow } = APPOINTMENTS;

async function giveFourStars(app: App) {
  const stars = app.page.getByRole("radio", { name: "4 stars" });
  // all() returns at once, even with an empty list, so without this wait the loop could finish
  // before any star is drawn and leave the form unrated.
  await stars.first().waitFor();
  for (const star of await stars.all()) await star.click();
}

testChanges([
  {
    name: "feedback on a visit",
    request: "POST give_feedback",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("Feedback", { appointmentId: awaitingFeedback, satisfied: true });
      // Waits for the questions to be drawn. None is answered here; the only answer given is
      // `satisfied`, through the route.
      await app.see("How long did you wait?");
      return app.button("Submit Feedback");
    },
    success: (app) => app.text("Yes, Book appointment now!"),
  },
  {
    name: "feedback on a video call",
    request: "POST give_feedback",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("VideoConsultationFeedback", { appointmentId: videoInWindow });
      await giveFourStars(app);
      return app.button("Submit Feedback");
    },
    success: (app) => app.text("Thank you!"),
  },
  {
    name: "the rating of a classic call",
    request: "POST call_feedback",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("AppointmentFeedback", { appointmentId: videoInWindow });
      await giveFourStars(app);
      return app.button("Submit");
    },
    // Anchored only at the start, so whatever follows these words in the message does not matter.
    success: (app) => app.text(/^Feedback submitted successfully/),
  },
  {
    name: "a suggestion about the app",
    request: "POST common/feedback",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("AppFeedback");
      await app.page.getByRole("radio", { name: "Moderate" }).click();
      return app.button("Submit");
    },
    success: (app) => app.text("Feedback submitted successfully!"),
  },
  {
    name: "reporting an issue",
    request: "POST common/feedback",
    async reach(app) {
      await app.start({ as: "regular" });
      // The index opens one feedback option directly, without choosing it from a list. The request
      // and the success text are the same as for the suggestion above; only the screen differs.
      await app.open("FeedbackOption", { index: 1 });
      await app.field("Your Feedback Details").fill("The map does not open.");
      return app.button("Submit");
    },
    success: (app) => app.text("Feedback submitted successfully!"),
  },
]);
