/*
 * Exercises the fitness dashboard: its guided tour, the sync with a wearable, the activity and
 * sleep charts, and the day's nutrients and meals. The tour tests start with the tour's stored
 * mark unset, while the others go straight to the cards. Cards are opened by their heading and
 * chart bars are found by accessible name, so the range of a chart can be checked by counting its
 * bars.
 */
import type { App } from "./support/App";
import { expect, test } from "./support/fixtures";

const NEVER_TOURED = { "@fit_tour_seen_fit-dashboard-v1": undefined };

const goBack = (app: App) => app.button("Go back").click();
/**
 * Matches images whose name ends like ": 6420 steps".
 */
const bars = (app: App) => app.page.getByRole("img", { name: /: \d+ steps$/ });

async function openCard(app: App, title: string) {
  await app.page.getByRole("heading", { name: title, exact: true }).click();
}

/**
 * The titles are the expected steps in order, and their number is the expected total: with four
 * titles the first tooltip must read "1 / 4", and index 3 is closed with "Got it" instead of
 * "Next". A ratio of 1 demands that the whole tooltip is in view, so the tour has to scroll to
 * cards further down. The final count of zero rules out an extra step.
 */
async function takeTour(app: App, titles: string[]) {
  for (const [index, title] of titles.entries()) {
    const tooltip = app.page.getByRole("dialog", { name: title });
    await expect(tooltip).toContainText(`${index + 1} / ${titles.length}`);
    await expect(tooltip).toBeInViewport({ ratio: 1 });
    await app.screenshot(`tour-${titles.length}-${index + 1}`);
    await app.press(index === titles.length - 1 ? "Got it" : "Next");
  }
  await expect(app.page.getByRole("dialog")).toHaveCount(0);
}

test("the first dashboard without a wearable is toured once", async ({ app, page }) => {
  await app.start({ as: "password", storage: NEVER_TOURED });
  await app.press("Fit");
  await takeTour(app, ["Scan your meal", "Your goals", "Connect your device", "Manage health cards"]);
  await app.seeNo("Refresh data");
  await app.screenshot("dashboard-bare");

  await page.reload();
  await app.press("Fit");
  await app.see("Add Goals");
  // An absence check passes at once, so a tour that starts late would be missed without this
  // pause. The reload keeps the browser's storage, where the finished tour should be remembered.
  await page.waitForTimeout(1500);
  await app.seeNo("Skip");
  await app.press("Connect your wearable");
  await app.see("Select Brand");
});

test("on a small phone the tour reaches the wearable and the metrics", async ({ app, page }) => {
  // Set before the app starts, so that it is laid out for the small screen from its first render.
  await page.setViewportSize({ width: 360, height: 640 });
  await app.start({ as: "regular", storage: NEVER_TOURED });
  await app.press("Fit");
  await takeTour(app, ["Scan your meal", "Your goals", "Manage health cards", "Manage your device", "Add a metric"]);
  await app.screenshot("dashboard-small");
});

test("a user syncs the wearable, and looks back at a day and a week of steps", async ({ app, page }) => {
  await app.start({ as: "regular" });
  await app.press("Fit");
  await app.see("2 meals logged");
  await app.press("Refresh data");
  await app.see("Syncing…", "Last synced just now");
  await app.screenshot("dashboard");
  await app.scrollTo("Connected Device");
  await app.see("Health Connect");
  await app.screenshot("dashboard-foot");

  // Index 3 is the fourth day offered. Its three meals, against two before, show that the
  // dashboard has changed day.
  await page.getByRole("radio").nth(3).click();
  await app.see("3 meals logged");
  await openCard(app, "Activity");
  await app.see(/^Viewing data for \w{3}, \w{3} \d+$/);
  await expect(bars(app)).toHaveCount(12);
  await app.screenshot("activity-day");
  await app.press("Last 7 Days");
  await app.see("Steps throughout the time");
  await expect(bars(app)).toHaveCount(7);
  // The chart names its bars for assistive tools; a tap is needed to show a bar's value on screen.
  await bars(app).last().click();
  await app.see("6420");
  await app.screenshot("activity-week");
  await app.press("Last 30 Days");
  await expect(bars(app)).toHaveCount(30);
  await app.expectAccessible();

  await goBack(app);
  await expect(page.getByRole("radio").last()).toBeChecked();
  await openCard(app, "Sleep Insights");
  await app.see("Sleep Quality Breakdown", "Deep sleep");
  await app.screenshot("sleep");
});

test("a user goes through the day's nutrients and meals", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  await app.press("Fit");
  await openCard(app, "Nutrition");
  await app.see("Total Calories Consumed", "Detailed Nutrients", "Sugars");
  await app.press("Minerals");
  await app.see("Iron");
  // Sugars must be gone, as the nutrient groups replace one another instead of adding up.
  await app.seeNo("Sugars");
  await app.screenshot("nutrition");
  await app.scrollTo("View all Meals");
  await app.scrollBy(900);
  await app.screenshot("nutrition-meals");
  await goBack(app);

  await app.press("2 meals logged");
  await app.see("List of Meals", "Omelette with paratha");
  await app.screenshot("meals");
  await app.press("View Details");
  await app.see("Daal chawal", "LUNCH", /^Meal Logged at: /, "Share meal");
  await goBack(app);

  // Emptied before the other day is chosen, so that loading yesterday's meals finds none.
  sandbox.world.fitness.dishes = [];
  await page.getByRole("radio", { name: "Yesterday" }).click();
  await app.see("No meals available for this date.");
});
