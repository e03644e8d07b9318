import { act, fireEvent, screen } from "@testing-library/react-native";

import { navigate, navigationRef } from "@/navigation/NavigationService";
import * as pickers from "@platform/pickers";
import { LABS } from "@sandbox/labs/catalogue";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { labCart } from "@test/screens/labs";

test("a prescription stays with its lab, and out of an order that a link leads to", async () => {
  jest.spyOn(pickers, "pickPictures").mockResolvedValue([{ name: "a.png", uri: "a", type: "image/png", size: 1 }]);
  await openRoute("ConfirmLabTestRedesigned", { isUploadPrescription: true }, { as: "regular", state: labCart() });
  fireEvent.press(await screen.findByLabelText("Upload prescription"));
  await press("Upload from Gallery");
  await screen.findByLabelText("a.png");

  await act(async () => navigate("TestListing", { labId: LABS.prepaid.id }));
  await press("HbA1c");
  await press("Add Item");
  await act(async () => navigationRef.goBack());
  await screen.findByLabelText("a.png");
  expect(screen.getByText(LABS.usual.name)).toBeOnTheScreen();

  await act(async () => navigate("TestListing", { labId: LABS.prepaid.id }));
  await press("Proceed");
  await screen.findByText("Who is test for?");
  expect(screen.queryByLabelText("a.png")).toBeNull();
});
