/*
 * Tests the document picker hook against a simulated phone, whose permissions and picked files
 * each test sets beforehand. A shared helper runs one picker and boils the outcome down to the
 * returned files and the visible error message.
 */
import { act, renderHook } from "@testing-library/react-native";
import { getDocumentAsync } from "expo-document-picker";

import { deviceInfo } from "@/platform/deviceInfo";
import { CAMERA_PERMISSION_ERROR_MESSAGE, PHOTOS_PERMISSION_ERROR_MESSAGE } from "@/services/messages";
import { phone } from "@test/phone";

import { useDocumentPicker } from "./useDocumentPicker";

const PHOTO = { uri: "file:///cache/1.jpg", name: "x-ray.jpg", type: "image/jpeg", size: 10 };
/**
 * The hook returns a tuple: the three pickers sit at these positions, and the error state follows
 * at index 3.
 */
const ACTIONS = { gallery: 0, pdf: 1, camera: 2 } as const;

/**
 * Mounts a fresh hook for each pick, so no message carries over from an earlier one. The error
 * state is read after `act`, when the updates made by the pick have been applied.
 */
async function pick(source: keyof typeof ACTIONS) {
  const { result } = renderHook(useDocumentPicker);
  const picked = await act<unknown>(() => result.current[ACTIONS[source]]());
  const { visible, message } = result.current[3];
  return { picked, error: visible ? message : undefined };
}

// The same blocked storage permission has two outcomes: Android 13 still returns the photo, while
// Android 9 reports the refusal.
test.each([
  ["13", { picked: [PHOTO] }],
  ["9", { error: PHOTOS_PERMISSION_ERROR_MESSAGE }],
])("the gallery without the storage permission on Android %s", async (version, outcome) => {
  const osVersion = jest.replaceProperty(deviceInfo, "osVersion", version);
  phone.permissions.storage = "blocked";
  phone.picked = [PHOTO];
  expect(await pick("gallery")).toEqual(outcome);
  osVersion.restore();
});

test("the camera gives its photo, or reports a refused permission", async () => {
  phone.picked = [PHOTO];
  // The camera gives a single photo, not a list as the gallery and PDF pickers do.
  expect(await pick("camera")).toEqual({ picked: PHOTO });
  phone.permissions.camera = "blocked";
  expect(await pick("camera")).toEqual({ error: CAMERA_PERMISSION_ERROR_MESSAGE });
});

test("a PDF comes in a list, as a cached copy, and gets a name if it has none", async () => {
  const uri = "file:///cache/7f3a.pdf";
  phone.picked = [{ uri, name: "", type: "application/pdf", size: 20 }];
  expect((await pick("pdf")).picked).toMatchObject([
    { uri, fileCopyUri: uri, name: expect.stringMatching(/^document_\d+\.pdf$/) },
  ]);
  expect(getDocumentAsync).toHaveBeenCalledWith(expect.objectContaining({ copyToCacheDirectory: true }));
});

// `toEqual` ignores undefined properties, so `{}` here means neither a result nor a visible
// message.
test("a cancelled or failed picker gives nothing and no message", async () => {
  for (const source of ["gallery", "pdf", "camera"] as const) expect(await pick(source)).toEqual({});
  jest.mocked(getDocumentAsync).mockRejectedValueOnce(new Error("No app for documents"));
  expect(await pick("pdf")).toEqual({});
});
