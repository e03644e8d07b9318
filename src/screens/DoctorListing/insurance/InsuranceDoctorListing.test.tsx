/*
 * Exercises the insurance listing through its route, with a sandbox standing in for the server.
 * The tests press pills or signal the end of the list, then check the addresses requested, the
 * doctors shown or the events reported. Waiting for a request or a doctor between steps keeps the
 * order of calls fixed.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import { DOMAIN } from "@/api/core/bases";
import { eventsSentTo, reportedPresses } from "@test/analytics";
import { holdReply } from "@test/holdReply";
import { openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";
import { coveredListingUrl } from "@test/screens/doctorListing";

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
/**
 * Keeps only what the listing appended after the city, so an opening request reads "&page=1".
 */
const additions = () => sandbox.requestsTo("search_doctors").map(({ url }) => url.split("city=Lahore")[1]);

/**
 * Returns once the first doctor is shown, so the opening request is already counted when a test
 * goes on.
 */
async function openListing() {
  const url = coveredListingUrl(new URL(DOMAIN).origin);
  await openRoute("InsuranceDoctorListing", { url, TYPE: "OPD" }, { as: "insured" });
  await screen.findByText("Dr. Mahnoor Kazmi");
}

test("pages pile up in the address and a failed one is asked for again", async () => {
  // Has to be set before the third page is requested.
  sandbox.faults.push({ match: "page=3", mode: "refuse" });
  await openListing();

  // Three signals after the opening request: the first loads page 2, the second has page 3 refused
  // and the third asks for it again. Waiting for the spinner to go keeps a signal from arriving
  // during a load.
  for (let attempt = 0; attempt < 3; attempt++) {
    fireEvent(screen.getByText("Dr. Mahnoor Kazmi"), "endReached");
    await waitFor(() => expect(screen.queryByRole("progressbar")).toBeNull());
  }

  // Earlier pages stay in the address, and the retry repeats the refused one without adding
  // another page=3.
  expect(additions()).toEqual(["&page=1", "&page=1&page=2", "&page=1&page=2&page=3", "&page=1&page=2&page=3"]);
});

test("the position travels for as long as near me is on", async () => {
  phone.permissions.location = "granted";
  await openListing();

  for (const [index, pill] of ["Doctors Near Me", "Most Experienced", "Highest Rated", "Doctors Near Me"].entries()) {
    press(pill);
    // The opening request plus one for each press so far, hence 2 after the pill at index 0.
    await waitFor(() => expect(additions()).toHaveLength(index + 2));
  }

  const position = "&latitude=31.5204&longitude=74.3587";
  // The opening request is cut off. Rating replaces experience, as only one sort_by is sent, and
  // the second press on near me removes the flag and the coordinates but keeps the sorting.
  expect(additions().slice(1)).toEqual([
    `&near_me=1${position}`,
    `&near_me=1&sort_by=experience${position}`,
    `&near_me=1&sort_by=rating${position}`,
    "&sort_by=rating",
  ]);
});

test("a late reply for another pill is dropped", async () => {
  const deliverWomen = holdReply("gender=female");
  await openListing();

  press("Female Doctors");
  // The request for women must be out before the other pill is pressed, or there would be no late
  // reply to drop.
  await waitFor(() => expect(additions()).toHaveLength(2));
  press("Male Doctors");
  await screen.findByText("Dr. Shahzeb Gardezi");
  // Released only after the men's list is shown, so an accepted late reply would overwrite it.
  await deliverWomen();

  expect(screen.queryByText("Dr. Mahnoor Kazmi")).toBeNull();
});

test("the view and a pill's press are reported", async () => {
  const screen_name = "Insurance Doctor Listing";
  await openListing();
  press("Male Doctors");
  await screen.findByText("Dr. Shahzeb Gardezi");

  // Takes the latest view event, so earlier ones don't matter.
  expect(eventsSentTo("ga4", "view_screen").at(-1)).toMatchObject({
    screen_name,
    source_of_action: "Insured Home Screen",
    city: "Lahore",
  });
  // The pill was off before the press, so is_applied is reported as true.
  expect(reportedPresses()).toMatchObject([
    { screen_name, entity_type: "filter-pill", entity_name: "Male Doctors", is_applied: true },
  ]);
});
