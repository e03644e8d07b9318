/*
 * Exercises the shared core through its public functions: request headers per environment, stored
 * values, store restoring, endpoint paths, toast repeats, calendar days and number formats.
 * Requests are observed through the sandbox, which records what was sent. The runtime options, the
 * storage and the toast manager are module state, so each test sets up what it depends on before
 * it looks at results.
 */
import { act, renderHook } from "@testing-library/react-native";

import { storage } from "@platform/storage";
import { sandbox } from "@test/sandbox";

import { chatHttp, http } from "./api/clients";
import { API_ENDPOINTS } from "./api/endpoints";
import { useAuthStore } from "./auth/useAuthStore";
import { calculateDaysAgo } from "./format/dates";
import { formatKcal, formatPercent, formatWeight } from "./format/numbers";
import { getDynamicFontSize, SCREEN_WIDTH } from "./format/window";
import { useStoreHasHydrated } from "./hydration";
import { initRuntime } from "./runtimeState";
import { getFitData, setFitData } from "./storage";
import {
  clearAllToasts,
  showErrorToast,
  showInfoToast,
  showSuccessToast,
  showToast,
  showWarningToast,
  toastManager,
} from "./toasts/toastManager";

/**
 * Replaces the options of the test before, so only the environment differs between calls.
 */
const runIn = (environment: string) =>
  initRuntime({ apiKey: "key", environment, appName: "heliva-rn", appVersion: "1.0" });

/**
 * Swallows a rejected request, because only the headers that were sent matter here.
 */
async function headersOf(request: Promise<unknown>) {
  await request.catch(() => undefined);
  return sandbox.requests.at(-1)?.headers;
}

// Two tests install fake timers; restoring them here keeps a failed test from leaving the clock
// frozen for the next.
afterEach(() => jest.useRealTimers());

test("only staging's REST client sends the gateway's pair, and the chat client not even the API key", async () => {
  // The empty environment is stored as "production".
  runIn("");
  const production = await headersOf(http.get(API_ENDPOINTS.WEARABLES));
  expect(production).toMatchObject({ "x-api-key": "key", "x-vyofit-sdk-version": "4.3.0", "x-app-name": "heliva-rn" });
  expect(production).not.toHaveProperty("cf-access-client-secret");

  runIn("staging");
  expect(await headersOf(http.get(API_ENDPOINTS.WEARABLES))).toHaveProperty("cf-access-client-secret");
  expect(await headersOf(chatHttp.get(API_ENDPOINTS.RUVI_CHAT_HISTORY))).not.toHaveProperty("x-api-key");

  // Initialization accepts the unknown name; it is the request that rejects.
  runIn("elsewhere");
  await expect(http.get(API_ENDPOINTS.WEARABLES)).rejects.toThrow("Unknown VyoFit environment");
});

test("stored values are read back, and what is missing or unreadable gives the fallback", async () => {
  await setFitData("kept", { steps: 1 });
  // Written straight to storage, past the JSON step of setFitData, so that the text cannot be
  // parsed.
  await storage.setItem("broken", "{");
  // The last fallback is false, yet null is expected, since a falsy fallback is returned as null.
  const read = [getFitData("kept"), getFitData("broken", ["a"]), getFitData("missing", false)];
  expect(await Promise.all(read)).toEqual([{ steps: 1 }, ["a"], null]);
});

test("a persisted store counts as restored once it has been read", async () => {
  // Not awaited yet, so the first render sees the store while it is still being read.
  const restoring = useAuthStore.persist.rehydrate();
  const { result } = renderHook(() => useStoreHasHydrated(useAuthStore));
  expect(result.current).toBe(false);
  await act(async () => restoring);
  expect(result.current).toBe(true);
});

test("outside text cannot steer a request to another path", () => {
  // The slashes and the question mark are encoded, so the text stays one path segment and adds no
  // query of its own.
  expect(API_ENDPOINTS.NUTRITIONS(7, "../auth/user?x=")).toBe("/health-cards/..%2Fauth%2Fuser%3Fx%3D?days_ago=7");
  // Encoding leaves dots as they are, so ".." has to be refused outright.
  expect(() => API_ENDPOINTS.ACTIVITY_METRIC_REMOVE("..")).toThrow();
});

test("a toast is dropped when it repeats one of the last two seconds", () => {
  jest.useFakeTimers();
  const display = jest.fn();
  toastManager.registerCallback(display);

  showErrorToast("Done");
  showErrorToast("Done");
  // The function called decides the type, not the option: this one is displayed as "success".
  showSuccessToast("Done", { type: "error" });
  showInfoToast("Done");
  showWarningToast("Done");
  // Dropped as a repeat of the warning above; another position does not make it a new toast.
  showToast("Done", { position: "bottom", type: "warning" });
  jest.advanceTimersByTime(2000);
  showErrorToast("Done");
  // Forgets the recent toasts, so the same error is displayed again with no time passed.
  clearAllToasts();
  showErrorToast("Done");

  expect(display.mock.calls.map(([, { type }]) => type)).toEqual([
    "error",
    "success",
    "info",
    "warning",
    "error",
    "error",
  ]);
});

test("days ago are calendar days", () => {
  // Months count from 0, so this is five past midnight on 2 November. Ten minutes earlier is
  // already 1 day ago, and 24 October is 9.
  jest.useFakeTimers({ now: new Date(2026, 10, 2, 0, 5) });
  expect([new Date(2026, 10, 1, 23, 55), new Date(2026, 9, 24), undefined].map((day) => calculateDaysAgo(day))).toEqual(
    [1, 9, undefined],
  );
});

// The unit is chosen before rounding, so 999.6 stays in grams as "1,000 g", while 1500 is 1.5 kg
// and rounds to 2. The font case uses a base twice the window's width, which halves 14 to 7 on
// whatever window the test has.
test.each([
  [formatWeight(999.6), "1,000 g"],
  [formatWeight("1500"), "2 kg"],
  [formatWeight(1_500_000_000), "1500 t"],
  [formatWeight(undefined), "0 g"],
  [formatKcal(1234.5, "kcal"), "1,235 kcal"],
  [formatKcal("1,250"), "1,250"],
  [formatPercent(33.33), "33.33%"],
  [formatPercent("66.66666666666667"), "66.67%"],
  [formatKcal(1234, undefined, { compact: true }), "1.2K"],
  [getDynamicFontSize(14, SCREEN_WIDTH * 2), 7],
])("%s is written as %s", (written, expected) => expect(written).toBe(expected));
