/*
 * Runs the dashboard inside the whole app against a sandbox server. A test changes the sandbox
 * member or plants a fault or reply, opens the screen, acts as the user would, and then checks
 * texts, routes or the requests the sandbox counted. The order matters: what the first load should
 * meet has to be set up before the screen opens. In the sandbox's data today has two meals,
 * yesterday three, and the day before none.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { DeviceEventEmitter, RefreshControl } from "react-native";

import { openDestination } from "@/navigation/NavigationService";
import { storage } from "@platform/storage";
import type { Member } from "@sandbox/fitness/member";
import { reportedPresses } from "@test/analytics";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { currentRoute, openRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";

import { useTourStore } from "./tour/useTourStore";

const HOME = "vyofit/v1/home";
const TOUR_SEEN = "@fit_tour_seen_fit-dashboard-v1";

const open = () => openRoute("DurAdez", { screen: "Dashboard" }, { as: "regular" });
/**
 * The days are radios with the latest last, so the reversed list makes 0 today and 1 yesterday.
 * When there are too few radios the press goes to the root, and the test then fails at its next
 * expectation.
 */
const pickDay = (daysBack: number) =>
  act(async () => fireEvent.press(screen.getAllByRole("radio").toReversed()[daysBack] ?? screen.root));
/**
 * Alters the first sandbox member in place, so the change counts from the next request on.
 */
const changeMember = (changes: Partial<Member>) => Object.assign(sandbox.world.fitness.members[0] ?? {}, changes);

// Marks the tour as seen, as it would otherwise start over the dashboard; the tests about the tour
// or profile depend on this key too.
beforeEach(() => storage.setItem(TOUR_SEEN, "true"));

test("a late reply for another day does not replace the picked day", async () => {
  await open();
  await screen.findByText("2 meals logged");
  // Has to be held before the day is picked, as picking sends the request. Yesterday's answer then
  // arrives after the day before is already on screen.
  const answerYesterday = holdReply(HOME);
  await pickDay(1);
  await pickDay(2);
  await screen.findByText(/^Scan your /);
  await answerYesterday();
  expect(screen.queryByText("3 meals logged")).toBeNull();
});

test("a refused summary can be asked for again, and a card opens its detail for the day", async () => {
  // The fault is used up by the first load, which lets the press on "Try again" succeed.
  sandbox.faults = [{ match: HOME, mode: "refuse", times: 1 }];
  await open();
  await press("Try again");
  await screen.findByText("2 meals logged");
  await pickDay(1);
  fireEvent.press(await screen.findByLabelText("Activity details"));
  await screen.findByText("Steps throughout the time");

  // A single request shows that the detail started out on the picked day, and didn't load another
  // day first.
  expect(sandbox.requestsTo("health-cards/activity")).toHaveLength(1);
  expect(reportedPresses().slice(-2)).toMatchObject([
    { entity_name: "Activity Card", screen_name: "landing" },
    { entity_type: "filter pill", entity_name: "Yesterday" },
  ]);
});

test("a session that has ended is renewed unseen while a day loads", async () => {
  await open();
  await screen.findByText("2 meals logged");
  // Ends the session after the first load, so it is the request for yesterday that meets it.
  changeMember({ tokens: [] });
  await pickDay(1);
  await screen.findByText("3 meals logged");
  expect(screen.queryByText("Unauthenticated.")).toBeNull();
});

test("where the session has ended and can't be renewed, the user is asked to sign in", async () => {
  const signIn = jest.fn();
  const listener = DeviceEventEmitter.addListener("login", signIn);
  // Starts the app without opening the dashboard, so that the session is already gone when the
  // first summary is asked for.
  await startApp({ as: "regular" });
  changeMember({ tokens: [] });
  sandbox.faults = [{ match: "/auth/login", mode: "refuse" }];
  await act(async () => openDestination({ name: "DurAdez" }));
  await press("Login now");
  expect(signIn).toHaveBeenCalled();
  listener.remove();
});

