/*
 * Drives the medical records screens against a sandbox server and checks what the user sees, what
 * the sandbox has stored and which requests it got. A rendered test sets up the phone, opens a
 * route as a seeded account and presses texts as a user would. Faults, lost replies and held
 * replies have to be in place before the press or navigation that sends their request, so their
 * position among the steps matters. The last tests need no screen and call the plain helpers for
 * cards, form details and links directly.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import type { MedicalRecordEntry } from "@/model/medicalRecordEntry";
import { navigationRef, openDestination } from "@/navigation/NavigationService";
import type { TabName } from "@/navigation/routeParams";
import { resolveLink } from "@/Router/links/resolveLink";
import { PROD_URL } from "@/services/constants";
import { PHOTOS_PERMISSION_ERROR_MESSAGE } from "@/services/texts/messages";
import { clearAccountData } from "@/state/clearAccountData";
import { updateSyncingLoader } from "@/state/slices/medicalRecord";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { Picture } from "@foundation/pictures/Picture";
import { deviceInfo } from "@platform/deviceInfo";
import * as pickers from "@platform/pickers";
import type { PickedFile } from "@platform/pickers/types";
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { seedMedicalRecords } from "@sandbox/records/seed";
import { holdReply } from "@test/holdReply";
import { fieldsSentTo, pressOnSlowServer } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox, sessionOf } from "@test/sandbox";

import { newDetails, withDoctor } from "./form/recordDetails";
import { keyOfEntry, withoutRecords, withPages } from "./listing/entries";

/**
 * The default size is far below the limit for a page, so a test passes a size only when it wants
 * the file turned down. The consultation form labels a file by this `name`, such as "back.jpg",
 * while the plain form labels it by its position, such as "Page 2".
 */
const scan = (name: string, size = 1000) => ({
  uri: `file:///${name}.jpg`,
  name: `${name}.jpg`,
  type: "image/jpeg",
  size,
});

/**
 * Presses nothing when the list is empty, so the lists handed in come from `getAll` or `findAll`
 * queries, which fail by themselves when there is no match.
 */
function pressFirst([element]: Parameters<typeof fireEvent.press>[0][]) {
  if (element) fireEvent.press(element);
}
/**
 * Waits up to four seconds for the text, then presses its first match, as several cards can carry
 * the same words. A string has to match the whole text, so "Report" does not hit "Lab report".
 */
const press = async (text: string) => pressFirst(await screen.findAllByText(text, {}, { timeout: 4000 }));
/**
 * The async `act` lets the updates that follow the navigation settle before the next step looks at
 * the screen.
 */
const goBack = () => act(async () => navigationRef.goBack());
/**
 * Cuts off as many records as the seed holds, which leaves the added ones. This counts on new
 * records being stored behind the seeded ones, and on the test not having deleted a seeded one.
 */
const newRecords = () => sandbox.world.medicalRecords.slice(seedMedicalRecords().length);

// Of three pictures, the one of 9,000,000 bytes is over the limit and gets no page, so "front" is
// page 1 and "back" is page 2. The single refusal then hits one of these two uploads.
test("a page that the server refuses is offered again, and joins its record in its place", async () => {
  phone.picked = [scan("front"), scan("huge", 9_000_000), scan("back")];
  sandbox.faults.push({ match: "add_attachment", mode: "refuse", times: 1 });
  phone.permissions.storage = "granted";
  await openRoute("AddMedicalRecord", { uploadFrom: "gallery" }, { as: "regular" });
  await screen.findByLabelText("Page 2", {}, { timeout: 4000 });
  expect(screen.getByText("Max size should be of less then 8 MBs")).toBeOnTheScreen();

  await press("Upload record");
  await waitFor(() =>
    expect(phone.alerts.at(-1)?.message).toBe("1 page of your medical record could not be uploaded."),
  );
  // The upload no longer counts as running while the alert waits for an answer. The listing shows
  // a record as being uploaded only while this flag is set.
  expect(store.getState().medicalRecord.syncingLoader).toBe(false);
  await phone.pressAlertButton("Try again");
  // Pages are stored as they arrive: "back" with order 1 got through at first, and "front" came
  // with the retry but kept order 0. One entry in the outer list means that the retry made no
  // second record.
  await waitFor(() => expect(newRecords()).toMatchObject([{ pages: [{ order: 1 }, { order: 0 }] }]));
});

