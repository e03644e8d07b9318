/*
 * Runs the analytics services against a fake phone and checks what arrives on each channel.
 * `phone.analytics` holds the sent entries in order, and `sentTo` picks those of one service. User
 * types are set through the store, and builds through replaced settings, because the services read
 * both for themselves.
 */
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { ga4 } from "@platform/analytics/ga4";
import { webEngage } from "@platform/analytics/webEngage";
import { settings } from "@platform/settings";
import { phone } from "@test/phone";

import { ClarityService } from "./ClarityService";
import { FbEvents } from "./FbEvents";
import { logGA4AndWebEngageEvent } from "./logGA4AndWebEngageEvent";
import { trackEvent } from "./trackEvent";

const PRESS = {
  actionName: "click",
  entityType: "button",
  data: { entity_name: "Book", screen_name: "Profile", source_of_action: "Listing" },
};

/**
 * Drops the channel and keeps [name, params] pairs in sending order, so that `toEqual` checks
 * order and count as well as content.
 */
const sentTo = (wanted: string) =>
  phone.analytics.filter(({ channel }) => channel === wanted).map(({ name, params }) => [name, params]);

/**
 * Gives the build its environment and a value for each service id, so that the environment alone
 * decides whether a service may start.
 */
function buildFor(environment: string) {
  jest.replaceProperty(settings, "ENV", environment);
  for (const name of ["CLARITY_PROJECT_ID", "FB_APP_ID", "FB_CLIENT_TOKEN"] as const) {
    jest.replaceProperty(settings, name, "set");
  }
}

// Puts back the spies and also the settings replaced by `buildFor`; otherwise a "PROD" build would
// carry over into the next test.
afterEach(() => jest.restoreAllMocks());

// The first row is insured but has no token, and still counts as a guest. The flag is tried as the
// text "1" and as the number 1, since both occur in user records here.
test.each([
  [{ is_insured: "1" }, "Guest"],
  [{ token: "t" }, "Guest"],
  [{ token: "t", is_insured: "0" }, "Patient"],
  [{ token: "t", is_insured: "1" }, "Insured Patient"],
  [{ token: "t", is_insured: 1, package_name: "Gold" }, "Insured Patient - Gold"],
])("the user %j counts as %p, whatever the caller says", async (user, type) => {
  store.dispatch(setUser(user));
  // The "Doctor" passed here must lose to the type worked out from the store.
  await trackEvent("opened", { user_type: "Doctor" });
  expect(sentTo("ga4")).toEqual([["opened", { user_type: type }]]);
});

test("an event without an action is a screen view, and its data has the last word", () => {
  store.dispatch(setUser({}));
  // The empty `actionName` is falsy, which selects the screen view. `data` is spread last, so "Lab
  // list" replaces "Labs".
  logGA4AndWebEngageEvent({ actionName: "", screenName: "Labs", category: "labs", data: { screen_name: "Lab list" } });
  const params = { screen_name: "Lab list", category: "labs" };
  expect(sentTo("ga4")).toEqual([["view_screen", { ...params, user_type: "Guest" }]]);
  // No `user_type` here: `trackEvent` adds it for GA4 alone.
  expect(sentTo("webengage")).toEqual([["view_screen", params]]);
});

test("a failing service never reaches the caller", () => {
  // The two mocks fail in different ways, GA4 with a rejected promise and WebEngage with a direct
  // throw, and each needs its own kind of catching.
  jest.spyOn(ga4, "logEvent").mockRejectedValue(new Error("Down"));
  jest.spyOn(webEngage, "track").mockImplementation(() => {
    throw new Error("Down");
  });
  expect(() => logGA4AndWebEngageEvent(PRESS)).not.toThrow();
});

test("Clarity starts in production only, and then learns of the user it was told about before", async () => {
  buildFor("STAGING");
  // Told before any start, this id has to be kept until the production start below, where it
  // arrives as the text "7".
  ClarityService.identifyUser(7);
  ClarityService.initialize();
  logGA4AndWebEngageEvent(PRESS);
  expect(sentTo("clarity")).toEqual([]);

  buildFor("PROD");
  ClarityService.initialize();
  // Lets the pending promise callbacks of the start run before the next event is logged.
  await new Promise(setImmediate);
  logGA4AndWebEngageEvent(PRESS);
  // The press logged under STAGING is dropped rather than replayed, so just the second one
  // appears.
  expect(sentTo("clarity")).toEqual([
    ["$start", { projectId: "set" }],
    ["$user", { id: "7" }],
    ["click Book button from Profile/Listing", undefined],
  ]);
});

test("Meta hears from production builds only, is started once, and gets a purchase at once", () => {
  buildFor("STAGING");
  FbEvents.purchase(500, "medicine");
  expect(sentTo("meta")).toEqual([]);

  buildFor("PROD");
  FbEvents.search();
  // The amount comes as display text: "Rs. 1,500" has to arrive as the number 1500. The search has
  // already started the service, so no second "$start" may follow.
  FbEvents.purchase("Rs. 1,500", "medicine");
  expect(sentTo("meta")).toEqual([
    ["$start", { appId: "set" }],
    ["fb_mobile_search", { fb_content_type: "product_group", fb_search_string: "", fb_success: 1 }],
    ["heliva_purchase", expect.objectContaining({ $value: 1500, fb_currency: "PKR", fb_content_id: "medicine" })],
    ["$flush", undefined],
  ]);
});
