/*
 * Checks which coordinates make it into the maps link, by the query of each link opened. "north"
 * is no number, so the second call opens nothing.
 */
import { phone } from "@test/phone";

import { getDirections, openDirectionsOnMap } from "./directions";

const queries = () => phone.opened.map((link) => link.split("/maps/dir/?")[1]);

test("coordinates may be texts, but must be numbers", () => {
  openDirectionsOnMap("31.52", 74.35);
  openDirectionsOnMap("north", 74.35);
  expect(queries()).toEqual(["api=1&travelmode=driving&destination=31.52%2C74.35"]);
});

// The limits themselves count as on the globe: 90 and -180 stay, 90.0001 drops the destination.
test("a place off the globe is left out", async () => {
  await getDirections({ destination: { latitude: 90.0001, longitude: 0 }, source: { latitude: 90, longitude: -180 } });
  await getDirections();
  expect(queries()).toEqual(["api=1&origin=90%2C-180", "api=1&"]);
});
