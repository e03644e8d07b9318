/*
 * Drives the insured doctor listing through its real route against a sandbox server, and checks
 * both what is on screen and which searches were sent. Tests arrange trouble by pushing faults, by
 * holding a reply back until they release it, or by changing the simulated phone. The listing is
 * opened after the seed data and permissions are set, because the first search goes out on
 * opening.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigate } from "@/navigation/NavigationService";
import { updateLocation } from "@/state/slices/appConfig";
import { store } from "@/state/store";
import { growSpecialty } from "@sandbox/directory/seed/seedDirectory";
import { eventsSentTo, reportedPresses } from "@test/analytics";
import { doctorSearches, lastDoctorSearch } from "@test/doctorSearches";
import { holdReply } from "@test/holdReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";
import { DERMATOLOGISTS } from "@test/screens/doctorListing";

const NOT_COVERED = "Dermatologists not covered by health plan";
/**
 * Presses the first button of that name. getAllByRole throws when there is none, so the fallback
 * is never reached and serves the types.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole("button", { name })[0] ?? screen.root);
/**
 * Also passes at once when no further page is loading, so it proves the end of a load, not that
 * one took place.
 */
const loaded = () => waitFor(() => expect(screen.queryByRole("progressbar", { name: "Loading more" })).toBeNull());

async function openListing() {
  await openRoute("DoctorListing", DERMATOLOGISTS, { as: "insured" });
  await screen.findByText("PLATINUM DOCTORS");
}

// Near me is then the only applied pill, which is the case in which the footer offers "Expand
// search?".
test("near me survives an unknown city and a failed page", async () => {
  growSpecialty(sandbox.world.directory, DERMATOLOGISTS.item.id, 40);
  phone.permissions.location = "granted";
  sandbox.faults.push({ match: "fetch_valid_city", mode: "http-500" }, { match: "page=2", mode: "http-500" });
  await openListing();

  press("Doctors Near Me");
  await screen.findByText("Dermatologists in lahore");
  // The second pass shows that reaching the end again retries the failed page instead of skipping
  // to page 3.
  for (let attempt = 0; attempt < 2; attempt++) {
    fireEvent(screen.getByText("PLATINUM DOCTORS"), "endReached");
    await loaded();
  }

  // Page 1 is asked for on opening and again for near me; the two 2s are the failed page and its
  // retry.
  expect(doctorSearches(sandbox).map(({ page }) => page)).toEqual(["1", "1", "2", "2"]);
  expect(screen.getByText("Expand search?")).toBeOnTheScreen();
});

test("the covered doctors stay when the others fail to load, and another city starts with its own", async () => {
  await openListing();
  press(/health plan$/);
  await screen.findByText(NOT_COVERED);
  // Fails just one request, so the first press below fails and the second succeeds. The second
  // press is possible because the footer offers its button again after an error.
  sandbox.faults.push({ match: "corporate_exclude_locations=1", mode: "drop", times: 1 });

  press(NOT_COVERED);
  await loaded();
  press(NOT_COVERED);
  await screen.findByText("Dr. Taimur Lodhi");
  expect(screen.getByText("Dr. Rameen Tirmizi")).toBeOnTheScreen();

  // The new city must start with the covered doctors again, hence corporate_exclude_locations back
  // at "0".
  act(() => void store.dispatch(updateLocation({ id: 2, name: "Karachi", type: "city" })));
  await screen.findByText("Dermatologists in Karachi");
  expect(screen.queryByText("Dr. Rameen Tirmizi")).toBeNull();
  expect(lastDoctorSearch(sandbox)).toMatchObject({ insurance_type: "opd", corporate_exclude_locations: "0" });
});

test("a listing that stayed open asks again who is available, and keeps its length", async () => {
  await openListing();
  fireEvent(screen.getByText("PLATINUM DOCTORS"), "endReached");
  await waitFor(() => expect(lastDoctorSearch(sandbox)).toMatchObject({ page: "2" }));
  await loaded();
  // Renaming the doctors on the server makes fresh rows recognisable: a name ending in "Khan"
  // can't come from the earlier replies.
  for (const doctor of sandbox.world.directory.doctors) doctor.name = `${doctor.name} Khan`;
  await phone.putAwayFor(8 * 60 * 60_000);
  await screen.findAllByText(/Khan$/);
  // Both pages are asked for a second time. Asking for page 1 alone would shorten a list that the
  // user had already extended.
  expect(doctorSearches(sandbox).map(({ page }) => page)).toEqual(["1", "2", "1", "2"]);
});

