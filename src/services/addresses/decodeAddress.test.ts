/*
 * Checks both outcomes of `decodeAddress`: an address, and null, which comes from the empty list
 * that it puts in place of a failed request.
 */
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { sessionOf } from "@test/sandbox";

import { decodeAddress } from "./decodeAddress";

test("a position has an address in its city", async () => {
  store.dispatch(setUser(sessionOf("regular")));
  expect(await decodeAddress(24.86, 67.01)).toMatch(/, Karachi, Pakistan$/);
});

test("a refused request gives no address", async () => {
  store.dispatch(setUser({ token: "expired" }));
  expect(await decodeAddress(24.86, 67.01)).toBeNull();
});
