/*
 * Runs the device screens against a simulated phone and server, from choosing a brand to switching
 * and removing paired devices. The helpers at the top open a screen and act on it as a user would;
 * the tests then check both what is shown and which stores are recorded as connected. Several
 * tests make a request fail, hang or lose its reply, to pin down what the screens do then.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { eventsSentTo } from "@test/analytics";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { neverAnswer } from "@test/neverAnswer";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

import { useSpikeStore } from "../shared-core/health/useSpikeStore";

// One test installs fake timers; the others wait in real time.
afterEach(() => jest.useRealTimers());

/**
 * Lets a query find elements hidden from accessibility, such as those on a screen covered by
 * another.
 */
const HIDDEN = { includeHiddenElements: true };

const providers = () => useSpikeStore.getState().connectedProviders;
/**
 * Brand names in the order they are rendered. The pattern includes Apple so that an Apple entry,
 * if offered, would break the expected lists.
 */
const shownBrands = () =>
  screen.getAllByText(/^(Apple|Samsung|Health Connect$|Stridewell)/).map(({ props }) => props.children);

/**
 * Starts from ConnectDevice, which is where Back leads in the tests below. The health connection
 * must be there first, because the store flows give up without one.
 */
async function open(name: "BrandSelection" | "ManageWearables") {
  await openRoute("DurAdez", { screen: "ConnectDevice", initial: false }, { as: "regular" });
  await waitFor(() => expect(useSpikeStore.getState().spikeResponse).not.toBeNull());
  if (name === "BrandSelection") await press("Pair Now");
  else await phone.receive({ route: "DurAdez", params: { screen: name } });
  await screen.findByText("Stridewell");
}

/**
 * The prompt appears some time after the press, so wait for it before answering.
 */
async function answerPrompt(text: string) {
  await waitFor(() => expect(phone.alerts).not.toEqual([]));
  await phone.pressAlertButton(text);
}

async function pressWhenEnabled(name: string) {
  await waitFor(() => expect(screen.getByRole("button", { name })).toBeEnabled());
  await act(async () => fireEvent.press(screen.getByRole("button", { name })));
}

/**
 * Rows count from 0 in the order shown. If the row does not exist no menu opens, and pressing the
 * action is what fails.
 */
async function chooseFor(row: number, action: string) {
  const menu = screen.getAllByRole("button", { name: "Wearable actions" })[row];
  if (menu) fireEvent.press(menu);
  await press(action);
}

// Samsung Health drops out only when it is not installed, and the brand connected on the web comes
// after the phone's stores in both cases.
test.each([
  ["INSTALLED", ["Health Connect", "Samsung Health Data", "Stridewell"]],
  ["NOT_INSTALLED", ["Health Connect", "Stridewell"]],
] as const)("the phone's own stores come first, with Samsung Health %s", async (samsungHealthData, expected) => {
  phone.samsungHealthData = samsungHealthData;
  await open("BrandSelection");
  expect(shownBrands()).toEqual(expected);
});

// The sheet is closed before the permission prompt is answered, which shows that closing it does
// not stop the flow.
test("a store connects although its sheet was closed, and is pulled", async () => {
  await open("BrandSelection");
  await press("Samsung Health Data");
  fireEvent.press(await screen.findByRole("button", { name: "Close" }));
  await answerPrompt("Allow");

  await screen.findByText("All set! Your device is connected.");
  expect(providers()).toEqual(["samsungHealthData"]);
  // The sync is started without being awaited, so its time stamp may come after the success
  // message.
  await waitFor(() => expect(useSpikeStore.getState().providerLastSyncedAt.samsungHealthData).toBeDefined());
  expect(JSON.stringify(eventsSentTo("ga4", "view_screen"))).toMatch(
    /App and Devices.*Apps & Devices.*Bottom Sheet.*Device Connected/,
  );
});

