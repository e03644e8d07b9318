import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

const claim_data = { claim_id: 513 };

test("the claim flow offers banks only", async () => {
  await openRoute("BankSelection", { claim_data }, { as: "insured" });
  await screen.findByText("Indus Bank");
  expect(screen.queryByText(/Mobile Wallet|JazzCash/)).toBeNull();
});

test("opened with the choice, a claim is submitted to a mobile wallet", async () => {
  await openRoute("BankSelection", { claim_data, selected_toggle_button: "Refund In Bank" }, { as: "insured" });
  await screen.findByText("Indus Bank");
  await press("Mobile Wallet");
  expect(screen.queryByText("Indus Bank")).toBeNull();

  await press("JazzCash");
  fireEvent.changeText(await screen.findByLabelText("Enter Account No."), "03000000003");
  await press("Submit Claim Request");
  await waitFor(() =>
    expect(sandbox.requests.find(({ method }) => method === "PUT")?.json).toEqual({
      id: 513,
      reimbursement_medium: "mobile_wallet",
      reimbursement_entity: "JazzCash",
      reimbursement_account: "03000000003",
    }),
  );
});
