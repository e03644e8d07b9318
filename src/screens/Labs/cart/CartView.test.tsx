import { screen } from "@testing-library/react-native";

import { LABS } from "@sandbox/labs/catalogue";
import { openRoute } from "@test/openRoute";

test("a kept cart shows what its test and its bundle cost by now", async () => {
  const lab = { id: LABS.usual.id, name: LABS.usual.name };
  const price = { test_price: 10, price: 10, discounted_price: 10, lab };
  // Many others share its name, and are found first.
  const selectedLabTest = [{ ...price, test_id: 16, test_name: "e" }];
  const selectedLabBundlesTest = [{ ...price, id: 3, name: "Heart Health", key: "BUNDLE" }];
  const state = { labTestReducer: { selectedLab: lab, selectedLabTest, selectedLabBundlesTest } };
  await openRoute("LabbundleDetails", { bundleID: 1 }, { as: "regular", state });
  await screen.findByText("Rs. 4,848");
});
