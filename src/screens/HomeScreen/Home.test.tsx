/*
 * Runs the started app against the sandbox and checks Home through the screen, the store, the
 * current route and the recorded requests. Faults, held replies and queue entries that must shape
 * the first load are put in place before `startApp`, while those meant for a later step are set
 * once the app has started. Changes to the store are wrapped in `act`, so that the renders they
 * cause are done before the next check.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { updateLocation } from "@/state/slices/appConfig";
import { removeUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";
import { ACCOUNTS, seededAccount } from "@sandbox/accounts/seed";
import { SPECIALTY_IDS } from "@sandbox/directory/seed/specialties";
import { holdReply } from "@test/holdReply";
import { currentRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";
import { vyoFit } from "@vyofit/vyoFit";

/**
 * Waits for the tile instead of expecting it at once, because a skeleton stands in its place while
 * Home is arriving.
 */
const pressTile = async (name: string) => fireEvent.press(await screen.findByRole("button", { name }));

test("the home data reaches the search, the wallet and the fitness sync", async () => {
  // The spy has to be in place before the app starts, or a sync made during the first load would
  // go unseen.
  const sync = jest.spyOn(vyoFit, "syncHealthData");
  await startApp({ as: "regular" });
  await screen.findByText("6420");

  // The splash has asked for it, and Home need not ask again.
  expect(sandbox.requestsTo("/home/")).toHaveLength(2);
  expect(store.getState().appConfigReducer.typesense_configs).not.toBeNull();
  expect(currentUser().wallet_amount).toBe(1500);
  expect(sync).toHaveBeenCalledWith(expect.objectContaining({ is_connected: true }));
});

test("signing out takes the patient's cards off Home even when the next load fails", async () => {
  await startApp({ as: "regular" });
  await screen.findByText("Ongoing Activity");
  // Pushed only after the cards are on the screen, so the first load succeeds and just the
  // requests that follow meet the fault.
  sandbox.faults.push({ match: "home/", mode: "http-500" });

  await act(async () => store.dispatch(removeUser()));

  expect(screen.queryByText("Ongoing Activity")).toBeNull();
  expect(screen.queryByText("6420")).toBeNull();
});

test("nothing can be pressed until it is known what there is, or that takes long, and a failure is told of", async () => {
  // The two requests part ways here: the reply with the cards is held back while the home screen
  // request fails. The tile is missing right after the start and then appears although the cards
  // are still held, which shows that the wait for them has a limit.
  const deliverCards = holdReply("home/cards");
  sandbox.faults = [{ match: "fetch-home-screen", mode: "http-500" }];
  await startApp({ as: "regular" });
  expect(screen.queryByRole("button", { name: "Medicines" })).toBeNull();
  await screen.findByRole("button", { name: "Medicines" });

  await deliverCards();
  expect(screen.getByText("Ongoing Activity")).toBeOnTheScreen();

  // The faults are cleared before the press, so the retry can succeed. The figure appearing and
  // the button going away show that it did.
  sandbox.faults = [];
  fireEvent.press(screen.getByText("Try again"));
  await screen.findByText("6420");
  expect(screen.queryByText("Try again")).toBeNull();
});

test("the next visit after a change of city loads Home once, and keeps what it showed if that fails", async () => {
  await startApp({ as: "regular" });
  await act(async () => openDestination({ name: "SearchScreen" }));
  sandbox.faults.push({ match: "home/", mode: "http-500" });
  // Counted before the city changes, so that `slice(asked)` keeps only the later requests.
  // Matching against an array of one also fixes their number: two requests fail the check just as
  // none would.
  const asked = sandbox.requestsTo("fetch-home-screen").length;

  await act(async () => store.dispatch(updateLocation({ id: 2, name: "Karachi", type: "city" })));
  phone.pressBack();
  await screen.findByText("Try again");

  expect(screen.getByText("6420")).toBeOnTheScreen();
  expect(sandbox.requestsTo("fetch-home-screen").slice(asked)).toMatchObject([
    { url: expect.stringContaining("user_city=Karachi") },
  ]);
});

test("neither a late user refresh nor a guest's wallet writes into the emptied user", async () => {
  // The reply is held so that it can arrive after the sign-out. The wait below makes sure that the
  // request is already under way; otherwise there might be no late answer to test.
  const deliverUser = holdReply("v5/hv/user");
  await startApp({ as: "regular" });
  await waitFor(() => expect(sandbox.requestsTo("v5/hv/user")).toHaveLength(1));

  await act(async () => store.dispatch(removeUser()));
  await screen.findByText("Fit by heliva");
  await deliverUser();

  expect(currentUser()).toEqual({});
});

// Each row gives the tile, the booking type, the route and its params. The params are matched in
// part, so a route may carry more than is listed.
test.each([
  ["Medicines", "MEDICINE", "MedicineListing", { pharmacyId: 1 }],
  ["Laboratory Tests", "LAB", "AvaiableLabsList", { id: "253,255", name: "Lab", type: "specialty" }],
  ["Procedures & Surgeries", "SURGERY", "SurgeryScreen", { uri: expect.stringContaining("/surgeries") }],
])("the tile %s fixes the booking type and opens its service", async (tile, bookingType, name, params) => {
  await startApp({ as: "password" });
  await screen.findByText("Fit by heliva");
  await pressTile(tile);

  await waitFor(() => expect(currentRoute()).toMatchObject({ name, params }));
  expect(store.getState().booking.booking_type).toBe(bookingType);
});

test.each([
  ["with its speciality", "generalPractice", "General Physician"],
  ["while no doctor can be called", "heart", "Cardiologist"],
] as const)("a queued instant call, though nothing else goes on, is rejoined %s", async (_, speciality, name) => {
  const specialtyId = SPECIALTY_IDS[speciality];
  sandbox.world.instantQueue.push({ id: 2, accountId: ACCOUNTS.password.id, specialtyId });
  await startApp({ as: "password" });
  // For the heart row, the next answer about doctors carries a null list, yet the confirmation
  // must still open with the name "Cardiologist". It is set before the press, which starts the
  // rejoining.
  if (speciality === "heart") replyOnce("instant-call/doctors", { status: true, data: { list: null } });
  fireEvent.press(await screen.findByText("Your instant call is waiting"));

  await waitFor(() =>
    expect(currentRoute()).toMatchObject({
      name: "ConsultationConfirmation",
      params: { screenType: "rejoin", selectedSpeciality: { specialization_name: name }, queueId: 2 },
    }),
  );
});

test("a queued instant call whose patient has been logged out meanwhile leads to the log-in", async () => {
  sandbox.world.instantQueue.push({ id: 2, accountId: ACCOUNTS.password.id, specialtyId: SPECIALTY_IDS.heart });
  await startApp({ as: "password" });
  const card = await screen.findByText("Your instant call is waiting");
  // The tokens are emptied in the sandbox only once the card is showing, so the app itself still
  // holds a signed-in user when the card is pressed.
  seededAccount(sandbox.world.accounts, "password").tokens = [];
  fireEvent.press(card);
  await waitFor(() => expect(currentRoute()?.name).toBe("CheckPhoneNumber"));
});

test.each([
  ["Saffron Pharmacy", "Medicine Order Details"],
  ["Neem Diagnostics", "Lab Test Details"],
])("the card of an order at %s opens its details", async (card, title) => {
  await startApp({ as: "regular" });
  fireEvent.press(await screen.findByText(card));

  // Both texts are awaited, so a page that shows its title but not the payment part does not pass.
  await screen.findByText(title);
  await screen.findByText("Payment Summary");
});
