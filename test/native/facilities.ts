/*
 * Replaces the libraries through which the app asks for permissions, position, links, sharing,
 * downloads, pickers and SMS codes. What the app asks for is recorded on `mockPhone`, and the
 * answers are read from it when a call is made, so a test may change them midway. Subscriptions go
 * through `mockDeviceEvents`, which passes on just the part of an event that the listener handles.
 * The document picker and the file system also share `mockCachedSizes`.
 */
import type { Permission } from "@platform/permissions/types";

import { mockDeviceEvents, mockPhone } from "./state";

/**
 * Jest lifts `jest.mock` calls above the rest of the file and lets their factories use outer
 * variables if the names start with `mock`.
 */
const mockOpen = async (url: string) => void mockPhone.opened.push(url);

// Without a preset answer in `phone.permissions`, the user grants what is asked for.
jest.mock("react-native-permissions", () => {
  // An unset permission reads as "denied" and stays unset, so a later request can still grant it.
  const check = async (name: Permission) => mockPhone.permissions[name] ?? "denied";
  // The answer is stored: with no preset, check("camera") gives "denied", request("camera")
  // "granted", and the next check "granted". A preset refusal stays as it is.
  const request = async (name: Permission) => (mockPhone.permissions[name] ??= "granted");
  return {
    PERMISSIONS: {
      ANDROID: {
        ACCESS_FINE_LOCATION: "location",
        ACCESS_COARSE_LOCATION: "approximate location",
        CAMERA: "camera",
        RECORD_AUDIO: "microphone",
        CALL_PHONE: "phone",
        READ_EXTERNAL_STORAGE: "storage",
      },
    },
    check,
    request,
    checkMultiple: async (names: Permission[]) =>
      Object.fromEntries(await Promise.all(names.map(async (name) => [name, await check(name)]))),
    requestMultiple: async ([name]: [Permission]) => ({ [name]: await request(name) }),
    checkNotifications: async () => ({ status: await check("notifications") }),
    // In the background an ungranted request never settles, so the permission is left unset. One
    // already granted is answered at once.
    async requestNotifications() {
      const { AppState } = jest.requireActual<typeof import("react-native")>("react-native");
      const isGranted = (await check("notifications")) === "granted";
      // Android keeps any other answer back until the app is in front.
      if (!isGranted && AppState.currentState === "background") await new Promise(() => undefined);
      return { status: await request("notifications") };
    },
    canUseFullScreenIntent: jest.fn(async () => true),
    openSettings: (page = "") => mockOpen(`app-settings:${page}`),
  };
});

jest.mock("expo-location", () => ({
  Accuracy: {},
  hasServicesEnabledAsync: async () => mockPhone.locationEnabled,
  // The user always declines to switch location on.
  enableNetworkProviderAsync: () => Promise.reject(new Error("Refused")),
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: async () =>
    mockPhone.position ? { coords: mockPhone.position } : Promise.reject(new Error("No fix")),
}));

jest.mock("react-native/Libraries/Linking/Linking", () => ({
  default: {
    openURL: jest.fn(mockOpen),
    getInitialURL: async () => mockPhone.launch.link ?? null,
    // `mockDeviceEvents(...)(...)` subscribes right here, while the object is built, and what it
    // returns becomes `remove`. Events without a link are skipped.
    addEventListener: (_: string, listener: (event: { url: string }) => void) => ({
      remove: mockDeviceEvents(({ link }) => link)((url) => listener({ url })),
    }),
  },
}));

jest.mock("@platform/otherApps", () => ({
  otherApps: { open: jest.fn((_: string, address: string) => mockOpen(address)), openIntent: jest.fn(mockOpen) },
}));

jest.mock("react-native/Libraries/Share/Share", () => ({
  default: { share: jest.fn(async (content: { message: string }) => mockPhone.shared.push(content)) },
}));

// Entries take the field names that test/native/pictures.ts uses too, since both write to
// `mockPhone.shared`.
jest.mock("expo-sharing", () => ({
  shareAsync: jest.fn(async (file: string, options: { mimeType: string; dialogTitle?: string }) =>
    mockPhone.shared.push({ file, mime: options.mimeType, subject: options.dialogTitle }),
  ),
}));

jest.mock("expo-clipboard", () => ({ setStringAsync: async (text: string) => mockPhone.copied.push(text) }));

const mockCachedSizes = new Map<string, number>();

jest.mock("react-native-blob-util", () => ({
  fs: {
    dirs: { DocumentDir: "/files", CacheDir: "/cache" },
    scanFile: jest.fn(async () => undefined),
    unlink: jest.fn(async () => undefined),
    ls: jest.fn(async () => []),
    stat: async (path: string) => ({
      size: mockCachedSizes.get(path) ?? mockPhone.picked.find(({ uri }) => uri.endsWith(path))?.size,
    }),
    exists: async (path: string) => mockPhone.downloads.some(({ name }) => path.endsWith(name)),
  },
  config: ({ path }: { path: string }) => ({
    async fetch(_: string, url: string) {
      // For "/files/report.pdf" the last slash is at 6, so the name is "report.pdf". The download
      // is recorded whatever its status, and `exists` then finds it by that name.
      mockPhone.downloads.push({ url, name: path.slice(path.lastIndexOf("/") + 1) });
      return { info: () => ({ status: mockPhone.downloadStatus }) };
    },
  }),
  fetch: async () => ({ info: () => ({ headers: { "content-type": mockPhone.downloadType } }) }),
  MediaCollection: { copyToMediaStore: jest.fn() },
  android: { actionViewIntent: (path: string) => mockOpen(`file://${path}`) },
}));

jest.mock("expo-image-picker", () => {
  // Camera and library give the same files. With nothing picked, `assets` is empty.
  const pick = async () => ({
    assets: mockPhone.picked.map(({ uri, name, type, size }) => ({
      uri,
      fileName: name,
      mimeType: type,
      // The library states the size of the original, not of the compressed copy that it gives.
      fileSize: 2 * size,
      // An empty picture can't be decoded.
      width: size > 0 ? 800 : -1,
      height: 600,
    })),
  });
  return { launchImageLibraryAsync: jest.fn(pick), launchCameraAsync: jest.fn(pick) };
});

// The pictures picked above are small enough as they are.
jest.mock("expo-image-manipulator", () => ({}), { virtual: true });

jest.mock("expo-document-picker", () => ({
  // Like the library, it names each cached copy at random, and reports the document's own name and not always its size.
  getDocumentAsync: jest.fn(async ({ copyToCacheDirectory }: { copyToCacheDirectory?: boolean }) => ({
    assets: mockPhone.picked.map(({ type, uri, name, size }) => {
      const copy = `/cache/DocumentPicker/${crypto.randomUUID()}.pdf`;
      // The size is noted under the bare path, because the result leaves it out and `stat` has to
      // supply it.
      mockCachedSizes.set(copy, size);
      return { name, uri: copyToCacheDirectory ? `file://${copy}` : uri, mimeType: type };
    }),
  })),
}));

jest.mock("react-native-otp-verify", () => ({
  requestHint: async () => mockPhone.smsHint ?? Promise.reject(new Error("No phone number is available.")),
  getOtp: jest.fn(async () => true),
  // An event without an SMS gives undefined and is skipped. The code "1234" arrives as "1234 is
  // your Heliva verification code."
  addListener: (listener: (text: string) => void) => ({
    remove: mockDeviceEvents(({ sms }) => sms && `${sms.code} is your Heliva verification code.`)(listener),
  }),
}));
