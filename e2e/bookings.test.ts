import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { ORDERS } from "@sandbox/orders/seed";

import { appointmentIn, handedOver } from "./support/appointments";
import { expect, test } from "./support/fixtures";

test("the bookings switch by tab and kind, page in, and open their details", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.press("Bookings");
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
  const lastPage = () => sandbox.requestsTo("v6/bookings?").at(-1)?.url;
  expect(lastPage()).toMatch(/page=1&type=&tz_offset=.*&upcoming=0$/);
  await app.screenshot("list-past");
  await app.scrollTo(new RegExp(DOCTORS.cardiologist.name));
  await app.scrollBy(3000);
  await expect.poll(lastPage).toContain("page=2&");
  await app.settled();
  await app.text(new RegExp(DOCTORS.covered.name)).last().click();
  await app.see("Consultation Details", "Book Again");

  await app.open("AppointmentDetailRedesigned", { appointmentId: ORDERS.medicineOnItsWay, type: "MEDICINE_ORDER" });
  await app.see("Medicine Order Details", "Paracetamol 500 mg × 3", /^Est\. Delivery time: /, /^Placed on: /);
  await app.screenshot("booking-medicine");
  await app.open("AppointmentDetailRedesigned", { appointmentId: ORDERS.surgery, type: "SURGERY" });
  await app.see("Procedures & Surgeries Details", /^Booked on: /);
  await app.screenshot("booking-surgery");
  await app.open("AppointmentDetailRedesigned", { appointmentId: 1 });
  await app.see("Something went wrong", "Tap to retry");
  await app.screenshot("booking-failed");
});

test("a paid appointment is cancelled and refunded once, after a failed try", async ({ app, sandbox }) => {
  const account = seededAccount(sandbox.world.accounts, "regular");
  const walletBefore = account.wallet;
  const visit = appointmentIn(sandbox, APPOINTMENTS.paidVisit);
  const others = () => JSON.stringify(sandbox.world.appointments.filter((other) => other !== visit));
  const othersBefore = others();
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
  await expect.poll(() => sandbox.world.device.record.opened[0]).toMatch(/api=1&travelmode=driving&destination=\d/);
  await app.screenshot("booking-paid");
  await app.button("More options").click();
  await app.screenshot("booking-options");
  await app.device({ back: true });

  sandbox.faults.push({ match: "appointment/delete", mode: "http-500", times: 1 });
  await (await askToCancel()).click();
  await app.see("Could not cancel the appointment", "Consultation Details");
  expect([visit.state, account.wallet]).toEqual(["confirmed", walletBefore]);

  sandbox.faults.push({ match: "appointment/delete", mode: "delay", ms: 500 });
  await (await askToCancel()).dblclick();
  await app.see("Your appointment has been cancelled", "Upcoming");
  await app.seeNo(new RegExp(DOCTORS.oneClinic.name));
  expect(sandbox.requestsTo("appointment/delete")).toHaveLength(2);
  expect([visit.state, account.wallet, others()]).toEqual(["cancelled", walletBefore + 2000, othersBefore]);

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
  await app.press("Open PDF");
  await handedOver(app);

  await app.open("AppointmentDetailRedesigned", { appointmentId: APPOINTMENTS.awaitingFeedback });
  await app.button("Request Prescription").dblclick();
  await app.see("Your request has been sent to the doctor.", "Prescription Request Sent to your Doctor");
  await app.screenshot("booking-prescription");
  expect(sandbox.requestsTo("send_prescription_request")).toHaveLength(1);
  expect(appointmentIn(sandbox, APPOINTMENTS.awaitingFeedback).prescriptionRequested).toBe(true);
});
