/*
 * Drives the search screens through their routes and the store against a sandboxed server, and
 * checks the requests made, the state stored and the route reached. Special replies are queued
 * with `holdReply` or `replyOnce` before the typing that triggers them. Held replies let a test
 * decide the order in which answers arrive.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { getRecentSearches } from "@/services/doctors/recentSearches";
import { updateLocation } from "@/state/slices/appConfig";
import { store } from "@/state/store";
import { cityIdOf } from "@/widgets/cities/servedCities";
import { holdReply } from "@test/holdReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";

const MAIN_FIELD = /^Find Doctors/;
const PLACE_FIELD = "Search locality or City";

const searches = () => sandbox.requestsTo("multi_search");

async function type(field: string | RegExp, ...texts: string[]) {
  // Waits until the search settings are in the store, so that a search set off by the typing finds
  // them there.
  await waitFor(() => expect(store.getState().appConfigReducer.typesense_configs).not.toBeNull());
  const input = await screen.findByPlaceholderText(field);
  for (const text of texts) fireEvent.changeText(input, text);
}

test("a search waits for a pause in typing, and an outdated reply changes nothing", async () => {
  // Replies are held in the order of the requests, so the first belongs to "zzzz" and the second
  // to "card".
  const [deliverOutdated, deliverCurrent] = [holdReply("multi_search"), holdReply("multi_search")];
  await openRoute("SearchScreen");
  await type(MAIN_FIELD, "zz", "zzz", "zzzz");
  // Three changes without a pause between them lead to one request, for the last text.
  await waitFor(() => expect(searches()).toHaveLength(1));

  await type(MAIN_FIELD, "card");
  await waitFor(() => expect(searches()).toHaveLength(2));
  await deliverOutdated();
  // An accepted reply for "zzzz" would show itself by the message that nothing was found.
  expect(screen.queryByText(/^No results found/)).toBeNull();

  await deliverCurrent();
  await screen.findByText("Cardiomyopathy");
  // Each request carries five searches with the same `q`, and neither "zz" nor "zzz" was ever
  // sent.
  expect(searches()).toMatchObject(["zzzz", "card"].map((q) => ({ json: { searches: Array(5).fill({ q }) } })));
});

test("a search that is refused gets fresh settings, and is made once more", async () => {
  await openRoute("SearchScreen");
  await waitFor(() => expect(store.getState().appConfigReducer.typesense_configs).not.toBeNull());
  // Counted after the settings have first arrived, so that one more request at the end can be put
  // down to the refusal.
  const asked = sandbox.requestsTo("fetch-home-screen").length;
  // The refusal sits as an error code inside `results`. It is given once, so the repeated search
  // gets the usual answer and finds Cardiomyopathy.
  replyOnce("multi_search", { results: [{ code: 401, error: "Forbidden" }] });

  await type(MAIN_FIELD, "card");
  await screen.findByText("Cardiomyopathy");
  expect(sandbox.requestsTo("fetch-home-screen")).toHaveLength(asked + 1);
});

test("a search link narrows the shortcuts and travels to the listing, once for a double tap", async () => {
  const state = { linkReducer: { searchLink: "heliva://search/heliva_care" } };
  const { doctors } = sandbox.world.directory;
  // Cuts the directory down to doctors of specialty 206, the id that the pressed shortcut later
  // carries to the listing.
  sandbox.world.directory.doctors = doctors.filter(({ specialtyId }) => specialtyId === "206");
  for (const practice of sandbox.world.directory.doctors.flatMap(({ practices }) => practices))
    practice.walkInFee = 9000;
  await openRoute("SearchScreen", { showVideoConsultationDoctors: true }, { state });

  const shortcut = await screen.findByText("Cosmetologist");
  expect(screen.queryByText("Skin Specialist")).toBeNull();
  expect(store.getState()).toMatchObject({ linkReducer: { searchLink: null }, booking: { booking_type: "VC" } });

  // Both presses are fired inside one outer `act`, so the second comes before the effects of the
  // first are flushed.
  await act(async () => [1, 2].forEach(() => fireEvent.press(shortcut)));
  expect(currentRoute()).toMatchObject({
    name: "DoctorListing",
    params: { item: { id: "206" }, videoConsultationFilter: true, otherFilter: "heliva_care" },
  });
  expect(await getRecentSearches()).toHaveLength(1);
});

test("the picker keeps the reply for the text in the field, and stores a locality with its city", async () => {
  // Belongs to the request for "mul" and is delivered after Clifton is on screen, so Multan would
  // appear if a late answer were accepted.
  const deliverOutdated = holdReply("multi_search");
  await openRoute("SetLocation");
  await type(PLACE_FIELD, "mul");
  await waitFor(() => expect(searches()).toHaveLength(1));
  await type(PLACE_FIELD, "clif");
  await screen.findByText("Clifton");
  await deliverOutdated();
  expect(screen.queryByText("Multan")).toBeNull();

  fireEvent.press(await screen.findByText("Clifton"));

  // `placeOf` names a locality after its city, so `name` is Karachi, while the text on the row,
  // Clifton, stays in `locality_name`.
  expect(store.getState().appConfigReducer.location.selected_location).toMatchObject({
    type: "locality",
    name: "Karachi",
    locality_name: "Clifton",
    city_name: "Karachi",
  });
});

test("a search widened from a locality leaves the city under its own id, which labs and pharmacies ask by", async () => {
  const locality = { type: "locality", id: "101", name: "Lahore", locality_name: "Johar Town", city_name: "Lahore" };
  await openRoute("SearchScreen");
  act(() => void store.dispatch(updateLocation(locality)));
  await type(MAIN_FIELD, "zzz");

  fireEvent.press(await screen.findByText("Expand your search to Lahore"));

  await screen.findByText("No results found in Lahore");
  // The locality's id is "101" and Lahore's own is 1, so the number tells which of the two the
  // widened location stands for.
  expect(await cityIdOf(store.getState().appConfigReducer.location.selected_location)).toBe(1);
});

test("a hospital's speciality is handed back with its place in the whole list", async () => {
  // The second argument of `map` is the index, so the ids are 0, 1 and 2.
  const hospSpec = ["Dentist", "Urologist", "Neurologist"].map((name, speciality_id) => ({ name, speciality_id }));
  const handleSpecClick = jest.fn();
  // The navigator warns of every function among a route's params.
  const warning = jest.spyOn(console, "warn").mockImplementation(() => {});
  await openRoute("SearchHospitalSpeciality", { hospSpec, filteredSpecialization: hospSpec, handleSpecClick });
  // "URO" also occurs inside "Neurologist", so finding that name shows that the filter ignores
  // case and matches within a word.
  await type("Type Specialization", "URO");
  expect(screen.queryByText("Dentist")).toBeNull();

  await act(async () => fireEvent.press(screen.getByText("Neurologist")));

  // Neurologist is second among the filtered rows, index 1, but third in `hospSpec`, hence the
  // expected 2.
  expect(handleSpecClick.mock.calls).toEqual([[hospSpec[2], 2]]);
  expect(currentRoute()?.name).toBe("HomeScreen");
  warning.mockRestore();
});
