/*
 * Checks the start-up hook against the sandbox: what it sends, what it keeps in storage and when
 * it calls back. The first two tests wait for the callback before they look at the results, and
 * the last one moves a fake clock to the time limit.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";

import { getData } from "@/state/KeyValueStorage";
import { updateLocation } from "@/state/slices/appConfig";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { StoreProvider } from "@/state/StoreProvider";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox, sessionOf } from "@test/sandbox";

import { useAppConfiguration } from "./useAppConfiguration";

/**
 * The user and the place have to be in the store before this is called, because the hook reads
 * them once, when it mounts.
 */
function start() {
  const onDone = jest.fn();
  renderHook(() => useAppConfiguration(onDone), { wrapper: StoreProvider });
  return onDone;
}

// Runs even after a failed test, so the fake clock cannot leak into the next one.
afterEach(() => jest.useRealTimers());

test("the device registers under the selected city, and the reply is kept", async () => {
  store.dispatch(setUser(sessionOf("regular")));
  store.dispatch(updateLocation({ type: "locality", name: "Clifton", city_name: "Karachi" }));
  const onDone = start();
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(1));

  expect(sandbox.requestsTo("register_for_notifications")[0]?.fields).toContainEqual(["userCity", "Karachi"]);
  expect(Object.values(sandbox.world.pushTokens)).toEqual([1]);
  expect(await getData("medicalRecordsObject")).toMatchObject({ documentsLimit: 5, MaxSizeAllowed: 10 });
  expect(await getData("call_center_numbers")).toContain('"Karachi"');
});

test("upload limits that the server writes as texts are kept as numbers", async () => {
  const limits = { imagesLimit: "6", compressionFactor: "0.5", documents_limit: null };
  replyOnce("register_for_notifications", { status: true, ...limits });
  const onDone = start();
  await waitFor(() => expect(onDone).toHaveBeenCalled());
  // `toEqual` passes over undefined keys, so the null document limit and the absent file size
  // count as not stored.
  expect(await getData("medicalRecordsObject")).toEqual({ imagesLimit: 6, compressionFactor: 0.5 });
});

test("an unanswered connection alert holds the splash for eight seconds at most", async () => {
  jest.useFakeTimers();
  phone.connected = false;
  const onDone = start();
  // 7900 ms stops just short of the limit of 8000, and the next 100 reach it exactly.
  await act(() => jest.advanceTimersByTimeAsync(7900));
  expect(onDone).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(onDone).toHaveBeenCalledTimes(1);
});
