import { sendCode } from "@sandbox/auth/codes";

import { expect, test } from "./support/fixtures";

test("the back key closes an alert first, then the screen, whichever way it is pressed", async ({ app, page }) => {
  await app.start({ as: "regular" });
  const presses = [() => page.keyboard.press("Escape"), () => page.goBack(), () => app.device({ back: true })];

  for (const pressBack of presses) {
    await app.open("FavDoctors");
    await app.seeNo("Bookings");
    await app.device({ inAppMessage: { title: "Free check-up week" } });
    await expect(page.getByRole("alertdialog")).toContainText("Free check-up week");

    await pressBack();
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
    await app.seeNo("Bookings");

    await pressBack();
    await app.see("Bookings");
  }
});

test("a push shows in the tray, and nothing is stored in the clear", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  await app.device({ push: { notification: { title: "Cashback", body: "Rs. 100 added" }, data: { type: "Wallet" } } });

  await expect(page.getByRole("group", { name: "Notification" })).toContainText("Rs. 100 added");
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
