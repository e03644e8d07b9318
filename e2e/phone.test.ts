/*
 * Exercises what the phone does around the app: the back key, pushes, links, the offline switch
 * and an offered update. Commands go in through app.device or the control page, and the results
 * are read from the screen or from the state in sandbox.world. Device settings that matter at
 * launch are written before app.start.
 */
import { sendCode } from "@sandbox/auth/codes";
import { fullName } from "@sandbox/directory/doctors";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import { expect, test } from "./support/fixtures";

test("the back key closes an alert first, then the screen, whichever way it is pressed", async ({ app, page }) => {
  await app.start({ as: "regular" });
  // Kept as functions, so that nothing is pressed until the loop calls them, twice per round.
  const presses = [() => page.keyboard.press("Escape"), () => page.goBack(), () => app.device({ back: true })];

  for (const pressBack of presses) {
    await app.open("FavDoctors");
    // "Bookings" is a tab's label. Text lookups skip covered screens, so its absence proves that
    // the new screen lies over the tabs.
    await app.seeNo("Bookings");
    await app.device({ inAppMessage: { title: "Free check-up week" } });
    await expect(page.getByRole("alertdialog")).toContainText("Free check-up week");

    await pressBack();
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
    // Still covered: the first press was used up by the alert and did not reach the screen.
    await app.seeNo("Bookings");

    await pressBack();
    await app.see("Bookings");
  }
});

test("a push shows in the tray, and nothing is stored in the clear", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  await app.device({ push: { notification: { title: "Cashback", body: "Rs. 100 added" }, data: { type: "Wallet" } } });

  await expect(page.getByRole("group", { name: "Notification" })).toContainText("Rs. 100 added");
  // The record lives in the sandbox and not in the page, so it has to be polled.
  await expect.poll(() => sandbox.world.device.record.notifications).toMatchObject([{ title: "Cashback" }]);
  await app.button("Dismiss notification").click();
  await app.seeNo("Cashback");

  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain("Ayesha");
});

test("the control page shows the app and its codes, and works the phone", async ({ app, page, sandbox }) => {
  await page.goto(`${app.origin}/_sandbox/`);
  await expect(page.frameLocator("iframe").getByRole("button").first()).toBeVisible();

  sendCode(sandbox.world.outbox, "+923000000001");
  await app.see(sandbox.world.outbox[0]?.code ?? "");

  await page.getByRole("switch", { name: "Offline" }).check();
  await expect.poll(() => sandbox.world.device.settings.offline).toBe(true);
});

test("a push to the app in the background, and a dynamic link, each lead to their screen", async ({ app, page }) => {
  await app.start({ as: "regular" });
  const push = {
    notification: { title: "Your doctor is back" },
    data: { type: "Detail", docId: DOCTORS.oneClinic.id },
  };
  await app.device({ push, state: "background" });
  await app.press("Your doctor is back");
  await app.see(fullName(DOCTORS.oneClinic));
  // Pressing the notification must also take it out of the tray.
  await expect(page.getByRole("group", { name: "Notification" })).toHaveCount(0);

  await app.device({ dynamicLink: `${app.origin}/dr/${DOCTORS.discounted.id}` });
  await app.see(fullName(DOCTORS.discounted));
});

test("an optional update is offered, and its failure is told", async ({ app, sandbox }) => {
  // This is the world's own settings object, so the two writes below reach the phone.
  const { settings } = sandbox.world.device;
  settings.remoteConfig.show_update_banner = "true";
  settings.update = "failed";
  await app.start({ as: "insured" });
  await app.see("Update available");
  await app.screenshot("update-offer");
  await app.button("Update").click();
  await app.see("Update Failed");
});
