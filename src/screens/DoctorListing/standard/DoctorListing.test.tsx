import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import * as Location from "expo-location";

import { DOMAIN } from "@/api/core/bases";
import { navigationRef } from "@/navigation/NavigationService";
import { updateLocation } from "@/state/slices/appConfig";
import { store } from "@/state/store";
import { eventsSentTo, reportedPresses } from "@test/analytics";
import { doctorSearches, lastDoctorSearch } from "@test/doctorSearches";
import { holdReply } from "@test/holdReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";
import { DERMATOLOGISTS } from "@test/screens/doctorListing";

const FIRST_DOCTOR = "Dr. Mahnoor Kazmi";
/**
 * Finds by accessible name and role, so a tick box in the drawer needs the role checkbox.
 */
const press = (name: string | RegExp, role = "button") => fireEvent.press(screen.getByRole(role, { name }));
/**
 * Passes at once when no loader is on screen, so it belongs after the action that starts one.
 */
const loaded = () => waitFor(() => expect(screen.queryByRole("progressbar")).toBeNull());

/**
 * Waits for the first doctor, so that a test begins with page 1 on screen.
 */
async function openListing(start?: Parameters<typeof openRoute>[2]) {
  await openRoute("DoctorListing", DERMATOLOGISTS, start);
  await screen.findByText(FIRST_DOCTOR);
}

test("a failed page is asked for again, and a short one ends the listing", async () => {
  await openListing();
  // Only the first request for page 2 fails; the next one gets its reply.
  sandbox.faults.push({ match: "page=2", mode: "http-500", times: 1 });

  for (let attempt = 0; attempt < 3; attempt++) {
    fireEvent(screen.getByText(FIRST_DOCTOR), "endReached");
    await loaded();
  }

  // The first arrival at the end fails, the second asks for page 2 again, and the third sends
  // nothing because that page was short.
  expect(doctorSearches(sandbox).map(({ page }) => page)).toEqual(["1", "2", "2"]);
  // Counts the rows of both pages, with the retried page added once.
  expect(screen.getAllByText("Experience")).toHaveLength(26);
});

test("a link's further words and a push's address and doctor narrow the search", async () => {
  await openRoute("DoctorListingTwo", {
    firstParam: "lahore",
    secondParam: "a/../b?",
    thirdParam: "gulberg",
    docId: "7",
  });
  await screen.findByText(/available in/);

  // The slashes and the question mark inside the word are escaped, so it stays one path segment.
  // The last question mark starts the query.
  expect(sandbox.requestsTo("search_doctors/pakistan/lahore/a%2F..%2Fb%3F?")).toHaveLength(1);
  // The url parameter holds the words unescaped, joined as constructUrlToSend does it, and is
  // where gulberg appears.
  expect(lastDoctorSearch(sandbox)).toMatchObject({ url: `${DOMAIN}pakistan/lahore/a/../b?/gulberg`, doctor_id: "7" });
});

test("a listing left under a profile overnight asks again who is available", async () => {
  // The fake clock runs along with real time, so that waitFor and the navigation can go on.
  jest.useFakeTimers({ advanceTimers: true });
  await openListing();
  fireEvent.press(screen.getByText(FIRST_DOCTOR));
  phone.pressBack();
  await loaded();
  // A short visit to the profile causes no new search.
  expect(doctorSearches(sandbox)).toHaveLength(1);

  fireEvent.press(screen.getByText(FIRST_DOCTOR));
  await waitFor(() => expect(currentRoute()?.name).toBe("DoctorDetail"));
  // Setting the clock fires no timers. The minute that follows lets them run and see the new day
  // while the profile still covers the listing.
  jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
  await act(async () => jest.advanceTimersByTime(60_000));
  phone.pressBack();
  await waitFor(() => expect(doctorSearches(sandbox)).toHaveLength(2));
});

test("another city replaces a search that is still under way", async () => {
  // Lahore's reply is held until Karachi has been chosen and shown, so it arrives last.
  const deliverLahore = holdReply("search_doctors");
  await openRoute("DoctorListing", DERMATOLOGISTS);
  await waitFor(() => expect(doctorSearches(sandbox)).toHaveLength(1));

  act(() => void store.dispatch(updateLocation({ id: 2, name: "Karachi", type: "city" })));
  await screen.findByText("Dermatologists in Karachi");
  await deliverLahore();

  // If the late reply were let in, this doctor would appear in the listing for Karachi.
  expect(screen.queryByText(FIRST_DOCTOR)).toBeNull();
});

test("after a video booking the listing starts online, until the drawer is applied", async () => {
  await openListing({ state: { booking: { booking_type: "VC" } } });
  expect(lastDoctorSearch(sandbox)).toMatchObject({ show_video_consultancy_doctors: "1" });

  press("Filters");
  // A listing opened for video passes distanceMatters as false, and the drawer then leaves this
  // box out.
  expect(screen.queryByRole("checkbox", { name: "Doctors Near Me" })).toBeNull();
  press("Most Experienced", "checkbox");
  press("Lowest Fee", "checkbox");
  press("Apply Filter");
  await loaded();

  // Applying the drawer replaces the filters as a whole, which drops video. In SORTINGS lowest_fee
  // stands before most_exp, so the order of the ticks does not matter.
  expect(lastDoctorSearch(sandbox)).toMatchObject({ show_video_consultancy_doctors: "0", sort_by: "lowest_fee" });
});

