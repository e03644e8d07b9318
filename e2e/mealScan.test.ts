/*
 * Takes a meal from a camera shot or a gallery picture through the scan to a logged entry, and
 * turns a logged meal into a shared picture. Entries in `sandbox.faults` delay or refuse the scan
 * request, which makes the waiting screen, the retry and the late notice observable. The sandbox's
 * request log and stored dishes then confirm what the screens claim.
 */
import { readFile } from "node:fs/promises";

import type { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { photo, pickFiles } from "./support/files";
import { expect, test } from "./support/fixtures";

const RESULT_NOTICE = "Meal scan results are available ✅";

/**
 * Grants the camera before the app starts, so no prompt has to be answered here, unlike in the
 * first test, which presses "Allow". It ends on the camera screen, reached through the Fit tab.
 */
async function openCamera(app: App) {
  await app.device({ permission: "camera", answer: "granted" });
  await app.start({ as: "password" });
  await app.press("Fit");
  await app.see("Add Goals");
  await app.button("Scan Meal").last().click();
}

test("a user scans a meal from Home, takes an ingredient out and logs it", async ({ app, page, sandbox }) => {
  await app.start({ as: "password" });
  await app.press("Scan Meal");
  await app.press("Allow");
  await expect(app.button("Take photo")).toBeVisible();
  await app.expectAccessible();
  await app.screenshot("camera");
  await app.button("Take photo").click();
  await app.see("Ready to analyze your meal?");
  await app.screenshot("review");

  // Set before the tap, since it has to be in place when the request goes out. The 1.8 seconds
  // leave time to see and photograph the analysing screen.
  sandbox.faults = [{ match: "dish/scan", mode: "delay", ms: 1800 }];
  await doubleTap(app.button("Analyze"), 0);
  await app.see("Analyzing your food", "Scanning your meal...");
  await app.screenshot("analyzing");
  await app.see("Chicken biryani with salad");
  sandbox.faults = [];
  await app.button("Dismiss notification").click();
  // The nesting is requests, then fields, then name and value: one request with one image field,
  // although "Analyze" was tapped twice.
  expect(sandbox.requestsTo("dish/scan").map(({ fields }) => fields)).toEqual([[["image", "photo.jpg"]]]);
  await expect(page.getByRole("img", { name: /^657 kcal/ })).toBeVisible();
  await app.screenshot("result");
  await app.press("view more");
  await app.see("view less");

  await app.button("Edit ingredients").click();
  await app.see("Review Ingredients");
  await app.press("Cooking oil");
  await app.screenshot("ingredients");
  await app.press("Update ingredients");
  // Taking out the cooking oil lowers the total by 108 kcal, from 657 to 549. The same 549 must
  // then turn up in the details and, after logging, in the day's intake.
  await expect(page.getByRole("img", { name: /^549 kcal/ })).toBeVisible();
  await app.screenshot("result-foot");
  await app.press("View all");
  await app.see("Meal Calories", "549 kcal");
  await app.button("Go back").click();

  await app.button(/^Meal type/).click();
  await app.see("Select Meal Type");
  await app.screenshot("meal-type");
  await page.getByRole("radio", { name: "Dinner" }).click();
  await doubleTap(app.button("Log meal"), 250);
  await app.see("Meal logged successfully!");
  await app.screenshot("logged");
  await app.see("Share meal", "DINNER");
  await app.seeNo("Cooking oil", "Meal logged successfully!");
  expect(sandbox.requestsTo("dish/logged")).toHaveLength(1);

  await app.button("Go back").click();
  await app.see("1 meal logged");
  await expect(page.getByRole("img", { name: /^549 Kcal intake/ })).toBeVisible();
});

test("a refused scan is tried again, and its notice finds the user who has left", async ({ app, page, sandbox }) => {
  await openCamera(app);
  await pickFiles(page, () => app.button("Open Gallery").click(), photo("Lunch"));
  // Assigning a new list replaces earlier faults, where a push would add to them. The delay set
  // further down therefore ends this refusal, and the retry can succeed.
  sandbox.faults = [{ match: "dish/scan", mode: "refuse" }];
  await app.press("Analyze");
  await app.see("The server refused this request.", "Scan incomplete");

  // Two seconds give the user time to go back while the scan is still running, so the result has
  // to reach them as a notice on another screen.
  sandbox.faults = [{ match: "dish/scan", mode: "delay", ms: 2000 }];
  await app.press("Analyze");
  await app.see("Analyzing your food");
  await app.device({ back: true });
  await app.see("Fit by Heliva");
  await app.press("Home");
  await app.press(RESULT_NOTICE);
  await app.see("Chicken biryani with salad", "Log meal");
  // The newest dish must carry the gallery picture, stored as `photo.png`; the camera shot in the
  // first test was sent as `photo.jpg`.
  expect(sandbox.world.fitness.dishes.at(-1)?.photo).toMatchObject({ name: "photo.png" });
});

test("a logged meal is saved and shared as a picture", async ({ app, page }, testInfo) => {
  await app.start({ as: "regular", link: "meal_detail_screen/1" });
  await app.press("Share meal");
  await page.getByRole("radio", { name: "Select Background 3 theme" }).click();
  await app.expectAccessible();

  // The wait starts before the press, because a download that began first would be missed.
  const [download] = await Promise.all([page.waitForEvent("download"), app.press("Download")]);
  await app.see("Image saved to your gallery.");
  await app.screenshot("share");
  const path = `${process.env.SCREENSHOTS ?? testInfo.outputDir}/share-card.jpg`;
  await download.saveAs(path);
  const picture = await readFile(path);
  // Three bytes make six hex digits. The size check below adds what a file header can't show: that
  // the picture has a substantial amount of content.
  expect(picture.toString("hex", 0, 3), "a JPEG's first bytes").toBe("ffd8ff");
  expect(picture.length).toBeGreaterThan(30_000);

  await app.press("WhatsApp");
  await app.see("Sharing to whatsapp");
  await app.press("Snapchat");
  await app.see("Opening app store...", /\/store\/apps\/details\?id=com\.snapchat\.android$/);
});
