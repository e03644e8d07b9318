/*
 * Checks on two screens that five of six picked files are kept and that the user is told so.
 */
import { screen } from "@testing-library/react-native";

import * as pickers from "@platform/pickers";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { labCart } from "@test/screens/labs";

// The gallery is mocked to return six pictures, so no system picker opens. Each kept file is
// counted by its "Remove" badge. The pattern for the button accepts its label with or without the
// second "i".
test.each(["ConfirmLabTest", "Pharmacy"] as const)("%s tells of a file too many", async (route) => {
  const files = ["a", "b", "c", "d", "e", "f"].map((name) => ({ name, uri: name, type: "image/png", size: 1 }));
  jest.spyOn(pickers, "pickPictures").mockResolvedValue(files);
  await openRoute(route, undefined, { as: "regular", state: labCart() });
  await press(/^Upload Prescripti?on$/);
  await press("Upload from gallery");
  await screen.findByText("Maximum file limit reached. Only the first 5 files will be considered.");
  expect(screen.getAllByLabelText(/^Remove /)).toHaveLength(5);
});