test("the drawer forgets unapplied ticks, and applies the rest when the position is refused", async () => {
  phone.permissions.location = "blocked";
  await openListing();

  press("Filters");
  press("Lowest Fee", "checkbox");
  press("Close");
  press("Filters");
  press("Doctors Near Me", "checkbox");
  press("Female Doctors", "checkbox");
  press("Apply Filter");

  await waitFor(() => expect(lastDoctorSearch(sandbox)).toMatchObject({ gender: "female", near_me: "0" }));
  // Lowest Fee was ticked before Close and must not come back with the later Apply.
  expect(lastDoctorSearch(sandbox)).not.toHaveProperty("sort_by");
  expect(phone.alerts.at(-1)?.title).toBe("Location Permission Required");
  await loaded();
});

/** Gives a function that lets the position arrive. */
async function openWithSlowPosition() {
  phone.permissions.location = "granted";
  await openListing();
  // Fetched before the spy is set, so that the held promise can later give an ordinary position.
  const position = await Location.getCurrentPositionAsync();
  // Replaced at once, since the Promise constructor runs its callback synchronously.
  let arrive = () => {};
  const fix = new Promise<typeof position>((resolve) => (arrive = () => resolve(position)));
  // Only the next call waits; the ones after it are not held.
  jest.spyOn(Location, "getCurrentPositionAsync").mockReturnValueOnce(fix);
  return () => act(async () => arrive());
}

test("near me joins whatever was chosen while the phone looked for its position", async () => {
  const arrive = await openWithSlowPosition();
  press("Filters");
  press("Doctors Near Me", "checkbox");
  press("Female Doctors", "checkbox");
  press("Apply Filter");
  // The other tick is applied straight away, with near me still off.
  await waitFor(() => expect(lastDoctorSearch(sandbox)).toMatchObject({ gender: "female", near_me: "0" }));
  // Pressed after the drawer was applied but before the position arrives, so the final search must
  // hold all three filters.
  press("Discounts");
  await arrive();

  const all = { gender: "female", near_me: "1", discount_available: "1" };
  await waitFor(() => expect(lastDoctorSearch(sandbox)).toMatchObject(all));
  await loaded();
});

test("near me stays off when the filters were reset while the phone looked for its position", async () => {
  const arrive = await openWithSlowPosition();
  press("Filters");
  press("Doctors Near Me", "checkbox");
  press("Apply Filter");
  press("Filters");
  // Resetting applies an empty set, and the position that arrives afterwards must not switch near
  // me on.
  press("Reset Filter");
  await arrive();

  await loaded();
  expect(lastDoctorSearch(sandbox)).toMatchObject({ near_me: "0" });
});

test("a location on a card starts its booking", async () => {
  await openListing();
  // getAllByText throws when nothing matches, so the fallback only satisfies the type of an
  // indexed array.
  fireEvent.press(screen.getAllByText("Online Consultation")[0] ?? screen.root);

  expect(store.getState().booking).toMatchObject({
    booking_type: "VC",
    bookingInfo: { doctor: { doc_name: FIRST_DOCTOR } },
  });
  await waitFor(() => expect(currentRoute()?.name).toBe("AppointmentCalendar"));
});

test("without a reply the call button still reaches the helpline", async () => {
  // Without a usable reply `latest` holds no number, so the button takes the call that depends on
  // the city.
  sandbox.faults.push({ match: "search_doctors", mode: "empty" });
  await openRoute("DoctorListing", DERMATOLOGISTS);
  await screen.findByText("Try again");

  press("Call helpline");

  await waitFor(() => expect(phone.opened).toEqual([expect.stringMatching(/^tel:\+?\d+$/)]));
});

test("the view and each way to a doctor are reported", async () => {
  const pressText = (text: string, position = 0) =>
    act(async () => fireEvent.press(screen.getAllByText(text).at(position) ?? screen.root));
  const goBack = () => act(async () => navigationRef.goBack());
  await openListing();
  expect(eventsSentTo("ga4", "view_screen")).toContainEqual({
    screen_name: "Listings",
    category: DERMATOLOGISTS.item.name,
    listing_type: "specialty",
    source_of_action: "Doctor Listing Screen",
    city: "Lahore",
    user_type: "Guest",
  });

  // For the first doctor this opens the choice of places and reports nothing itself; the press on
  // a place does.
  await pressText("Book Consultation");
  // The sheet is drawn after the list, so its text is the last match.
  await pressText("Online Consultation", -1);
  await goBack();
  // The second doctor's button is reported directly, as the button event expected below.
  await pressText("Book Consultation", 1);
  await goBack();
  await pressText("Gulmohar General Hospital");
  await goBack();
  await pressText(FIRST_DOCTOR);
  await goBack();
  await pressText("Discounts");
  await loaded();

  const click = (entity_type: string, entity_name: string, source_of_action = "Doctor Listing") => ({
    action_name: "click",
    entity_type,
    entity_name,
    screen_name: "Doctor Listing",
    source_of_action,
  });
  // An array has to match in length and order: six presses give five events. Discounts was off
  // before its press, hence isApplied true.
  expect(reportedPresses()).toMatchObject([
    click("card", "Online Consultation Appointment Location", "Book Consultation"),
    click("button", "Book Consultation"),
    click("card", "Visit Clinic Item Card"),
    click("card", "Doctor Card"),
    {
      ...click("filter-pill", "Discounts", "filter-pills on top of listings"),
      screen_name: "DoctorListing",
      isApplied: true,
    },
  ]);
});
