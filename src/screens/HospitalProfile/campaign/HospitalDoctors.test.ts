/*
 * Checks how the campaign screen ends: with a single report, with none, or with a refusal. The
 * shared helper opens the screen, sees that "Finish" starts disabled, presses the given texts in
 * order and waits until the screen is left.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import { currentRoute, openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";
import { campaignParams } from "@test/screens/hospitalProfile";

async function finishAfter(...presses: string[]) {
  await openRoute("HospitalDoctors", { ...campaignParams, referralCode: "A/B?" }, { as: "regular" });
  expect(await screen.findByRole("button", { name: "Finish" })).toBeDisabled();
  // The presses follow each other without waiting for a reply, so a second "Finish" comes while
  // the first may still be under way.
  presses.forEach((text) => fireEvent.press(screen.getByText(text)));
  await waitFor(() => expect(currentRoute()?.name).not.toBe("HospitalDoctors"));
}

it("reports the last choice once, with the code as one path segment", async () => {
  await finishAfter("Dr. Mahnoor Kazmi", "Dr. Rameen Tirmizi", "Finish", "Finish");

  // The slash and question mark in the code must be encoded, or they would split the path and
  // start a query.
  expect(sandbox.requestsTo("campaigns/complete/A%2FB%3F")).toHaveLength(1);
  expect(sandbox.world.directory.campaignCompletions).toMatchObject([{ doctorId: "1005" }]);
});

it("sends nothing for none of these", async () => {
  await finishAfter("Dr. Mahnoor Kazmi", "None Of These", "Finish");

  expect(sandbox.requestsTo("campaigns")).toEqual([]);
});

it("says so when the choice is refused", async () => {
  sandbox.faults.push({ match: "campaigns", mode: "refuse" });
  await finishAfter("Dr. Mahnoor Kazmi", "Finish");

  expect(screen.getByText("The server refused this request.")).toBeTruthy();
});
