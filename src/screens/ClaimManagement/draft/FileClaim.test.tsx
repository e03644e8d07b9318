/*
 * Drives the claim form through the real screens and compares the result with the claims held by
 * the sandbox. The helpers fill in the form and save it, while the tests change the sandbox world
 * in between to stand for a server that has moved on. They cover reuse of a draft, reading of
 * amounts, submissions whose answer was missed, changed balances and a lost connection.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigationRef, openDestination } from "@/navigation/NavigationService";
import { pause } from "@foundation/timing/pause";
import { seededAccount } from "@sandbox/accounts/seed";
import { press } from "@test/interact";
import { openRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

const goBack = () => act(async () => navigationRef.goBack());
/**
 * Amounts rather than claims, so that one comparison shows both how many drafts there are and what
 * was saved last.
 */
const drafts = () => sandbox.world.claims.filter(({ submittedAt }) => !submittedAt).map(({ amount }) => amount);

/**
 * Returns once the upload step is on screen, so the draft is in the sandbox by then.
 */
async function saveBill(amount: string) {
  fireEvent.changeText(await screen.findByPlaceholderText("e.g. Rs.500"), amount);
  await press("Save and Continue");
  await screen.findByText("Upload Prescription");
}

/**
 * Needs a blank form, as it fills in the name and the category first.
 */
async function startClaim(amount: string) {
  fireEvent.changeText(await screen.findByPlaceholderText("e.g. Ayesha Khan"), "Sana Malik");
  await press("Select claim category");
  await press("Medicine Bill");
  await saveBill(amount);
}

test("going back changes the same draft, and a claim that was left goes on with its documents", async () => {
  await openRoute("ClaimManagement", undefined, { as: "insured" });
  await startClaim("700");
  await goBack();
  // The form kept its name and category while the upload step lay over it, so only the amount is
  // written again.
  await saveBill("800");
  // One entry: a second draft would give [700, 800].
  expect(drafts()).toEqual([800]);

  // The draft is the newest claim and so the last; the one before it lends its documents.
  const [submitted, draft] = sandbox.world.claims.slice(-2);
  draft?.documents.push(...(submitted?.documents ?? []));
  // The first step back leaves the uploads, the second leaves the form itself, so that the next
  // opening starts blank.
  await goBack();
  await goBack();
  await act(async () => openDestination({ name: "ClaimManagement" }));
  await startClaim("300");
  // The same draft went from 800 to 300, and the document put into it is still listed below.
  expect(drafts()).toEqual([300]);
  await screen.findByLabelText("Remove Bill.pdf");
});

test("a sum is claimed as it was written, and not at all unless it is sure", async () => {
  await openRoute("ClaimManagement", undefined, { as: "insured" });
  fireEvent.changeText(await screen.findByPlaceholderText("e.g. Ayesha Khan"), "Sana Malik");
  await press("Select claim category");
  await press("Medicine Bill");
  const bill = screen.getByPlaceholderText("e.g. Rs.500");
  // Zero is no claim, and "1.500" can be read as 1,500 or as one and a half, so neither may be
  // saved.
  for (const unsure of ["0", "Rs. 1.500"]) {
    fireEvent.changeText(bill, unsure);
    expect(screen.getByRole("button", { name: "Save and Continue" })).toBeDisabled();
    expect(screen.getByText("Please enter a valid amount.")).toBeOnTheScreen();
  }

  fireEvent.changeText(bill, "");
  // Typed key by key, as the field passes through "." and ".2" before ".25", and must not lose
  // what is not yet an amount.
  for (const key of ".25") fireEvent.changeText(bill, bill.props.value + key);
  await press("Save and Continue");
  await screen.findByText("Upload Prescription");
  expect(drafts()).toEqual([0.25]);
});

test("a submission that the app did not live to hear of is told before another claim is started", async () => {
  await openRoute("ClaimManagement", undefined, { as: "insured" });
  await startClaim("700");
  // Marks the draft as submitted in the sandbox alone, as if the app had closed before the answer
  // came.
  Object.assign(sandbox.world.claims.at(-1) ?? {}, { submittedAt: Date.now() });
  screen.unmount();

  await openRoute("ClaimManagement", undefined, { as: "insured" });
  await waitFor(() => expect(phone.alerts).toMatchObject([{ title: "OPD Claim Submitted" }]));
  await startClaim("300");
  // The submitted claim of 700 is left as it was, and the new sum goes to a draft of its own.
  expect(drafts()).toEqual([300]);
});

test("a claim is held against the balance of today's plan, not of the one that Home has shown", async () => {
  await startApp({ as: "insured" });
  // Changes the plan after the app has started, so the balance it already holds is out of date.
  seededAccount(sandbox.world.accounts, "insured").plans.reverse();
  await act(async () => openDestination({ name: "ClaimManagement" }));
  await press("Select claim category");
  await press("Medicine Bill");
  await screen.findByText("Rs. 800");
});

test("a claim that is refused shows what the plan has left by then", async () => {
  await openRoute("ClaimManagement", undefined, { as: "insured" });
  fireEvent.changeText(await screen.findByPlaceholderText("e.g. Ayesha Khan"), "Sana Malik");
  await press("Select claim category");
  await press("Medicine Bill");
  // 1700 lies within the 24,500 shown, so the form lets it through and the refusal has to come
  // from the sandbox.
  fireEvent.changeText(screen.getByPlaceholderText("e.g. Rs.500"), "1700");
  await screen.findByText("Rs. 24,500");
  seededAccount(sandbox.world.accounts, "insured").plans.reverse();
  await press("Save and Continue");
  await screen.findByText("Rs. 800");
});

test("a claim that finds no connection tells so once", async () => {
  await openRoute("ClaimManagement", undefined, { as: "insured" });
  fireEvent.changeText(await screen.findByPlaceholderText("e.g. Ayesha Khan"), "Sana Malik");
  await press("Select claim category");
  await press("Medicine Bill");
  fireEvent.changeText(screen.getByPlaceholderText("e.g. Rs.500"), "700");
  phone.setConnected(false);
  await press("Save and Continue");
  await waitFor(() => expect(phone.alerts).toHaveLength(1));
  await phone.pressAlertButton("Ok");
  // Leaves time for a second alert to appear before the count is taken again.
  await act(() => pause(600));
  expect(phone.alerts).toHaveLength(1);
});
