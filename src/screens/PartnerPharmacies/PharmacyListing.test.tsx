/*
 * Checks that choosing a locality lists the pharmacies of the city it belongs to.
 */
import { screen } from "@testing-library/react-native";

import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

test("a locality's pharmacies are those of its city", async () => {
  const clifton = { id: 1003, type: "locality", name: "Clifton", city_name: "Karachi" };
  const location = { selected_location: clifton, change_location_banner_visited: true };
  await openRoute("AvailablePharmacies", undefined, { state: { appConfigReducer: { location } } });

  await screen.findByText("Please select a pharmacy to view details");
  // The locality's own id is 1003, so city_id=2 must come from its city. The closing & keeps an id
  // such as 20 from matching.
  expect(sandbox.requestsTo("hv/pharmacies?city_id=2&")).toHaveLength(1);
});
