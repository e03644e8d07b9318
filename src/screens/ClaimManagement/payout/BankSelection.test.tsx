/*
 * Covers the choice of a bank or wallet and the submission that follows, down to the request that
 * is sent. The last test loses the reply to an accepted submission and checks that the patient
 * still hears of it.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import { press } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

/**
 * The id of a claim that the sandbox already holds.
 */
const claim_data = { claim_id: 513 };

test("the claim flow offers banks only", async () => {
  await openRoute("BankSelection", { claim_data }, { as: "insured" });
  await screen.findByText("Indus Bank");
  expect(screen.queryByText(/Mobile Wallet|JazzCash/)).toBeNull();
});

test("opened with the choice, a claim is submitted to a mobile wallet", async () => {
  // The second parameter is what brings up the toggle; without it, as above, only banks are
  // offered.
  await openRoute("BankSelection", { claim_data, selected_toggle_button: "Refund In Bank" }, { as: "insured" });
  await screen.findByText("Indus Bank");
  await press("Mobile Wallet");
  expect(screen.queryByText("Indus Bank")).toBeNull();

  await press("JazzCash");
  fireEvent.changeText(await screen.findByLabelText("Enter Account No."), "03000000003");
  await press("Submit Claim Request");
  // The medium has to follow from the list that was chosen, as the entity is only a name.
  await waitFor(() =>
    expect(sandbox.requests.find(({ method }) => method === "PUT")?.json).toEqual({
      id: 513,
      reimbursement_medium: "mobile_wallet",
      reimbursement_entity: "JazzCash",
      reimbursement_account: "03000000003",
    }),
  );
});

test.each([
  ["at once", 0],
  ["by the second press, if the claim could not be looked up", 1],
])("a claim whose submission was accepted, though the reply was lost, is told as submitted %s", async (_, times) => {
  const claim = sandbox.world.claims.find(({ id }) => id === claim_data.claim_id);
  // Turns the seeded claim back into a draft, so that the press below is what submits it.
  delete claim?.submittedAt;
  await openRoute("AccountInfo", { claim_data, bank: { name: "Indus Bank", is_bank: true } }, { as: "insured" });
  fireEvent.changeText(await screen.findByLabelText("Enter IBAN No."), "PK36SCBL0000001123456702");
  loseReplyTo("hv/claims/");
  // With 0 the lookup after the lost reply succeeds at once; with 1 it is lost too, and a second
  // press is needed.
  sandbox.faults.push({ match: "hv/claims/", method: "GET", mode: "drop", times });
  await press("Submit Claim Request");
  if (times > 0) {
    await screen.findByText("Something went wrong.");
    await press("Submit Claim Request");
  }
  await screen.findByText("OPD Claim Submitted");
  // Shows that the sandbox did accept the submission, so the message is true.
  expect(claim?.submittedAt).toBeDefined();
});
