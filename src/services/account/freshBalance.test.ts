import { waitFor } from "@testing-library/react-native";

import { mergeUser, setUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";
import { holdReply } from "@test/holdReply";
import { sandbox, sessionOf } from "@test/sandbox";

import { refreshBalances } from "./freshBalance";

test("what Home learns of a plan's cover outlasts balances that were asked for before", async () => {
  store.dispatch(setUser({ ...sessionOf("insured"), is_medicine_covered: 0 }));
  const answer = holdReply("/user");
  const renewal = refreshBalances();
  await waitFor(() => expect(sandbox.requestsTo("/user")).toHaveLength(1));
  store.dispatch(mergeUser({ is_medicine_covered: 1 }));
  await answer();
  await renewal;
  expect(currentUser().is_medicine_covered).toBe(1);
});
