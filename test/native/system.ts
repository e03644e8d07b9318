/*
 * Replaces the system side of the phone: storage, network state, alerts, app state, the back key
 * and form uploads. Reads and writes go to `mockPhone`, and listeners to `mockListeners`, from
 * where test/phone.ts calls them.
 */
import type { AlertOptions } from "@platform/alerts/types";
import type { BackKeyHandler } from "@platform/backKey/types";
import type { LocalFile } from "@platform/files/types";

import { mockListen, mockListeners, mockPhone, resetPhone } from "./state";

// The reset assigns into the same object, so references to `mockPhone` stay valid. It leaves
// `mockListeners` alone; those go when their owners unsubscribe.
beforeEach(resetPhone);

jest.mock("@platform/log", () => ({ log: { debug: jest.fn(), warn: jest.fn(), error: jest.fn() } }));

jest.mock("expo-constants", () => ({ expoConfig: { extra: { settings: {} } } }));

jest.mock("expo-application", () => ({
  nativeApplicationVersion: "1.0.0",
  nativeBuildVersion: "1",
  applicationId: "com.heliva.app",
  getAndroidId: () => "test-device",
}));

jest.mock("expo-device", () => ({
  osVersion: "14",
  platformApiLevel: 34,
  brand: "Test",
  modelName: "Phone",
  deviceName: "Test phone",
}));

jest.mock("expo-crypto", () => ({ getRandomBytes: (count: number) => new Uint8Array(count) }));

// What is set here can't be read back.
jest.mock("expo-secure-store", () => ({ getItem: () => null, setItem: jest.fn() }));

// All instances share one map, so `clearAll` on one empties the others as well.
jest.mock("react-native-mmkv", () => ({
  createMMKV: jest.fn(() => ({
    getString: (key: string) => mockPhone.stored.get(key),
    set: (key: string, value: string) => void mockPhone.stored.set(key, value),
    remove: (key: string) => mockPhone.stored.delete(key),
    clearAll: () => mockPhone.stored.clear(),
  })),
}));

jest.mock("@react-native-community/netinfo", () => ({
  fetch: async () => ({ isConnected: mockPhone.connected, type: "wifi" }),
  // The listener is not called on subscribing, but first when a test changes the connection.
  addEventListener: (listener: () => void) => mockListen(mockListeners.connection, listener),
}));

jest.mock("react-native/Libraries/Alert/Alert", () => ({
  default: {
    alert: (title: string, message?: string, buttons?: AlertOptions["buttons"], options?: object) =>
      mockPhone.alerts.push({ title, message, buttons, ...options }),
  },
}));

jest.mock("react-native/Libraries/AppState/AppState", () => ({
  default: {
    currentState: "active",
    addEventListener: (event: string, listener: () => void) => ({
      remove: event === "change" ? mockListen(mockListeners.appState, listener) : () => {},
    }),
  },
}));

jest.mock("react-native/Libraries/Utilities/BackHandler", () => ({
  default: {
    // The set keeps the order of subscribing, which `phone.pressBack` reverses to ask the newest
    // handler first.
    addEventListener: (_: string, handler: BackKeyHandler) => ({ remove: mockListen(mockListeners.backKey, handler) }),
    exitApp: () => (mockPhone.exited = true),
  },
}));

// Android streams a form's file from its address. Here the address stands for the file's content.
const append = FormData.prototype.append;
FormData.prototype.append = function appendWithFiles(
  name: string,
  value: string | Blob | LocalFile,
  ...rest: unknown[]
) {
  const isLocal = typeof value === "object" && "uri" in value;
  const part = isLocal ? [new Blob([value.uri], { type: value.type }), value.name] : [value, ...rest];
  Reflect.apply(append, this, [name, ...part]);
};
// The class is Node's own, which the next test file shares.
afterAll(() => void (FormData.prototype.append = append));

jest.mock("react-native-pdf", () => jest.requireActual<typeof import("react-native")>("react-native").View);

// The player is the video's id itself, so a view that is handed the player shows which video it
// has.
jest.mock("react-native-youtube-bridge", () => ({
  useYouTubePlayer: (videoId: string) => videoId,
  YoutubeView: jest.requireActual<typeof import("react-native")>("react-native").View,
}));
