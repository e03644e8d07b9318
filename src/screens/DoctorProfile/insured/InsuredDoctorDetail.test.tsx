/*
 * Runs the insured doctor profile through the real route against a sandbox server, covering failed
 * loads, booking and calling, analytics, paging of reviews and moving between profiles. Most tests
 * open a seeded doctor; faults are queued before the step that makes the request. Results are read
 * from the screen, the current route, and the records kept by the phone, sandbox and analytics
 * helpers.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import * as doctorsApi from "@/api/doctors";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { eventsSentTo, reportedPresses } from "@test/analytics";
import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

const open = (id: number) => openRoute("DoctorDetail", { id }, { as: "insured" });

// Undoes the spy on getDoctorDetail, which would otherwise answer for the tests that follow.
afterEach(() => jest.restoreAllMocks());

test("an unknown doctor is reported, and the screen closes", async () => {
  await open(999_999);
  await screen.findByText("Profile does not exist");
  await waitFor(() => expect(currentRoute()?.name).not.toBe("DoctorDetail"));
});

test("a failed load ends the loader and says why", async () => {
  // Queued before the screen opens, because opening it starts the request.
  sandbox.faults.push({ match: "provider/profile", mode: "http-500" });
  await open(DOCTORS.covered.id);
  await screen.findByText("The server ran into a problem.");
  expect(screen.queryByText("Please wait...")).toBeNull();
});

// The reply has neither clinics nor numbers_to_dial, so the footer has no clinic to book and its
// call goes to the fallback. The buttons carry only an id, yet are found by their default labels.
test("a bare reply with no location and no number books nothing, and rings the helpline", async () => {
  const doc = { worker: 1, doc_name: "Dr. Bare", book: 1, sticky_buttons: [{ id: "BOOK" }, { id: "CALL_NOW" }] };
  jest.spyOn(doctorsApi, "getDoctorDetail").mockResolvedValue({ doc });
  await open(1);

  fireEvent.press(await screen.findByText("Book Appointment"));
  await screen.findByText("No online booking");
  expect(currentRoute()?.name).toBe("DoctorDetail");

  // The single opened entry shows that the call left the app even though the doctor has no number.
  fireEvent.press(screen.getByText("Call Now"));
  await waitFor(() => expect(phone.opened).toHaveLength(1));
});

test("a view and a call are reported", async () => {
  const { id, name, specialtyId, experienceYears } = DOCTORS.covered;
  await open(id);
  await press("Call Now");
  await press("Call Anyway");

  // The whole list is compared, so a second view event would fail the test. The id is expected as
  // text here but as a number in the WebEngage event.
  expect(eventsSentTo("ga4", "ViewedDoctorProfile")).toEqual([{ Doctor_ID: String(id), Speciality_ID: specialtyId }]);
  expect(eventsSentTo("webengage", "Viewed doctor profile")).toEqual([
    {
      "Doctor name": `Dr. ${name}`,
      "Doctor ID": id,
      Specialty: "Dermatologist",
      "Specialty ID": Number(specialtyId),
      "Specialty URL": expect.stringMatching(/\/pakistan\/lahore\/dermatologist$/),
      "Singular specialty list": "a Dermatologist",
      Experience: experienceYears,
      Rating: expect.any(Number),
      City: "Lahore",
      Fee: expect.stringMatching(/1,?800/),
      "Is bookable": true,
      type: "Detail",
    },
  ]);
  expect(eventsSentTo("webengage", "Tapped to call")).toHaveLength(1);
  // Both presses report the same click, named after Call Now, while the call event itself is sent
  // once.
  const click = { entity_name: "Call Now", screen_name: "DoctorDetail", source_of_action: "doctor-profile" };
  expect(reportedPresses()).toMatchObject([click, click]);
});

test("a failed page of reviews can be asked for again, and a double press asks once", async () => {
  // One empty reply only: the first Load More fails and the second gets real reviews.
  sandbox.faults.push({ match: "free_text_reviews", mode: "empty", times: 1 });
  await open(DOCTORS.manyReviews.id);
  fireEvent.press(await screen.findByText("Load More"));
  expect(screen.getByText("Loading")).toBeOnTheScreen();

  fireEvent.press(await screen.findByText("Load More"));
  fireEvent.press(screen.getByText("Loading"));
  await waitFor(() => expect(screen.getAllByText(/^Verified Patient •/)).toHaveLength(7));
  // One request is the failed page and the other the retry. The press on Loading adds none.
  expect(sandbox.requestsTo("free_text_reviews")).toHaveLength(2);
});

test("a similar doctor's button opens that profile, and the one beneath still shares its own link", async () => {
  await open(DOCTORS.covered.id);
  await screen.findByText("Similar Doctors");
  // The page's last five are the similar doctors'; the footer's follows them.
  fireEvent.press(screen.getAllByRole("button", { name: "Book Appointment" }).at(-6) ?? screen.root);
  // The button passes the id as text, although the test opened the first profile with a number.
  expect(currentRoute()?.params).toEqual({ id: String(DOCTORS.threeClinics.id) });
  await screen.findByText(`Reviews of Dr. ${DOCTORS.threeClinics.name}`);

  phone.pressBack();
  fireEvent.press(await screen.findByRole("button", { name: "Share" }));
  // The link must end in the first doctor's id, which shows that the profile opened on top did not
  // replace it. The wait also covers the short delay before sharing.
  await waitFor(() => expect(phone.shared[0]?.message).toMatch(/discount\. https:.*\/dr\/1004$/));
});
