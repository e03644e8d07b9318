/*
 * Covers adding, listing and editing family members against a sandbox server, mostly through the
 * rendered screens and in two tests by calling addPatient directly. Faults are set up before the
 * request they should hit: a dropped request, a lost reply, a held reply or a refusal. `family` is
 * the sandbox's own array, so checks on it tell what was stored, apart from what the screen shows.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { navigate } from "@/navigation/NavigationService";
import { addPatient } from "@/services/people/addPatient";
import { seededAccount } from "@sandbox/accounts/seed";
import { holdReply } from "@test/holdReply";
import { press, pressOnSlowServer, pressRepeatedly } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox, sessionOf } from "@test/sandbox";

it("adds one member after a failure, however often it is pressed while the server is slow", async () => {
  const { family } = seededAccount(sandbox.world.accounts, "regular");
  // The length is kept as a number because `family` itself grows when a member is stored.
  const earlier = family.length;
  await openRoute("Users", undefined, { as: "regular" });
  await press("Add a new family member");
  const typed = { "Enter name": "Zara Khan", "XXX XXXX XXX": "3001234567", DD: "5", YYYY: "2015" };
  for (const [placeholder, text] of Object.entries(typed)) {
    fireEvent.changeText(await screen.findByPlaceholderText(placeholder), text);
  }
  // The texts are pressed in pairs: the first opens a choice and the second picks from it.
  for (const text of ["Relationship", "Spouse", "Month", "March"]) await press(text);

  // With `times: 1` only the first save is dropped, so the next press can succeed from the same
  // form.
  sandbox.faults.push({ match: "patient/save", mode: "drop", times: 1 });
  await press("Add");
  await screen.findByText("Something went wrong. Please try again later.");
  expect(family).toHaveLength(earlier);

  // While the reply is held, all the repeated presses fall within one pending save. Calling
  // `answer` lets it finish.
  const answer = holdReply("patient/save");
  await pressRepeatedly(screen.getByText("Add"), "patient/save");
  await answer();
  await screen.findByText("Zara Khan");
  // The slice leaves only what this test added. An expected array of one element also fixes the
  // length, so a second copy would fail here. Day 5, March and 2015 arrive as "2015-03-05".
  expect(family.slice(earlier)).toMatchObject([{ name: "Zara Khan", relationship: "Spouse", dob: "2015-03-05" }]);
});

it("adds a member once when the reply is lost", async () => {
  const { family } = seededAccount(sandbox.world.accounts, "regular");
  const earlier = family.length;
  // The name starts with a space, so finding the stored member must work for a name that was not
  // trimmed.
  const member = {
    name: " Zara Khan",
    gender: "Female",
    age: "2015-03-05",
    relationShip: "Daughter",
    patient_phone: "",
  };
  // The save is stored but its answer never comes back, which is why the family grows by one
  // below.
  loseReplyTo("patient/save");
  expect(await addPatient(member, sessionOf("regular"))).toMatchObject({ name: expect.stringContaining("Zara Khan") });
  expect(family).toHaveLength(earlier + 1);
  // The single fetch is the look-up by which addPatient finds the member that it got no reply
  // about.
  expect(sandbox.requestsTo("fetch_patients")).toHaveLength(1);

  // This save is dropped before it is stored. A member of the same name exists by now, but with
  // another phone number, so the look-up must not take that one for this one.
  const namesake = { ...member, patient_phone: "+923007654321" };
  sandbox.faults.push({ match: "patient/save", mode: "drop" });
  await expect(addPatient(namesake, sessionOf("regular"))).rejects.toBeDefined();
});

it("adds a member once, as last entered, when the look-up after a lost reply fails too and the patient tries again", async () => {
  const { family } = seededAccount(sandbox.world.accounts, "regular");
  const earlier = family.length;
  const member = { name: "Omar Khan", gender: "Male", age: "2015-03-05", relationShip: "Son", patient_phone: "" };
  loseReplyTo("patient/save");
  // With the look-up failing too, addPatient cannot tell that the member was stored, so it
  // rejects.
  sandbox.faults.push({ match: "fetch_patients", mode: "drop", times: 1 });
  await expect(addPatient(member, sessionOf("regular"))).rejects.toBeDefined();

  // A namesake with a phone number comes in between and must get a record of their own.
  const namesake = { ...member, patient_phone: "+923007654321" };
  await addPatient(namesake, sessionOf("regular"));
  // Same name and phone as the first try, but a new birth date. It must change the record already
  // stored, so two new records are expected rather than three.
  const corrected = { ...member, age: "2016-02-29" };
  expect(await addPatient(corrected, sessionOf("regular"))).toMatchObject({ name: "Omar Khan", dob: "2016-02-29" });
  expect(family.slice(earlier)).toMatchObject([{ dob: "2016-02-29" }, { dob: "2015-03-05" }]);
});

/**
 * Opens the seeded mother's form and types a new number without saving. The callers press Update
 * themselves, after setting up their fault. The typed "3015556677" shows in the list as
 * "+923015556677".
 */