// Each case only brings about its own kind of failure; the shared check afterwards proves that the
// sheet is gone and no store was recorded.
describe("a connection that does not come about closes its sheet and records nothing", () => {
  afterEach(async () => {
    await waitFor(() => expect(screen.queryByText(/^Connecting to/)).toBeNull());
    expect(providers()).toEqual([]);
  });

  test("when the user grants nothing", async () => {
    await open("BrandSelection");
    await press("Health Connect");
    await answerPrompt("Don't allow");
  });

  test("when Health Connect must be installed first", async () => {
    phone.healthConnect = "UPDATE_REQUIRED";
    await open("BrandSelection");
    await press("Health Connect");
    await waitFor(() => expect(phone.opened).toEqual([expect.stringContaining("healthdata")]));
  });

  test("when the store fails", async () => {
    // Only "NOT_INSTALLED" hides the brand, so with this status it can still be chosen and then
    // fail.
    phone.samsungHealthData = "UPDATE_REQUIRED";
    await open("BrandSelection");
    await press("Samsung Health Data");
    await screen.findByText("Failed to connect Samsung Health Data");
  });

  test("when there is no health-data connection", async () => {
    await open("BrandSelection");
    // Cleared after opening, since `open` waits for the connection to exist.
    useSpikeStore.setState({ spikeResponse: null });
    await press("Health Connect");
    await screen.findByText("Health Connect is not available right now.");
  });
});

test("a refused removal leaves the card as it was", async () => {
  await openRoute("DurAdez", { screen: "BrandSelection", params: { isHealthCardMode: true } }, { as: "regular" });
  // No `times` is given here, unlike in the tests that try again after a refusal.
  sandbox.faults.push({ match: "health-cards/remove", mode: "refuse" });
  await pressWhenEnabled("Remove Activity");
  await screen.findByTestId("error-toast");
  expect(screen.getByRole("button", { name: "Remove Activity" })).toBeOnTheScreen();
});

// Health Connect is active at first. The refused switch must leave the order and the recorded
// stores alone; the second attempt moves Stridewell to the top and stops the periodic sync of
// Health Connect.
test("the periodic sync follows the active device, and a refused switch changes nothing", async () => {
  await open("ManageWearables");
  expect(providers()).toEqual(["healthConnect"]);

  // Refuses a single request, so the same choice succeeds when it is made again.
  sandbox.faults.push({ match: "wearables/connect", mode: "refuse", times: 1 });
  await chooseFor(1, "Use this Device for Health Data");
  await screen.findByTestId("error-toast");
  expect(shownBrands()).toEqual(["Health Connect", "Stridewell"]);

  await chooseFor(1, "Use this Device for Health Data");
  await waitFor(() => expect(shownBrands()).toEqual(["Stridewell", "Health Connect"]));
  expect(providers()).toEqual([]);
});

test("a switch that is never answered holds the screen for 30 seconds, and then says so", async () => {
  await open("ManageWearables");
  neverAnswer("wearables/connect");
  // Installed only once the screen is open. With `advanceTimers` the fake clock also moves along
  // with real time, so waiting helpers keep working.
  jest.useFakeTimers({ advanceTimers: true });
  await chooseFor(1, "Use this Device for Health Data");
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  // After 20 seconds Back has no effect and the loader still shows. Another 10 seconds reach the
  // limit of 30, and then Back works again.
  fireEvent.press(screen.getByLabelText("Back"));
  screen.getByText("Connecting Device");

  await act(() => jest.advanceTimersByTimeAsync(10_000));
  screen.getByText("The server took too long to answer. Please try again.");
  fireEvent.press(screen.getByLabelText("Back"));
  await waitFor(() => expect(currentRoute()?.name).toBe("ConnectDevice"));
});

// The server carries out the removal but its answer never arrives. The screen must still report
// success, drop the row and give up the Health Connect permissions.
test("a device is removed, and its store released, though the reply was lost", async () => {
  await open("ManageWearables");
  loseReplyTo("wearables/delete");
  await chooseFor(0, "Remove Device");
  await pressWhenEnabled("Remove");
  await screen.findByText("Device removed");
  expect(shownBrands()).toEqual(["Stridewell"]);
  expect(sandbox.world.fitness.grants.healthConnect).toEqual([]);
});

