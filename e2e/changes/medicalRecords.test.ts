/*
 * Covers adding, editing, deleting, sharing and unsharing medical records, from the records page,
 * a booking and a consultation. The helpers build on each other: openRecords or openCall starts
 * the app on prepared data, then startReport, addUnshared, chooseFromMenu or the askToDelete pair
 * carries on from the open screen. Because those later helpers do not start the app themselves,
 * some of them also serve as reachAgain. Changes to the sandbox's world come before the start, so
 * that the app loads them.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import type { Sandbox } from "@sandbox/core/sandbox";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";
import { pdf, pickFiles } from "../support/files";

const appointmentId = APPOINTMENTS.videoInWindow;

async function openRecords(app: App) {
  await app.start({ as: "regular", link: "patient/medicalRecords/USER" });
  // Waiting for this label makes sure the list has loaded, and the sharing cases below count from
  // this one doctor.
  await app.see("Shared with 1 doctor");
}

async function chooseFromMenu(app: App, option: string) {
  await app.button("Lab report options").first().click();
  await app.press(option);
}

/** Makes the prescription of the running consultation the patient's own, so that it can be deleted. */
async function openCall(app: App, sandbox: Sandbox, route: "LandingView" | "VideoConsultation") {
  // The loop changes every record in the world, and sharedWith is replaced, not extended: a record
  // ends up shared with its own doctor alone.
  for (const record of sandbox.world.medicalRecords)
    Object.assign(record, { addedBy: "USER", sharedWith: [record.doctorId] });
  await app.start({ as: "regular" });
  // Both answers are given before the route opens, so the call screen finds the permissions
  // settled.
  for (const permission of ["camera", "microphone"]) await app.device({ permission, answer: "granted" });
  await app.open(route, { appointmentId: String(appointmentId) });
}

async function askToDelete(app: App) {
  // The menu entry only raises a question; the button returned is the one that confirms it.
  await chooseFromMenu(app, "Delete Record");
  return app.button("DELETE");
}

async function askToDeleteInCall(app: App) {
  await app.button("Remove Prescription").click();
  return app.button("Yes");
}

async function startReport(app: App) {
  await app.press("Add medical record");
  // The press is passed as a function, so that pickFiles can run it itself and catch the file
  // chooser it opens.
  await pickFiles(app.page, () => app.press("Upload files"), pdf("Referral"));
  await app.press("Report");
}

/**
 * Uploads a record with a doctor chosen and the switch flipped, then stops at the question that
 * follows. The upload itself has gone through by then, so YES stands for the sharing request
 * alone. A second call uploads another record instead of returning to the first.
 */
async function addUnshared(app: App) {
  await startReport(app);
  await app.press("Doctor (optional)");
  await app.press("Dr. Taimur Lodhi");
  await app.page.getByRole("switch").click();
  await app.press("Upload record");
  return app.button("YES");
}

testChanges([
  {
    name: "adding a record",
    request: "POST add_medical_record",
    async reach(app) {
      await openRecords(app);
      await startReport(app);
      return app.button("Upload record");
    },
    // startReport leaves the optional doctor out, and the new record is recognised by that gap.
    success: (app) => app.text("Doctor name not added"),
  },
  {
    name: "uploading a record to a booking",
    request: "POST add_medical_record",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("AppointmentDetailRedesigned", { appointmentId: String(APPOINTMENTS.paidVisit) });
      await app.press("Upload Medical Record");
      await pickFiles(app.page, () => app.press("Upload a File"), pdf("Discharge"));
      await app.press("Select");
      await app.press("Invoice");
      // The booking's own button has the same label and was pressed above; last() takes the one
      // further down the document.
      return app.button("Upload Medical Record").last();
    },
    // OK has to be pressed before the upload button can be used again. The file and its type are
    // not picked a second time.
    async reachAgain(app) {
      await app.press("OK");
      return app.button("Upload Medical Record").last();
    },
    success: (app) => app.button(/record 1/i),
  },
  {
    name: "adding a record in a classic call",
    request: "POST add_medical_record",
    async reach(app, sandbox) {
      await openCall(app, sandbox, "LandingView");
      await app.press("Add Records");
      await app.press("Add More");
      await pickFiles(app.page, () => app.press("Upload files"), pdf("Referral"));
      await app.press("Invoice");
      return app.button("Upload record");
    },
    success: (app) => app.button("Remove Invoice"),
  },
  {
    name: "editing a record",
    request: "POST edit_medical_record",
    async reach(app) {
      await openRecords(app);
      await chooseFromMenu(app, "Edit Record");
      return app.button("Save record");
    },
    success: (app) => app.text("Medical Record successfully updated"),
  },
  {
    name: "a new family member for a record",
    request: "POST patient/save",
    async reach(app) {
      await openRecords(app);
      await chooseFromMenu(app, "Edit Record");
      await app.press("Record for");
      await app.press("Add family member");
      await app.field("Name").fill("Hina Khan");
      return app.button("Add");
    },
    // The steps fill in a name but choose no relation, so the one in brackets is what results when
    // none is picked.
    success: (app) => app.text("Hina Khan (Spouse)"),
  },
  {
    name: "deleting a record",
    request: "DELETE delete_record",
    async reach(app) {
      await openRecords(app);
      return askToDelete(app);
    },
    async reachAgain(app) {
      await app.press("Open");
      return askToDelete(app);
    },
    success: (app) => app.text("Medical Record has been deleted"),
  },
  {
    name: "deleting a record in a classic call",
    request: "DELETE delete_record",
    async reach(app, sandbox) {
      await openCall(app, sandbox, "LandingView");
      await app.press("Add Records");
      return askToDeleteInCall(app);
    },
    reachAgain: askToDeleteInCall,
    success: (app) => app.text("Medical Record has been deleted"),
  },
  {
    name: "removing a page before a call",
    request: "DELETE delete_single_attachment",
    async reach(app, sandbox) {
      await openCall(app, sandbox, "VideoConsultation");
      return app.button("Remove Record 1");
    },
    success: (app) => app.text(/^Add your medical record for better/),
  },
  {
    name: "sharing a record",
    request: "POST share_medical_record",
    async reach(app) {
      await openRecords(app);
      await app.press("Shared with 1 doctor");
      await app.field("Search doctor to share").fill("Taimur");
      await app.press("Dr. Taimur Lodhi");
      return app.button("Done");
    },
    // The record starts with one doctor, and ticking one more makes two.
    success: (app) => app.text("Shared with 2 doctors"),
  },
  {
    name: "sharing a new record when asked",
    request: "POST share_medical_record",
    async reach(app) {
      await openRecords(app);
      return addUnshared(app);
    },
    reachAgain: addUnshared,
    // nth counts from zero, so this needs two matching records: the seeded one and the new one,
    // now shared with its doctor.
    success: (app) => app.page.getByText("Shared with 1 doctor").nth(1),
  },
  {
    name: "unsharing a record",
    request: "POST share_medical_record",
    async reach(app, sandbox) {
      // Records that nobody shares are taken out first; otherwise their label would satisfy
      // success before anything was unshared.
      sandbox.world.medicalRecords = sandbox.world.medicalRecords.filter(({ sharedWith }) => sharedWith.length > 0);
      await openRecords(app);
      await app.press("Shared with 1 doctor");
      await app.page.getByRole("checkbox").click();
      return app.button("Done");
    },
    success: (app) => app.text(/Not shared with anyone/),
  },
]);
