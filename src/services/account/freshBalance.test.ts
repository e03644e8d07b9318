/*
 * Checks which stored plan values survive a refresh, by running `refreshBalances` against the
 * sandbox and then reading the user from the store.
 */
import { mergeUser, setUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";
import { seededAccount } from "@sandbox/accounts/seed";
import { replyOnce } from "@test/replyOnce";
import { sandbox, sessionOf } from "@test/sandbox";

import { refreshBalances } from "./freshBalance";

test("what Home learns of a plan's cover outlasts balances that were asked for before, and the account's word", async () => {
  store.dispatch(setUser({ ...sessionOf("insured"), is_medicine_covered: 0 }));
  replyOnce("/user", { status: true, data: { is_medicine_covered: 0 } });
  // Not awaited yet: the refresh has already read a cover of 0 when the merge below stores 1. As 0
  // counts as known, `coverOf` returns no cover field, and the 1 stays.
  const renewal = refreshBalances();
  store.dispatch(mergeUser({ is_medicine_covered: 1 }));
  await renewal;
  expect(currentUser().is_medicine_covered).toBe(1);
});

test("a plan that has ended covers no medicines, and one that is connected after it does", async () => {
  const account = seededAccount(sandbox.world.accounts, "insured");
  const { plans } = account;
  store.dispatch(setUser({ ...sessionOf("insured"), is_medicine_covered: 1 }));
  account.plans = [];
  await refreshBalances();
  expect(currentUser().is_medicine_covered).toBeUndefined();
  account.plans = plans;
  // The refresh before cleared the cover, so nothing is known now and the account's own value is
  // taken.
  await refreshBalances();
  expect(currentUser().is_medicine_covered).toBe(1);
});

test("a patient without a health plan has no plan balance, not an empty one", async () => {
  store.dispatch(setUser({ ...sessionOf("regular"), opd_balance: 900 }));
  await refreshBalances();
  expect(currentUser().opd_balance).toBeUndefined();
});
