/*
 * Runs the whole app against the sandbox server and checks the insured home from the outside: what
 * is on screen, which route is open, and what the store holds as the user. Most tests open the
 * home, then make one request fail, wait or lose its reply, and provoke a reload by leaving the
 * screen and coming back. Faults and held replies have to be in place before the action that sends
 * the request. The last test calls the loader directly, without a screen.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigate } from "@/navigation/NavigationService";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { setData } from "@/state/KeyValueStorage";
import { removeUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";
import { deviceInfo } from "@platform/deviceInfo";
import { seededAccount } from "@sandbox/accounts/seed";
import { ORDERS } from "@sandbox/orders/seed";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox, sessionOf } from "@test/sandbox";

import { loadInsuredHome } from "./loadInsuredHome";

const button = (name: string | RegExp) => screen.getByRole("button", { name });
/**
 * Counts the plan requests that reached the sandbox. A request counts even while its reply is held
 * back, which lets leaveAndReturn finish before the reply is released.
 */
const homeLoads = () => sandbox.requestsTo("insurance/home").length;

/**
 * The awaited text comes with the plan's data, so this helper suits only tests in which the first
 * load brings the plan.
 */
async function openHome() {
  await startApp({ as: "insured" });
  await screen.findByText("Your Package Covers:");
}

async function leaveAndReturn() {
  // The count is read before leaving, so the wait below ends only with the one request that the
  // return itself causes.
  const loads = homeLoads();
  await act(async () => navigate("Referral"));
  phone.pressBack();
  await waitFor(() => expect(homeLoads()).toBe(loads + 1));
}

test("a failed refresh keeps the home, says so and frees the menu", async () => {
  await openHome();
  sandbox.faults.push({ match: "v5/hv/user", mode: "http-500" });
  // Holding the reply keeps the refresh under way long enough to see the disabled menu; the
  // failure arrives only with the release.
  const release = holdReply("v5/hv/user");
  await leaveAndReturn();
  expect(button("Menu")).toBeDisabled();

  await release();
  await screen.findByText("We couldn’t bring your plan up to date");
  expect(button("Menu")).toBeEnabled();
  expect(screen.getByText("Your Package Covers:")).toBeOnTheScreen();
});

test("a plan that knows of no cover, unlike the account, leads to the plain home for good", async () => {
  // The account signs in as insured while the plan says "0". Without a lasting decision, the two
  // could send the user back and forth between the homes.
  for (const _ of [1, 2]) replyOnce("insurance/home", { status: true, data: { package: { is_insured: "0" } } });
  await startApp({ as: "insured" });
  await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
  // The route is looked at again after half a second, because a jump back to the insured home
  // would come only after the first check has passed.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  expect(currentRoute()?.name).toBe("HomeScreen");
  // A third request would come from the insured home, opened anew.
  expect(homeLoads()).toBe(0);
});

test("a home that is in view offers to log in once the session has ended", async () => {
  await openHome();
  // Emptying the tokens ends the session on the server alone. The app still holds its old token
  // and learns of the end from the load that the return sets off.
  seededAccount(sandbox.world.accounts, "insured").tokens = [];
  await leaveAndReturn();
  await press("Log in");
  await screen.findByLabelText("Phone Number");
});

test("a late load brings back neither the old plan nor a signed-out user", async () => {
  await openHome();
  // This request leaves before the switch, and its reply is let through only once the new balance
  // of 800 is in the store. The late reply must then change nothing.
  const releaseOldPlan = holdReply("insurance/home");
  await leaveAndReturn();
  fireEvent.press(button("Switch to this plan"));
  await waitFor(() => expect(currentUser().opd_balance).toBe(800));
  await releaseOldPlan();
  expect(currentUser()).toMatchObject({ package_name: "Family Basic", opd_balance: 800 });

  const releaseSignedOut = holdReply("insurance/home");
  await leaveAndReturn();
  // The user signs out while a load is still waiting. Its reply must leave the store's user empty
  // instead of writing the record back.
  await act(async () => store.dispatch(removeUser()));
  await releaseSignedOut();
  expect(currentUser()).toEqual({});
});

// The first two values fill the test's title. The third is the number of plan loads expected: one
// from opening the home and one more after the switch, which is sent even though the switch
// failed.
test.each([
  ["refuse", "The server refused this request.", 2],
  ["drop", "Something went wrong.", 2],
] as const)("a plan switch that meets %p says %p", async (mode, message, loads) => {
  await openHome();
  sandbox.faults.push({ match: "switch_package", mode });
  fireEvent.press(button("Switch to this plan"));

  await screen.findByText(message);
  await waitFor(() => expect(button("Menu")).toBeEnabled());
  expect(homeLoads()).toBe(loads);
  // The failed switch must leave the user's old plan in place, also after the reload.
  expect(currentUser().package_name).toBe("Gold Plan");
});

