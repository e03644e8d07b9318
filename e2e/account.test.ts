/*
 * Exercises the account screens from end to end: the profile form, signing in again, and two ways
 * to ask for deletion. Each test starts the app as a seeded user, acts through the screens, and
 * then reads the sandbox's accounts to see what was stored. The first test is one chain, in which
 * the password set in the form is the one used to sign in later.
 */
import { ACCOUNTS, seededAccount } from "@sandbox/accounts/seed";

import type { App } from "./support/App";
import { openFromDrawer } from "./support/drawer";
import { expect, test } from "./support/fixtures";
import { enterBirthDate } from "./support/personForm";
import { enterCode, enterNumber, enterPassword } from "./support/signIn";

/**
 * Stops at the password step, so the caller must finish the sign-in by password or by code. It
 * works for the nameless account only, whose number it enters.
 */
async function signOutAndComeBack(app: App) {
  await openFromDrawer(app, "Log Out");
  await app.page.getByRole("dialog").getByRole("button", { name: "Log Out" }).click();
  await app.see("Hi, User");
  await app.button("Menu").click();
  await enterNumber(app, ACCOUNTS.nameless.phone);
  await app.see("Enter Password");
}

test("a new user fills in My Profile, sets a password and signs in with it or without", async ({
  app,
  page,
  sandbox,
}) => {
  await app.start({ as: "nameless" });
  await openFromDrawer(app, "My Profile");
  // Submitted untouched first, to bring up the error of each required field.
  await app.press("Update Profile");
  await app.see("Name is required", "Enter a valid date of birth", "Please select a gender");
  await expect(app.field("Phone no.")).not.toBeEditable();
  await app.screenshot("my-profile-errors");

  // The spaces around the name must be trimmed: the request below is expected to carry "Hira
  // Shah".
  await app.field("Full Name").fill(" Hira Shah ");
  await enterBirthDate(app, "5", "June", "1990");
  await app.press("Female");
  await page.getByPlaceholder("Enter new password").fill("open sesame");
  await app.press("Update Profile");
  await app.see("Profile updated successfully.");

  const [saved] = sandbox.requestsTo("users/profile/8/");
  // 5 June 1990 has to arrive as 1990-06-05. toEqual allows no further defined field, so the new
  // password may not be part of this request; the next check finds it on the account.
  expect(saved?.json).toEqual({ name: "Hira Shah", email: "", gender: "Female", dob: "1990-06-05" });
  expect(seededAccount(sandbox.world.accounts, "nameless").password).toBe("open sesame");

  await openFromDrawer(app, "My Profile");
  // The form is opened anew, so this is the saved day, padded from 5 to 05.
  await expect(app.field("Day")).toHaveValue("05");
  await app.screenshot("my-profile");
  await app.device({ back: true });

  await signOutAndComeBack(app);
  await app.screenshot("password");
  await enterPassword(app, "open sesame");
  await app.see("Hi, Hira");

  await signOutAndComeBack(app);
  // The second return uses a code although a password is now set, to show that the one does not
  // shut out the other.
  await app.press("Forgot password?");
  await enterCode(app);
  await app.see("Hi, Hira");
});

test("deleting the account from My Profile signs out", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  await openFromDrawer(app, "My Profile");
  await app.press("Delete Account");
  await app.see("Request Account Deletion");
  await app.screenshot("delete-dialog");

  // The button on the page has the same name, so the search is limited to the dialog.
  await page.getByRole("dialog").getByRole("button", { name: "Delete Account" }).click();
  await app.see("Hi, User");
  // This way asks for no reason, so a fixed text is stored.
  expect(seededAccount(sandbox.world.accounts, "regular").deletionReason).toBe("User requested deletion");
});

test("a deletion request carries the user's own reason", async ({ app, page, sandbox }) => {
  const ownReason = page.getByPlaceholder("Please tell us more about why you are leaving");
  await app.start({ as: "regular" });
  await app.open("LeaveFeedBackForm");
  await app.press("I have another account");
  await expect(app.button("Continue")).toBeEnabled();
  await app.press("Other");
  // A ready-made reason is enough to continue, but "Other" needs the user's own words first.
  await expect(app.button("Continue")).toBeDisabled();
  await app.screenshot("leave-reasons");

  await ownReason.fill("Moving abroad");
  await app.press("Continue");
  await app.see(/call you within 7 working days/);
  await app.screenshot("leave-confirm");

  await app.press("Delete account");
  await app.see("Deletion request submitted", /in next 7 days\./);
  await app.screenshot("leave-done");
  // The typed words must be stored, not the label "Other" or the reason that was picked before it.
  expect(seededAccount(sandbox.world.accounts, "regular").deletionReason).toBe("Moving abroad");

  await app.press("Go To Home");
  await app.see("Hi, User");
});
