/*
 * Describes three ways of following a health topic, handed to testChanges with one shared request.
 * Each reach starts the app, walks to the right screen and returns the button still untapped;
 * success gives the element that shows the change went through. followInSheet expects a running
 * app, so the second case can use it both as the end of reach and as reachAgain.
 */
import { seededAccount } from "@sandbox/accounts/seed";

import type { App } from "../support/App";
import { testChanges } from "../support/changes";

const request = "POST user_preferences";

async function followInSheet(app: App) {
  await app.open("HealthZone");
  await app.see("Five small habits that help your heart");
  await app.button("Choose topics").first().click();
  await app.button("Follow Skin Care").click();
  // Follow is tapped here, but the button handed back is Close, so closing the sheet is the tap
  // under test.
  return app.button("Close");
}

testChanges([
  {
    name: "choosing the first topics",
    request,
    async reach(app) {
      await app.start({ as: "regular" });
      await app.open("HealthZone");
      await app.press("Heart Health");
      return app.button("Continue");
    },
    // Also under an article, which a late tap may have opened.
    success: (app) => app.page.getByText("Five small habits that help your heart"),
  },
  {
    name: "following a topic in the feed's sheet",
    request,
    async reach(app, { world }) {
      // Set before the start, so that HealthZone opens on the feed instead of the choice of first
      // topics.
      seededAccount(world.accounts, "regular").followedTopicIds = [1];
      await app.start({ as: "regular" });
      return followInSheet(app);
    },
    reachAgain: followInSheet,
    // A tap that comes after the sheet has gone opens the article that lay beneath.
    success: (app) => app.button("Skin Care").or(app.text("Find Expert now")),
  },
  {
    name: "following a topic on its page",
    request,
    async reach(app) {
      await app.start({ as: "regular", state: { healthzoneCategories: { allCategories: [{ category_id: 2 }] } } });
      await app.open("CategoryDetail", { categoryId: 2 });
      return app.button(/^Follow /);
    },
    success: (app) => app.button(/^Followed /),
  },
]);
