import { act, fireEvent, screen } from "@testing-library/react-native";

import { store } from "@/state/store";
import { LABS } from "@sandbox/labs/catalogue";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

test("a test that was found by search is not chosen before its lab's terms are known", async () => {
  sandbox.faults = [{ match: `/labs/${LABS.prepaid.id}/tests`, mode: "http-500", times: 1 }];
  await openRoute("TestListing", { labId: LABS.prepaid.id }, { as: "insured" });
  await screen.findByTestId("load-failure");
  await act(async () => fireEvent.changeText(screen.getByLabelText("Search lab test"), "hba"));

  await press("Try again");
  await press("HbA1c");
  expect(store.getState().labTestReducer.selectedLab).toMatchObject({ prepayment_required: 1, is_cashless: 1 });
});
