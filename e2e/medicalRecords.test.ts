/*
 * Follows medical records through their whole life, from upload, editing and sharing to deletion,
 * and through the list's paging, filters and search. The later tests attach files to a booking
 * instead, entering its screens directly with `app.open` and seeded appointment ids. Files come
 * from `pickFiles`, which is handed the action that opens the chooser. Where double taps are
 * tried, the count of requests or of remaining pages shows whether the second tap did anything.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { bookingObject } from "@test/bookings";

import { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { pdf, photo, pickFiles } from "./support/files";
import { expect, test } from "./support/fixtures";

/**
 * Opens the menu of the first record of the given type, so at least one must be on screen, and
 * with several the topmost in page order is used.
 */
async function chooseFromMenu(app: App, type: string, option: string) {
  await app.button(`${type} options`).first().click();
  await app.press(option);
}

test("a record is added, viewed, edited, shared, unshared and deleted", async ({ app, page, sandbox }) => {
  await app.start({ as: "smallWallet" });
  // Granted ahead of the upload, so that no permission prompt comes between the press and the file
  // chooser.
  await app.device({ permission: "storage", answer: "granted" });
  await app.press("Records");
  await app.see("All your medical records in one place");
  await app.press("Add medical record");
  // Two pictures make one record of two pages, which the viewer steps below rely on.
  await pickFiles(page, () => app.press("Upload from gallery"), photo("Front"), photo("Back"));
  await app.press("Report");
  await app.see("Zain Abbas (You)");
  await app.screenshot("record-add");
  // Slows the attachment upload so that "Uploading records..." stays up long enough to be seen and
  // the second tap arrives during it. The count below is of records created, not of attachments,
  // so the two pictures don't raise it.
  sandbox.faults.push({ match: "add_attachment", mode: "delay", ms: 1500 });
  await doubleTap(app.button("Upload record"), 250);
  await app.see("Uploading records...");
  await app.see("1 Lab report");
  expect(sandbox.requestsTo("add_medical_record")).toHaveLength(1);

  await app.button("Lab report, page 2").click();
  await app.button("Next page").click();
  await expect(page.getByRole("img", { name: "Page 2 of 2" })).toBeVisible();
  await app.button("Close").last().click();

  await chooseFromMenu(app, "Lab report", "Edit Record");
  await app.press("Record for");
  // The family member is created from inside the edit form and becomes the record's patient, as
  // the check after "Save record" expects both the new name and the chosen doctor.
  await app.press("Add family member");
  await app.field("Name").fill("Hina Abbas");
  await app.screenshot("record-new-member");
  await app.button("Add").click();
  await app.see("Hina Abbas (Spouse)");
  await app.press("Doctor (optional)");
  await app.field("Type doctor name").fill("Taimur");
  await app.see('Add doctor named "Taimur"');
  await app.screenshot("record-doctor");
  await app.press("Dr. Taimur Lodhi");
  await app.press("Save record");
  await app.see("Medical Record successfully updated", "Hina Abbas", "Dr. Taimur Lodhi");

  await app.press("Share");
  await app.field("Search doctor to share").fill("Mahnoor");
  await app.press("Dr. Mahnoor Kazmi");
  await app.screenshot("record-share");
  await app.press("Done");
  await app.press("Shared with 1 doctor");
  await app.see("Already shared with");
  // Pressing a doctor who already has access takes that access away, so the same name serves for
  // sharing and for unsharing.
  await app.press("Dr. Mahnoor Kazmi");
  await app.press("Done");
  await app.see(/Not shared with anyone/);

  await chooseFromMenu(app, "Lab report", "Delete Record");
  await app.screenshot("record-delete");
  await app.press("DELETE");
  await app.see("Medical Record has been deleted", "All your medical records in one place");
});

