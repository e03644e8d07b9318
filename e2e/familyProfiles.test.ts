/*
 * Takes an account with no family members through adding a baby and then editing her profile. The
 * form's messages are checked on screen, while the analytics event and the stored member are read
 * from the sandbox.
 */
import { seededAccount } from "@sandbox/accounts/seed";

import { doubleTap } from "./support/doubleTap";
import { openFromDrawer } from "./support/drawer";
import { expect, test } from "./support/fixtures";
import { choose, enterBirthDate } from "./support/personForm";

test("a baby joins the family, and the profile is edited", async ({ app, page, sandbox }) => {
  // Born on 1 January of the current year, the child has age 0 whenever the test runs, and her
  // birth date is never in the future.
  const thisYear = String(new Date().getFullYear());
  await app.start({ as: "password" });
  await openFromDrawer(app, "Family Profiles");
  await app.see("No result found");
  await app.screenshot("family-empty");

  await app.press("Add a new family member");
  await app.press("Add");
  await app.see(
    "Please enter a valid name",
    "Please select a relationship",
    "Please enter a valid phone number",
    "This field cannot be empty",
  );
  await app.screenshot("member-errors");

  await app.field("Full Name").fill("Zara Ahmed");
  await choose(app, "Relationship", "Daughter");
  await app.field("Phone no.").fill("3001234567");
  await enterBirthDate(app, "1", "January", thisYear);
  await app.press("Add");
  await app.see("Profile added successfully.", "Zara Ahmed", "Daughter", "+923001234567");
  await app.screenshot("family");
  // Comparing JSON text makes key order and the numeric 0 count. No step picks a gender: "Female"
  // has to follow from the relationship "Daughter".
  await expect
    .poll(() => JSON.stringify(sandbox.world.device.record.analytics))
    .toContain(
      JSON.stringify({
        Name: "Zara Ahmed",
        Relationship: "Daughter",
        Phone: "+923001234567",
        Age: 0,
        Gender: "Female",
      }),
    );

  await app.button("Edit Zara Ahmed").click();
  // The month list is opened for its screenshot and left with Escape; the stored date at the end
  // shows that January was kept.
  await app.button("Month, January").click();
  await app.screenshot("member-months");
  await page.keyboard.press("Escape");
  // The second tap lands on the list of countries, and must not choose one.
  await doubleTap(app.button("Country code +92"), 300);
  await app.field("Search by country or code").fill("emirates");
  await app.press("United Arab Emirates (+971)");
  await app.field("Phone no.").fill("501234567");
  await app.press("Update");
  await app.see("Profile updated successfully.", "+971501234567");

  expect(seededAccount(sandbox.world.accounts, "password").family).toMatchObject([
    { name: "Zara Ahmed", relationship: "Daughter", dob: `${thisYear}-01-01`, phone: "+971501234567" },
  ]);
});
