/*
 * Walks through the Health Zone as a signed-in reader: choosing topics, filtering the feed,
 * following, exploring, and going from an article to a booking, an expert and videos. The first
 * test builds on its own earlier steps, since the topics chosen at the start must outlast a reload
 * and count among those followed later. It sets faults only near the end, one request at a time,
 * to see how a topic page recovers.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";

import { doubleTap } from "./support/doubleTap";
import { expect, test } from "./support/fixtures";

test("chosen topics make the feed, also after a restart, and following reaches the server", async ({
  app,
  page,
  sandbox,
}) => {
  const account = seededAccount(sandbox.world.accounts, "regular");
  await app.start({ as: "regular" });
  await app.open("HealthZone");
  await app.see("Choose interests to get a personalized feed");
  await app.press("Heart Health");
  await app.press("Skin Care");
  await app.screenshot("topics");
  await app.press("Continue");
  await app.see("Health Zone", "Five small habits that help your heart");

  await app.screenshot("feed");

  await page.reload();
  await app.see("Bookings");
  await app.open("HealthZone");
  // Narrowing the feed to one of the two chosen topics must drop the article on the heart.
  await app.button("Skin Care").click();
  await app.seeNo("Five small habits that help your heart");
  await app.scrollTo("View more");
  await app.press("View more");
  await app.scrollTo("What a check-up says about your skin");

  await app.button("Choose topics").first().click();
  // A second tap that counted would undo the follow, so the button has to end as "Followed".
  await doubleTap(app.button("Follow Sleep"), 200);
  await expect(app.button("Followed Sleep")).toBeVisible();
  await app.screenshot("follow-sheet");
  await app.button("Close").click();
  // The two topics from the start are 1 and 2, and Sleep adds 6. Polling allows for a button that
  // changes before the server has stored the follow.
  await expect.poll(() => account.followedTopicIds).toEqual([1, 2, 6]);

  await app.scrollTo("See all");
  await app.press("See all");
  await app.see("Explore topics");
  await app.field("Search for symptoms & topics").fill("CHILD");
  await app.seeNo("Nutrition");
  sandbox.faults = [{ match: "health_zone/category", mode: "drop" }];
  await app.press("Child Health");
  await app.see("Try again");
  await app.screenshot("topic-failed");
  await app.seeNo(/^Find the best/);
  // Assigning a new list also lifts the fault on the category, so the retry loads the topic while
  // the follow below is refused.
  sandbox.faults = [{ match: "user_preferences", mode: "refuse" }];
  await app.press("Try again");
  await app.see(/^Find the best \w/);
  await app.button(/^Follow /).click();
  // After the refusal the button must offer "Follow" again instead of claiming success.
  await app.see("Something went wrong.", "Follow");
});

test("an article leads to a booking, an expert and its videos", async ({ app }) => {
  await app.start({ as: "regular", link: "health-zone/15/habits/9002" });
  await app.see("Start with the day you have", "Trending on heliva", "About Dr. Mahnoor Kazmi");
  await app.screenshot("article");
  await app.scrollBy(230);
  await app.screenshot("article-collapsing");
  await app.scrollBy(700);
  await app.screenshot("article-collapsed");
  await app.press("Book Appointment");
  await app.see("Pick the appointment location");
  await app.screenshot("article-locations");
  await app.press(HOSPITALS.large.name);
  await app.see("Book Clinic Visit");
  await app.device({ back: true });

  await app.press("Find Expert now");
  await app.see("Dr. Taimur Lodhi");
  await app.device({ back: true });

  await app.press("Looking after your skin in winter");
  await app.see("Related videos", /video heliva9012 plays/);
  await app.screenshot("video");
  await app.press("Looking after your blood sugar in winter");
  await app.see(/video heliva9015 plays/);
  // The strings only say what each press is expected to bring; the loop does not use them. The
  // button goes away after the second press, once a page has come back empty.
  for (const _ of ["the last videos", "the empty page"]) {
    await app.scrollTo("View more Videos");
    await app.press("View more Videos");
    await app.settled();
  }
  await app.seeNo("View more Videos");
});
