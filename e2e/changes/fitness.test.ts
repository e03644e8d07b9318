/*
 * Exercises the fitness part of the app: its setup wizard, wearables, health cards, metrics and
 * the coach's chat. Most rows open a nested screen through openFit, and the helpers that start
 * from an open screen double as the way back after a refusal. The two toggles are built from a
 * small table, and consent to the coach has a test of its own, which reads the sandbox's world and
 * request log.
 */
import type { App } from "../support/App";
import { testChanges } from "../support/changes";
import { doubleTap } from "../support/doubleTap";
import { hurryToResults } from "../support/fitWizard";
import { expect, test } from "../support/fixtures";

async function openFit(app: App, screen: "ManageWearables" | "RuviChat" | "BrandSelection", params?: object) {
  await app.start({ as: "regular" });
  // The nested form is that of React Navigation, where `initial: false` keeps the navigator's
  // first screen beneath the one asked for.
  await app.device({ route: "DurAdez", params: { screen, params, initial: false } });
}

async function deviceAction(app: App, action: string) {
  // nth counts from 0, so this is the menu of the second device listed.
  await app.button("Wearable actions").nth(1).click();
  return app.button(action);
}

async function deviceRemoval(app: App) {
  // The menu entry only asks for confirmation. The inner await yields the locator, the outer one
  // its click, and the button returned is the one that removes.
  await (await deviceAction(app, "Remove Device")).click();
  return app.button("Remove");
}

async function typedMessage(app: App) {
  // fill replaces the field's content, so a second attempt does not type the question twice.
  await app.field("Ask Ruvi...").fill("What should I eat?");
  return app.button("Send message");
}

/**
 * Both rows use the same screen in different modes. The button's label flips from `before` to
 * `after`, which makes it both the control to press and the proof of success.
 */
const TOGGLES = [
  {
    name: "removing a health card",
    request: "DELETE /health-cards/remove",
    params: { isHealthCardMode: true },
    before: "Remove Nutrition",
    after: "Add Nutrition",
  },
  {
    name: "adding a metric",
    request: "POST /activity-metrics/add",
    params: { isMetricMode: true },
    before: "Add Floors Climbed",
    after: "Remove Floors Climbed",
  },
] as const;

testChanges([
  {
    name: "saving the fitness profile",
    request: "POST /profile",
    async reach(app) {
      await hurryToResults(app);
      return app.button("Continue to my goals");
    },
    success: (app) => app.text("Pick your goals"),
  },
  {
    name: "creating the wizard's goals",
    request: "POST /goals",
    async reach(app) {
      await hurryToResults(app);
      await app.button("Continue to my goals").click();
      await app.press("Eat Healthier");
      return app.button("Let's go");
    },
    // After a refusal the same step offers "Try again", so the wizard need not be walked through a
    // second time.
    reachAgain: async (app) => app.button("Try again"),
    success: (app) => app.text("Fit by Heliva"),
  },
  {
    name: "switching to another device",
    request: "PUT /wearables/connect",
    async reach(app) {
      await openFit(app, "ManageWearables");
      return deviceAction(app, "Use this Device for Health Data");
    },
    reachAgain: (app) => deviceAction(app, "Use this Device for Health Data"),
    // Looks for "Active" only beside this device's name, since the label on another device would
    // prove nothing.
    success: (app) => app.text("Stridewell").locator("..").getByText("Active"),
  },
  {
    name: "removing a device",
    request: "DELETE /wearables/delete",
    async reach(app) {
      await openFit(app, "ManageWearables");
      return deviceRemoval(app);
    },
    reachAgain: deviceRemoval,
    success: (app) => app.text("Device removed"),
  },
  ...TOGGLES.map(({ params, before, after, ...change }) => ({
    ...change,
    async reach(app: App) {
      await openFit(app, "BrandSelection", params);
      return app.button(before);
    },
    success: (app: App) => app.button(after),
  })),
  {
    name: "sending a message to the coach",
    request: "POST /message",
    async reach(app) {
      await openFit(app, "RuviChat");
      return typedMessage(app);
    },
    reachAgain: typedMessage,
    success: (app) => app.text("A good plate"),
  },
]);

// Not a row above: the chat opens whatever the answer, so a refusal shows only in being asked again.
test("consenting to the coach: a refusal asks again, then hasty taps consent once", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.press("Fit");

  // The order matters: the refused round must leave consent unrecorded, so that the delayed round
  // is asked again and finds the button.
  for (const mode of ["refuse", "delay"] as const) {
    sandbox.faults = [{ match: "/ruvi/consent", mode, ms: 900 }];
    await app.button(/Health coach$/).click();
    await doubleTap(app.button("Agree and continue"), 0, 250);
    await app.see("Just ask me anything!");
    await app.button("Go back").click();
  }
  // Polled because the chat opens without waiting for the answer, which is held back for 900 ms in
  // the second round.
  await expect.poll(() => sandbox.world.fitness.members[0]?.hasConsented).toBe(true);
  // Two rounds of two taps make four taps but only two requests, one for each round; a third would
  // mean that a second tap got through.
  expect(sandbox.requestsTo("/ruvi/consent")).toHaveLength(2);
});
