/*
 * Checks the records widgets mostly through real screens, opened by route against a sandbox back
 * end and a simulated phone. A test sets up the reply or the fault first, acts as the patient
 * would, and then looks at the screen, at what the phone was given, or at the requests that were
 * made. Several hold a reply back so that something else can happen while it is awaited. The last
 * ones call the hook and the plain functions directly, for input that the screens would not easily
 * produce.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";

import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS, PATIENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox, sessionOf } from "@test/sandbox";

import { consultationPages } from "./consultationPages";
import { MedicalRecord } from "./MedicalRecord";
import { recordFile } from "./recordFile";
import { useMedicalRecord } from "./useMedicalRecord";

/**
 * Waits for the element to appear before pressing it, so a screen that is still loading needs no
 * wait of its own.
 */
const pressLabel = async (label: string) => fireEvent.press(await screen.findByLabelText(label));
const PICTURE = { imagesArray: [{ attachment_name: "https://files.test/scan", file_type: "IMAGE" }] };
const PDF = { pdfSource: "https://files.test/report" };

// The name's extension follows the type that the server sends. Where that names no known kind, as
// with "text/../../x" or an empty type, it falls back to jpg for a picture and pdf for a document,
// and no part of the odd type reaches the name.
test.each([
  ["FullImageScreen", PICTURE, "image/png", /^image_\d+\.png$/, "Image Save Successfully"],
  ["FullImageScreen", PICTURE, "text/../../x", /^image_\d+\.jpg$/, "Image Save Successfully"],
  ["PdfViewer", PDF, "application/msword", /^medicalRecord\d+\.doc$/, "Saved SuccesFully"],
  ["PdfViewer", { ...PDF, type: "lab" }, "", /^labReceipt\d+\.pdf$/, "Saved SuccesFully"],
] as const)(
  "%s tells of a failed download, and saves by the type served: %j %s",
  async (route, params, type, name, saved) => {
    Object.assign(phone, { downloadType: type, downloadStatus: 404 });
    // Cloned because two rows share the same picture object, and a change made by one screen must
    // not reach the next.
    await openRoute(route, structuredClone(params), { as: "regular" });
    await waitFor(() => expect(screen.getByLabelText("Download")).toBeEnabled());
    await pressLabel("Download");
    await screen.findByText("Failed to download file");
    // A failed download must leave no notification behind.
    expect(phone.tray.size).toBe(0);

    // The same button is pressed again on the same screen, which shows that a failure does not
    // block a second try.
    phone.downloadStatus = 200;
    await pressLabel("Download");
    await screen.findByText(saved);
    expect(phone.downloads.at(-1)?.name).toMatch(name);
  },
);

// In the first address the query has a dot of its own, so the extension must be read before the
// question mark, and in lower case: png, not 2. The second has a dot only in a folder's name,
// which gives no known extension and so jpg.
test.each([
  ["scan.PNG?v=1.2", "png", "image/png"],
  ["scan.a/../b", "jpg", "image/jpeg"],
])("a picture at %s is shared by its address's extension, if that is a known one", async (path, extension, mime) => {
  // Served as neither of the expected types, so a name taken from the reply would fail the test.
  phone.downloadType = "image/gif";
  const imagesArray = [{ attachment_name: `https://files.test/${path}`, file_type: "IMAGE" }];
  await openRoute("FullImageScreen", { imagesArray }, { as: "regular" });
  await pressLabel("Share");
  const file = expect.stringMatching(`/cache/image_\\d+\\.${extension}$`);
  await waitFor(() => expect(phone.shared).toMatchObject([{ file, mime }]));
});

test("a PDF whose copy failed is not shared, until another try has fetched it", async () => {
  phone.downloadStatus = 500;
  await openRoute("PdfViewer", PDF, { as: "regular" });
  await waitFor(() => expect(screen.getByLabelText("Share")).toBeEnabled());
  await pressLabel("Share");
  await screen.findByText("File not ready, please try again");
  // Telling the patient is not enough: nothing may have reached the phone's share sheet.
  expect(phone.shared).toEqual([]);

  phone.downloadStatus = 200;
  await pressLabel("Share");
  await waitFor(() => expect(JSON.stringify(phone.shared)).toMatch(/\/cache\/medicalRecord\d+\.pdf/));
});