test("a plan switch whose reply was lost shows the new plan", async () => {
  await openHome();
  // The switch takes effect on the server but the app never hears of it, so only a reload can
  // bring the new plan and its balance.
  loseReplyTo("switch_package");
  fireEvent.press(button("Switch to this plan"));
  await waitFor(() => expect(currentUser()).toMatchObject({ package_name: "Family Basic", opd_balance: 800 }));
});

test("without the plan's data the rest of the home still shows, and a failed refresh keeps the tiles", async () => {
  sandbox.faults.push({ match: "insurance/home", mode: "refuse" });
  // The app is started directly, because openHome would wait for a text that cannot appear without
  // the plan's data.
  await startApp({ as: "insured" });

  await screen.findByText("Upcoming Appointment");
  expect(screen.queryByText(/Your Package Covers:|Manage your Claims|OPD/)).toBeNull();

  // Faults stay in force until they are taken away, so the list is emptied before the retry that
  // has to succeed.
  sandbox.faults = [];
  fireEvent.press(screen.getByText("Try again"));
  await screen.findByText("Manage your Claims");

  sandbox.faults.push({ match: "insurance/home", mode: "http-500" });
  await act(async () => navigate("SetLocation"));
  phone.pressBack();
  await screen.findByText("We couldn’t bring your plan up to date");
  expect(screen.getByText("Manage your Claims")).toBeOnTheScreen();
});

test("a part that takes long holds up neither the plan nor its services", async () => {
  const parts = ["home/cards", "home_videos", "specializations/opd"];
  // The middle release, for the videos, is skipped on purpose: that reply stays held to the end,
  // and nothing checked below may depend on it.
  const [deliverCards, , deliverSpecialities] = parts.map(holdReply);
  await openHome();
  expect(button("Menu")).toBeEnabled();
  await deliverCards?.();
  expect(screen.getByText("Upcoming Appointment")).toBeOnTheScreen();

  fireEvent.press(button(/^In-Clinic/));
  // The tile can be pressed before its specialities are there; it shows progress until they are
  // delivered.
  await screen.findByRole("progressbar");
  await deliverSpecialities?.();
  expect(button("Dermatologist")).toBeOnTheScreen();
});

test.each([
  [/^Cashless Lab Tests/, true],
  [/^Other Laboratories/, false],
])("the tile %p tells the labs whether it is covered", async (name, is_covered) => {
  await openHome();
  fireEvent.press(button(name));
  await waitFor(() => expect(currentRoute()).toMatchObject({ name: "AvaiableLabsList", params: { is_covered } }));
});

test("free doctors who could not be loaded are not said to be away", async () => {
  sandbox.faults.push({ match: "free_doctors", mode: "http-500" });
  await openHome();
  fireEvent.press(button("See free doctors"));
  await screen.findByText("The server ran into a problem.");
  // An empty list and a failed load must look different, so the text for no doctors may not appear
  // beside the error.
  expect(screen.queryByText("No doctor is available right now.")).toBeNull();

  sandbox.faults = [];
  fireEvent.press(screen.getByText("Try again"));
  await screen.findByText("Select a doctor");
});

test("a lab order without a voucher shows its tests, and opens the order", async () => {
  const id = ORDERS.insuredLabVoucher;
  const lines = [{ name: "HbA1c", price: 1900, quantity: 1 }];
  // The world is cut down to this one order, with its voucher removed and a single line of 1900,
  // so the card has to show "Rs. 1,900" and "1 test".
  sandbox.world.orders = sandbox.world.orders
    .filter((order) => order.id === id)
    .map((order) => ({ ...order, voucher: undefined, lines }));
  await openHome();

  expect(screen.getByText("Rs. 1,900")).toBeOnTheScreen();
  fireEvent.press(button("1 test"));
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ name: "labOrderDetails", params: { order_id: id, booking_Id: id } }),
  );
});

test("every seventh press on the version copies the push token", async () => {
  await openHome();
  await setData(AppStorageKeys.FCM_TOKEN, "push-token");
  const version = screen.getAllByText(`v${deviceInfo.appVersion}`);

  // Twenty presses make two full rounds of seven and six left over, hence two copies; the 21st
  // would bring a third. Each press is awaited, so the stored token is read and the count reset
  // before the next one.
  for (let press = 0; press < 20; press += 1)
    await act(async () => version.slice(0, 1).forEach((text) => fireEvent.press(text)));
  expect(phone.copied).toEqual(["push-token", "push-token"]);
});

test("a fresh record that does not repeat the session keeps it", async () => {
  // The record is the session's own without its token, as a server might send it. The loader has
  // to carry over the token it was called with.
  const { token, ...record } = sessionOf("insured");
  replyOnce("v5/hv/user", { status: true, data: { ...record, is_insured: "0" } });
  expect((await loadInsuredHome(token)).freshUser.token).toBe(token);
});
