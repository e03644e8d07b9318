/*
 * Drives the fitness screens through a browser and then compares what the user sees with what the
 * sandbox holds. Each test opens with `app.start`, which may name the account to sign in as and
 * the link to open. The steps depend on their order, since one leaves the screen on which the next
 * one acts. Except in the last test, the outcome is also checked in `sandbox`, through its stored
 * world or the requests it received.
 */
import { healthCredentials } from "@sandbox/fitness/member";

import type { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { openFromDrawer } from "./support/drawer";
import { expect, test } from "./support/fixtures";
import { signIn } from "./support/signIn";

const DASHBOARD = "Fit by Heliva";

/**
 * By default a name matches any part of a label, whatever its case, so without `exact` a button
 * such as "Don't allow" would match as well.
 */
const allow = (app: App) =>
  app.page.getByRole("alertdialog").getByRole("button", { name: "Allow", exact: true }).click();
/**
 * Rows count from zero, so row 1 is the second device in the list.
 */
const menuOfRow = (app: App, row: number) => app.button("Wearable actions").nth(row).click();

test("Fit asks for a sign-in, keeps it over a restart, and asks again after sign-out", async ({
  app,
  page,
  sandbox,
}) => {
  // The listener is in place before the app starts, so that what is logged during the start is
  // searched too.
  const logged: string[] = [];
  page.on("console", (message) => logged.push(message.text()));
  await app.start();
  await app.press("Fit");
  await app.see("Please log in to continue.");
  await app.screenshot("fit-signed-out");
  await app.button("Login now").click();
  await signIn(app);
  await app.see(DASHBOARD);

  // A reload empties the page's memory, so the dashboard can only come back without a login if the
  // session was stored.
  await page.reload();
  await app.press("Fit");
  await app.see(DASHBOARD);

  const device = await (await page.request.get(`${app.origin}/_sandbox/device`)).text();
  const inTheClear = [
    ...logged,
    device,
    await page.evaluate(() => JSON.stringify([localStorage, sessionStorage])),
  ].join();
  // This has to be read while the user is signed in. Signing out empties the token lists, and the
  // search would then pass without looking for any token.
  const secrets = sandbox.world.fitness.members.flatMap((member) => [
    ...member.tokens,
    healthCredentials(member).service_provider_signature,
  ]);
  // Filtering, rather than asking for a yes or no, makes a failure list the values that were
  // found.
  expect(secrets.filter((secret) => inTheClear.includes(secret))).toEqual([]);

  await app.open("Home");
  await openFromDrawer(app, "Log Out");
  await page.getByRole("dialog").getByRole("button", { name: "Log Out" }).click();
  await app.see("Hi, User");
  await app.press("Fit");
  await app.see("Please log in to continue.");
  // Signing out must also end the session on the server's side, not just clear the screen.
  expect(sandbox.world.fitness.members.flatMap(({ tokens }) => tokens)).toEqual([]);
});

test("a user without a wearable connects Health Connect", async ({ app, sandbox }) => {
  await app.start({ as: "password" });
  await app.press("Fit");
  await app.press("Connect your wearable");
  await app.see("Select Brand", "Coming Soon");
  await app.screenshot("brands");
  await app.press("Can't find your brand?");
  await app.see("How to connect via Health Connect");
  await app.screenshot("brands-guide");
  await app.expectAccessible();
  await app.device({ back: true });
  await app.seeNo("How to connect via Health Connect");

  await doubleTap(app.text("Health Connect"), 250);
  await app.see("Connecting to Health Connect...");
  await app.screenshot("brands-waiting");
  await allow(app);
  await app.see("All set! Your device is connected.");
  await app.screenshot("brands-connected");
  await app.see(DASHBOARD, "Connected Device");
  await app.seeNo("Connect your wearable");
  // Objects may have further fields here, but an array must have the same length, so a second
  // record made by the double tap would fail the test.
  expect(sandbox.world.fitness.members[1]?.wearables).toMatchObject([
    { slug: "health-connect", isActive: true, lastSyncedAt: expect.any(String) },
  ]);
});

test("a brand is linked on its own page, after a first refusal", async ({ app, page, sandbox }) => {
  await app.start({ as: "password", link: "connect-device" });
  // These letters stand in the middle of "Kestrel" in another case, so the search must ignore case
  // and match inside a name.
  await app.field("Search").fill("STRE");
  await app.seeNo("Nimbus Ring");
  await app.press("Kestrel");

  // Page locators do not reach into a frame. This one is resolved anew at each use, so it still
  // works after the frame has gone back.
  const brandPage = page.frameLocator('iframe[title="Connect Kestrel"]');
  await brandPage.getByRole("link", { name: "Deny" }).click();
  await expect(brandPage.getByText("Nothing was shared")).toBeVisible();
  await app.button("Go back").click();
  await app.screenshot("brand-page");
  await brandPage.getByRole("button", { name: "Allow" }).click();
  await app.see("Successfully Connected!", "Your Kestrel account has been successfully linked.");
  await app.screenshot("brand-linked");
  await app.see(DASHBOARD, "Connected Device", "Kestrel");
  await app.device({ back: true });
  await app.see("Hi, Bilal");
  expect(sandbox.world.fitness.members[1]?.wearables).toMatchObject([{ slug: "kestrel", isActive: true }]);
});

test("another paired device becomes the active one, and the old one is removed", async ({ app, sandbox }) => {
  await app.start({ as: "regular", link: "connect-device" });
  await app.see("Manage paired devices", "Active");
  await app.screenshot("wearables");
  await menuOfRow(app, 1);
  await app.screenshot("wearables-actions");
  // The delay keeps "Connecting Device" on the screen long enough to be seen and captured.
  sandbox.faults = [{ match: "wearables/connect", mode: "delay", ms: 1500 }];
  await app.press("Use this Device for Health Data");
  await app.see("Connecting Device");
  await app.screenshot("wearables-switching");
  // Matches come in page order, so "Active" right after "Stridewell" belongs to that device. The
  // active device is now on top, which makes row 1 below the former one.
  await expect(app.text(/^(Stridewell|Health Connect|Active)$/)).toHaveText(["Stridewell", "Active", "Health Connect"]);

  await menuOfRow(app, 1);
  await app.press("Remove Device");
  await app.see("Remove this device?");
  await app.screenshot("wearables-remove");
  await app.button("Remove").click();
  await app.see("Device removed");
  await app.seeNo("Health Connect");
  expect(sandbox.world.fitness.grants.healthConnect).toEqual([]);
});

test("cards and metrics are removed and added, once for a double tap", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.press("Fit");
  await app.press("Manage Health Cards");
  await doubleTap(app.button("Remove Stress Check"), 250);
  await app.button("Remove Nutrition").click();
  await app.button("Add Nutrition").click();
  await expect(app.button("Remove Nutrition")).toBeVisible();
  await app.screenshot("health-cards");
  // The one request is Nutrition's. Had the second tap on Stress Check added the card again, there
  // would be two.
  expect(sandbox.requestsTo("health-cards/add")).toHaveLength(1);
  await app.button("Go back").click();
  await app.see("Sleep Insights");
  await app.seeNo("Stress Check", "Floors Climbed");

  await app.button("Add Metric").click();
  await doubleTap(app.button("Add Floors Climbed"), 0);
  await expect(app.button("Remove Floors Climbed")).toBeVisible();
  await app.screenshot("metrics");
  // The address is cut off after the slash, so a second tap that removed the metric again would be
  // counted as well.
  expect(sandbox.requestsTo("activity-metrics/")).toHaveLength(1);
  await app.button("Go back").click();
  await app.see(DASHBOARD, "Floors Climbed");
});

test("pairing can be skipped after the intro", async ({ app }) => {
  await app.start({ as: "password", link: "onboarding" });
  await app.press("Let’s Get Started");
  await app.see("Connect Wearable Devices");
  await app.screenshot("connect-device");
  await app.press("Skip for now");
  await app.see("Hang tight!");
  await app.see(DASHBOARD);
});