test("the classic call shows pictures and PDFs over itself, and stays when they close", async () => {
  // Moves two seeded records onto this appointment, a lab report of two pages and a prescription
  // from the doctor, so that both sides have something to open.
  for (const record of sandbox.world.medicalRecords.slice(0, 2)) record.appointmentId = APPOINTMENTS.videoInWindow;
  await openRoute("LandingView", { appointmentId: APPOINTMENTS.videoInWindow }, { as: "regular" });
  await press("Add Records");
  // The "+1" stands for the second page, and the viewer then counts both.
  await pressLabel("Lab report, +1");
  await screen.findByLabelText("Page 1 of 2");
  await pressLabel("Close");

  await press("Add Records");
  await press("Shared by doctor");
  // The doctor's records offer no way to delete them.
  expect(screen.queryByLabelText(/^Remove/)).toBeNull();
  await pressLabel("Prescription");
  await screen.findByText("Download");
  await pressLabel("Close");
  expect(screen.queryByText("Download")).toBeNull();
  // The viewers lie over the call and are not routes, so closing them must not navigate away.
  expect(currentRoute()?.name).toBe("LandingView");
});

test("an upload that ends in the classic call does not cover the record that is being added next", async () => {
  phone.picked = [{ uri: "file:///scan.pdf", name: "scan.pdf", type: "application/pdf", size: 1000 }];
  await openRoute("LandingView", { appointmentId: APPOINTMENTS.videoInWindow }, { as: "regular" });
  // Holds back the reply to the first page, so that the upload is still under way when the second
  // form opens.
  const answer = holdReply("add_attachment");
  for (const text of ["Add Records", "Add More", "Upload files"]) await press(text);
  await screen.findByLabelText("Page 1");
  await press("Upload record");
  // The form closes although its page has not been answered for yet.
  await waitFor(() => expect(screen.queryByText("Upload record")).toBeNull());

  for (const text of ["Add Records", "Add More", "Upload files"]) await press(text);
  await screen.findByLabelText("Page 1");
  // Counted just before the reply is let go, so a higher number can only come from the end of the
  // upload. Waiting for it also makes sure that the callback has run before the last check.
  const asked = sandbox.requestsTo("fetch_medical_records").length;
  await answer();
  await waitFor(() => expect(sandbox.requestsTo("fetch_medical_records").length).toBeGreaterThan(asked));
  // Those words stand only in the records sheet, so their absence shows that it did not open over
  // the form.
  expect(screen.queryByText("Add More")).toBeNull();
});

test("a record that is being added before a classic call outlasts signing in again", async () => {
  phone.picked = [{ uri: "file:///scan.pdf", name: "scan.pdf", type: "application/pdf", size: 1000 }];
  await openRoute("LandingView", { appointmentId: APPOINTMENTS.videoInWindow }, { as: "regular" });
  for (const text of ["Add Records", "Add More", "Upload files"]) await press(text);
  await screen.findByLabelText("Page 1");
  // With its tokens gone, the account's next request is refused as an ended session, and the app
  // asks for the phone number.
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await press("Upload record");
  await waitFor(() => expect(currentRoute()?.name).toBe("CheckPhoneNumber"));

  const user = sessionOf("regular");
  phone.stored.set("user", JSON.stringify(user));
  // Stands in for signing in. The screens underneath are still mounted and render again with the
  // new token, hence `act`.
  await act(async () => store.dispatch(setUser(user)));
  phone.pressBack();
  // The page that was picked before signing in is still in the form, and the next press sends it
  // with the new session.
  await screen.findByLabelText("Page 1");
  await press("Upload record");
  await waitFor(() => expect(screen.queryByText("Upload record")).toBeNull());
});

test("a delete in the classic call that is refused after its sheet has closed still says so", async () => {
  // Puts the records on the patient's own side, the only one with remove buttons.
  for (const record of sandbox.world.medicalRecords) record.addedBy = "USER";
  await openRoute("LandingView", { appointmentId: APPOINTMENTS.videoInWindow }, { as: "regular" });
  await press("Add Records");
  await pressLabel("Remove Prescription");
  sandbox.faults.push({ match: "delete_record", mode: "refuse" });
  // Together with the fault this delays the refusal until the sheet has closed, so the grid that
  // sent the request is no longer on show when it arrives.
  const answer = holdReply("delete_record");
  await press("Yes");
  fireEvent.press(screen.getByTestId("backdrop"));
  await waitFor(() => expect(screen.queryByText("Add More")).toBeNull());
  await answer();
  await screen.findByText("Something went wrong. Please try again later.");
});

