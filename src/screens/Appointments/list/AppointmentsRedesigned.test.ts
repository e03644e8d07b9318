import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import { holdReply } from "@test/holdReply";
import { currentRoute, openRoute } from "@test/openRoute";

test("a late reply for an earlier chip does not replace the list", async () => {
  const releaseLabs = holdReply("type=LAB_ORDER");
  await openRoute("AppointmentListings", { initialFilter: "lab" }, { as: "regular" });
  expect(await screen.findByRole("button", { name: "Lab Tests", selected: true })).toBeTruthy();
  await waitFor(() => expect(currentRoute()?.params).toEqual({}));

  fireEvent.press(screen.getByRole("button", { name: "Surgeries" }));
  await screen.findByText("(scheduled by coordinator)");
  await releaseLabs();

  expect(screen.getByText("(scheduled by coordinator)")).toBeTruthy();
  expect(screen.queryByText("Clearwater Labs")).toBeNull();
});
