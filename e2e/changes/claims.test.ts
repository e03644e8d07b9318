/*
 * Follows an insurance claim from draft to submission, including its documents. Rows that need an
 * unfinished claim turn a seeded one back into a draft before the app starts, and the upload rows
 * also set up an answer to the browser's file chooser beforehand. The controls come back
 * unpressed, and uploads reopen their sheet for a second attempt.
 */
import type { Sandbox } from "@sandbox/core/sandbox";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";
import { photo } from "../support/files";

/**
 * Used in two shapes: the draft screens take it whole under the key claim_data, while ClaimDetails
 * takes its claim_id directly as the route parameter.
 */
const claim_data = { claim_id: 513 };

/** Makes the newest claim a draft again, and starts the app. */
function startWithDraft(app: App, sandbox: Sandbox) {
  // Clearing submittedAt is what makes the claim a draft. If no claim had this id, the loop would
  // change nothing and raise no error.
  for (const claim of sandbox.world.claims) if (claim.id === claim_data.claim_id) claim.submittedAt = undefined;
  return app.start({ as: "insured" });
}

async function openGallery(app: App, opener: string) {
  await app.press(opener);
  return app.button("Upload from gallery");
}

/**
 * The listener stays on the page, so it also answers the chooser of a second attempt. It has to be
 * set before the gallery button is pressed.
 */
const answerChoosers = ({ page }: App) => page.on("filechooser", (chooser) => chooser.setFiles(photo("Receipt")));

testChanges([
  {
    name: "saving a draft claim",
    request: "POST hv/claims",
    async reach(app) {
      await app.start({ as: "insured" });
      await app.open("ClaimManagement");
      await app.field("Patient Name (as per CNIC)*").fill("Sana Malik");
      await app.press("Select claim category");
      await app.press("Medicine Bill");
      await app.field("Medicine Bill").fill("700");
      return app.button("Save and Continue");
    },
    success: (app) => app.text("Proof of Payment*"),
  },
  {
    name: "uploading a claim's document",
    request: "POST claims/attachments",
    async reach(app, sandbox) {
      answerChoosers(app);
      await startWithDraft(app, sandbox);
      await app.open("UploadAttachments", { claim_data });
      return openGallery(app, "Upload Prescription");
    },
    reachAgain: (app) => openGallery(app, "Upload Prescription"),
    success: (app) => app.page.getByLabel("Remove Receipt.png"),
  },
  {
    name: "deleting a claim's document",
    request: "DELETE claims/attachments",
    async reach(app, sandbox) {
      await startWithDraft(app, sandbox);
      await app.open("UploadAttachments", { claim_data });
      return app.button("Remove Prescription.png");
    },
    success: (app) => app.text("Attachment deleted."),
  },
  {
    name: "submitting a claim",
    request: "PUT hv/claims",
    async reach(app, sandbox) {
      await startWithDraft(app, sandbox);
      // The bank is passed in as already chosen, which leaves only the IBAN to type.
      await app.open("AccountInfo", { claim_data, bank: { name: "Indus Bank", is_bank: true } });
      await app.field("Enter IBAN No.").fill("PK00INDS0000001");
      return app.button("Submit Claim Request");
    },
    success: (app) => app.text("OPD Claim Submitted"),
  },
  {
    name: "adding a document to a submitted claim",
    request: "POST claims/attachments",
    async reach(app) {
      answerChoosers(app);
      // Starts without startWithDraft, because this claim has to stay submitted.
      await app.start({ as: "insured" });
      await app.open("ClaimDetails", claim_data);
      return openGallery(app, "Add Image");
    },
    reachAgain: (app) => openGallery(app, "Add Image"),
    success: (app) => app.page.getByLabel("Receipt.png"),
  },
]);
