/*
 * Walks from either route through choosing a topic and pressing Continue, and expects to end on
 * the feed with its posts loaded.
 */
import { screen } from "@testing-library/react-native";

import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";

test.each(["HealthZone", "HealthZoneTopics"] as const)("the topics chosen on %s lead to the feed", async (route) => {
  await openRoute(route, undefined, { as: "regular" });
  await press("Heart Health");
  await press("Continue");
  await screen.findByText("Five small habits that help your heart");
  expect(currentRoute()?.name).toBe("HealthZone");
});
