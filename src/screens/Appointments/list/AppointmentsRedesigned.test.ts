/*
 * Opens the bookings screen through its route and checks two matters of timing: replies that come
 * out of order, and when a further page is asked for.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import { holdReply } from "@test/holdReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

test("a late reply for an earlier chip does not replace the list", async () => {
  // The lab orders' reply is held until the surgeries are on show, so that it arrives too late.
  const releaseLabs = holdReply("type=LAB_ORDER");
  await openRoute("AppointmentListings", { initialFilter: "lab" }, { as: "regular" });
  expect(await screen.findByRole("button", { name: "Lab Tests", selected: true })).toBeTruthy();
  // The filter in the params is cleared once it has been taken up.
  await waitFor(() => expect(currentRoute()?.params).toEqual({}));

  fireEvent.press(screen.getByRole("button", { name: "Surgeries" }));
  await screen.findByText("(scheduled by coordinator)");
  await releaseLabs();

  expect(screen.getByText("(scheduled by coordinator)")).toBeTruthy();
  expect(screen.queryByText("Clearwater Labs")).toBeNull();
});

test("a further page waits for a scroll, but asking for it again does not", async () => {
  // Two failures cover the first request and the first retry, and the second retry gets through.
  sandbox.faults.push({ match: "page=2", mode: "http-500", times: 2 });
  const furtherPages = () => sandbox.requestsTo("page=2").length;
  await openRoute("AppointmentListings", undefined, { as: "regular" });
  fireEvent.press(await screen.findByRole("tab", { name: "Past" }));
  const visit = await screen.findByText("Cancelled");

  // Reaching the end alone asks for nothing. The drag completes the pair and sends the first
  // request.
  fireEvent(visit, "endReached");
  expect(furtherPages()).toBe(0);
  fireEvent(visit, "scrollBeginDrag");
  for (const tries of [1, 2]) {
    const again = await screen.findByRole("button", { name: "Try again" });
    expect(furtherPages()).toBe(tries);
    fireEvent.press(again);
    await waitFor(() => expect(furtherPages()).toBe(tries + 1));
  }
  await waitFor(() => expect(screen.queryByText("Try again")).toBeNull());
});