async function editPhone() {
  await openRoute("Users", undefined, { as: "regular" });
  fireEvent.press(await screen.findByLabelText("Edit Nasreen Khan"));
  fireEvent.changeText(await screen.findByPlaceholderText("XXX XXXX XXX"), "3015556677");
}

it("shows an edit before the list has loaded again, so that the next one does not undo it", async () => {
  await editPhone();
  // The reply to the list's reload is held and not released in this test, so the new number can
  // only come from the edit that the form hands to the list.
  await pressOnSlowServer(screen.getByText("Update"), "update_patient", () => holdReply("fetch_patients"));
  await screen.findByText("+923015556677");
});

it("tells of an edit that went through though its reply was lost", async () => {
  await editPhone();
  loseReplyTo("update_patient");
  await press("Update");
  await screen.findByText("Profile updated successfully.");
  await screen.findByText("+923015556677");
});

it("shows an edit that could not be looked up either, so that the next one does not undo it", async () => {
  await editPhone();
  loseReplyTo("update_patient");
  // One dropped fetch makes the look-up after the lost reply fail. The reload that follows the
  // failure is not hit and brings the stored number.
  await pressOnSlowServer(screen.getByText("Update"), "update_patient", () =>
    sandbox.faults.push({ match: "fetch_patients", mode: "drop", times: 1 }),
  );
  await screen.findByText("Something went wrong. Please try again later.");
  // The form stays open after a failure, so the list is reached by going back.
  await act(async () => void phone.pressBack());
  await screen.findByText("+923015556677");
});

it("shows what was corrected on another phone once the user is back, so that their next edit does not undo it", async () => {
  const [mother] = seededAccount(sandbox.world.accounts, "regular").family;
  await openRoute("Users", undefined, { as: "regular" });
  await screen.findByText("+923000000101");
  // Changes the stored record directly, as an edit from another phone would, while this screen
  // still shows the old number.
  Object.assign(mother ?? {}, { dob: "1961-02-03", phone: "+923015556677" });
  // Ten minutes away are enough for the list to count as outdated and be loaded again on return.
  await phone.putAwayFor(10 * 60_000);
  await screen.findByText("+923015556677");
  fireEvent.press(screen.getByLabelText("Edit Nasreen Khan"));
  // Nothing is typed, so the form sends back just what the list gave it. An old row would
  // overwrite the corrected birth date and phone number.
  await press("Update");
  await screen.findByText("Profile updated successfully.");
  expect(mother).toMatchObject({ dob: "1961-02-03", phone: "+923015556677" });
});

it("keeps the form and shows the message when the server refuses an edit", async () => {
  const refresh = jest.fn();
  // These values need tidying on the way through the form: a trailing space in the name, a
  // relationship in lower case and no gender. The request below must carry "Nasreen Khan",
  // "Mother" and "Male".
  const patient = {
    patient_id: 101,
    name: "Nasreen Khan ",
    relationship: "mother",
    dob: "1962-02-03",
    patient_phone: "+971501234567",
  };
  const { name, relationship, dob, patient_phone } = patient;
  const [mother] = seededAccount(sandbox.world.accounts, "regular").family;
  // Gives the stored record the same values as the patient in the route. It keeps the number under
  // `phone` rather than `patient_phone`.
  Object.assign(mother ?? {}, { name, relationship, gender: "", dob, phone: patient_phone });
  sandbox.faults.push({ match: "update_patient", mode: "refuse" });
  await openRoute("AddProfile", { patient, refresh }, { as: "regular" });

  // The number's own calling code must show, not that of the account.
  expect(await screen.findByText("+971")).toBeOnTheScreen();
  fireEvent.press(screen.getByText("Update"));
  await screen.findByText("The server refused this request.");

  expect(currentRoute()?.name).toBe("AddProfile");
  expect(refresh).not.toHaveBeenCalled();
  expect(Object.fromEntries(sandbox.requestsTo("update_patient")[0]?.fields ?? [])).toMatchObject({
    name: "Nasreen Khan",
    relationship: "Mother",
    gender: "Male",
    dob: "1962-02-03",
    patient_phone: "+971501234567",
  });
});

it("offers another try when the list cannot be loaded", async () => {
  sandbox.faults.push({ match: "fetch_patients", mode: "http-500" });
  await openRoute("Users", undefined, { as: "regular" });
  expect(await screen.findByText("Try again")).toBeOnTheScreen();
});

it("leaves the list once the connection alert is closed", async () => {
  // Starting at home gives the list a screen to go back to.
  await startApp({ as: "regular" });
  await screen.findByText("Hi, Ayesha");
  // Home must have finished loading before the connection is cut, or one of its own requests could
  // fail instead of the list's.
  await waitFor(() => expect(screen.queryAllByRole("progressbar").length).toBe(0));
  phone.setConnected(false);
  act(() => navigate("Users"));
  await screen.findByText("Create a new profile");
  // The list stays until the alert is closed, so the test waits for the alert before dismissing
  // it.
  await waitFor(() => expect(phone.alerts).not.toEqual([]));

  phone.setConnected(true);
  await phone.dismissAlert();
  await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
});
