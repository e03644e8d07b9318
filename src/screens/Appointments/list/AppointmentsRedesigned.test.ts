import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { currentRoute, openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

test("a late reply for an earlier chip does not replace the list", async () => {
  sandbox.faults.push({ match: "type=LAB_ORDER", mode: "delay", ms: 300 });
  await openRoute("AppointmentListings", { initialFilter: "lab" }, { as: "regular" });
  expect(await screen.findByRole("button", { name: "Lab Tests", selected: true })).toBeTruthy();
  await waitFor(() => expect(currentRoute()?.params).toEqual({}));

  fireEvent.press(screen.getByRole("button", { name: "Surgeries" }));
  await screen.findByText("(scheduled by coordinator)");
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));

  expect(screen.getByText("(scheduled by coordinator)")).toBeTruthy();
  expect(screen.queryByText("Clearwater Labs")).toBeNull();
});
