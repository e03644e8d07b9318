/*
 * Drives the pharmacy order form through the app's screens against a sandbox server, for carts and
 * for uploaded prescriptions. The tests check the requests that reach the server, what is left in
 * the cart and the form, and what the user is told when a reply fails, comes late or gets lost.
 * Faults and held replies are set before the press that they are meant to affect.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { DOMAIN } from "@/api/core/bases";
import type { SelectedLocation } from "@/model/location";
import { navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import { navigate, openDestination, screenInView } from "@/navigation/NavigationService";
import { updateLocation } from "@/state/slices/appConfig";
import { addToCart, removeOrderedMedicines } from "@/state/slices/cart";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import * as pickers from "@platform/pickers";
import { PHARMACIES } from "@sandbox/pharmacy/pharmacies";
import { holdReply } from "@test/holdReply";
import { fieldsSentTo, press, pressOnSlowServer } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox, sessionOf } from "@test/sandbox";
import { cartOf } from "@test/screens/pharmacy";

const origin = DOMAIN.slice(0, -1);
const locatedIn = (selected_location: SelectedLocation) => ({
  appConfigReducer: { location: { selected_location, change_location_banner_visited: true } },
});
const address = () => screen.getByPlaceholderText("Enter your complete home address");

/**
 * Waits for the online payment row, which is drawn only after the settings have loaded and a bill
 * exists. The blanks around the address are there to show whether it is trimmed.
 */
async function openCartForm(pharmacy = PHARMACIES[0]) {
  const params = { screen: "PharmacyOrderDetail", params: { from: "MedicineCart" } } as const;
  await openRoute("Pharmacy", params, { as: "regular", state: cartOf(origin, pharmacy) });
  await screen.findByText("Pay Online Now");
  fireEvent.changeText(address(), " House 1 ");
}

test("a cart is booked once, from its own pharmacy, by its medicines' ids, and with the instructions", async () => {
  await openCartForm(PHARMACIES[1]);
  fireEvent.changeText(screen.getByPlaceholderText(/^Add instructions/), "third floor ");
  await press("Cash on Delivery");
  await pressOnSlowServer(screen.getByText("Confirm Order"), "medicine-booking");

  await screen.findByText("Order Confirmed!");
  // The address and the instructions arrive trimmed and joined by a comma: " House 1 " and "third
  // floor " become "House 1, third floor". toMatchObject also compares the array's length, so a
  // second booking would fail here.
  expect(fieldsSentTo("medicine-booking")).toMatchObject([
    { pharmacy_id: "2", address: "House 1, third floor", "medicines[0][medicine_id]": "100" },
  ]);
  expect(store.getState().cart.items).toEqual([]);
});

// Three ways for a booking to fail, with one outcome: an error toast, the same screen and both
// medicines still in the cart, so that the user can try again.
test.each(["refuse", "http-500", "empty"] as const)(
  "a booking that meets %s keeps the cart and says so",
  async (mode) => {
    await openCartForm();
    sandbox.faults = [{ match: "medicine-booking", mode }];
    await press("Confirm Order");

    await screen.findByTestId("error-toast");
    expect(currentRoute()?.name).toBe("PharmacyOrderDetail");
    expect(store.getState().cart.items).toHaveLength(2);
  },
);

async function fillPrescriptionForm() {
  // The gallery is replaced by two fixed pictures; waiting for the label "b" makes sure that the
  // pick has reached the form before the address is typed.
  jest
    .spyOn(pickers, "pickPictures")
    .mockResolvedValue(["a", "b"].map((name) => ({ name, uri: name, type: "image/png", size: 1 })));
  await openRoute("Pharmacy", undefined, { as: "regular" });
  await press("Upload Prescription");
  await press("Upload from gallery");
  await screen.findByLabelText("b");
  fireEvent.changeText(address(), "House 1");
}

// Both cases show the same delivery charges, but the stored notes appear only if they belong to
// the order's pharmacy: none in the first case, one in the second.
test.each([
  { pharmacy: "Banyan Chemists", notes: 0 },
  { pharmacy: "Saffron Pharmacy", notes: 1 },
])("a prescription from $pharmacy's page shows the terms of the one that fills it", async ({ pharmacy, notes }) => {
  await openRoute("PharmacyList", undefined, { as: "regular", state: cartOf(origin, PHARMACIES[1]) });
  fireEvent.press(await screen.findByLabelText(pharmacy));
  await press("Upload prescription");
  await screen.findByText("- Delivery charges: Rs. 150");
  expect(screen.queryByText(/^- Minimum order/)).toBeNull();
  expect(screen.queryAllByText("Note:")).toHaveLength(notes);
});

