import { testChanges } from "../support/changes";

testChanges([
  {
    name: "adding a goal",
    request: "POST /goals",
    async reach(app) {
      await app.start({ as: "password" });
      await app.press("Fit");
      await app.press("Add Goals");
      return app.button("Add Eat Healthier goal");
    },
    success: (app) => app.text("Eat Healthier added."),
  },
]);