test("a count that comes as text is a count", async () => {
  const nutritions = { title: "Nutrition", slug: "nutritions", meals_count: "1" };
  const activity = { title: "Activity", slug: "activity", score: {}, isWearableConnected: false };
  await startApp({ as: "regular" });
  // Planted before the dashboard opens, since the reply serves one request. Both counts are texts:
  // "1" has to give the singular "1 meal logged", and "0" has to lead to the choice of a brand.
  replyOnce(HOME, {
    status: true,
    data: { isProfileSetup: true, wearablesCount: "0", healthCards: [{ nutritions }, { activity }] },
  });
  await act(async () => openDestination({ name: "DurAdez" }));
  await screen.findByText("1 meal logged");
  await press("Connect your wearable");
  await waitFor(() => expect(currentRoute()?.name).toBe("BrandSelection"));
});

test("a link to the dashboard returns to it from the screens above", async () => {
  await open();
  await press("2 meals logged");
  await screen.findByText("List of Meals");
  await phone.receive({ link: "vyofit://dashboard" });
  await waitFor(() => expect(currentRoute()?.name).toBe("Dashboard"));
  // Hidden elements are searched too, because a list that was merely covered would still be
  // mounted.
  expect(screen.queryByText("List of Meals", { includeHiddenElements: true })).toBeNull();
});

test("a brand that is linked through the web fails to refresh only when its reloads do", async () => {
  // 7,300,000 ms are 2 hours and 100 seconds, which shows as "2h ago". The sync doesn't move this
  // time, so the label stays the same after a refresh that succeeds.
  changeMember({
    wearables: [
      { id: 1, slug: "stridewell", isActive: true, lastSyncedAt: new Date(Date.now() - 7_300_000).toISOString() },
    ],
  });
  await open();
  await press("Refresh data");
  expect(screen.getByText("Syncing…")).toBeOnTheScreen();
  await screen.findByText("Last synced 2h ago");
  expect(sandbox.requestsTo(HOME)).toHaveLength(3);

  // Drops the reloads of the second refresh. The meals loaded earlier must stay on screen next to
  // the failure.
  sandbox.faults = [{ match: HOME, mode: "drop" }];
  await press("Refresh data");
  await screen.findByText("Sync failed");
  expect(screen.getByText("2 meals logged")).toBeOnTheScreen();
});

test("a pull joins the sync that is under way, and a day picked meanwhile stays", async () => {
  await open();
  await screen.findByText("2 meals logged");
  const refresh = screen.getByText("Refresh data");
  // Both presses fall into one act, so the second comes before the screen has been redrawn as
  // syncing.
  await act(async () => [refresh, refresh].forEach((button) => fireEvent.press(button)));
  await act(async () => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  await waitFor(() => expect(sandbox.requestsTo(HOME)).toHaveLength(2));
  await pickDay(1);
  await screen.findByText("Last synced just now");
  expect(screen.getByText("3 meals logged")).toBeOnTheScreen();
  // A second press or a pull that began its own sync would push the count above four.
  expect(sandbox.requestsTo(HOME)).toHaveLength(4);
});

test("a user without a profile sets one up first, and is toured afterwards", async () => {
  changeMember({ profile: undefined });
  await open();
  await screen.findByText("What's your name?");
  // The key was set to "true" before the test, so null proves that the redirect to the profile
  // setup cleared it.
  expect(await storage.getItem(TOUR_SEEN)).toBeNull();
});

test("the tour leaves out a step whose card was removed", async () => {
  // The nutrition card carries the scan-meal target. Without that card, the steps listed below are
  // the ones left.
  changeMember({ cards: ["sleep-insights"] });
  await storage.removeItem(TOUR_SEEN);
  await open();
  await waitFor(() =>
    expect(useTourStore.getState().steps.map(({ id }) => id)).toEqual([
      "goals-section",
      "manage-cards",
      "manage-device",
    ]),
  );
});

test("without the camera's permission, scanning leads to the settings", async () => {
  phone.permissions.camera = "blocked";
  await open();
  await screen.findByText("2 meals logged");
  await press("Scan Meal");
  await phone.pressAlertButton("Open Settings");
  expect(phone.opened).toEqual(["app-settings:"]);
  expect(currentRoute()?.name).toBe("Dashboard");
});
