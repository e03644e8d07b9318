import { act, fireEvent, screen } from "@testing-library/react-native";

import { navigate } from "@/navigation/NavigationService";
import { store } from "@/state/store";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { labCart } from "@test/screens/labs";

test("a position that is found late leaves the cart and the screen of a patient who has moved on", async () => {
  Object.assign(phone, { permissions: { location: "granted" }, position: { latitude: 24.86, longitude: 67.0 } });
  await openRoute("LabsLocation", undefined, { as: "regular", state: labCart() });
  const answer = holdReply("_sandbox/geocoder");
  await press("Use Current Location");
  await act(async () => navigate("FavDoctors"));
  await answer();

  expect(currentRoute()?.name).toBe("FavDoctors");
  expect(store.getState().labTestReducer.selectedLabTest).toHaveLength(1);
});

test("a city that is chosen for the search empties the lab cart, and a locality of the same city does not", async () => {
  await openRoute("SetLocation", undefined, { as: "regular", state: labCart() });
  fireEvent.changeText(screen.getByPlaceholderText(/Search/), "Gulberg");
  await press(/^Gulberg/);
  expect(store.getState().labTestReducer.selectedLabTest).toHaveLength(1);
  await act(async () => navigate("SetLocation"));
  await press("Karachi");
  expect(store.getState().labTestReducer.selectedLabTest).toEqual([]);
});
