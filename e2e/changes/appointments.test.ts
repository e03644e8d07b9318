/*
 * Holds rows for changes to appointments: cancelling, asking for a prescription, setting a
 * reminder and claiming a lab discount. The helpers walk from an open screen to the final control
 * and return it unpressed. Where a row has reachAgain, it repeats that walk without starting the
 * app again.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { FOLLOW_UP } from "@test/screens/appointments";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";

const cancelled = (app: App) => app.text("Your appointment has been cancelled");

/**
 * Pressing Cancel in the menu only opens an alert dialog, whose own button is also called Cancel,
 * hence the search by role inside it. The walk begins at the menu, so it serves for a second
 * attempt on the same screen.
 */
async function askToCancelBooking(app: App) {
  await app.button("More options").click();
  await app.button("Cancel").click();
  return app.page.getByRole("alertdialog").getByRole("button", { name: "Cancel" });
}

async function askToCancelAppointment(app: App) {
  await app.button("More options").click();
  await app.press("Cancel Appointment");
  return app.button("Yes, Cancel");
}

/** A refused reminder closes the offer. */
async function askForReminder(app: App) {
  await app.open("FollowUpAppointment", FOLLOW_UP);
  await app.press("No, Remind me later");
  return app.button("Remind me in 3 days");
}

testChanges([
  {
    name: "cancelling a booking",
    request: "POST appointment/delete",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("AppointmentDetailRedesigned", { appointmentId: APPOINTMENTS.paidVisit });
      return askToCancelBooking(app);
    },
    reachAgain: askToCancelBooking,
    success: cancelled,
  },
  {
    name: "cancelling on the older detail",
    request: "POST appointment/delete",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("AppointmentDetail", { appointmentId: APPOINTMENTS.paidVisit });
      return askToCancelAppointment(app);
    },
    reachAgain: askToCancelAppointment,
    success: cancelled,
  },
  {
    name: "requesting a prescription",
    request: "POST send_prescription_request",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("AppointmentDetailRedesigned", { appointmentId: APPOINTMENTS.awaitingFeedback });
      return app.button("Request Prescription");
    },
    success: (app) => app.button("Prescription Request Sent to your Doctor"),
  },
  {
    name: "setting a follow-up reminder",
    request: "POST hv/reminder",
    async reach(app) {
      await app.start({ as: "regular" });
      return askForReminder(app);
    },
    async reachAgain(app) {
      // Waits until the earlier offer has gone. Otherwise the press in askForReminder could land
      // on the old one while it is closing.
      await app.seeNo("No, Remind me later");
      return askForReminder(app);
    },
    success: (app) => app.text("Thank you"),
  },
  {
    name: "claiming a lab discount in the older list",
    request: "POST update_lab_discount_claim_status",
    // The list is emptied before the app starts, so the first load already comes without
    // appointments.
    async reach(app, { world }) {
      // The list starts again at its top after a claim, so the voucher has to stand there.
      world.appointments = [];
      await app.start({ as: "regular" });
      await app.open("AppointmentListingsLegacy");
      await app.press("Confirm Claim");
      // Climbs two levels from the question to the box that also holds its buttons, so a "Yes"
      // elsewhere cannot match. A change in how deeply the question is nested would break this.
      return app.text("Have you claimed your discount?").locator("../..").getByRole("button", { name: "Yes" });
    },
    success: (app) => app.text("Claimed"),
  },
]);