/**
 * Leaves the consultation's form ready to send, with two pictures and a type chosen. The pictures
 * are picked as the route opens, so `phone.picked` has to be set before, and the wait for
 * "back.jpg" makes sure that both are in.
 */
async function fillConsultationRecord() {
  phone.picked = [scan("front"), scan("back")];
  const consultationInfo = { id: 7006, patient_id: 100, provider_id: 1001 };
  await openRoute("UploadRecord", { category: "gallery", consultationInfo, returnTo: "below" }, { as: "regular" });
  await screen.findByLabelText("back.jpg");
  await press("Select");
  await press("Report");
}

test("a second try of a consultation's upload keeps the record and sends only what it lacks", async () => {
  await fillConsultationRecord();
  // Only one page fails, so the first try leaves a record on the server that lacks a page. The
  // second press has to go on with that record.
  sandbox.faults.push({ match: "add_attachment", mode: "http-500", times: 1 });
  await press("Upload Medical Record");
  await waitFor(() => expect(phone.alerts.at(-1)?.title).toBe("Error"));

  await press("Upload Medical Record");
  await waitFor(() => expect(currentRoute()?.name).not.toBe("UploadRecord"));
  // `toMatchObject` compares the lengths of arrays, so this demands one record with exactly two
  // pages, though `{}` accepts any page. A second record or a page sent twice would fail here.
  expect(newRecords()).toMatchObject([{ appointmentId: 7006, sharedWith: [1001], pages: [{}, {}] }]);
});

test("a consultation's record that is sent after the session has ended leads to the log-in", async () => {
  await fillConsultationRecord();
  // The session ends only after the form is filled, so the upload is the first step to meet it and
  // not the opening of the screen.
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await press("Upload Medical Record");
  await screen.findByLabelText("Phone Number");
});

test("a page of a consultation's record whose reply was lost is stored once", async () => {
  await fillConsultationRecord();
  loseReplyTo("add_attachment");
  // The listing request is dropped once as well, so the first try ends in the error awaited below.
  // The second try still has to end with two pages and not three, although one was stored without
  // the app hearing of it.
  sandbox.faults.push({ match: "fetch_medical_records", mode: "drop", times: 1 });
  await press("Upload Medical Record");
  await waitFor(() => expect(phone.alerts.at(-1)?.title).toBe("Error"));

  await press("Upload Medical Record");
  await waitFor(() => expect(currentRoute()?.name).not.toBe("UploadRecord"));
  expect(newRecords()).toMatchObject([{ pages: [{}, {}] }]);
});

/** The gallery has closed, and its pictures are still being made smaller. */
function readSlowly() {
  // The promise runs its callback at once, so `finish` is set before the returned function can be
  // called. Only the next `pickPictures` call gets this promise, which is why `readSlowly` has to
  // be called just before the press that picks.
  let finish: (files: PickedFile[]) => void;
  jest.spyOn(pickers, "pickPictures").mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  return () => act(async () => finish([scan("late")]));
}

test("a record is not sent while another of its pages is still being read", async () => {
  phone.picked = [scan("front")];
  phone.permissions.storage = "granted";
  await openRoute("AddMedicalRecord", { uploadFrom: "gallery" }, { as: "regular" });
  await screen.findByLabelText("Page 1", {}, { timeout: 4000 });
  // Page 1 must be there already. Otherwise its own picking would take the one slow answer, and
  // "Add more pages" would get the usual quick one.
  const finishReading = readSlowly();
  await press("Add more pages");
  await screen.findByText("Please wait");
  await finishReading();
  await screen.findByLabelText("Page 2");
  // The notice has to go once the late picture has become page 2, or the record could never be
  // sent.
  expect(screen.queryByText("Please wait")).toBeNull();
});

test("a consultation's record is not sent while another of its pages is still being read", async () => {
  await fillConsultationRecord();
  const finishReading = readSlowly();
  fireEvent.press(screen.getByLabelText("Add files"));
  await press("Upload from Gallery");
  const send = await screen.findByRole("button", { name: "Upload Medical Record" });
  // This form shows the wait on the button itself and not with a notice. The same element is
  // checked again after the picture has arrived, so the button has to stay mounted while it is
  // disabled.
  await waitFor(() => expect(send).toBeDisabled());
  await finishReading();
  await screen.findByLabelText("late.jpg");
  expect(send).toBeEnabled();
});

