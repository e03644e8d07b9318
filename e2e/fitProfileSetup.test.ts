/*
 * Drives the Fit wizard from its first question to a finished plan and checks both the screens and
 * what the sandbox server received and stored. The two tests share answerQuestions, which leaves
 * them at the results, and next, which leaves one screen and waits for text on the following one.
 * The first test picks a general goal while requests fail; the second plans a target weight on a
 * small phone. Its viewport has to be set before the questions, because next reads the size at
 * each step.
 */
import dayjs from "dayjs";

import { seededAccount } from "@sandbox/accounts/seed";

import type { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { expect, test } from "./support/fixtures";

/** The accessibility sweep sees only the first step, so the journey on the smallest phone checks each as it leaves it. */
const SMALL_PHONE = { width: 360, height: 640 };
const isSmall = ({ page }: App) => page.viewportSize()?.width === SMALL_PHONE.width;

/**
 * The picture is taken before the click and named after what comes next: "What's your gender?"
 * gives before-Whatsyourgender. The heading can be any text that proves the click has worked, an
 * error message included.
 */
async function next(app: App, heading: string, button = "Continue") {
  await app.screenshot(`setup-${isSmall(app) ? "small-" : ""}before-${heading.replace(/\W/g, "")}`);
  if (isSmall(app)) await app.expectAccessible();
  await app.button(button).click();
  await app.see(heading);
}

/** From the Fit tab of a user without a profile to "Your results", as 170 cm and 80 kg. */
async function answerQuestions(app: App) {
  const { page } = app;
  await app.start({ as: "nameless" });
  await app.button("Fit").click();
  await app.see("What's your name?", "Step 1/9");
  // The digit and the space before it must not survive: the profile request is expected to carry
  // plain "Hamid".
  await app.field("Your name here").fill("Hamid 2");
  await next(app, "What's your gender?");
  await app.press("Male");
  await next(app, "What's your date of birth?");

  await expect(app.button("Continue")).toBeDisabled();
  await app.press("Feb");
  await app.text("1").hover();
  // Three rows of 52 pixels take the day from 1 to 4. The pointer has to rest on the day column
  // first, since the wheel acts on whatever lies under it.
  await page.mouse.wheel(0, 3 * 52);
  await expect(page.getByRole("radio", { name: "4", exact: true })).toBeChecked();
  await page.getByRole("radiogroup", { name: "Year" }).press("ArrowUp");
  await next(app, "How tall are you?");

  await app.see(`5'6" in`);
  await app.press("cm");
  await app.see("168 cm");
  const { y = 0 } = (await page.getByRole("slider").boundingBox()) ?? {};
  await page.mouse.move(200, y + 20);
  await page.mouse.down();
  // 5'6" is 167.64 cm, shown as 168. Dragging 27 pixels to the left adds 3 cm, 9 pixels for each,
  // and the arrow key then takes 171 back to 170.
  await page.mouse.move(200 - 27, y + 20, { steps: 3 });
  await page.mouse.up();
  await app.see("171 cm");
  await page.getByRole("slider").press("ArrowLeft");
  await next(app, "What's your weight?");

  const { width = 0 } = (await page.getByRole("slider").boundingBox()) ?? {};
  // The track is inset by 16 pixels at either end and is hit at 49 of 150 parts. With a width of
  // 332 that is 16 + 300 * 49 / 150 = 114; the arrow key adds the last step to 80 kg.
  await page.getByRole("slider").click({ position: { x: 16 + ((width - 32) * 49) / 150, y: 40 } });
  await page.getByRole("slider").press("ArrowRight");
  await app.see("80 kg");
  await next(app, "How active are you?");
  await app.press("Lightly active");
  await next(app, "Step 7/9");
  await app.press("I would like to weigh less");
  await next(app, "YOUR BMI");
  // 80 / (1.7 * 1.7) is 27.68, shown with one decimal.
  await app.see("27.7", "You're slightly above ideal weight");
}

test("a new user sets up a profile and a goal, although the server fails once at each", async ({ app, sandbox }) => {
  await answerQuestions(app);
  sandbox.faults.push({ match: "/profile", mode: "http-500", times: 1 });
  await app.button("Continue to my goals").click();
  await app.see("The server ran into a problem.", "Your results");
  await doubleTap(app.button("Continue to my goals"), 250);
  await app.press("Eat Healthier");
  // One failed request and one good one: the double tap must not send a third.
  expect(sandbox.requestsTo("/profile")).toHaveLength(2);
  expect(sandbox.requestsTo("/profile")[1]?.json).toEqual({
    name: "Hamid",
    gender: "MALE",
    dob: `${dayjs().year() - 31}-02-04`,
    height_unit: "cm",
    height: 170,
    weight_unit: "kg",
    weight: 80,
    activity_level: { question_id: 1, option_id: 12 },
    life_style: { question_id: 2, option_ids: [24] },
  });

  sandbox.faults.push({ match: "/goals", mode: "refuse", times: 1 });
  // Here the text to wait for is the failure itself, since the one fault is spent on this click
  // and "Try again" gets through.
  await next(app, "Something went wrong. Please try again.", "Let's go");
  await app.screenshot("setup-failed");
  await app.expectAccessible();
  await app.button("Try again").click();
  await app.see("Hang tight!", "Done");
  await expect(app.text("Fit by Heliva")).toBeVisible({ timeout: 15_000 });
  expect(sandbox.world.fitness.members.at(-1)?.goals).toEqual(["eat-healthier"]);
});

test("a new user plans a weight loss", async ({ app, page, sandbox }) => {
  test.slow();
  await page.setViewportSize(SMALL_PHONE);
  // The account says otherwise than he does in the wizard.
  seededAccount(sandbox.world.accounts, "nameless").holder.gender = "Female";
  await answerQuestions(app);
  await next(app, "Recommended", "Continue to my goals");
  await app.press("Lose Weight");
  await app.see("Step 9/10");
  await next(app, "Lose weight setup", "Let's go");

  await app.button("+ Custom").last().click();
  await app.field("Enter number of weeks").fill("2");
  await app.button("Set").click();
  await app.see("Not Recommended");
  await app.screenshot("planner-risky");
  await app.press("Pick a date");
  await app.press("Pick a date");
  for (let month = 0; month < 3; month++) await app.button("Next month").click();
  await app.screenshot("planner-calendar");
  await app.expectAccessible();
  // Every month has a 28th, so this works on whatever day the test runs.
  await app.press("28");
  await app.see("Healthy Pace");

  await app.press("Current: 80kg");
  await app.screenshot("planner-weight");
  await app.expectAccessible();
  await page.getByRole("slider").press("ArrowRight");
  await app.button("Save Changes").click();
  await app.see("Current: 81kg");
  await app.press("Use weeks");
  await app.press("75 kg");
  await app.press("Moderate");
  await app.press("Why this target?");
  await app.see("75 kg in 9 weeks", "737 kcal");
  await app.text("737 kcal").scrollIntoViewIfNeeded();
  // Kept for the end: after the reload the edit screen must show the same figure, although the
  // account and the profile disagree on the gender.
  const energyNeed =
    (await app
      .text(/kcal\/day$/)
      .first()
      .textContent()) ?? "";
  await next(app, "Hang tight!", "Set up my plan");
  await app.screenshot("setup-creating");

  await expect(app.text("Fit by Heliva")).toBeVisible({ timeout: 15_000 });
  await app.see("Lose Weight");
  // Nine weeks are 63 days. The date goes out without leading zeros, such as 5-3-2030, and the
  // list of one also rules out a repeated request.
  expect(sandbox.requestsTo("/user-weight-goal").map(({ json }) => json)).toEqual([
    { target_weight: "75", target_date: dayjs().add(63, "day").format("D-M-YYYY") },
  ]);
  // The correction made in the planner has replaced the 80 kg given in the questions.
  expect(sandbox.world.fitness.members.at(-1)?.profile?.weight).toBe(81);

  await page.reload();
  await app.open("DurAdez", { screen: "LoseWeightSetup", params: { mode: "edit" }, initial: false });
  await app.press("Why this target?");
  await app.see("Current: 81kg", energyNeed, "75 kg in 9 weeks");
});
