/*
 * Drives the hospital screens through the test sandbox and checks the requests they send as well
 * as what they show. The helpers count doctor cards by their "Wait Time" text, press the paging
 * button and read query values from the recorded requests. The paging tests start from a fully
 * revealed first page, because only then does the next press ask for more. The last test calls the
 * heading function directly, without opening a screen.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import { store } from "@/state/store";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { eventsSentTo } from "@test/analytics";
import { holdReply } from "@test/holdReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

import { sectionHeadings } from "./sectionHeadings";

const { id, name, locality } = HOSPITALS.large;

const cardCount = () => screen.queryAllByText("Wait Time").length;
const showMore = () => fireEvent.press(screen.getByText("View more doctors"));
/**
 * Gives one entry per request, in the order sent, and null where the key is absent. The length of
 * the list therefore checks the number of requests too.
 */
const asked = (key: string) =>
  sandbox.requestsTo("hv/hospital").map(({ url }) => new URLSearchParams(url.split("?")[1]).get(key));

async function revealFirstPage() {
  await openRoute("HospitalDetail", { id });
  await screen.findByText(`Doctors in ${name}`);
  // Each press reveals three more cards that are already loaded. The third press goes from 9 to
  // 10, not 12, because the first page holds ten.
  [3, 6, 9].forEach((count) => {
    expect(cardCount()).toBe(count);
    showMore();
  });
  expect(cardCount()).toBe(10);
}

it("asks for a further page only once all is shown, once at a time, and again after a failure", async () => {
  await revealFirstPage();
  // The fault is used up after one request, so the retry for the same offset gets through.
  sandbox.faults.push({ match: "offset=10", mode: "refuse", times: 1 });

  showMore();
  // A press while the page is on its way must not send a second request. It would show up as a
  // further "10" among the offsets below.
  fireEvent.press(screen.getByText("Loading"));
  const retry = await screen.findByText("Try again");
  expect(cardCount()).toBe(10);

  fireEvent.press(retry);
  await waitFor(() => expect(cardCount()).toBeGreaterThan(10));
  // The first page, the refused page and its retry: a failure does not move the offset on.
  expect(asked("offset")).toEqual(["0", "10", "10"]);
  expect(eventsSentTo("webengage", "Viewed hospital profile")).toEqual([
    { "Hospital ID": id, "Hospital name": name, Locality: expect.stringContaining(locality), City: "Lahore" },
  ]);
});

it("keeps a late page out of the speciality chosen meanwhile", async () => {
  await revealFirstPage();
  const pageArrives = holdReply("offset=10");

  showMore();
  fireEvent.press(screen.getByRole("button", { name: "Gynecologist" }));
  await waitFor(() => expect(cardCount()).toBeGreaterThan(0));
  await pageArrives();

  expect(screen.getByText(`Gynecologists in ${name}`)).toBeTruthy();
  // The pattern takes the bare speciality or one followed by a comma, so the heading with its
  // plural is not counted. Late cards of other doctors would raise the card count without adding
  // as many matches.
  expect(screen.getAllByText(/^Gynecologist(,|$)/)).toHaveLength(cardCount() + 1);
});

it("books a doctor at this hospital, though another of the doctor's clinics is listed first", async () => {
  await openRoute("HospitalDetail", { id: HOSPITALS.joharTown.id });
  // The query rejects when it finds nothing, so the fallback only satisfies the type of an indexed
  // element.
  fireEvent.press((await screen.findAllByText("Book Appointment"))[0] ?? screen.root);

  expect(store.getState().booking.bookingInfo).toMatchObject({
    doctor: { worker: String(DOCTORS.threeClinics.id) },
    hospital: { hospital_id: String(HOSPITALS.joharTown.id) },
  });
});

it("has nothing to load for a link without an id", async () => {
  await openRoute("HospitalDetailTwo", { speciality: "dentist" });

  await screen.findByText("No results found");
  expect(asked("hospital_id")).toEqual([]);
});

it("keeps a link's id to its own query key", async () => {
  // Without encoding, the ampersand would end the value, and the query would read as hospital 5
  // with an offset of 9.
  await openRoute("HospitalDetail", { id: "5&offset=9" });

  await waitFor(() => expect(asked("hospital_id")).toEqual(["5&offset=9"]));
});

it("goes back once the connection alert is closed", async () => {
  await revealFirstPage();
  phone.setConnected(false);

  showMore();
  await waitFor(() => expect(phone.alerts).toHaveLength(1));
  await phone.pressAlertButton("Ok");

  await waitFor(() => expect(currentRoute()?.name).not.toBe("HospitalDetail"));
});

it("gives tabs only to what the hospital has", () => {
  // Empty texts, an offer with an empty title and null timings all count as absent, which leaves
  // the two tabs that do not depend on the record.
  const bare = { name, offer: { title: "" }, services: "", address: "", timings: null };

  expect(sectionHeadings(bare).map(({ value }) => value)).toEqual(["Specializations", "Doctors"]);
  expect(sectionHeadings({ ...bare, address: "Mall Road" }).at(-1)?.value).toBe("Location & Timings");
});