test("a prescription whose file did not arrive is not placed", async () => {
  await fillPrescriptionForm();
  sandbox.faults = [{ match: "upload-prescription", mode: "refuse", times: 1 }];
  await press("Confirm Order");

  await screen.findByTestId("error-toast");
  // Two files were picked but one upload is seen: the refusal stops the second file and the
  // finalize step too.
  expect(sandbox.requestsTo("upload-prescription")).toHaveLength(1);
  expect(sandbox.requestsTo("finalize")).toEqual([]);
});

test.each([
  { order: "a prescription's order", fill: fillPrescriptionForm, match: "finalize" },
  { order: "a cart's order", fill: openCartForm, match: "medicine-booking" },
])("the late reply to $order leaves what has been entered since", async ({ fill, match }) => {
  sandbox.world.accounts.forEach((account) => Object.assign(account, { wallet: 10_000 }));
  await fill();
  // The reply is held back while the user leaves, returns and types a new address. When it
  // arrives, the sent order's files are gone, but the new address and the city stay.
  const answer = holdReply(match);
  await press("Confirm Order");
  await act(async () => navigateToSpecificTab(screenInView(), "Appointments"));
  await act(async () => openDestination({ name: "PharmacyOrder" }));
  fireEvent.changeText(address(), "House 2");
  await answer();
  await screen.findByText("Your order has been placed successfully.");
  expect(address()).toHaveDisplayValue("House 2");
  expect(screen.getByText("Lahore")).toBeOnTheScreen();
  expect(screen.queryByLabelText("b")).toBeNull();
});

test("a file whose reply was lost is in the order once", async () => {
  await fillPrescriptionForm();
  // Without the reply the app cannot tell whether the file arrived. The order must end up with
  // exactly two entries, so a repeat that added the file again would fail.
  loseReplyTo("upload-prescription");
  await press("Confirm Order");

  await waitFor(() => expect(currentRoute()?.name).toBe("OrderSuccess"));
  expect(sandbox.world.orders.at(-1)?.prescriptions).toMatchObject([{ name: "a" }, { name: "b" }]);
});

test("instructions that were changed after an unheard order do not pass for sent", async () => {
  await fillPrescriptionForm();
  loseReplyTo("finalize");
  // With the reply to finalize lost and the request for the orders dropped as well, the app cannot
  // find out whether the order was placed.
  sandbox.faults = [{ match: "/orders?", mode: "drop", times: 1 }];
  await press("Confirm Order");
  await screen.findByTestId("error-toast");

  fireEvent.changeText(screen.getByPlaceholderText(/^Add instructions/), "third floor");
  await press("Confirm Order");
  // The changed instructions make this a different order from the one in doubt, so the app asks
  // before it goes on.
  await waitFor(() => expect(phone.alerts.at(-1)?.title).toBe("Order again?"));
});

test("another city empties the address, a new session keeps it, and another user finds none of it", async () => {
  await openCartForm();
  await press("Lahore");
  await press("Multan");
  await waitFor(() => expect(address()).toHaveDisplayValue(""));
  // Waiting for the cash row gives the check below its meaning: the online row is missing because
  // it is not offered here, not because the rows are still loading.
  await screen.findByText("Cash on Delivery");
  expect(screen.queryByText("Pay Online Now")).toBeNull();

  fireEvent.changeText(address(), "House 2");
  // The same user with a new session keeps the order; the switch to another user below empties it,
  // address and city alike.
  await act(async () => store.dispatch(setUser(sessionOf("regular"))));
  expect(address()).toHaveDisplayValue("House 2");
  await act(async () => store.dispatch(setUser(sessionOf("insured"))));
  expect(address()).toHaveDisplayValue("");
  expect(screen.queryByText("Multan")).toBeNull();
});

test("a city that is chosen by hand outlives the search for the patient's own", async () => {
  const clifton = { id: 1003, type: "locality", name: "Clifton", city_name: "Karachi" };
  // The reply is held until after the choice by hand, so it arrives last and would replace Multan
  // if late results were taken over.
  const answer = holdReply("v6/cities");
  await openRoute("Pharmacy", undefined, { as: "regular", state: locatedIn(clifton) });
  await press("Select city");
  await press("Multan");
  await answer();
  expect(screen.getByText("Multan")).toBeOnTheScreen();
  expect(screen.queryByText("Karachi")).toBeNull();
});

