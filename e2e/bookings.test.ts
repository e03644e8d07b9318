/*
 * Covers the bookings list and the details that it opens, for visits, video calls, lab tests,
 * medicine orders and surgeries. Each test drives the app and then checks the sandbox's
 * appointments, wallet and request log, so that what the screen says is held against what was
 * stored. Buttons that cost or return money are clicked twice, often under an added delay, to show
 * that they act once. Other appointments are compared before and after wherever one is changed.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { ORDERS } from "@sandbox/orders/seed";

import { allBut, appointmentIn, handedOver } from "./support/appointments";
import { expect, test } from "./support/fixtures";
import { gateway } from "./support/gateway";
import { signIn } from "./support/signIn";
import { pickSlot } from "./support/slots";

test("after sign-in the bookings switch by tab and kind, page in, and open their details", async ({ app, sandbox }) => {
  // Starts with nobody signed in, so that "Bookings" asks for a sign-in, which must then lead on
  // to the list.
  await app.start();
  await app.press("Bookings");
  await signIn(app);
  await app.see("Video Consultation", "Payment Pending");
  await app.screenshot("list-upcoming");

  await app.press("Lab Tests");
  await app.see("Neem Diagnostics", /^Valid till /);
  await app.seeNo("Video Consultation");
  await app.screenshot("list-labs");
  await app.press("Neem Diagnostics");
  await app.see("Lab Test Details", "Show this to lab receptionist to get discount", "HLV-2041", "Lab Visit");
  await app.screenshot("booking-lab");
  await app.button("Back").click();

  await app.press("Surgeries");
  await app.see("(scheduled by coordinator)");
  await app.screenshot("list-surgeries");
  await app.press("Past");
  await app.see("No Past Found", "Past bookings will appear here when available");
  await app.screenshot("list-empty");

  await app.press("All");
  await app.see("Completed");
  // A function, because each call has to find the newest bookings request at that moment; the poll
  // below calls it repeatedly.
  const lastPage = () => sandbox.requestsTo("v6/bookings?").at(-1)?.url;
  // Switching to all past bookings must start again at page 1, with no type set and upcoming=0.
  expect(lastPage()).toMatch(/page=1&type=&tz_offset=.*&upcoming=0$/);
  await app.screenshot("list-past");
  await app.scrollTo(new RegExp(DOCTORS.cardiologist.name));
  // Goes far enough down to reach the end of the first page, which is what makes the list ask for
  // the second.
  await app.scrollBy(3000);
  await expect.poll(lastPage).toContain("page=2&");
  await app.settled();
  // The doctor's name may stand on several cards, and last() takes the lowest of them.
  await app.text(new RegExp(DOCTORS.covered.name)).last().click();
  await app.see("Consultation Details", "Book Again");

  await app.open("AppointmentDetailRedesigned", { appointmentId: ORDERS.medicineOnItsWay, type: "MEDICINE_ORDER" });
  await app.see("Medicine Order Details", "Paracetamol 500 mg × 3", /^Est\. Delivery time: /, /^Placed on: /);
  await app.screenshot("booking-medicine");
  await app.open("AppointmentDetailRedesigned", { appointmentId: ORDERS.surgery, type: "SURGERY" });
  await app.see("Procedures & Surgeries Details", /^Booked on: /);
  await app.screenshot("booking-surgery");
  // This id is expected to fail to load, which brings up the screen with the retry.
  await app.open("AppointmentDetailRedesigned", { appointmentId: 1 });
  await app.see("Something went wrong", "Tap to retry");
  await app.screenshot("booking-failed");
});

test("a paid appointment is cancelled and refunded once, after a failed try", async ({ app, sandbox }) => {
  const account = seededAccount(sandbox.world.accounts, "regular");
  const walletBefore = account.wallet;
  const visit = appointmentIn(sandbox, APPOINTMENTS.paidVisit);
  const othersBefore = allBut(sandbox, visit);
  // Opens the question but returns its button unpressed, so each try can click it in its own way.
  // The menu entry is also called "Cancel", so the button is looked up inside the alert dialog.
  const askToCancel = async () => {
    await app.button("More options").click();
    await app.button("Cancel").click();
    return app.page.getByRole("alertdialog").getByRole("button", { name: "Cancel" });
  };

  await app.start({ as: "regular" });
  await app.press("Bookings");
  await app.press("Dr. Appointments");
  await app.scrollTo(new RegExp(DOCTORS.oneClinic.name));
  await app.press(new RegExp(DOCTORS.oneClinic.name));
  await app.press("View on Map");
  // The destination must begin with a digit, as coordinates do and a clinic's name would not.
  await expect.poll(() => sandbox.world.device.record.opened[0]).toMatch(/api=1&travelmode=driving&destination=\d/);
  await app.screenshot("booking-paid");
  await app.button("More options").click();
  await app.screenshot("booking-options");
  // Closes the options, which were opened for the screenshot only, so that askToCancel can open
  // them afresh.
  await app.device({ back: true });

  // Strikes one request only, so the next try gets through to the sandbox.
  sandbox.faults.push({ match: "appointment/delete", mode: "http-500", times: 1 });
  await (await askToCancel()).click();
  await app.see("Could not cancel the appointment", "Consultation Details");
  // A failed cancellation may change neither the visit nor the wallet.
  expect([visit.state, account.wallet]).toEqual(["confirmed", walletBefore]);

  // Keeps the request open for 1.5 seconds, so that the second click meets a cancellation in
  // progress.
  sandbox.faults.push({ match: "appointment/delete", mode: "delay", ms: 1500 });
  await (await askToCancel()).dblclick();
  await app.see("Your appointment has been cancelled", "Upcoming");
  await app.seeNo(new RegExp(DOCTORS.oneClinic.name));
  // One request from the failed try and one from the double click. Three would mean that both
  // clicks were sent.
  expect(sandbox.requestsTo("appointment/delete")).toHaveLength(2);
  // The wallet gets 2000 back once, for the try that succeeded, and no other appointment is
  // touched.
  expect([visit.state, account.wallet, allBut(sandbox, visit)]).toEqual([
    "cancelled",
    walletBefore + 2000,
    othersBefore,
  ]);

  // Once cancelled, the visit is looked for among the past bookings, whatever its date.
  await app.press("Past");
  await app.press(new RegExp(DOCTORS.oneClinic.name));
  await app.see("Amount refunded in heliva wallet", "Cancelled");
  await app.seeNo("Upload Medical Record");
  await app.screenshot("booking-refunded");
});

test("a past visit shows its records and takes one prescription request", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.open("AppointmentDetailRedesigned", { appointmentId: APPOINTMENTS.reviewedVisit });
  await app.see("Medical record(s) added by You", "Prescription(s) added by Doctor");
  await app.scrollBy(800);
  await app.screenshot("booking-records");
  await app.button("Record 2").click();
  await app.button("Download record").click();
  await app.see("File downloaded successfully");
  await app.screenshot("record-viewer");
  await app.button("Next record").click();
  // The record after the second is a PDF, whose pages are shown as images named by their number.
  await expect(app.page.getByRole("img", { name: "PDF page 1" })).toBeVisible();
  await app.button("Close").click();

  await app.open("AppointmentDetailRedesigned", { appointmentId: APPOINTMENTS.awaitingFeedback });
  await app.button("Request Prescription").dblclick();
  await app.see("Your request has been sent to the doctor.", "Prescription Request Sent to your Doctor");
  await app.screenshot("booking-prescription");
  // The double click above must lead to a single request.
  expect(sandbox.requestsTo("send_prescription_request")).toHaveLength(1);
  expect(appointmentIn(sandbox, APPOINTMENTS.awaitingFeedback).prescriptionRequested).toBe(true);
});

test("a rescheduled appointment moves, and no other does", async ({ app, sandbox }) => {
  const visit = appointmentIn(sandbox, APPOINTMENTS.paidVisit);
  // The clone cuts these values loose from the live visit, which the move changes in place. With a
  // plain reference, the bill would later be compared with itself.
  const { start, bill } = structuredClone(visit);
  const othersBefore = allBut(sandbox, visit);
  const doctor = new RegExp(DOCTORS.oneClinic.name);

  await app.start({ as: "regular" });
  await app.open("AppointmentDetailRedesigned", { appointmentId: visit.id });
  await app.button("More options").click();
  await app.press("Reschedule Consultation");
  const time = await pickSlot(app, { position: 1 });
  await app.settled();
  await app.button("Proceed").dblclick();
  await app.see(/Rescheduled with/);
  // The time must have changed, while the bill below must still equal its copy: moving a visit
  // does not alter what is owed or paid.
  expect(visit.start).not.toBe(start);
  expect([visit.bill, allBut(sandbox, visit)]).toEqual([bill, othersBefore]);

  await app.press("View All Appointments");
  await app.scrollTo(doctor);
  // The list shows hours without a leading zero, so a picked 09:30 is looked for as 9:30. The
  // badge's text follows the time with no space between, and "i" ignores the case of am and pm.
  await expect(app.button(doctor)).toContainText(new RegExp(`, ${time.replace(/^0/, "")}Rescheduled`, "i"));
});

test("an unpaid video booking is paid once, and then offers its receipt, records and call", async ({
  app,
  sandbox,
}) => {
  const call = appointmentIn(sandbox, APPOINTMENTS.unpaidVideoDue);
  const othersBefore = allBut(sandbox, call);
  // A locator is looked up anew at each use, so it can be made before the app starts and can later
  // show that the button has gone.
  const pay = app.button("Pay Rs. 1,500 Online");

  await app.start({ as: "regular" });
  await app.open("AppointmentDetailRedesigned", { appointmentId: call.id });
  // The countdown may stand anywhere from 10:00 to 20:59, which leaves room for a slow start:
  // 19:58 passes, 9:59 does not.
  await app.see(/^(20|1\d):\d\d$/, "Your booking is not confirmed until it is paid.");
  await app.screenshot("booking-unpaid");
  await pay.dblclick();
  await gateway(app).getByText("Decline and return to the app").click();
  await app.see("Payment Pending");
  // A declined payment must leave nothing on the bill, even after a double click on the button.
  expect(call.bill.paid.online).toBe(0);

  // Holds back the gateway's answers for a second, so that the repeated clicks on both buttons
  // overlap with the payment.
  sandbox.faults.push({ match: "/gateway/", mode: "delay", ms: 1000 });
  await pay.dblclick();
  await gateway(app)
    .getByRole("button", { name: /^Pay Rs/ })
    .dblclick();
  await app.see(/Consultation Confirmed with/, "Paid");
  // The fee of 1500 is taken once; 3000 would show that both clicks had paid.
  expect([call.state, call.bill.paid.online, allBut(sandbox, call)]).toEqual(["confirmed", 1500, othersBefore]);

  await app.open("AppointmentDetailRedesigned", { appointmentId: call.id });
  await app.button("Download receipt").click();
  await app.see("PDF saved successfully");
  // With the booking paid, there must be no button left to pay it again.
  await expect(pay).toHaveCount(0);
  await app.screenshot("booking-ready");
  // toMatchObject also compares the length of an array, so there must be exactly one download. Its
  // name is matched by pattern, because the number in it is not known here.
  await expect
    .poll(() => sandbox.world.device.record.downloads)
    .toMatchObject([{ name: expect.stringMatching(/^receipt_\d+\.pdf$/) }]);

  await app.press("Upload Medical Record");
  await app.screenshot("booking-upload");
  await app.press("Upload a File");
  await handedOver(app, "No files selected yet");
  // Both are granted beforehand, so that no question about them stands between the press and the
  // call's waiting screen.
  for (const permission of ["camera", "microphone"]) await app.device({ permission, answer: "granted" });
  await app.press("Start Consultation");
  await app.see(/^Start Call in/);
});
