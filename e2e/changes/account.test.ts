/*
 * Lists changes to an account and its family members as rows for testChanges, from asking for a
 * sign-up code to deleting the account. In each row, reach starts the app, opens a screen, fills
 * in what the form needs and returns the last control without pressing it. The success function
 * then gives a locator for what the screen shows once the request has gone through. Rows share
 * helpers but no state, so each can be read and changed alone.
 */
import { ACCOUNTS } from "@sandbox/accounts/seed";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";
import { choose, enterBirthDate } from "../support/personForm";
import { enterNumber, NEW_NUMBER } from "../support/signIn";

/**
 * An exact name is compared whole and with its case, whereas Playwright otherwise accepts any part
 * of a name in either case.
 */
const inDialog = (app: App, name: string) => app.page.getByRole("dialog").getByRole("button", { name, exact: true });

/**
 * Both signing rows come through here and pass no account to start, whereas the profile rows below
 * name theirs with `as`.
 */
async function openSignIn(app: App) {
  await app.start();
  await app.open("Auth", { goSomeWhere: "HomeScreen" });
}

/** Also under another screen: a late tap may have opened one of Home's tiles. */
const greeting = (app: App, text: RegExp) => app.page.getByText(text);

testChanges([
  {
    name: "asking for a sign-up code",
    request: "POST auth/check",
    async reach(app) {
      await openSignIn(app);
      await app.field("Phone Number").fill(NEW_NUMBER);
      return app.button("Continue");
    },
    success: (app) => app.text("OTP Verification"),
  },
  {
    name: "signing in by password",
    request: "POST booking_login",
    async reach(app) {
      await openSignIn(app);
      await enterNumber(app, ACCOUNTS.password.phone);
      await app.page.getByPlaceholder("Enter password").fill("heliva123");
      return app.button("Login");
    },
    // The lookahead accepts a greeting by name, such as "Hi, Ayesha", but not "Hi, User", which is
    // what the deletion row below waits for once the account is gone.
    success: (app) => greeting(app, /^Hi, (?!User)/),
  },
  {
    name: "completing the profile",
    request: "POST update_user_info_on_incentive",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("CompleteUserProfile");
      // Nothing in this row types the birth date, so seeing it shows that the stored profile has
      // filled the form before Save is handed over.
      await app.see("Jun 15, 1990");
      return app.button("Save");
    },
    success: (app) => app.text("Got a Health Plan ?"),
  },
  {
    name: "connecting a health plan",
    request: "POST link_corporate_user",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("CompleteUserProfile", { isInsuranceChecked: true });
      await app.press("Northwind Textiles");
      await app.field("Your Name").fill("Ayesha Khan");
      await app.field("Company Code").fill("NW-2040");
      return app.button("Connect");
    },
    success: (app) => app.text("Your Package Covers:"),
  },
  {
    name: "updating the profile",
    request: "PUT users/profile",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("UpdateProfile");
      await app.page.getByPlaceholder("Enter new password").fill("open sesame");
      return app.button("Update Profile");
    },
    success: (app) => app.text("Profile updated successfully."),
  },
  {
    name: "deleting the account",
    request: "POST request_deletion",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("UpdateProfile");
      await app.press("Delete Account");
      // The button just pressed has the same name as the one that confirms, so the search is
      // limited to the dialog.
      return inDialog(app, "Delete Account");
    },
    success: (app) => greeting(app, /^Hi, User$/),
  },
  {
    name: "deleting the account with a reason",
    request: "POST request_deletion",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("LeaveFeedBackForm");
      await app.press("I have another account");
      await app.press("Continue");
      return app.button("Delete account");
    },
    success: (app) => app.text("Deletion request submitted"),
  },
  {
    name: "adding a family member",
    request: "POST patient/save",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("AddProfile");
      await app.field("Full Name").fill("Zara Ahmed");
      await choose(app, "Relationship", "Daughter");
      await app.field("Phone no.").fill("3001234567");
      await enterBirthDate(app, "1", "January", "2020");
      return app.button("Add");
    },
    success: (app) => app.text("Profile added successfully."),
  },
  {
    name: "editing a family member",
    request: "POST update_patient",
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("Users");
      await app.button("Edit Nasreen Khan").click();
      await app.field("Phone no.").fill("3001234567");
      return app.button("Update");
    },
    success: (app) => app.text("Profile updated successfully."),
  },
]);
