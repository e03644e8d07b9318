import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigate, navigationRef } from "@/navigation/NavigationService";
import { pause } from "@foundation/timing/pause";
import * as pickers from "@platform/pickers";
import type { PickedFile } from "@platform/pickers/types";
import { seededAccount } from "@sandbox/accounts/seed";
import { LABS } from "@sandbox/labs/catalogue";
import { pickCountry, press, pressOnSlowServer } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";
import { labCart } from "@test/screens/labs";

async function addFromAnotherLab() {
  await act(async () => navigate("TestListing", { labId: LABS.prepaid.id }));
  await press("HbA1c");
  await press("Add Item");
  await act(async () => navigationRef.goBack());
}

test("a prescription stays with its lab, and out of an order that a link leads to", async () => {
  jest.spyOn(pickers, "pickPictures").mockResolvedValue([{ name: "a.png", uri: "a", type: "image/png", size: 1 }]);
  await openRoute("ConfirmLabTestRedesigned", { isUploadPrescription: true }, { as: "regular", state: labCart() });
  fireEvent.press(await screen.findByLabelText("Upload prescription"));
  await press("Upload from Gallery");
  await screen.findByLabelText("a.png");

  await addFromAnotherLab();
  await screen.findByLabelText("a.png");
  expect(screen.getByText(LABS.usual.name)).toBeOnTheScreen();

  await act(async () => navigate("TestListing", { labId: LABS.prepaid.id }));
  await press("Proceed");
  await screen.findByText("Who is test for?");
  expect(screen.queryByLabelText("a.png")).toBeNull();
});

test.each(["ConfirmLabTestRedesigned", "ConfirmLabTest"] as const)(
  "%s starts over for the tests of another lab",
  async (route) => {
    jest.spyOn(pickers, "pickPictures").mockResolvedValue([{ name: "a.png", uri: "a", type: "image/png", size: 1 }]);
    await openRoute(route, undefined, { as: "regular", state: labCart() });
    await press(/^Upload Prescript/);
    await press(/^Upload from gallery$/i);
    await screen.findByLabelText("a.png");
    await addFromAnotherLab();
    await screen.findByText(LABS.prepaid.name);
    expect(screen.queryByLabelText("a.png")).toBeNull();
  },
);

test.each(["ConfirmLabTestRedesigned", "ConfirmLabTest"] as const)(
  "%s can't go on without a prescription that is still being read",
  async (route) => {
    let finishReading: (files: PickedFile[]) => void = jest.fn();
    jest.spyOn(pickers, "pickPictures").mockReturnValue(new Promise((resolve) => (finishReading = resolve)));
    await openRoute(route, undefined, { as: "regular", state: labCart() });
    await press(/^Upload Prescript/);
    await press(/^Upload from gallery$/i);
    fireEvent(screen.getByText(/^Upload from gallery$/i), "requestClose");
    await act(() => pause(600));
    screen.getByText("Please wait");
    await act(async () => finishReading([{ name: "a.png", uri: "a", type: "image/png", size: 1 }]));
    await screen.findByLabelText("a.png");
    await waitFor(() => expect(screen.queryByText("Please wait")).toBeNull());
  },
);

test("the payment step of one lab's order gives way when the cart goes over to another", async () => {
  await openRoute("ConfirmLabTestRedesigned", undefined, { as: "regular", state: labCart() });
  await press("Proceed");
  await press("Cash at Lab");
  await addFromAnotherLab();
  expect(currentRoute()?.name).toBe("ConfirmLabTestRedesigned");
});

test.each([
  { lab: LABS.usual, offers: "a home sample, too", count: 1 },
  { lab: LABS.cashOnly, offers: "visits alone", count: 0 },
])("$lab.name offers $offers", async ({ lab, count }) => {
  await openRoute("TestListing", { labId: lab.id }, { as: "regular" });
  await press("HbA1c");
  await press("Proceed");
  await screen.findByRole("radio", { name: "Lab Visit" });
  expect(screen.queryAllByRole("radio", { name: "Home Sample" })).toHaveLength(count);
});

test("an order for a family member waits until one is chosen", async () => {
  await openRoute("ConfirmLabTestRedesigned", undefined, { as: "regular", state: labCart() });
  await press("Family Member");
  expect(screen.getByRole("button", { name: "Proceed" })).toBeDisabled();
  await press("Nasreen Khan");
  await press("Proceed");
  await screen.findByText(/Nasreen Khan/);
});

test.each([
  ["is told as done", 0, "Patient updated successfully"],
  ["is shown, so that the next one does not undo it, though the look-up failed", 1, "Could not update patient."],
])("an edit of the patient whose reply was lost %s", async (_, lostLookUps, message) => {
  await openRoute("ConfirmLabTestRedesigned", undefined, { as: "regular", state: labCart() });
  fireEvent.press(await screen.findByLabelText("Edit patient"));
  fireEvent.changeText(await screen.findByLabelText("Full Name"), "Ayesha Malik");
  loseReplyTo("update_patient");
  await pressOnSlowServer(screen.getByText("Update"), "update_patient", () =>
    sandbox.faults.push({ match: "fetch_patients", mode: "drop", times: lostLookUps }),
  );
  await screen.findByText(message);
  await screen.findAllByText("Ayesha Malik", { includeHiddenElements: true });
});

test("a birthday that the user corrects here is in their profile at once, so that saving that does not undo it", async () => {
  await openRoute("ConfirmLabTestRedesigned", undefined, { as: "regular", state: labCart() });
  fireEvent.press(await screen.findByLabelText("Edit patient"));
  fireEvent.changeText(await screen.findByLabelText("Year"), "1991");
  await press("Update");
  await screen.findByText("Patient updated successfully");
  await act(async () => navigate("UpdateProfile", {}));
  await press("Update Profile");
  await screen.findByText("Profile updated successfully.");
  expect(seededAccount(sandbox.world.accounts, "regular").holder.dob).toBe("1991-06-15");
});

async function openMember(index: number) {
  await openRoute("ConfirmLabTestRedesigned", undefined, { as: "regular", state: labCart() });
  await press("Family Member");
  const edit = (await screen.findAllByLabelText("Edit patient"))[index];
  if (edit) fireEvent.press(edit);
}

test("a foreign number that was stored with its country's own zero can be corrected", async () => {
  const [mother] = seededAccount(sandbox.world.accounts, "regular").family;
  Object.assign(mother ?? {}, { phone: "+9710501234567" });
  await openMember(0);
  fireEvent.changeText(await screen.findByDisplayValue("0501234567"), "501234567");
  await press("Update");
  await screen.findByText("+971501234567");
  expect(mother?.phone).toBe("+971501234567");
});

test("the name of a child without a phone can be corrected", async () => {
  await openMember(1);
  fireEvent.changeText(await screen.findByDisplayValue("Hamza Khan"), "Hamza Malik");
  await press("Update");
  await screen.findByText("Patient updated successfully");
  expect(seededAccount(sandbox.world.accounts, "regular").family[1]).toMatchObject({ name: "Hamza Malik", phone: "" });
});

test("a member's number abroad is saved whole, though its country is chosen last", async () => {
  await openMember(0);
  fireEvent.changeText(await screen.findByLabelText("Phone no."), "13987654321");
  await pickCountry("China (+86)");
  await press("Update");
  await screen.findByText("Patient updated successfully");
  expect(seededAccount(sandbox.world.accounts, "regular").family[0]?.phone).toBe("+8613987654321");
});
