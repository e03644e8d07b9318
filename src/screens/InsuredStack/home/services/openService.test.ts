/*
 * Checks where tiles and specialities lead, by reading the name and parameters of the last action
 * sent to a fake navigation object. The table covers tiles that open a screen at once; the
 * separate test covers a covered speciality and the balance stored for it.
 */
import { DOMAIN } from "@/api/core/bases";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getData } from "@/state/KeyValueStorage";
import { store } from "@/state/store";

import { openService, openSpeciality } from "./openService";
import type { Tile } from "./tiles";

/**
 * The mock is shared by all cases and not reset, which is why expectOpened looks at the last call
 * only.
 */
const navigation = { dispatch: jest.fn(), canGoBack: () => true };
/**
 * Built on the store's own selected location, so just the city name is fixed for the expected
 * addresses.
 */
const location = { ...store.getState().appConfigReducer.location.selected_location, name: "Wah Cantt" };
const context = { navigation, location, dispatch: jest.fn(), opdBalance: 700, askForSpeciality: jest.fn() };

const expectOpened = (name: string, params: object) =>
  expect(navigation.dispatch).toHaveBeenLastCalledWith(expect.objectContaining({ payload: { name, params } }));

// The first three pharmacy rows show the order of the checks: with "BOTH" as end point, a pharmacy
// id of 4 still leads to that pharmacy's listing, and only without an id does the selection screen
// open.
test.each<[Tile, string, object]>([
  [
    { id: "OPD", is_gp_only: true, end_point: "gp" },
    "InsuranceDoctorListing",
    { url: `${DOMAIN}gp`, TYPE: "OPD", city: "Wah Cantt" },
  ],
  [
    { id: "INSTANT", end_point: "now" },
    "InstantConsultationSpeciality",
    { endpointUrl: `${DOMAIN}now`, TYPE: "VC", city: "Wah Cantt" },
  ],
  [
    { id: "PHARMACY", pharmacy_id: 4, end_point: "BOTH" },
    "MedicineStack",
    { screen: "MedicineListing", params: { pharmacyId: 4 } },
  ],
  [{ id: "PHARMACY", end_point: "BOTH", options: [] }, "MedicineAndDiscountSelection", { options: [] }],
  [{ id: "PHARMACY", end_point: "DISCOUNTED_MEDICINE" }, "AvailablePharmacies", {}],
  [{ id: "PHARMACY" }, "MedicineStack", {}],
])("%j opens %s", (tile, name, params) => {
  openService(tile, context);
  expectOpened(name, params);
});

test("a covered speciality extends the tile's address and notes the plan's balance", async () => {
  const item = { id: 15, name: "Dermatologist" };
  // The end point already carries a query, so the speciality must be joined to it with "&" and not
  // with a second "?".
  openSpeciality(item, { tile: { id: "VC", end_point: "doctors?a=1", is_covered: true }, type: "VC" }, context);

  const url = `${DOMAIN}doctors?a=1&specialization=15&city=Wah Cantt`;
  expectOpened("InsuranceDoctorListing", { url, TYPE: "VC", city: "Wah Cantt", item });
  // The tile is covered, so the stored amount is the context's opdBalance of 700 and not the
  // user's wallet.
  expect(await getData(AppStorageKeys.WALLET_AMOUNT)).toBe(700);
});