test("back waits for a new record's reply, so that its refusal is not missed", async () => {
  phone.picked = [scan("front")];
  await openRoute("AddMedicalRecord", { uploadFrom: "gallery" }, { as: "regular" });
  await screen.findByLabelText("Page 1", {}, { timeout: 4000 });
  sandbox.faults.push({ match: "add_medical_record", mode: "refuse" });
  // `goBack` runs while the server still holds back its answer. If the screen closed then, the
  // refusal would have no form to appear on, so the route must still be `AddMedicalRecord`
  // afterwards.
  await pressOnSlowServer(screen.getByText("Upload record"), "add_medical_record", goBack);
  await screen.findByText("The server refused this request.");
  expect(currentRoute()?.name).toBe("AddMedicalRecord");
});

test("a consultation's upload that fails after its screen was left is offered again, and then shows on the booking", async () => {
  phone.picked = [scan("front")];
  sandbox.faults.push({ match: "add_attachment", mode: "refuse", times: 1 });
  // The upload starts from the booking, so that leaving the upload screen leads back to the screen
  // that should show the record in the end.
  await openRoute("AppointmentDetailRedesigned", { appointmentId: String(APPOINTMENTS.paidVisit) }, { as: "regular" });
  await press("Upload Medical Record");
  await press("Upload from Gallery");
  await screen.findByLabelText("front.jpg");
  await press("Select");
  await press("Report");
  // The wait inside the callback makes sure that the upload screen is gone before the refusal
  // arrives. The alert, and the retry behind it, therefore cannot depend on that screen.
  await pressOnSlowServer(screen.getByText("Upload Medical Record"), "add_attachment", async () => {
    await goBack();
    await waitFor(() => expect(screen.queryByLabelText("front.jpg")).toBeNull());
  });
  await waitFor(() => expect(phone.alerts.at(-1)?.title).toBe("Error"));

  await phone.pressAlertButton("Try again");
  // The booking shows the new record without being opened again, and the checks below make sure
  // that the retry neither stored a second page nor changed the screen.
  await screen.findByLabelText(/record 1/i);
  expect(newRecords()).toMatchObject([{ pages: [{}] }]);
  expect(currentRoute()?.name).toBe("AppointmentDetailRedesigned");
});

test("before Android 13 a PDF needs the storage permission", async () => {
  // The version is replaced before the route opens, because the permission is asked for while it
  // opens. `deviceInfo` is shared by the tests here, so the old value is put back at the end.
  const osVersion = jest.replaceProperty(deviceInfo, "osVersion", "9");
  phone.permissions.storage = "blocked";
  await openRoute("AddMedicalRecord", { uploadFrom: "document" }, { as: "regular" });
  await screen.findByText(PHOTOS_PERMISSION_ERROR_MESSAGE);
  osVersion.restore();
});

// The card is closed and opened first, because the shimmer has to come back for pictures that are
// mounted anew.
test("a card that is opened again shimmers until a picture has loaded, and a cancelled delete leaves it closed", async () => {
  await openRoute("MedicalRecordListing", { filter: "USER" }, { as: "regular" });
  await press("Close");
  await press("Open");
  expect(screen.getAllByRole("progressbar")).toHaveLength(1);
  const [thumbnail] = screen.getAllByLabelText("Lab report, page 1");
  // No real image loads in a test, so the end of loading is reported by hand through the picture's
  // own prop.
  await act(async () => thumbnail?.findByType(Picture).props.onLoadEnd());
  expect(screen.queryByRole("progressbar")).toBeNull();

  pressFirst(screen.getAllByLabelText("Lab report options"));
  await press("Delete Record");
  await press("CANCEL");
  // A closed card offers "Open". The card was open before its options were pressed, so asking for
  // the delete has closed it and the cancel did not open it again.
  expect(screen.getAllByText("Open")).toHaveLength(1);
  // The one request is the first load: neither closing a card nor cancelling its delete asks the
  // server again.
  expect(sandbox.requestsTo("fetch_medical_records")).toHaveLength(1);
});

