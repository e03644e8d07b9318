/*
 * Runs the picker hook against a fake phone, whose picked files and permissions are set before an
 * action is called. The `pick` helper renders a fresh hook, runs one of its actions and reduces
 * the outcome to files and error message, so that one comparison covers both. Toasts are no part
 * of the hook's state and are watched through a spy instead.
 */
import { act, renderHook } from "@testing-library/react-native";
import { getDocumentAsync } from "expo-document-picker";

import * as toasts from "@/components/feedback/toasts";
import { CAMERA_PERMISSION_ERROR_MESSAGE, PHOTOS_PERMISSION_ERROR_MESSAGE } from "@/services/texts/messages";
import { deviceInfo } from "@platform/deviceInfo";
import { phone } from "@test/phone";

import { useDocumentPicker } from "./useDocumentPicker";

const PHOTO = { uri: "file:///cache/1.jpg", name: "x-ray.jpg", type: "image/jpeg", size: 10 };
const showToast = jest.spyOn(toasts, "showToast");
/**
 * Positions in the tuple that the hook returns, so the two must change together. Position 3 holds
 * the error state.
 */
const ACTIONS = { gallery: 0, pdf: 1, camera: 2 } as const;

async function pick(source: keyof typeof ACTIONS) {
  const { result } = renderHook(useDocumentPicker);
  const picked = await act<unknown>(() => result.current[ACTIONS[source]]());
  // Read only after `act` has settled, because a refused permission sets state and the render that
  // follows replaces `result.current`.
  const { visible, message } = result.current[3];
  // `toEqual` ignores keys that are undefined, so an expected `{}` means neither files nor a
  // message.
  return { picked, error: visible ? message : undefined };
}

test.each([
  ["13", { picked: [PHOTO] }],
  ["9", { error: PHOTOS_PERMISSION_ERROR_MESSAGE }],
])("the gallery without the storage permission on Android %s", async (version, outcome) => {
  // The hook reads the version at each pick. "13" meets the limit of 13, so the blocked permission
  // is never looked at; "9" falls short of it and is refused.
  const osVersion = jest.replaceProperty(deviceInfo, "osVersion", version);
  phone.permissions.storage = "blocked";
  phone.picked = [PHOTO];
  expect(await pick("gallery")).toEqual(outcome);
  osVersion.restore();
});

test("the camera gives its photo, or reports a refused permission", async () => {
  phone.picked = [PHOTO];
  expect(await pick("camera")).toEqual({ picked: PHOTO });
  phone.permissions.camera = "blocked";
  expect(await pick("camera")).toEqual({ error: CAMERA_PERMISSION_ERROR_MESSAGE });
});

test("PDFs of one name keep that name, each on a cached copy of its own; a nameless one gets a name", async () => {
  const [, pickPDFFile] = renderHook(useDocumentPicker).result.current;
  const files = [];
  for (const name of ["My report.pdf", "My report.pdf", ""]) {
    // The address is the same each time, so three different results can only come from separate
    // copies.
    phone.picked = [{ uri: "content://documents/1", name, type: "application/pdf", size: 20 }];
    files.push(...((await pickPDFFile()) ?? []));
  }

  expect(files.map(({ name }) => name)).toEqual([
    "My report.pdf",
    "My report.pdf",
    expect.stringMatching(/^document_\d+\.pdf$/),
  ]);
  expect(new Set(files.map(({ uri }) => uri)).size).toBe(3);
  for (const { uri, fileCopyUri } of files) expect([uri.slice(0, 14), fileCopyUri]).toEqual(["file:///cache/", uri]);
});

test("a cancelled picker gives nothing and no message", async () => {
  for (const source of ["gallery", "pdf", "camera"] as const) expect(await pick(source)).toEqual({});
  expect(showToast).not.toHaveBeenCalled();
});

test("the user is told of a file that can't be read, and keeps the others", async () => {
  const other = { ...PHOTO, uri: "file:///cache/3.jpg" };
  // The size of 0 makes the middle file the unreadable one. Its neighbours must both come through,
  // in their order.
  phone.picked = [PHOTO, { ...PHOTO, uri: "file:///cache/2.jpg", size: 0 }, other];
  expect(await pick("gallery")).toEqual({ picked: [PHOTO, other] });
  expect(showToast).toHaveBeenLastCalledWith("error", "Failed to load image");

  jest.mocked(getDocumentAsync).mockRejectedValueOnce(new Error("Not downloaded"));
  expect(await pick("pdf")).toEqual({});
  expect(showToast).toHaveBeenLastCalledWith("error", "Failed to load PDF");

  // Without this, the toast of the rejected pick above would already satisfy the last expectation.
  showToast.mockClear();
  phone.picked = [{ uri: "content://documents/1", name: "Broken off.pdf", type: "application/pdf", size: 0 }];
  expect(await pick("pdf")).toEqual({});
  expect(showToast).toHaveBeenLastCalledWith("error", "Failed to load PDF");
});
