/*
 * Tests the doctor profile by opening its routes against the sandbox server and pressing what a
 * patient would. Faults pushed into the sandbox make chosen requests fail, and the recorded
 * requests show what was fetched. The tab rules are tested directly on visibleTabs.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import type { ProfileDoctor } from "@/model/doctorProfile";
import { openDestination } from "@/navigation/NavigationService";
import { store } from "@/state/store";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";

import { visibleTabs } from "./profileTexts";

/**
 * Waits for the tab, since Services and Clinics appear only once the doctor's data calls for them.
 */
const openTab = async (name: string) => fireEvent.press(await screen.findByRole("tab", { name }));
/**
 * The offsets of the review requests so far, in order, as strings. It takes all that follows
 * "offset=" in the address.
 */
const reviewOffsets = () => sandbox.requestsTo("free_text_reviews").map(({ url }) => url.split("offset=")[1]);

// Blank entries such as " , " do not count as services. An empty list in the profile overrides the
// doctor's own services, whereas an empty string lets them through.
test.each<[Partial<ProfileDoctor>, string[]]>([
  [{ bookable_hospitals: [], profile: { services: " , ", conditions: [] } }, ["About", "Reviews"]],
  [{ services: ["Peel"], profile: { services: [] } }, ["About", "Reviews"]],
  [{ services: ["Peel"], profile: { services: "" } }, ["About", "Services", "Reviews"]],
  [
    { profile: { conditions: "Acne" }, bookable_hospitals: [{ hospital_id: 1 }] },
    ["About", "Services", "Clinics", "Reviews"],
  ],
])("%j has the tabs %j", (doctor, tabs) => {
  expect(visibleTabs({ worker: 1, ...doctor })).toEqual(tabs);
});

test("a doctor's only clinic is booked without asking", async () => {
  await openRoute("DoctorDetail", { id: DOCTORS.oneClinic.id });
  fireEvent.press(await screen.findByText("Clinic Visit"));

  await screen.findByText("Select a day");
  expect(currentRoute()?.name).toBe("AppointmentCalendar");
  expect(store.getState().booking).toMatchObject({
    booking_type: "OPD",
    bookingInfo: { doctor: { worker: "1002" }, hospital: { hospital_id: String(HOSPITALS.large.id) } },
  });
});

test("an insured patient who has followed a shared link books on the plan's terms", async () => {
  await openRoute("DoctorDetailTwo", { id: DOCTORS.cashless.id }, { as: "insured" });
  await press("Clinic Visit");
  await press("Confirm Booking");
  await screen.findByText("Rs. 2,000 will be deducted from your OPD Balance.");
});

// The opener's record has to include a hospital, as the Clinics tab would otherwise be missing.
test("when the profile fails, the opener's record stays, and a free visit reads FREE", async () => {
  sandbox.faults.push({ match: "provider/profile", mode: "http-500" });
  await openRoute("DoctorDetail", { doc: { worker: 1002, bookable_hospitals: [{ hospital_id: 1, fee: "FREE" }] } });
  await openTab("Clinics");

  expect(await screen.findByText("FREE")).toBeOnTheScreen();
});

// The new worker id changes the key in DoctorDetail, so the profile is mounted again and its
// chosen tab is reset.
test("an open profile that is handed another doctor goes back to About", async () => {
  await openRoute("DoctorDetail", { doctor: { worker: DOCTORS.manyReviews.id } });
  await openTab("Reviews");
  await act(async () =>
    openDestination({ name: "DoctorDetail", params: { doctor: { worker: DOCTORS.oneClinic.id } } }),
  );

  expect(await screen.findByRole("tab", { name: "About" })).toBeSelected();
});

// The second page fails once. The first 10 reviews must stay, and the retry must ask for offset 10
// again before going on to 20, which brings 10 + 10 + 3 = 23.
test("a failed page of reviews ends the paging without skipping it, and says so", async () => {
  sandbox.faults.push({ match: "offset=10", mode: "http-500", times: 1 });
  await openRoute("DoctorDetail", { id: DOCTORS.manyReviews.id });
  await openTab("Reviews");
  await screen.findByText("20+ ratings");
  await waitFor(() => expect(reviewOffsets()).toHaveLength(2));
  await waitFor(() => expect(screen.queryByText("Loading more reviews...")).toBeNull());
  // Lets pending updates settle, so that a page wrongly requested after the failure has a chance
  // to show up.
  await act(async () => {});
  expect(screen.getAllByText(/ ago$/)).toHaveLength(10);

  fireEvent.press(screen.getByText("Try again"));
  await waitFor(() => expect(screen.getAllByText(/ ago$/)).toHaveLength(23));
  expect(reviewOffsets()).toEqual(["0", "10", "10", "20"]);

  // Leaving the tab unmounts the reviews, so coming back loads them afresh. A failed first page
  // must offer a retry and not claim that there are no reviews.
  sandbox.faults.push({ match: "free_text_reviews", mode: "http-500" });
  await openTab("About");
  await openTab("Reviews");
  await screen.findByText("Try again");
  expect(screen.queryByText("No reviews available yet.")).toBeNull();
});