test("a deleted card stays away from a late reply, and takes no other card with it", async () => {
  await openRoute("MedicalRecordListing", undefined, { as: "regular" });
  // A card shows either word depending on whether it is open, so counting both counts the cards.
  const cards = () => screen.queryAllByText(/^(Close|Open)$/);
  const prescriptions = () => screen.queryAllByText(/^Prescription \(/);
  await waitFor(() => expect(cards()).toHaveLength(10));
  expect(prescriptions()).toHaveLength(2);

  // Covering the listing and coming back makes it load again. That reply is held, so the delete
  // happens while an answer is under way that may still list the deleted record.
  await act(async () => openDestination({ name: "PdfViewer", params: { receiptId: "41" } }));
  const answer = holdReply("fetch_medical_records");
  await goBack();
  pressFirst(screen.getAllByLabelText("Prescription options"));
  await press("Delete Record");
  await press("DELETE");
  await screen.findByText("Medical Record has been deleted");
  // The late reply arrives only now. `useRecordsListing` takes the deleted ids out of it, so one
  // of the two prescriptions stays gone.
  await answer();
  expect(prescriptions()).toHaveLength(1);

  // The event climbs from this text to the list around it, which loads page 2. The delete has
  // moved one card from the start of that page to the end of page 1, so page 1 is asked for once
  // more beside it. Without that, the count below would be one short.
  fireEvent(screen.getByText("Shared with 1 doctor"), "endReached");
  await waitFor(() => expect(cards()).toHaveLength(12));
});

// The booking's offer is used up by a record that was really started, and not by a try that
// failed.
test("only the record that a booking asked for is tied to its appointment, once it could be started", async () => {
  const medicalRecordObject = {
    patientId: "101",
    patientName: "Nasreen Khan",
    doctorId: "1002",
    doctorName: "Dr. Taimur Lodhi",
  };
  await openRoute("MedicalRecordListing", { medicalRecordObject, appointmentId: 7007 }, { as: "regular" });
  await screen.findByText("Upload files");
  // Offline, the first press ends in an alert. The second press must still carry the appointment
  // and the patient of the booking.
  phone.setConnected(false);
  await press("Upload files");
  await waitFor(() => expect(phone.alerts.at(-1)?.title).toBe("Connection error"));
  phone.setConnected(true);
  await phone.pressAlertButton("Ok");

  await press("Upload files");
  await screen.findByText("Share record with doctor");
  expect(currentRoute()?.params).toMatchObject({ appointmentId: 7007, prefilledDetails: medicalRecordObject });

  await goBack();
  // This record is added by hand after the booking's one was started, so it begins with the
  // account's own holder and without an appointment.
  await press("Add medical record");
  await press("Upload files");
  await screen.findByText("Ayesha Khan (You)");
  expect(currentRoute()?.params).not.toHaveProperty("appointmentId");
});

// Both ways of turning the offer down have to forget the booking: closing the sheet, and going to
// another tab before the listing has loaded.
test.each(["closed", "left"])("a record that is added after a booking's offer was %s starts plain", async (end) => {
  const openTab = (tab: TabName) => act(async () => openDestination({ name: "BottomTabs", params: { screen: tab } }));
  const medicalRecordObject = { patientId: "101", patientName: "Nasreen Khan", doctorId: "1002" };
  // The reply is held before the route opens, so that in the "left" case the tab is already hidden
  // when the records arrive.
  const answer = holdReply("fetch_medical_records");
  await openRoute("MedicalRecordListing", { medicalRecordObject, appointmentId: 7007 }, { as: "regular" });
  if (end === "left") await openTab("Home");
  await answer();
  if (end === "left") await openTab("MedicalRecords");
  else fireEvent(await screen.findByText("Upload files"), "requestClose");

  await press("Add medical record");
  await press("Upload files");
  await screen.findByText("Ayesha Khan (You)");
  expect(currentRoute()?.params).not.toHaveProperty("appointmentId");
});

// The booking is for Nasreen Khan. Choosing her keeps appointment 7007, which is sent as text,
// while choosing Hamza Khan unties the record and sends the field empty.
test.each([
  ["Hamza Khan (Son)", ""],
  ["Nasreen Khan (Mother)", "7007"],
])("a booking's record for %s is sent with the appointment '%s'", async (patient, appointment_id) => {
  phone.picked = [scan("front")];
  phone.permissions.storage = "granted";
  const booking = { appointmentId: 7007, prefilledDetails: { patientId: "101", patientName: "Nasreen Khan" } };
  await openRoute("AddMedicalRecord", { uploadFrom: "gallery", ...booking }, { as: "regular" });
  await screen.findByLabelText("Page 1", {}, { timeout: 4000 });
  await press("Record for");
  await press(patient);
  await press("Upload record");
  await waitFor(() => expect(fieldsSentTo("add_medical_record")).toMatchObject([{ appointment_id }]));
});

test("neither a search nor what a booking handed over reaches the next user", async () => {
  const params = { patientId: "102", patientName: "Hamza Khan", medicalRecordObject: { patientName: "Hamza Khan" } };
  await openRoute("MedicalRecordListing", params, { as: "regular" });
  await screen.findByText("Add a record");
  expect(screen.getByLabelText("Clear Hamza Khan")).toBeOnTheScreen();

  // The tab stays mounted behind Home, so its search and the booking's offer outlive the screen
  // change. They have to be dropped because the user has changed.
  await act(async () => openDestination({ name: "BottomTabs", params: { screen: "Home" } }));
  await act(clearAccountData);
  await act(async () => store.dispatch(setUser(sessionOf("smallWallet"))));
  await act(async () => openDestination({ name: "BottomTabs", params: { screen: "MedicalRecords" } }));
  // Waiting for the next user's listing comes first. The two checks for missing texts would also
  // pass on a screen that has not been drawn yet.
  await screen.findByText("All your medical records in one place");
  expect(screen.queryByText("Add a record")).toBeNull();
  expect(screen.queryByLabelText("Clear Hamza Khan")).toBeNull();
});

test("an upload that a sign-out has ended does not load the records again", async () => {
  await openRoute("MedicalRecordListing", undefined, { as: "regular" });
  await screen.findByText("Add medical record");
  // Marks an upload as running, so that the sign-out is what ends it. The listing normally loads
  // again when an upload ends, which would make two requests here.
  await act(async () => store.dispatch(updateSyncingLoader({})));
  await act(clearAccountData);
  expect(sandbox.requestsTo("fetch_medical_records")).toHaveLength(1);
});

test("a search that a push covers waits behind the new screen, as it was", async () => {
  await openRoute("MedicalRecordListing", undefined, { as: "regular" });
  fireEvent.press(await screen.findByLabelText("Search records"));
  fireEvent.press(await screen.findByRole("checkbox", { name: "Hamza Khan" }));
  await act(async () => openDestination({ name: "PdfViewer", params: { receiptId: "41" } }));
  await screen.findByLabelText("Download");
  // The search panel must not lie over the viewer that the push has opened, yet it keeps its ticks
  // for the way back.
  expect(screen.queryByText("Search Records")).toBeNull();

  await goBack();
  expect(await screen.findByRole("checkbox", { name: "Hamza Khan" })).toBeChecked();
});

test("a link that is opened again brings its pill back", async () => {
  const link = { name: "MedicalRecordListing", params: { filter: "USER" } } as const;
  // Lists the `added_by` value of each listing request in the order sent, so the pills can be
  // followed from what the server was asked.
  const asked = () => sandbox.requestsTo("fetch_medical_records").map(({ url }) => /added_by=(\w*)/.exec(url)?.[1]);
  await openRoute(link.name, link.params, { as: "regular" });
  await press("Added by Doctor");
  await waitFor(() => expect(asked()).toEqual(["USER", "DOCTOR"]));

  // The link carries the same params as at the start, so the listing has to react to its being
  // opened again and not just to a changed value.
  await act(async () => openDestination(link));
  await waitFor(() => expect(asked()).toEqual(["USER", "DOCTOR", "USER"]));
  expect(screen.getByRole("button", { name: "Added by You" })).toBeSelected();
});

test("a new family member's foreign number takes the code that was picked beside it", async () => {
  const info = { patient_id: 100, patient_name: "Ayesha Khan", creator_type: "USER" } as const;
  const record = { item: { date: "2026-03-07", info }, medicalRecordType: "BILL", medicalRecordIds: "2" };
  await openRoute("EditMedicalRecord", record, { as: "regular" });
  await press("Ayesha Khan");
  await press("Add family member");
  fireEvent.changeText(screen.getByLabelText("Name"), "Hina Abbas");

  fireEvent.press(screen.getByLabelText("Country code +92"));
  fireEvent.changeText(await screen.findByPlaceholderText("Search by country or code"), "United Kingdom");
  await press("United Kingdom (+44)");
  fireEvent.changeText(screen.getByLabelText("Number"), "7400123456");
  await press("Add");
  // The relationship was never touched, so the new member gets the form's default, "Spouse".
  await screen.findByText("Hina Abbas (Spouse)");
  // The code "+44" and the typed "7400123456" are joined to "+447400123456", and the code is also
  // sent by itself.
  expect(fieldsSentTo("patient/save")).toMatchObject([{ patient_phone: "+447400123456", country_code: "+44" }]);
});

test("a record's date and its doctor's name are sent empty when they are missing", async () => {
  const item = { info: { patient_id: 100, patient_name: "Ayesha Khan" } };
  await openRoute("EditMedicalRecord", { item, medicalRecordType: "BILL", medicalRecordIds: "2" }, { as: "regular" });
  // Set before the doctor field is pressed, as that press loads the list. The doctor has no name,
  // so the row can be found only by its city.
  replyOnce("getExistingDoctors", [{ id: "0", name: null, city: "Lahore" }]);
  pressFirst(await screen.findAllByText("Add name to easily identify records"));
  await press("Lahore");
  await press("Save record");
  await waitFor(() =>
    expect(fieldsSentTo("edit_medical_record")).toMatchObject([{ consultation_date: "", doctor_name: "" }]),
  );
});

test("sharing is offered only with a doctor who can be given access", async () => {
  phone.picked = [scan("front")];
  phone.permissions.storage = "granted";
  await openRoute("AddMedicalRecord", { uploadFrom: "gallery" }, { as: "regular" });
  await press("Doctor (optional)");
  await press("Dr. Mahnoor Kazmi");
  await screen.findByText("Share record with doctor");
  // The second choice replaces a doctor who had brought the sharing switch up, so the switch has
  // to disappear again and not merely stay away.
  await press("Doctor (optional)");
  await press("Dr. Qasim Rana");
  expect(screen.queryByText("Share record with doctor")).toBeNull();
});

test("a doctor unticked among the hits loses access, and a refusal keeps the choice open", async () => {
  await openRoute("MedicalRecordListing", undefined, { as: "regular" });
  await press("Shared with 1 doctor");
  fireEvent.changeText(await screen.findByPlaceholderText("Search doctor to share"), "Mahnoor");
  await screen.findByText('Doctors named "Mahnoor"');
  // The doctor has access already, so this press takes the tick away. The same doctor can have
  // more than one checkbox on screen, hence the first of them.
  pressFirst(screen.getAllByRole("checkbox", { name: /Mahnoor Kazmi/ }));

  sandbox.faults.push({ match: "share_medical_record", mode: "refuse", times: 1 });
  await press("Done");
  await screen.findByRole("alert");
  // Nothing is ticked again after the refusal: the second "Done" sends the choice that stayed
  // open.
  await press("Done");
  // The lists of all records are joined, so the empty result also shows that no other record has
  // been shared by mistake.
  await waitFor(() => expect(sandbox.world.medicalRecords.flatMap(({ sharedWith }) => sharedWith)).toEqual([]));
});

test("after a lost reply the card tells who has access, so that it can be taken back", async () => {
  await openRoute("MedicalRecordListing", undefined, { as: "regular" });
  await press("Shared with 1 doctor");
  fireEvent.changeText(await screen.findByPlaceholderText("Search doctor to share"), "Taimur");
  fireEvent.press(await screen.findByRole("checkbox", { name: /Taimur Lodhi/ }));
  loseReplyTo("share_medical_record");
  // The server has given access, but the app has not heard so, and the reload that would tell it
  // fails once too. The old card is gone until "Try again" brings the real state.
  sandbox.faults.push({ match: "fetch_medical_records", mode: "http-500", times: 1 });
  await press("Done");
  await press("Try again");
  await press("Shared with 2 doctors");
  // Taimur Lodhi is the second of the two doctors now shown. Unticking him takes back the access
  // whose reply was lost, which leaves one.
  fireEvent.press(await screen.findByRole("checkbox", { name: /Taimur Lodhi/ }));
  await press("Done");
  await screen.findByText("Shared with 1 doctor");
});

test("a new record that is shared on request tells so, though the reply was lost", async () => {
  phone.picked = [scan("front")];
  phone.permissions.storage = "granted";
  await openRoute("MedicalRecordListing", undefined, { as: "regular" });
  await press("Add medical record");
  await press("Upload from gallery");
  await screen.findByLabelText("Page 1", {}, { timeout: 4000 });
  await press("Report");
  await press("Doctor (optional)");
  await press("Dr. Mahnoor Kazmi");
  fireEvent.press(await screen.findByRole("switch", { name: "Share record with doctor" }));
  await press("Upload record");
  // The record itself has been sent by now. Only "YES" sends the sharing request, so the loss has
  // to be arranged before that press.
  loseReplyTo("share_medical_record");
  await press("YES");
  // One of the two cards had this text before the upload, and the other is the new record's.
  await waitFor(() => expect(screen.getAllByText("Shared with 1 doctor")).toHaveLength(2));
});

test("cards of one day, patient and doctor are told apart, and a delete removes only its own records", () => {
  const entry = (creator_type: "USER" | "DOCTOR", consultation_record_id: number): MedicalRecordEntry => ({
    date: "2026-03-07",
    info: { patient_id: 1, patient_name: "Ayesha Khan", doctor_name: "Dr. Kazmi", creator_type },
    medical_records: { BILL: [{ consultation_record_id, attachment_id: 1, attachment_name: "", file_type: "PDF" }] },
  });
  // The two cards share their date, patient and doctor, and differ in who created them and in the
  // id of their record.
  const [own, doctors] = [entry("USER", 4), entry("DOCTOR", 5)];
  // The ids to remove are strings while the entry holds the number 4, so the comparison must not
  // depend on the type.
  expect(withoutRecords([own, doctors], ["4"])).toEqual([doctors]);
  // Here even the creator is the same, and only the record ids 4 and 6 keep the keys apart.
  expect(keyOfEntry(own)).not.toBe(keyOfEntry(entry("USER", 6)));
});

test("a record without pages has a card only while they are on their way", () => {
  const entry = { date: "2026-03-07", info: { patient_id: 1, patient_name: "Ayesha Khan" }, medical_records: {} };
  // The upload has an empty doctor's name and the entry has none at all. The two must still count
  // as the same record, or its card would be missing while the pages are sent.
  const upload = { recordDate: "2026-03-07", patientName: "Ayesha Khan", doctorName: "", specialtyName: "" };
  expect(withPages([entry], upload)).toEqual([entry]);
  expect(withPages([entry], undefined)).toEqual([]);
});

// The details start with the specialty "Urologist" and its id "70". That id may stay only while
// the specialty does, and a doctor who brings a specialty also locks the field.
test.each([
  ["another specialty drops the id", "Neurologist", { specialtyId: "", isSpecialtyLocked: true }],
  ["the same specialty keeps it", "Urologist", { specialtyId: "70", isSpecialtyLocked: true }],
  ["no specialty leaves it free", undefined, { specialtyId: "70", isSpecialtyLocked: false }],
])("a doctor of %s", (_, primary_specialization, expected) => {
  const details = newDetails({ primarySpecialty: "Urologist", primarySpecialtyId: "70" });
  expect(withDoctor(details, { id: "9", name: "Rana", primary_specialization })).toMatchObject(expected);
});

test("a receipt's link cannot point the viewer elsewhere", () => {
  // `toEqual` fails on an extra key, so `pdfSource` has to be left out of the params and only the
  // receipt's id may come through.
  expect(resolveLink(`${PROD_URL}payment/lab-booking-payment-receipt/41?pdfSource=elsewhere`)?.params).toEqual({
    receiptId: "41",
  });
});
