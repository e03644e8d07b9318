/*
 * Checks the rules that decide whether a navigation action returns to an open entry, adds one,
 * goes on beneath a cover or starts the stack over. Actions are sent in two ways: through the
 * screen in view, or under the key of a route that has since been covered, as a late reply would
 * be. The results are read from the root state, bottom entry first. A source key has to be taken
 * while its screen is still in view, since afterwards the current route is the cover.
 */
import { CommonActions, type NavigationAction, StackActions } from "@react-navigation/native";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { DeviceEventEmitter } from "react-native";

import {
  navigateToDoctorListingScreen,
  navigateToHomeScreen,
  navigateToReferralScreen,
} from "@/navigation/NavigationHelpers";
import { navigationRef, screenInView } from "@/navigation/NavigationService";
import { currentRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";

/** As the screen in view does it. */
const open = (name: string, params?: object) =>
  act(async () => screenInView().navigation.dispatch(CommonActions.navigate(name, params)));
/**
 * Empty until the navigator has a state, so callers can index and map it without a check.
 */
const entries = () => navigationRef.getRootState()?.routes ?? [];
const stack = () => entries().map(({ name }) => name);

test("navigating returns to an open route with the new params, while pushing adds one", async () => {
  await startApp();
  await open("Vlogs", { ID: 1 });
  await open("Referral");
  // Going back to the first entry closes the referral above it, and the new params take the place
  // of the old: ID 1 becomes 2, with no third entry.
  await open("Vlogs", { ID: 2 });
  expect(stack()).toEqual(["BottomTabs", "Vlogs"]);
  expect(currentRoute()?.params).toEqual({ ID: 2 });

  // The ids 5010 and 5011 count as different entries, which makes four with the two already open.
  // Asking for "5010" then closes 5011 and leaves three, so an id given as text matches the same
  // id given as a number.
  await open("HospitalDetail", { id: 5010 });
  await open("HospitalDetail", { id: 5011 });
  expect(stack()).toHaveLength(4);
  await open("HospitalDetail", { id: "5010" });
  expect(stack()).toHaveLength(3);
  // A push ignores identity: 5010 is already on top, yet a second entry for it is added. The
  // router rules pass on an empty list of identities for this, as the library would otherwise
  // reuse the matching entry.
  await act(async () => navigationRef.dispatch(StackActions.push("HospitalDetail", { id: 5010 })));
  expect(stack()).toHaveLength(4);
});

test("the helpers push a listing each time, and return to the one referral screen", async () => {
  await startApp({ as: "regular" });
  await act(async () => navigateToReferralScreen(screenInView()));
  // Equal params do not merge the two listings. The later return to the referral closes both of
  // them at once.
  for (const _ of [1, 2]) await act(async () => navigateToDoctorListingScreen(screenInView(), { url: "same" }));
  expect(stack()).toEqual(["BottomTabs", "Referral", "DoctorListing", "DoctorListing"]);
  await act(async () => navigateToReferralScreen(screenInView()));
  expect(stack()).toEqual(["BottomTabs", "Referral"]);
});

/** Does what a screen would do whose reply comes after the user has gone on. */
const late = (source: string | undefined, action: NavigationAction) =>
  act(async () => navigationRef.dispatch({ ...action, source }));

test("a covered stack goes on beneath what covers it", async () => {
  await startApp();
  await open("Auth");
  fireEvent.changeText(await screen.findByLabelText("Phone Number"), "3000000001");
  const phoneEntry = currentRoute()?.key;
  fireEvent.press(screen.getByRole("button", { name: "Continue" }));
  await open("SetLocation");
  // Continue was pressed before the cover opened, so the sign-in moves on to its second screen
  // while hidden. The key read further down exists only once that inner stack holds two routes.
  await waitFor(() => expect(entries()[1]?.state?.routes).toHaveLength(2));
  expect(stack()).toEqual(["BottomTabs", "Auth", "SetLocation"]);

  // The phone entry is no longer the top screen of its own stack, so its late request changes
  // nothing.
  await late(phoneEntry, CommonActions.navigate("Referral"));
  expect(stack()).toEqual(["BottomTabs", "Auth", "SetLocation"]);
  // The inner stack's top screen may still go on. What it opens lands directly above its own stack
  // and under the cover, so the user's view does not change.
  await late(entries()[1]?.state?.routes[1]?.key, CommonActions.navigate("Referral"));
  expect(stack()).toEqual(["BottomTabs", "Auth", "Referral", "SetLocation"]);
});

test("a sign-in that lies beneath is left to what it was opened for", async () => {
  await startApp();
  // The second sign-in opens above the location screen instead of returning to the first, which
  // would close that screen. The third request finds a sign-in already on top and adds nothing.
  for (const name of ["Auth", "SetLocation", "Auth", "Auth"] as const) await open(name);
  expect(stack()).toEqual(["BottomTabs", "Auth", "SetLocation", "Auth"]);
});

test("a covered stack's first screen closes that stack", async () => {
  await startApp();
  await open("Auth");
  await screen.findByText("Continue");
  const source = currentRoute()?.key;
  await open("SetLocation");
  // Nothing lies beneath this screen in its inner stack, so going back removes the whole covered
  // entry and leaves the one in view alone.
  await late(source, CommonActions.goBack());
  expect(stack()).toEqual(["BottomTabs", "SetLocation"]);
});

test("a screen that has led to another tab can go on from there", async () => {
  await startApp({ as: "regular" });
  const home = currentRoute()?.key;
  fireEvent.press(screen.getByRole("button", { name: "Records" }));
  // Home is out of view but not closed, so its key still works as a source, and the referral opens
  // over the tabs.
  await late(home, CommonActions.navigate("Referral"));
  expect(stack()).toEqual(["BottomTabs", "Referral"]);
});

// Each row is wrapped once more because test.each spreads a row into arguments, and the test takes
// the whole list of names as one. Neither stack contains an entry named BottomTabs, so there is
// none to return to and the stack has to be started over.
test.each([[["Onboarding"]], [["BottomTabsOne", "Auth"]]])(
  "going home from %j leaves nothing to return to",
  async (names) => {
    await startApp();
    await act(async () => navigationRef.dispatch(CommonActions.reset({ routes: names.map((name) => ({ name })) })));
    await open("HomeScreen");
    expect(stack()).toEqual(["BottomTabs"]);
  },
);

test("a nested route opens by its bare name, above its stack's first screen", async () => {
  await startApp({ as: "password" });
  await open("Referral");
  await open("AppointmentListingsLegacy");
  expect(stack()).toEqual(["BottomTabs"]);

  const visited = [currentRoute()?.name];
  // Collects a name after each press that is handled and stops at the first that is not. The tab's
  // own first screen comes between the legacy listing and Home, because nested routes are opened
  // with that screen kept beneath.
  while (phone.pressBack()) visited.push(currentRoute()?.name);
  expect(visited).toEqual(["AppointmentListingsLegacy", "AppointmentListings", "HomeScreen"]);
});

test("asking for the ordinary home shows an insured user theirs", async () => {
  await startApp({ as: "insured" });
  await open("Referral");
  // The name is swapped for the insured home, while the params have to arrive there unchanged.
  await act(async () => navigateToHomeScreen(screenInView(), { refreshScreen: true }));
  expect(currentRoute()).toMatchObject({ name: "InsuredHomeScreen", params: { refreshScreen: true } });
});

test("the fitness module's log-in request opens sign-in, set to return to its tab", async () => {
  await startApp();
  fireEvent.press(screen.getByRole("button", { name: "Fit" }));
  await act(async () => DeviceEventEmitter.emit("login"));
  expect(stack()).toEqual(["BottomTabs", "Auth"]);
  expect(currentRoute()).toMatchObject({ name: "CheckPhoneNumber", params: { goSomeWhere: "DurAdez" } });
});