describe("a consultation's records", () => {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const options = {
    docId: DOCTORS.threeClinics.id,
    patientId: PATIENTS.holder.patientId,
    selectedTabId: "USER",
  } as const;
  // Renders the hook afresh for a test, while the store is the one that all tests share. A test
  // therefore sets the user before it mounts.
  const mount = () => renderHook(() => useMedicalRecord(options), { wrapper });

  /** React holds its work back inside `act`, so a promise that waits for a load is awaited outside it. */
  async function resultOf(start: () => Promise<unknown>) {
    // A mock rather than a variable, because the promise may resolve with undefined, and the wait
    // has to tell that from not having resolved at all.
    const resolved = jest.fn<void, [unknown]>();
    act(() => void start().then(resolved));
    await waitFor(() => expect(resolved).toHaveBeenCalled());
    return resolved.mock.calls[0]?.[0];
  }

  test("load only when asked for, stay after a refused delete, and load again after one that succeeds", async () => {
    store.dispatch(setUser(sessionOf("regular")));
    const { result } = mount();
    // Mounting alone starts no load.
    expect(result.current.isLoading).toBe(false);

    await resultOf(() => result.current.fetchMedicalRecords({ added_by: "USER" }));
    expect(result.current.flattenedRecords).toHaveLength(2);
    const id = String(result.current.flattenedRecords[0]?.consultation_record_id);

    // Good for one request, so the same delete goes through the second time.
    sandbox.faults.push({ match: "delete_record", mode: "refuse", times: 1 });
    // A refused delete resolves with undefined and does not reject. The reason is put in `error`,
    // and the loaded pages stay.
    expect(await resultOf(() => result.current.deleteRecord(id))).toBeUndefined();
    expect(result.current).toMatchObject({ error: expect.any(String), flattenedRecords: { length: 2 } });

    expect(await resultOf(() => result.current.deleteRecord(id))).toMatchObject({ status: true });
    // Both pages belonged to the deleted record, so the new load brings none. The earlier error is
    // cleared as well.
    expect(result.current).toMatchObject({ error: undefined, flattenedRecords: [] });
    const asked = sandbox.requestsTo("fetch_medical_records");
    // Exactly two loads: the first with the filter it was given, the one after the delete without
    // it. The refused delete caused none.
    expect(asked.map(({ url }) => url.includes("added_by"))).toEqual([true, false]);
  });

  // Both calls must settle rather than hang, and the missing token is reported without a request
  // being sent.
  test("are neither asked for nor deleted without a user", async () => {
    store.dispatch(setUser({}));
    const { result } = mount();
    await resultOf(result.current.refetch);
    expect(await resultOf(() => result.current.deleteAttachment("1", "2"))).toBeUndefined();
    expect(result.current.error).toBe("Authentication token is required");
    expect(sandbox.requestsTo("medical_records")).toEqual([]);
  });

  // The first value is not an array, the second has no creator, and the third is shared with
  // nobody. The fourth lacks `shared_with`, which counts as shared: its bill comes first by the
  // order of types, the text in place of lab reports is dropped, and so is the null, which leaves
  // 1 and 2.
  test.each([
    ['"none"', []],
    ["[{}]", []],
    ['[{"info":{"creator_type":"USER"},"medical_records":{"OTHER":[1]},"shared_with":[]}]', []],
    ['[{"info":{"creator_type":"USER"},"medical_records":{"OTHER":[null,2],"LAB_REPORT":"x","BILL":[1]}}]', [1, 2]],
  ])("hold only what is sound and shared of %s", (groups, pages) => {
    // Parsed from text, so that malformed shapes get past the type checker.
    expect(consultationPages({ consultation_records: { date_records: JSON.parse(groups) } }, "USER")).toEqual(pages);
  });
});

// With no kind given, the extension decides. "scans/1" has none and is taken for a jpg, so it is
// not a PDF.
test("a page whose kind the server does not name is read by its address", () => {
  const kindOf = (attachment_name: string) => recordFile({ attachment_name, file_type: null }).kind;
  expect(["scans/1.pdf", "scans/1"].map((name) => kindOf(name).isPdf)).toEqual([true, false]);
});

test("the kit's holder, drawn by itself, only names itself", () => {
  render(<MedicalRecord />);
  expect(screen.getByText("MedicalRecord")).toBeOnTheScreen();
});
