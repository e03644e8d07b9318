/*
 * Checks how the user's record is put together from the stored record, the fresh account, the
 * plan's detail and the home's package. The cases cover which source wins for a field, what
 * survives a home that failed to load, and when the record falls back to an uninsured one.
 */
import { userWithPlan } from "./userWithPlan";

const current = { token: "t", is_insured: "1", user_consent: "1", opd_balance: 900, leaveCallInterval: 5 };
const freshUser = { token: "t", is_insured: "1", package_name: "Account", wallet_amount: 40 };
const homescreenData = { mr_consent: "0", package: { package_name: "Gold", opd_balance: 500 } };

// The package name goes from "Account" over "Detail" to "Gold", as later sources win. The wallet
// is the exception: the detail's 0 gives way to the account's 40.
test("the plan in use is laid over the fresh record, but not over its wallet", () => {
  const packageDetail = { package_name: "Detail", is_lab_covered: 1, wallet_amount: 0 };

  expect(userWithPlan(current, { freshUser, packageDetail, homescreenData })).toEqual({
    ...current,
    package_name: "Gold",
    is_lab_covered: 1,
    opd_balance: 500,
    user_consent: "0",
    wallet_amount: 40,
  });
});

// The old record holds 900, which must not pass for the balance of the "Basic" plan.
test("a plan without a balance has none, whatever the plan before had", () => {
  const plan = { packageDetail: undefined, homescreenData: { package: { package_name: "Basic" } } };
  expect(userWithPlan(current, { freshUser, ...plan }).opd_balance).toBeUndefined();
});

test("consent and balance outlive a home that did not load", () => {
  // The tilesFailure is what keeps the 900: without it, the missing package would be read as a
  // plan that has no balance.
  const nothing = { packageDetail: undefined, homescreenData: undefined, tilesFailure: new Error() };
  const user = userWithPlan(current, { freshUser, ...nothing });
  expect(user).toMatchObject({ user_consent: "1", opd_balance: 900 });
});

test("cover ends when the account or its plan says so", () => {
  const uninsured = { token: "t", is_insured: 0 };
  // The number 0 counts like the text "0". The fresh record comes back as it is, so neither the
  // old balance nor the home's consent is added.
  expect(userWithPlan(current, { freshUser: uninsured, packageDetail: undefined, homescreenData })).toEqual(uninsured);
  // Here the account says "1" and the plan "0". The account's fields stay and the consent is taken
  // from the home, but the package and the old record's leaveCallInterval are left out.
  expect(userWithPlan(current, { freshUser, packageDetail: { is_insured: "0" }, homescreenData })).toEqual({
    ...freshUser,
    is_insured: "0",
    user_consent: "0",
  });
});

// The number 1 and the text "1" must agree, or a covered user would lose the plan. The merged
// record keeps the plan's number.
test("cover stays when the plan confirms it as a number, and the account as a text", () => {
  const user = userWithPlan(current, { freshUser, packageDetail: { is_insured: 1 }, homescreenData });
  expect(user).toMatchObject({ is_insured: 1, opd_balance: 500 });
});
