/*
 * Takes `inSession` through a session that ends before its request is answered.
 */
import { getUpdatedUser } from "@/api/account";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { seededAccount } from "@sandbox/accounts/seed";
import { sandbox, sessionOf } from "@test/sandbox";

import { inSession } from "./inSession";

test("what an ended session was refused is sent again in the one that its user has begun meanwhile", async () => {
  const user = sessionOf("regular");
  store.dispatch(setUser(user));
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  const sent = inSession(user, getUpdatedUser);
  // Must come before `sent` is awaited: the request is repeated only if the store's token differs
  // from the refused one.
  store.dispatch(setUser(sessionOf("regular")));
  expect((await sent).data?.ID).toBe(user.ID);
});
