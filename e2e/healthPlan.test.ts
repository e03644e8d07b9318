/*
 * Follows three ways to a health plan: the connect form from the drawer, the offer after sign-in
 * and a corporate code in the profile form. Each test goes through the screens and then looks at
 * the plans in the sandbox's accounts, so that a success message alone does not pass. Where a code
 * is typed, a wrong one comes first and the same form must then take the right one.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import { CORPORATE_CODE } from "@sandbox/auth/completionRoutes";

import { openFromDrawer } from "./support/drawer";
import { expect, test } from "./support/fixtures";
import { signIn } from "./support/signIn";

test("an employee connects their plan once the identifier is right", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await openFromDrawer(app, "Connect Health Plan");
  await app.see("Select Company", "Please choose your company to continue.", "Chenab Foods");
  await app.screenshot("plan-companies");

  await app.press("Margalla Software");
  await expect(app.field("Phone Number")).toHaveValue("03000000001");
  await expect(app.field("Phone Number")).not.toBeEditable();
  // The company can still be changed once the form is open, and the plan stored at the end must
  // belong to this second choice.
  await app.button(/^Select Company/).click();
  await app.press("Northwind Textiles");
  await app.field("Your Name").fill("Ayesha Khan");
  // The code and the gender are still missing, so a name and a company alone must not unlock the
  // button.
  await expect(app.button("Connect")).toBeDisabled();

  await app.field("Company Code").fill("NW-0000");
  await app.press("Female");
  await app.button("Connect").click();
  await app.see("We are here to help you >>");
  await app.screenshot("plan-refused");

  // Only the code is typed again: the name, gender and company have to survive the refusal.
  await app.field("Company Code").fill("NW-2040");
  await app.button("Connect").click();
  await app.see("Silver Plan", "Your Package Covers:");
  // Arrays are matched by length too, so this also shows that the refused attempt left no plan
  // behind.
  expect(seededAccount(sandbox.world.accounts, "regular").plans).toMatchObject([{ company: "Northwind Textiles" }]);
  await app.screenshot("plan-connected");

  await app.button("Menu").click();
  // Waiting for other entries first keeps the absence check below from passing before the menu has
  // opened.
  await app.see("My Profile", "Log Out");
  await app.seeNo("Connect Health Plan");
});

test("the offer after sign-in links a plan that the employer has prepared", async ({ app, sandbox }) => {
  await app.start();
  await app.open("Auth", { goSomeWhere: "InsuranceConnectScreen", shouldInsuranceChecked: true });
  await signIn(app, "autoLink");
  await app.see("Got a Health Plan ?");
  await app.screenshot("plan-offer");
  await app.press("Connect Now");
  await app.see("Your Package Covers:");
  expect(seededAccount(sandbox.world.accounts, "autoLink").plans).toHaveLength(1);
});

test("a new user's corporate code, right on the second try, brings a plan", async ({ app, sandbox }) => {
  await app.start();
  await app.button("Menu").click();
  await signIn(app, "new");
  await app.open("CompleteUserProfile");
  await app.see("Set up your Profile");
  await app.settled();
  await app.press("Save");
  await app.see("This field cannot be empty");
  await app.screenshot("profile-empty");

  await app.field("Your Name").fill("Hira Shah");
  await app.press("Female");
  await app.press("Select");
  // Accepting the picker as it opens gives June 15, 1990. That date must still stand in the form
  // after the bad code, and it is stored as 1990-06-15.
  await app.press("OK");
  await app.field("Referral Code").fill("NOPE");
  await app.press("Save");
  await app.see("Invalid Referral Code");
  await app.screenshot("profile-bad-code");
  await app.press("RETRY");
  await app.see("Please enter a valid referral code", "Jun 15, 1990");
  await app.screenshot("profile-retry");

  await app.field("Referral Code").fill(CORPORATE_CODE);
  await app.press("Save");
  await app.see("Profile updated successfully", "Your Package Covers:");
  expect(sandbox.world.accounts.at(-1)).toMatchObject({
    holder: { name: "Hira Shah", gender: "Female", dob: "1990-06-15" },
    plans: [{ company: "Northwind Textiles" }],
  });
});
