/*
 * Adds, removes and edits fitness goals from the goal list, a goal's detail and the weight plan.
 * Rows that add something use the `password` account and rows that change or remove something use
 * `regular`, whose goals already exist. Controls inside the sheet of targets share one builder,
 * which supplies both the first way there and the way back.
 */
import type { Locator } from "@playwright/test";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";

async function openGoalList(app: App, as: "regular" | "password") {
  await app.start({ as });
  await app.open("DurAdez", { screen: "ManageGoals", initial: false });
}

async function openPlan(app: App, mode: "add" | "edit") {
  // The mode also picks the account: adding needs one without the plan, editing one that has it.
  await app.start({ as: mode === "add" ? "password" : "regular" });
  await app.open("DurAdez", { screen: "LoseWeightSetup", params: { mode }, initial: false });
}

/** A refusal closes the sheet of targets, so the way to its control is gone again. */
function inTargetSheet(control: (app: App) => Promise<Locator>) {
  async function reachAgain(app: App) {
    // Waits for the old sheet to finish closing, so the next press opens a new one. On the first
    // visit no sheet is open and the check simply passes.
    await app.seeNo("Close");
    await app.press("Edit targets");
    return control(app);
  }
  async function reach(app: App) {
    await app.start({ as: "regular" });
    await app.open("DurAdez", { screen: "GoalDetail", params: { goalId: "fitter" }, initial: false });
    // The first visit ends with the same steps as a repeat, so `control` is written once and runs
    // on a freshly opened sheet either way.
    return reachAgain(app);
  }
  // Rows that spread this result get both functions, while the removal from the detail takes only
  // reach.
  return { reach, reachAgain };
}

testChanges([
  {
    name: "adding a goal",
    request: "POST /goals",
    async reach(app) {
      await openGoalList(app, "password");
      return app.button(/^Add Eat Healthier goal/);
    },
    success: (app) => app.text("Eat Healthier added."),
  },
  {
    name: "removing a goal from the list",
    request: "DELETE /goals/",
    async reach(app) {
      await openGoalList(app, "regular");
      // This click only brings up the confirmation; the button returned next is the one that
      // removes the goal.
      await app.button("Remove Get Fitter").click();
      return app.button("Remove goal");
    },
    success: (app) => app.text("Get Fitter removed."),
  },
  {
    name: "removing a goal from its detail",
    request: "DELETE /goals/",
    reach: inTargetSheet(async (app) => app.button("Remove this goal")).reach,
    success: (app) => app.text("Get Fitter removed."),
  },
  {
    name: "saving a target",
    request: "PUT /goals/2",
    ...inTargetSheet(async (app) => {
      await app.button("Edit Daily step target").click();
      await app.field("Daily step target").fill("9000");
      return app.button("Save");
    }),
    success: (app) => app.text("Target updated."),
  },
  {
    name: "resetting the targets",
    request: "PUT /goals/2",
    ...inTargetSheet(async (app) => app.button("Reset to recommended targets")),
    success: (app) => app.text("Targets reset to recommended."),
  },
  {
    name: "adding the weight plan",
    request: "POST /user-weight-goal",
    async reach(app) {
      await openPlan(app, "add");
      return app.button("Set up my plan");
    },
    success: (app) => app.text("Lose Weight goal added."),
  },
  {
    name: "editing the weight plan",
    request: "PUT /goals/1",
    async reach(app) {
      await openPlan(app, "edit");
      return app.button("Save Changes");
    },
    success: (app) => app.text("Plan updated."),
  },
]);
