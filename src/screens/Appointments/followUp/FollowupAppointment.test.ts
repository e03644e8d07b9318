/*
 * Opens the follow-up screen through its real route and checks where booking leads for an insured
 * patient, and what a failed reminder request leaves on screen.
 */
import { fireEvent, screen } from "@testing-library/react-native";

import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";
import { FOLLOW_UP } from "@test/screens/appointments";

test("an insured patient's follow-up is booked on the road that names the plan", async () => {
  await openRoute("FollowUpAppointment", FOLLOW_UP, { as: "insured" });
  await press("Yes, Book appointment now!");
  await screen.findByText(/^Covered by your .* plan$/);
});

// The last column says whether the patient is still on the follow-up screen afterwards: a dropped
// request keeps them there, a refusal sends them away.
test.each([
  ["drop", "Something went wrong. Please try again later.", true],
  ["refuse", "The server refused this request.", false],
] as const)("a reminder answered by %s is not confirmed", async (mode, message, stays) => {
  sandbox.faults.push({ match: "hv/reminder", mode });
  await openRoute("FollowUpAppointment", { ...FOLLOW_UP, showReminderModal: true }, { as: "regular" });
  fireEvent.press(await screen.findByText("Remind me tomorrow"));

  // Waiting for the message first matters: before the answer arrives "Thank you" is absent anyway,
  // and the next check would prove nothing.
  await screen.findByText(message);
  expect(screen.queryByText("Thank you")).toBeNull();
  expect(currentRoute()?.name === "FollowUpAppointment").toBe(stays);
});