test("the city that a search was widened to comes without its id, and is delivered to all the same", async () => {
  // This location has no id. The delivery time is drawn from the settings, so its appearance shows
  // that the city was recognised without one.
  await openRoute("Pharmacy", undefined, { as: "regular", state: locatedIn({ type: "city", name: "Multan" }) });
  await screen.findByText(/Estimated delivery time/);
  expect(screen.getByText("Multan")).toBeOnTheScreen();
});

test("the form follows the chosen city, and the next cart's order starts with the last one's address", async () => {
  await openCartForm();
  // A change of the stored location moves the form to the new city and empties the address, which
  // belonged to the former one.
  act(() => void store.dispatch(updateLocation({ id: 2, name: "Karachi", type: "city" })));
  await screen.findByText("Karachi");
  expect(address()).toHaveDisplayValue("");

  fireEvent.changeText(address(), "House 2");
  await press("Pay Online Now");
  await press("Confirm Order");
  const page = await screen.findByLabelText("Payment page");
  expect(fieldsSentTo("medicine-booking")).toMatchObject([{ city_id: "2", address: "House 2" }]);
  await act(async () => fireEvent(page, "navigationStateChange", { url: "https://pay.example/booking-success" }));
  await screen.findByText("Order Confirmed!");
  act(() => void store.dispatch(addToCart({ id: 102, name: "Cetirizine 10 mg", price: 160, quantity: 1 })));
  await act(async () => navigate("Pharmacy"));
  expect(address()).toHaveDisplayValue("House 2");
  expect(screen.getByPlaceholderText("Jon Doe")).toHaveDisplayValue("Ayesha Khan");
});

test("a cart that was left unpaid opens on its patient, though the form of a prescription was open before", async () => {
  const { cart } = cartOf(origin);
  // orderedFor names another patient than the one the prescription form opens on. The cart's form
  // must take it up even though the other form was open first.
  await openRoute("PharmacyOrder", undefined, {
    as: "regular",
    state: { cart: { ...cart, orderedFor: "Nasreen Khan" } },
  });
  await screen.findByDisplayValue("Ayesha Khan");
  await act(async () => navigate("Pharmacy", { screen: "PharmacyOrderDetail", params: { from: "MedicineCart" } }));
  await screen.findByDisplayValue("Nasreen Khan");
});

test("a form stays on its patient when an earlier order for them is paid elsewhere", async () => {
  const { cart } = cartOf(origin);
  const params = { screen: "PharmacyOrderDetail", params: { from: "MedicineCart" } } as const;
  await openRoute("Pharmacy", params, { as: "regular", state: { cart: { ...cart, orderedFor: "Nasreen Khan" } } });
  await screen.findByDisplayValue("Nasreen Khan");
  // Takes away all but the first item, so the cart is not emptied and its form stays with the same
  // patient.
  act(() => void store.dispatch(removeOrderedMedicines(cart.items.slice(1))));
  await screen.findByDisplayValue("Nasreen Khan");
});

// A spot's coordinates are sent only while the address still fits it. Putting "Flat 3-B" after the
// first comma keeps 31.5204, the default latitude of the map picker; a wholly different address
// sends 0.
test.each([
  { change: "a flat is added to", latitude: "31.5204", edit: (spot: string) => spot.replace(",", ", Flat 3-B,") },
  { change: "another is typed over", latitude: "0", edit: () => "House 9, Street 2, Saddar, Lahore, Pakistan" },
])("when $change a spot's address, medicines go to latitude $latitude", async ({ edit, latitude }) => {
  await openCartForm();
  fireEvent.press(screen.getByLabelText("Locate me"));
  await waitFor(() => expect(screen.getByPlaceholderText("Search for a location")).toHaveDisplayValue(/Lahore/));
  await press("Select Location");
  fireEvent.changeText(address(), edit(address().props.value));
  await press("Cash on Delivery");
  await press("Confirm Order");
  await screen.findByText("Order Confirmed!");
  expect(fieldsSentTo("medicine-booking")).toMatchObject([{ latitude }]);
});

test("a spot outside every city that is delivered to does not pass for the patient's own city", async () => {
  await openCartForm();
  // The reply lists no city for the spot, so the field falls back to "Select city" instead of the
  // patient's own.
  replyOnce("v6/cities", { status: true, data: [] });
  fireEvent.press(screen.getByLabelText("Locate me"));
  await press("Select Location");
  await screen.findByText("Select city");
  fireEvent.changeText(address(), "");
  await press("Select city");
  await screen.findByText("Karachi");
  phone.pressBack();
  await waitFor(() => expect(currentRoute()?.name).toBe("PharmacyOrderDetail"));
  expect(screen.getByText("Select city")).toBeOnTheScreen();
});
