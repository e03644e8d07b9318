import { act, fireEvent, render, renderHook, screen, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Provider } from "react-redux";

import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { APPOINTMENTS, PATIENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox, sessionOf } from "@test/sandbox";

import { MedicalRecord } from "./MedicalRecord";
import { useMedicalRecord } from "./useMedicalRecord";

const pressLabel = async (label: string) => fireEvent.press(await screen.findByLabelText(label));
const PICTURE = { imagesArray: [{ attachment_name: "https://files.test/scan", file_type: "IMAGE" }] };
const PDF = { pdfSource: "https://files.test/report" };

test.each([
  ["FullImageScreen", PICTURE, "image/png", /^image_\d+\.png$/, "Image Save Successfully"],
  ["FullImageScreen", PICTURE, "text/../../x", /^image_\d+\.jpg$/, "Image Save Successfully"],
  ["PdfViewer", PDF, "application/msword", /^medicalRecord\d+\.doc$/, "Saved SuccesFully"],
  ["PdfViewer", { ...PDF, type: "lab" }, "", /^labReceipt\d+\.pdf$/, "Saved SuccesFully"],
] as const)(
  "%s tells of a failed download, and saves by the type served: %j %s",
  async (route, params, type, name, saved) => {
    Object.assign(phone, { downloadType: type, downloadStatus: 404 });
    await openRoute(route, structuredClone(params), { as: "regular" });
    await waitFor(() => expect(screen.getByLabelText("Download")).toBeEnabled());
    await pressLabel("Download");
    await screen.findByText("Failed to download file");
    expect(phone.tray.size).toBe(0);

    phone.downloadStatus = 200;
    await pressLabel("Download");
    await screen.findByText(saved);
    expect(phone.downloads.at(-1)?.name).toMatch(name);
  },
);

test("a PDF whose copy failed is not shared, until another try has fetched it", async () => {
  phone.downloadStatus = 500;
  await openRoute("PdfViewer", PDF, { as: "regular" });
  await waitFor(() => expect(screen.getByLabelText("Share")).toBeEnabled());
  await pressLabel("Share");
  await screen.findByText("File not ready, please try again");
  expect(phone.shared).toEqual([]);

  phone.downloadStatus = 200;
  await pressLabel("Share");
  await waitFor(() => expect(JSON.stringify(phone.shared)).toContain("/cache/medicalRecord.pdf"));
});

test("the classic call shows pictures and PDFs over itself, and stays when they close", async () => {
  for (const record of sandbox.world.medicalRecords.slice(0, 2)) record.appointmentId = APPOINTMENTS.videoInWindow;
  await openRoute("LandingView", { appointmentId: APPOINTMENTS.videoInWindow }, { as: "regular" });
  await press("Add Records");
  await pressLabel("Lab report");
  await screen.findByLabelText("Page 1 of 2");
  await pressLabel("Close");

  await press("Add Records");
  await press("Shared by doctor");
  expect(screen.queryByLabelText(/^Remove/)).toBeNull();
  await pressLabel("Prescription");
  await screen.findByText("Download");
  await pressLabel("Close");
  expect(screen.queryByText("Download")).toBeNull();
  expect(currentRoute()?.name).toBe("LandingView");
});

test("a delete in the classic call that is refused after its sheet has closed still says so", async () => {
  for (const record of sandbox.world.medicalRecords) record.addedBy = "USER";
  await openRoute("LandingView", { appointmentId: APPOINTMENTS.videoInWindow }, { as: "regular" });
  await press("Add Records");
  await pressLabel("Remove Prescription");
  sandbox.faults.push({ match: "delete_record", mode: "refuse" });
  const answer = holdReply("delete_record");
  await press("Yes");
  fireEvent.press(screen.getByTestId("backdrop"));
  await waitFor(() => expect(screen.queryByText("Add More")).toBeNull());
  await answer();
  await screen.findByText("Something went wrong. Please try again later.");
});

test("a consultation's records load only when asked for, and again after a delete", async () => {
  store.dispatch(setUser(sessionOf("regular")));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const options = {
    docId: DOCTORS.threeClinics.id,
    patientId: PATIENTS.holder.patientId,
    selectedTabId: "USER",
  } as const;
  const { result } = renderHook(() => useMedicalRecord(options), { wrapper });
  expect(result.current.isLoading).toBe(false);

  act(() => result.current.fetchMedicalRecords({ added_by: "USER" }));
  await waitFor(() => expect(result.current.flattenedRecords).toHaveLength(2));
  act(() => result.current.deleteRecord(String(result.current.flattenedRecords[0]?.consultation_record_id)));
  await waitFor(() => expect(result.current.flattenedRecords).toEqual([]));
  expect(sandbox.requestsTo("fetch_medical_records").map(({ url }) => url.includes("added_by"))).toEqual([true, false]);
});

test("the kit's holder, drawn by itself, only names itself", () => {
  render(<MedicalRecord />);
  expect(screen.getByText("MedicalRecord")).toBeOnTheScreen();
});
