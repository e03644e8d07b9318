/*
 * Runs the attachments screen against the sandbox server and checks what is sent and what the user
 * sees when limits, lost replies, leaving the screen or a change of session get in the way. Most
 * tests go through openAndPick, which stops with the upload menu open, so that a test can set up
 * its fault before the gallery press starts the upload. Assertions count requests as well as
 * tiles, because a skipped file and a failed one can look the same on screen.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigationRef, openDestination } from "@/navigation/NavigationService";
import { signOutUser } from "@/services/account/signOutUser";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import * as pickers from "@platform/pickers";
import { seededAccount } from "@sandbox/accounts/seed";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { openRoute } from "@test/openRoute";
import { sandbox, sessionOf } from "@test/sandbox";

const MB = 1024 * 1024;
/**
 * Listing the documents uses the same path, so only POST requests count as uploads.
 */
const uploads = () => sandbox.requestsTo("claims/attachments").filter(({ method }) => method === "POST");

/**
 * Takes one size in bytes for each file and names the files by position, which is why later checks
 * look for 0.png. Waiting for Bill.pdf makes sure the list has loaded, as the upload buttons are
 * disabled until then.
 */
async function openAndPick(...sizes: number[]) {
  const files = sizes.map((size, n) => ({ name: `${n}.png`, uri: `file:///${n}.png`, type: "image/png", size }));
  jest.spyOn(pickers, "pickPictures").mockResolvedValue(files);
  await openRoute("UploadAttachments", { claim_data: { claim_id: 513 } }, { as: "insured" });
  await screen.findByLabelText("Remove Bill.pdf");
  await press("Upload Prescription");
}

// Of the six files the first is one byte over the limit and is skipped. Five remain, exactly 5 MB
// being allowed, but one place is taken, so four are sent.
test("a file that is too large, or one too many, is not sent", async () => {
  await openAndPick(5 * MB + 1, 5 * MB, 1, 1, 1, 1);
  await press("Upload from gallery");

  await screen.findByText("Maximum file limit reached. Only the first 5 files will be considered.");
  // The claim holds one prescription already.
  await waitFor(() => expect(uploads()).toHaveLength(4));
});

// The delay keeps the upload running across both navigations. The second visit must first show the
// running batch and then load the list again to find the document.
test("a document that is on its way when the patient goes back shows on the next visit", async () => {
  await openAndPick(1);
  sandbox.faults.push({ match: "claims/attachments", method: "POST", mode: "delay", ms: 1500 });
  await press("Upload from gallery");
  await act(async () => navigationRef.goBack());
  await act(async () => openDestination({ name: "UploadAttachments", params: { claim_data: { claim_id: 513 } } }));
  await screen.findByLabelText("Uploading");
  await screen.findByLabelText("Remove 0.png");
});

test("a document that has arrived shows although the reply was lost, and the others stay if it cannot be looked up", async () => {
  await openAndPick(1);
  loseReplyTo("claims/attachments");
  await press("Upload from gallery");
  await screen.findByLabelText("Remove 0.png");

  sandbox.faults.push({ match: "claims/attachments", mode: "drop" });
  await press("Upload Prescription");
  await press("Upload from gallery");
  // The five are the first list, the upload whose reply was lost, the reload after it, the dropped
  // upload and its dropped reload. Waiting for the last one proves that the failed reload did not
  // clear the tiles.
  await waitFor(() => expect(sandbox.requestsTo("claims/attachments")).toHaveLength(5));
  await waitFor(() => expect(screen.queryByLabelText("Uploading")).toBeNull());
  expect(screen.getByLabelText("Remove 0.png")).toBeOnTheScreen();
});

// The failed deletion makes the screen load the list again. Bill.pdf is then gone, and a required
// group without documents disables the button.
test("a claim does not go on without a document that was deleted although the reply was lost", async () => {
  for (const claim of sandbox.world.claims) claim.submittedAt = undefined;
  await openRoute("UploadAttachments", { claim_data: { claim_id: 513 } }, { as: "insured" });
  loseReplyTo("claims/attachments");
  fireEvent.press(await screen.findByLabelText("Remove Bill.pdf"));
  await waitFor(() => expect(screen.queryByLabelText(/Bill.pdf/)).toBeNull());
  expect(screen.getByRole("button", { name: "Proceed to payment method" })).toBeDisabled();
});

// Removing the tokens on the server makes the first upload fail as a session that is over. That
// ends the batch, so the second file is never sent.
test("documents sent after the session has ended lead to the log-in", async () => {
  await openAndPick(1, 1);
  seededAccount(sandbox.world.accounts, "insured").tokens = [];
  await press("Upload from gallery");
  await screen.findByLabelText("Phone Number");
  expect(uploads()).toHaveLength(1);
});

// The first reply is held so that the session changes in the middle of a batch. The batch checks
// before each file whether its user is still signed in: after signing out the count stays at 1,
// while a new session of the same user lets all 3 go.
test.each([
  ["signing out ends", signOutUser, 1],
  ["a new session of the same user carries on", async () => void store.dispatch(setUser(sessionOf("insured"))), 3],
])("%s a batch of uploads", async (_, change, sent) => {
  await openAndPick(1, 1, 1);
  const answer = holdReply("claims/attachments");
  await press("Upload from gallery");
  await waitFor(() => expect(uploads()).toHaveLength(1));

  await act(() => change());
  await answer();
  await waitFor(() => expect(uploads()).toHaveLength(sent));
});