test("a removed store is no longer pulled beside the active one", async () => {
  // Adds a third device, a Samsung store that is paired but not active. Its null sync time is what
  // shows as "Not synced yet".
  sandbox.world.fitness.members[0]?.wearables.push({
    id: 3,
    slug: "samsung-health-data",
    isActive: false,
    lastSyncedAt: null,
  });
  await open("ManageWearables");
  // Recorded by hand, so that both stores are being pulled before one is removed.
  useSpikeStore.getState().addConnectedProvider("samsungHealthData");
  expect(screen.getByText("Not synced yet")).toBeOnTheScreen();

  await chooseFor(2, "Remove Device");
  await pressWhenEnabled("Remove");
  await screen.findByText("Device removed");
  expect(providers()).toEqual(["healthConnect"]);
});

// Three rules in one run: a refusal shows a message, a second brand pressed during a pending
// request sends nothing, and an answer that arrives after leaving does not navigate.
test("a brand's address is asked for once at a time, a refusal is told, and a late one opens nothing", async () => {
  await open("BrandSelection");
  sandbox.faults.push({ match: "integration-url", mode: "refuse", times: 1 });
  await press("Kestrel");
  await screen.findByText("The server refused this request.");

  const answer = holdReply("integration-url");
  await press("Kestrel");
  await press("Nimbus Ring");
  fireEvent.press(screen.getByLabelText("Go back"));
  await waitFor(() => expect(screen.queryByText("Kestrel")).toBeNull());
  await answer();
  // One request was refused and one was held. The press on Nimbus Ring made no third.
  expect(sandbox.requestsTo("integration-url")).toHaveLength(2);
  expect(currentRoute()?.name).toBe("ConnectDevice");
});

test("a success word in any case ends the brand's pages, but not as the address to return to", async () => {
  const params = { url: "https://brand.example/", brandName: "Kestrel" };
  await openRoute("DurAdez", { screen: "BrandIntegrationWebView", params }, { as: "regular" });
  const page = await screen.findByLabelText("Brand Integration");
  // The success word is only part of the encoded return address in the query here, so the sign-in
  // page must not count as finished.
  fireEvent(page, "navigationStateChange", {
    url: "https://brand.example/sign-in?redirect_uri=https%3A%2F%2Fapi.example%2Foauth_success",
  });
  expect(screen.queryByText("Successfully Connected!")).toBeNull();
  // Mixed case on purpose: the word has to be recognised whatever its capitals.
  fireEvent(page, "navigationStateChange", { url: "https://brand.example/Setup_Completed" });
  await screen.findByText("Successfully Connected!");
  await waitFor(() => expect(currentRoute()?.name).toBe("Dashboard"));
});

test("a brand whose last address leads back to the app is linked", async () => {
  const params = { url: "https://brand.example/", brandName: "Kestrel" };
  await openRoute("DurAdez", { screen: "BrandIntegrationWebView", params }, { as: "regular" });
  const page = await screen.findByLabelText("Brand Integration");
  // This address uses the app's own scheme. It has to be taken as success inside the app, and the
  // empty `opened` list shows that it was not handed to the phone.
  fireEvent(page, "shouldStartLoadWithRequest", { url: "vyofit://connect-device?state=oauth_success" });
  await screen.findByText("Successfully Connected!");
  expect(phone.opened).toEqual([]);
});

// The brand's page redirects after a delay, and by then another screen lies on top. Only the page
// underneath may go.
test("a screen opened over a linked brand stays when the brand's page gives way to the dashboard", async () => {
  const params = { url: "https://brand.example/setup_complete", brandName: "Kestrel" };
  await openRoute("DurAdez", { screen: "BrandIntegrationWebView", params }, { as: "regular" });
  fireEvent(await screen.findByLabelText("Brand Integration"), "navigationStateChange", params);
  await phone.receive({ route: "DurAdez", params: { screen: "ManageGoals" } });
  // The page is covered, so without `HIDDEN` the query would find nothing at once and the wait
  // would prove nothing.
  await waitFor(() => expect(screen.queryByText("Redirecting to Dashboard...", HIDDEN)).toBeNull(), { timeout: 5000 });
  expect(currentRoute()?.name).toBe("ManageGoals");
});

test("a link to an unknown page ends on the dashboard", async () => {
  await openRoute("DurAdez", { screen: "DeepLink", params: { path: "elsewhere" } }, { as: "regular" });
  await waitFor(() => expect(currentRoute()?.name).toBe("Dashboard"));
});
