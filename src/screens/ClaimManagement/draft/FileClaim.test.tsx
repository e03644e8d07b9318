import { fireEvent, screen } from "@testing-library/react-native";

import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

test("a stored draft that was submitted after all gives way to a new one, but not to a server error", async () => {
  await openRoute("ClaimManagement", undefined, { as: "insured" });
  await setData(AppStorageKeys.CLAIM_ID, String(sandbox.world.claims[0]?.id));
  fireEvent.changeText(await screen.findByPlaceholderText("e.g. Ayesha Khan"), "Sana Malik");
  await press("Select claim category");
  await press("Medicine Bill");
  fireEvent.changeText(screen.getByPlaceholderText("e.g. Rs.500"), "700");

  sandbox.faults = [{ match: "claims/update", mode: "http-500", times: 1 }];
  await press("Save and Continue");
  await screen.findByTestId("error-toast");

  await press("Save and Continue");
  await screen.findByText("Upload Prescription");
  const drafts = sandbox.world.claims.filter(({ submittedAt }) => !submittedAt);
  expect(drafts).toMatchObject([{ amount: 700, id: Number(await getDataOrNull(AppStorageKeys.CLAIM_ID)) }]);
});