test("the records are paged, filtered and searched", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.press("Records");
  await app.see("Shared with 1 doctor");
  await app.scrollBy(4000);
  // Polled because the scroll only sets the loading off, and the request may come a moment later.
  await expect.poll(() => sandbox.requestsTo("fetch_medical_records?page=2")).toHaveLength(1);

  await app.press("Lab Reports");
  await app.settled();
  await app.see(/Added by lab/);
  await app.press("Added by Doctor");
  await app.seeNo(/Added by lab/, /Added by you/);
  await app.press("All");
  await app.see(/Added by you/);

  await doubleTap(app.button("Search records"), 300);
  await app.button("Search").waitFor();
  // The patient and the doctor narrow the list together: the vaccination stays and the
  // prescription goes.
  await app.page.getByRole("checkbox", { name: "Hamza Khan" }).click();
  await app.page.getByRole("checkbox", { name: /Qasim Rana/ }).click();
  await app.screenshot("record-search");
  await app.button("Search").click();
  await app.see("1 Vaccination");
  await app.seeNo("1 Prescription");
  await app.screenshot("record-criteria");
  // The type filter applies on top of the search criteria, so nothing is left. Clearing both
  // criteria while "Lab Reports" is still chosen brings the lab's records back.
  await app.press("Lab Reports");
  await app.see("No Lab Reports Yet");
  await app.screenshot("record-no-lab-reports");
  await app.button("Clear Hamza Khan").click();
  await app.button("Clear Dr. Qasim Rana").click();
  await app.see(/Added by lab/);
});

test("a PDF uploaded to a booking shows there, opens and downloads", async ({ app, page }) => {
  await app.start({ as: "regular" });
  await app.open("AppointmentDetailRedesigned", { appointmentId: String(APPOINTMENTS.paidVisit) });
  await app.press("Upload Medical Record");
  await pickFiles(page, () => app.press("Upload a File"), pdf("Discharge"));
  await app.press("Select");
  await app.press("Invoice");
  await app.screenshot("record-upload");
  // The booking's own button, pressed above, has the same label, so the last match is taken.
  await doubleTap(app.button("Upload Medical Record").last(), 250);

  await app.button(/record 1/i).click();
  await expect(page.getByRole("img", { name: "PDF page 1" })).toBeVisible();
  await app.screenshot("record-viewer");
  await app.device({ permission: "notifications", answer: "granted" });
  await app.button("Download record").click();
  await app.see("File downloaded successfully");
});

test("a double tap removes one page, before the upload and after it", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  for (const permission of ["camera", "microphone", "storage"]) await app.device({ permission, answer: "granted" });
  await app.open("AppointmentDetailRedesigned", { appointmentId: String(APPOINTMENTS.videoInWindow) });
  await app.press("Start Consultation");
  await app.see("Join Consultation");
  await app.press("Upload Medical Records");
  // The spread hands the three pictures over as separate arguments. Their buttons carry the file
  // name, such as "Remove A.png".
  await pickFiles(page, () => app.press("Upload from Gallery"), ...["A", "B", "C"].map(photo));
  await doubleTap(app.button("Remove A.png"), 250);
  await app.press("Select");
  await app.press("Invoice");
  await app.button("Upload Medical Record").click();

  // Once uploaded, pages go by number instead of file name. Of three pictures one was removed
  // before the upload, leaving two, and this removal must leave one; a second tap that counted
  // would remove another.
  await doubleTap(app.button("Remove Record 1"), 300);
  await expect(app.button(/^Remove Record/)).toHaveCount(1);
  expect(sandbox.requestsTo("delete_single_attachment")).toHaveLength(1);
});

// Runs the same test for two confirmation screens, each paired with the label of its own upload
// control. `as const` keeps the pairs as exact literals instead of widening them to `string[]`.
for (const [confirmation, share] of [
  ["BookingSuccessExperimental", "Share Medical Records With Doctor"],
  ["PaymentConfirmation", "Upload Medical Record"],
] as const) {
  test(`${confirmation} hands its patient and doctor to a new record, which then shows on the booking`, async ({
    app,
    page,
    sandbox,
  }) => {
    // The name is part of the data: `{ AppoId }` below turns it into the parameter's key, so
    // renaming the variable would change what the screen receives. The same id opens the booking
    // at the end, where the new record must appear.
    const AppoId = String(APPOINTMENTS.paidVisit);
    const bookingObj = bookingObject(sandbox.world, DOCTORS.oneClinic);
    await app.start({ as: "regular" });
    await app.open(confirmation, { appointment: AppoId, apptObj: { AppoId }, bookingObj });
    await app.press(share);
    await pickFiles(page, () => app.press("Upload files"), pdf("Referral"));
    await app.see("Share record with doctor");
    await app.press("Upload record");
    await app.see("Add medical record");
    await app.open("AppointmentDetailRedesigned", { appointmentId: AppoId });
    await expect(app.button(/record 1/i)).toBeVisible();
  });
}
