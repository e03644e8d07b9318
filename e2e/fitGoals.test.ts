/*
 * Covers the goals of the fitness section, from adding and removing them to changing targets and
 * the weight-loss plan, and then the chat with the health coach. Each test enters through the
 * dashboard with the tour already marked as seen. Results are checked on screen and in the
 * sandbox's fitness members, where index 0 goes with the "regular" account and index 1 with
 * "password". Double taps are used on several buttons to show that an action is carried out once.
 */
import type { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { expect, test } from "./support/fixtures";

async function openDashboard(app: App, as: "regular" | "password") {
  // Without the stored mark the tour would open over the dashboard and its tooltips would get in
  // the way of the taps.
  await app.start({ as, storage: { "@fit_tour_seen_fit-dashboard-v1": true } });
  await app.button("Fit").click();
}

test("goals are added and removed, the weight loss with its plan", async ({ app, page, sandbox }) => {
  await openDashboard(app, "password");
  await app.press("Add Goals");
  // Another goal takes its place under the finger.
  await doubleTap(app.button(/^Add Eat Healthier goal/), 300);
  await app.see("Eat Healthier added.", "Active goals");
  // The exact list shows that the second tap did not add the goal that moved into the same place.
  expect(sandbox.world.fitness.members[1]?.goals).toEqual(["eat-healthier"]);
  await app.screenshot("goals-list");
  await app.button("Remove Eat Healthier").click();
  await app.see("Are you sure you want to remove this goal?");
  await app.screenshot("goals-remove");
  // A gap of 0 leaves no time for the screen to change between the taps, so the button itself must
  // ignore the second; one request is expected.
  await doubleTap(app.button("Remove goal"), 0);
  await app.see("Eat Healthier removed.");
  expect(sandbox.requestsTo("/goals/74")).toHaveLength(1);

  await app.button(/^Add Lose Weight goal/).click();
  await app.press("Current: 95kg");
  // One key press moves the slider by one kilogram, from 95 to the 94 found in the stored profile
  // at the end.
  await page.getByRole("slider").press("ArrowLeft");
  await app.button("Save Changes").click();
  await doubleTap(app.button("Set up my plan"), 0);
  await app.see("Lose Weight goal added.");
  await expect(app.button("Remove Lose Weight")).toBeVisible();
  expect(sandbox.requestsTo("/user-weight-goal")).toHaveLength(1);
  expect(sandbox.world.fitness.members[1]?.profile?.weight).toBe(94);
});

test("a goal's targets are changed and reset", async ({ app }) => {
  await openDashboard(app, "regular");
  await app.press("View all");
  await app.button(/^Get Fitter/).click();
  await app.see("Steps vs target", "Active minutes vs target");
  await app.screenshot("goal-detail");
  await app.press("30 Days");
  await app.see("Last 30 days");

  await app.press("Edit targets");
  await app.press("Edit");
  await app.press("Why this target?");
  // Typed with a thousands separator, which must be understood as 9500 and not refused or cut at
  // the comma.
  await app.field("Daily step target").fill("9,500");
  await app.screenshot("goal-targets");
  await app.press("Save");
  await app.see("Target updated.", "/ 9500");
  await app.press("Edit targets");
  await app.button("Reset to recommended targets").click();
  await app.see("Targets reset to recommended.", "/ 8000");
});

test("the weight-loss plan opens as it was saved, is changed, and is removed", async ({ app, page, sandbox }) => {
  await openDashboard(app, "regular");
  await app.press("Lose Weight");
  await app.press("Edit targets");
  await app.see("68 kg in 12 weeks");
  await app.screenshot("goal-plan");
  await app.press("Current: 74kg");
  await page.getByRole("slider").press("ArrowRight");
  // The page beneath has a button with the same label, so this one is looked up inside the dialog.
  // The dialog must be gone before the next press, which saves the plan itself.
  await page.getByRole("dialog").getByRole("button", { name: "Save Changes" }).click();
  await app.seeNo("What's your weight?");
  await app.button("Save Changes").click();
  await app.see("Plan updated.", "/ 638");
  // The slider moved one step to the right, from 74 to 75, and saving the plan must store that
  // weight in the profile as well.
  expect(sandbox.world.fitness.members[0]?.profile?.weight).toBe(75);

  await app.press("Edit targets");
  await app.button("Remove this goal").click();
  await app.see("Lose Weight goal removed.", "Manage Goals");
  await app.button("Go back").click();
  await app.see("Fit by Heliva");
});

test("the coach asks for consent once, answers, retries and remembers", async ({ app, page, sandbox }) => {
  await openDashboard(app, "regular");
  await app.see("Health coach");
  await app.screenshot("coach-pill");
  await app.button("Open Health coach").click();
  await app.screenshot("coach-consent");
  await app.button("Agree and continue").click();
  await app.see("Just ask me anything!", /^Good \w+, Ayesha Khan$/);
  await app.screenshot("coach-welcome");
  await expect(page.getByRole("navigation")).toBeHidden();
  await app.press("How can I sleep better?");
  await app.see("Better sleep", "fixed bedtime");

  // Added after the first answer has arrived, so it hits the second message. It works once, which
  // is why Retry then gets a real answer.
  sandbox.faults.push({ match: "/message", mode: "http-500", times: 1 });
  await app.field("Ask Ruvi...").fill("And what should I eat?");
  await app.button("Send message").click();
  await app.see("I had trouble understanding that. Could you try again?");
  await app.screenshot("coach-chat");
  await app.press("Retry");
  await app.see("A good plate");

  await app.button("Go back").click();
  const pill = app.button("Health coach");
  await pill.hover();
  await page.mouse.down();
  // The pill is let go at x 120 and must then move by itself to 10 px from the left edge. The
  // position is polled because that takes time, and a missing box counts as 0, which cannot pass
  // for 10.
  await page.mouse.move(120, 400, { steps: 8 });
  await page.mouse.up();
  await expect.poll(async () => Math.round((await pill.boundingBox())?.x ?? 0)).toBe(10);
  // The drag ends with a mouse release on the pill, which must not be taken for a tap that opens
  // the chat.
  await app.seeNo("Ruvi is AI and can make mistakes.");

  // Thirty-five old messages go in front of the existing conversation, with times from 1 to 35.
  // The chat must still open at its newest answer, and "Note 1" is the very top of the history.
  const earlier = Array.from({ length: 35 }, (_, n) => ({ role: "user", content: `Note ${n + 1}`, ts: n + 1 }));
  sandbox.world.fitness.members[0]?.conversation.unshift(...earlier);
  await pill.click();
  await app.see("A good plate");
  // Repeated because older messages may still be loading when a scroll ends; the short inner
  // timeout lets the next scroll follow quickly.
  await expect(async () => {
    await app.scrollBy(-600);
    await expect(app.text("Note 1")).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [50] });
  // Sent while the view is at the oldest message, so the chat has to return to its end to show the
  // new one.
  await app.field("Ask Ruvi...").fill("Thank you");
  await app.button("Send message").click();
  await expect(app.text("Thank you")).toBeInViewport();
});
