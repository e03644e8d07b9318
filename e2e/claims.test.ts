/*
 * Follows an insured user through claims, the surgery page and the wallet, checking the screen
 * against the sandbox and against the record of what the phone shared, downloaded or copied. The
 * claim test depends on its order: form, documents, bank, submission, and then the filed claim
 * until it is paid. Taps are doubled at each step that moves the claim forward, and the counts at
 * the end show that it was filed once.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import { creditWallet } from "@sandbox/wallet/ledger";

import { doubleTap } from "./support/doubleTap";
import { pdf, photo, pickFiles } from "./support/files";
import { expect, test } from "./support/fixtures";
import { readStorage } from "./support/phoneStorage";

test("a claim is filed once with its documents, then followed until it is paid", async ({ app, page, sandbox }) => {
  await app.start({ as: "insured" });
  await app.device({ permission: "storage", answer: "granted" });
  await app.open("ClaimManagement");
  await app.field("Patient Name (as per CNIC)*").fill("Sana Malik");
  await app.press("Select claim category");
  await app.press("Lab Tests Bill");
  await app.field("Lab name").fill("City Lab 2");
  // An amount above the plan's balance brings up a message; the form goes on after it is corrected
  // to 1800.
  await app.field("Lab Test Bill").fill("99000");
  await app.see("Entered amount exceeds the OPD balance. Please enter a valid amount.");
  await app.screenshot("claim-form");
  await app.field("Lab Test Bill").fill("1800");
  await doubleTap(app.button("Save and Continue"), 250);

  await app.press("Upload Prescription");
  await pickFiles(page, () => app.press("Upload from gallery"), photo("Prescription"));
  await app.press("Upload Bill / Receipt");
  await pickFiles(page, () => app.press("Upload a file (pdf)"), pdf("Bill"));
  // The bill must be attached before the test moves on, or the claim could go out with one
  // document.
  await expect(app.button("Remove Bill.pdf")).toBeVisible();
  await app.screenshot("claim-documents");
  await doubleTap(app.button("Proceed to payment method"), 250);
  await app.see("Select Bank");
  await app.screenshot("claim-banks");
  await app.press("Indus Bank");

  // Submitting without an account number must be refused, and the form must stay open for it.
  await app.press("Submit Claim Request");
  await app.see("Please enter your account number.");
  await app.field("Enter IBAN No.").fill("PK00INDS0000001");
  // Delays one matching request by 600 ms, so the second tap, 250 ms after the first, comes while
  // it is still pending.
  sandbox.faults.push({ match: "hv/claims/", mode: "delay", ms: 600, times: 1 });
  await doubleTap(app.button("Submit Claim Request"), 250);
  await app.see("OPD Claim Submitted");
  await app.press("Back to home");
  // One PUT for each of the two documents; a repeated submission would raise the number.
  expect(sandbox.requests.filter(({ method }) => method === "PUT")).toHaveLength(2);
  // The seed holds 13 claims, so the slice begins at the new one. If the seed grows, this number
  // has to grow with it.
  expect(sandbox.world.claims.slice(13)).toMatchObject([{ amount: 1800, documents: [{}, {}] }]);

  await app.open("ClaimListing");
  await app.press("Lab Tests");
  await app.see("Claim Amount:", "Rs. 1,800", "Attached Documents");
  await app.button("Bill.pdf").click();
  await expect(page.getByRole("img", { name: "PDF page 1" })).toBeVisible();
  await app.screenshot("claim-viewer");
  await app.button("Previous page").click();
  await app.press("Share");
  await expect
    .poll(() => sandbox.world.device.record.shared)
    .toMatchObject([{ file: expect.stringMatching(/\.(jpg|png)$/) }]);
  await app.press("Download");
  await expect.poll(() => sandbox.world.device.record.downloads).toHaveLength(1);
  await app.button("Close").click();

  // Plays the insurer's part through the sandbox, while the app stays open on its page.
  await page.request.post(`${app.origin}/_sandbox/claims/pay`);
  await app.press("Claim paid");
  await app.see("Proof of payment");
  await app.screenshot("claim-paid");
});

test("the surgery page stays as it is over a lost connection, and steps back", async ({ app, page, sandbox }) => {
  await app.start({ as: "insured" });
  await app.button(/^Planned/).click();
  const web = page.frameLocator("iframe");
  await web.getByText("How it works").click();
  await expect(web.getByText(/meet a surgeon/)).toBeVisible();
  await app.device({ offline: true });
  // Nothing on the screen marks the change of connection, so the test gives the app half a second
  // to react.
  await page.waitForTimeout(500);
  await app.device({ offline: false });
  await page.waitForTimeout(500);
  // A reload of the embedded page would have asked for the steps again.
  expect(sandbox.requestsTo("surgeries/steps")).toHaveLength(1);
  // The first step back stays inside the embedded page; the second one leaves it.
  await app.device({ back: true });
  await expect(web.getByText("Planned surgeries")).toBeVisible();
  await app.device({ back: true });
  await app.seeNo("Plan your surgeries");
});

test("the wallet lists a refund, and an invitation link is copied and followed", async ({ app, page, sandbox }) => {
  // Credited before the start: the account's own 1,500 and this refund make up the Rs. 3,500
  // shown.
  creditWallet(seededAccount(sandbox.world.accounts, "regular"), 2000, "Appointment refund");
  await app.start({ as: "regular", link: "user/wallet" });
  await app.see("Current Balance", "Rs. 3,500", "Transaction History", "+ Rs. 2,000");

  // This link arrives while the app is already running, unlike the one it was started with.
  await app.device({ link: "/user/referral" });
  await app.see("Refer a Friend");
  await app.press("Copy");
  await app.see("Copied");
  await expect.poll(() => sandbox.world.device.record.copied).toEqual([`${app.origin}/go/HV-1`]);

  await page.goto(`${app.origin}/go/HV-1`);
  await app.see("Bookings");
  // The code is written to the phone's storage some time after the page has opened, hence the
  // polling.
  await expect.poll(() => readStorage(page, "UserReferralCode")).toBe("HV-1");
});