test("a doctor who is online now is booked at the online practice", async () => {
  await openListing();
  // "View All" belongs to the platinum carousel and "View all" to the online one; names are
  // matched with their case, so the two can't be swapped.
  press("View All");
  await waitFor(() => expect(lastDoctorSearch(sandbox)).toMatchObject({ platinum_doctors: "1" }));
  await screen.findByText("Dr. Mahnoor Kazmi");
  // Switches the platinum filter off again, which brings the carousel back.
  press("Platinum Doctors");
  fireEvent(await screen.findByText("PLATINUM DOCTORS"), "endReached");
  await loaded();

  press("Start consultation");

  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ name: "Booking", params: { bookingObj: { doc_id: "1006", fee: "1200" } } }),
  );
});

test("what a return to the listing asks of the carousel is outdated once a pill is pressed", async () => {
  for (const doctor of sandbox.world.directory.doctors) doctor.platinum = false;
  await openRoute("DoctorListing", DERMATOLOGISTS, { as: "insured" });
  await screen.findByText("View all");
  press("Online Now");
  await waitFor(() => expect(screen.queryByText("View all")).toBeNull());
  await screen.findByText("Dr. Zarmina Afridi");
  await act(async () => navigate("SetLocation"));
  const deliverOutdated = holdReply("search_doctors");
  phone.pressBack();
  // The three searches are the opening, the press on "Online Now" and the return from SetLocation,
  // whose reply is still held.
  await waitFor(() => expect(doctorSearches(sandbox)).toHaveLength(3));

  press("Online Now");
  await screen.findByText("View all");
  // The late reply belongs to the filtered listing. If it were accepted, the carousel's button
  // would no longer lead to the online_now filter.
  await deliverOutdated();
  press("View all");

  await waitFor(() => expect(lastDoctorSearch(sandbox)).toMatchObject({ online_now: "1" }));
});

test("offline, the listing closes once the alert is answered", async () => {
  await openListing();
  phone.setConnected(false);
  press("Female Doctors");
  await waitFor(() => expect(phone.alerts).not.toEqual([]));

  await phone.pressAlertButton(phone.alerts.at(-1)?.buttons?.[0]?.text ?? "OK");

  await waitFor(() => expect(currentRoute()?.name).not.toBe("DoctorListing"));
});

// A press during a load is still reported as a press, but it changes neither the search nor the
// sort events. That is why "Highest Rated" appears among the three reported presses while "Used
// Sort" holds "lowest_fee" alone.
test("each first page, sort and choice is reported, and a press during a load changes nothing", async () => {
  const viewed = () => eventsSentTo("webengage", "Viewed doctor listing");
  await openListing();
  expect(eventsSentTo("ga4", "ViewedDoctorListing")).toEqual([{ Speciality_ID: DERMATOLOGISTS.item.id }]);
  expect(viewed()).toMatchObject([
    {
      "Listing type": "Specialty",
      "Singular list": "a Dermatologist",
      "Plural list": "Dermatologists",
      City: "Lahore",
      Locality: "",
      "Result count": 26,
      "Online now doctors available": true,
    },
  ]);

  const deliverSorted = holdReply("sort_by=lowest_fee");
  press("Lowest Fee");
  await waitFor(() => expect(doctorSearches(sandbox)).toHaveLength(2));
  // Falls between the sent search and its held reply, so the listing is certain to be busy at this
  // moment.
  press("Highest Rated");
  await deliverSorted();
  await waitFor(() => expect(viewed()).toHaveLength(2));
  press("Female Doctors");
  await waitFor(() => expect(viewed()).toHaveLength(3));

  expect(lastDoctorSearch(sandbox)).toMatchObject({ sort_by: "lowest_fee", gender: "female" });
  expect(eventsSentTo("webengage", "Used Sort")).toEqual([{ "Sorted by": "lowest_fee" }]);
  expect(eventsSentTo("webengage", "Used Filter")).toHaveLength(1);
  expect(reportedPresses()).toMatchObject(
    ["Lowest Fee", "Highest Rated", "Female Doctors"].map((entity_name) => ({ entity_name, isApplied: true })),
  );
});
