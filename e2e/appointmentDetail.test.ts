/*
 * Takes appointments through payment, cancelling, rescheduling, feedback, reminders and the older
 * list. The tests act through the app and then read the sandbox's world, whose objects change in
 * place as requests arrive. Delays pushed into the sandbox's faults keep a request open while a
 * button is pressed twice, so that a duplicate would show up in the counts or sums. Where one
 * visit is paid and moved, the others are compared before and after.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { ORDERS } from "@sandbox/orders/seed";
import { FOLLOW_UP } from "@test/screens/appointments";

import { allBut, appointmentIn, handedOver } from "./support/appointments";
import { expect, test } from "./support/fixtures";
import { gateway } from "./support/gateway";
import { pickSlot } from "./support/slots";

test("a push opens an appointment, which shows its payment and asks before it is cancelled", async ({
  app,
  sandbox,
}) => {
  const account = seededAccount(sandbox.world.accounts, "regular");
  // Read now as a number, since `account` is the live object whose wallet the cancellation will
  // change.
  const walletBefore = account.wallet;
  await app.start({ as: "regular" });
  // The id is turned into text because push data carries strings only. "opened" has the app react
  // as if the user had tapped the notification.
  await app.device({
    push: { data: { type: "Appointment_Detail", apptId: `${APPOINTMENTS.paidVisit}` } },
    state: "opened",
  });
  await app.see("Appointment Details", "Paid Online", "See on map");
  await app.settled();
  await app.screenshot("detail");
  await app.press("Payment Details:");
  await app.see("Consultation fee", "Balance (No payment at clinic)");
  await app.screenshot("detail-payment");
  await app.press("Download receipt (.pdf)");
  // The file is opened some time after the press, so the device's record is polled. The receipt
  // must be the first thing opened in this test.
  await expect.poll(() => sandbox.world.device.record.opened[0]).toMatch(/\.pdf$/);

  await app.press("Add Medical Records");
  await app.screenshot("detail-add-record");
  await app.press("Upload files");
  await handedOver(app, "Upload record");

  await app.button("More options").click();
  await app.screenshot("detail-menu");
  await app.press("Cancel Appointment");
  await app.see("Are you sure?", /^Your appointment with Dr\. .* will be canceled$/);
  await app.screenshot("detail-cancel");
  // The reply is held back for 1.5 seconds, so the second click comes while the first cancellation
  // is still under way. It must not send a second request.
  sandbox.faults.push({ match: "appointment/delete", mode: "delay", ms: 1500 });
  await app.button("Yes, Cancel").dblclick();
  await app.see("Your appointment has been cancelled", "Upcoming");
  expect(sandbox.requestsTo("appointment/delete")).toHaveLength(1);
  expect(appointmentIn(sandbox, APPOINTMENTS.paidVisit).state).toBe("cancelled");
  // The 2000 must come back once; a repeated refund would leave the wallet 4000 up.
  expect(account.wallet).toBe(walletBefore + 2000);

  await app.open("AppointmentDetail", { appointmentId: APPOINTMENTS.videoSoon });
  // Accepts a minute either way, since time passes and is rounded while the test runs.
  await app.see(/^Your Appointment is in 0h (19|20|21)m$/);
  // About 20 minutes ahead, a visit can neither be moved nor joined yet. The next one, already in
  // its window, can be joined.
  await app.seeNo("Reschedule Appointment", "join video consultation");
  await app.screenshot("detail-soon");
  await app.open("AppointmentDetail", { appointmentId: APPOINTMENTS.videoInWindow });
  await app.press("join video consultation");
  await app.see("Join Consultation");
});

test("a cash visit is paid online after a declined try, and then moved", async ({ app, sandbox }) => {
  // A live reference: the checks on `visit` below see what the app's requests did to it.
  const visit = appointmentIn(sandbox, APPOINTMENTS.cashVisit);
  const othersBefore = allBut(sandbox, visit);
  await app.start({ as: "regular" });
  await app.open("AppointmentDetail", { appointmentId: visit.id });
  await app.see(/ if you pay online$/);
  await app.press("Pay Now");
  await gateway(app).getByText("Decline and return to the app").click();
  // After a decline the visit must still be payable, so "Pay Now" has to be there beside the
  // error.
  await app.see("Error", "Pay Now");
  await app.screenshot("detail-declined");

  // Slows the gateway by a second, so that both double clicks below fall while an answer is
  // pending.
  sandbox.faults.push({ match: "/gateway/", mode: "delay", ms: 1000 });
  await app.button("Pay Now").dblclick();
  await gateway(app).getByText("Approve and return to the booking").dblclick();
  await app.see("Paid Online", "Appointment Details");
  await app.seeNo("Pay Now", "Error");
  // The offer comes off once: a fee of 2000 with an offer of 500, say, must leave 1500 paid, and a
  // double payment would leave 3000.
  expect(visit.bill.paid.online).toBe(visit.bill.fee - visit.bill.offer);

  await app.press("Reschedule Appointment");
  await pickSlot(app, { position: 1 });
  await app.press("Proceed");
  await app.see(/Rescheduled with/);
  // Checks both sides of the move: this visit is marked as rescheduled, and all others are as they
  // were before the payment.
  expect([visit.rescheduled, allBut(sandbox, visit)]).toEqual([true, othersBefore]);
});

test("a past visit leads to feedback, and its follow-up offer sets a reminder", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.open("AppointmentDetail", { appointmentId: APPOINTMENTS.reviewedVisit });
  await app.press(/See More$/);
  // "See Less" at the end of the text shows that the press has unfolded it.
  await app.see(/every step of the treatment\. See Less$/, "8 days ago", "Lab report (1)");
  await app.scrollBy(800);
  await app.screenshot("detail-records");

  await app.open("AppointmentDetail", { appointmentId: APPOINTMENTS.awaitingFeedback });
  await app.see("Were you able to see the Doctor?");
  await app.screenshot("detail-feedback");
  await app.press("Yes");
  await app.see("I’m satisfied");

  await app.open("FollowUpAppointment", FOLLOW_UP);
  await app.see("Follow-up Appointment");
  await app.screenshot("follow-up");
  await app.press("No, Remind me later");
  // The date picker is confirmed first, but the three-day choice pressed after it is the one that
  // must count.
  await app.press("Let me choose the date");
  await app.press("OK");
  await app.see("Submit");
  await app.screenshot("follow-up-choices");
  await app.press("Remind me in 3 days");
  await app.see("Thank you", /^We will remind you on \w+day, \d\d \w+ about your appointment with Dr\./);
  await app.screenshot("follow-up-thanks");
  // Worked out in the page, so that it follows the browser's clock and time zone and not those of
  // the test runner. The "sv" locale writes year-month-day, the form in which the reminder is
  // stored; 86,400,000 is a day in milliseconds.
  const inThreeDays = await app.page.evaluate(() => new Date(Date.now() + 3 * 86_400_000).toLocaleDateString("sv"));
  expect(sandbox.world.reminders).toContainEqual({ appointmentId: APPOINTMENTS.awaitingFeedback, date: inThreeDays });

  await app.press("Back to my appointments");
  await app.see("Upcoming");
});

test("the older list claims a lab voucher and requests a prescription", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.open("AppointmentListingsLegacy");
  await app.see("My Appointments", "Join Video Consultation", "Tentative (Payment Pending)");
  await app.settled();
  await app.screenshot("older-list");

  await app.scrollTo("Confirm Claim");
  await app.see("HLV-2041");
  await app.screenshot("older-list-voucher");
  await app.press("Confirm Claim");
  await app.see("Have you claimed your discount?");
  await app.screenshot("older-list-question");
  await app.press("Yes");
  // The claim reaches the sandbox after the press, hence the poll. A missing order or voucher
  // gives undefined, which fails the check without throwing.
  await expect.poll(() => sandbox.world.orders.find(({ id }) => id === ORDERS.labVoucher)?.voucher?.claimed).toBe(true);
  await app.scrollTo("Claimed");

  await app.scrollTo("Request Prescription");
  await app.press("Request Prescription");
  await app.see("Your request has been sent to the doctor.", "Prescription Request sent to your Doctor");
  await app.screenshot("older-list-past");

  await app.press("Lab Diagnostics");
  await app.see("Neem Diagnostics", "HLV-2041");
});
