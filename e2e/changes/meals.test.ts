/*
 * Covers scanning a photographed meal and logging a dish, each opened straight on its screen
 * inside DurAdez and led up to the button that sends the request.
 */
import { testChanges } from "../support/changes";

testChanges([
  {
    name: "scanning a meal",
    request: "POST /dish/scan",
    async reach(app) {
      await app.device({ permission: "camera", answer: "granted" });
      await app.start({ as: "password" });
      await app.open("DurAdez", { screen: "Camera", initial: false });
      await app.button("Take photo").click();
      return app.button("Analyze");
    },
    success: (app) => app.text("Chicken biryani with salad"),
  },
  {
    name: "logging a meal",
    request: "POST /dish/logged",
    async reach(app, sandbox) {
      // The first dish must not count as logged yet, or there would be nothing left to log.
      delete sandbox.world.fitness.dishes[0]?.logged;
      await app.start({ as: "regular" });
      await app.open("DurAdez", { screen: "Nutrients", params: { dishId: 1 }, initial: false });
      return app.button("Log meal");
    },
    success: (app) => app.text("Meal logged successfully!"),
  },
]);
