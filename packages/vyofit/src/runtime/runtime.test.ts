/*
 * Takes sign-in, health sync and sign-out through `vyoFit` against the sandbox, then reads the
 * stores and the sandbox's own records to see what came of it. Order matters within a test:
 * faults, held replies and fake timers are set before the call they are to affect, while the spy
 * on the connection comes after the sign-in that opens it.
 */
import { waitFor } from "@testing-library/react-native";

import { log } from "@platform/log";
import { printable } from "@platform/log/printable";
import { storage } from "@platform/storage";
import { ACCOUNTS } from "@sandbox/accounts/seed";
import { holdReply } from "@test/holdReply";
import { sandbox } from "@test/sandbox";

import { useAuthStore } from "../shared-core/auth/useAuthStore";
import { syncProviderStatsToBackend } from "../shared-core/health/pull";
import { useSpikeStore } from "../shared-core/health/useSpikeStore";
import { vyoFit } from "../vyoFit";

const OPTIONS = { apiKey: "key", environment: "demo", appName: "heliva-rn", appVersion: "1.0" };
const HEALTH_CONNECT = { is_connected: true, slug: "health-connect" };

const login = (as: "regular" | "password" = "regular") =>
  vyoFit.login({ name: "user", phone: ACCOUNTS[as].phone, age: null });

beforeEach(() => vyoFit.initSDK(OPTIONS));
afterEach(async () => {
  jest.useRealTimers();
  // A test may end with no session left or with a failing logout route, and the clean-up must not
  // fail for that.
  await vyoFit.logout().catch(() => undefined);
});

function spyOnStatistics() {
  const connection = useSpikeStore.getState().spikeResponse;
  if (!connection) throw new Error("There is no live connection.");
  return jest.spyOn(connection, "getStatistics");
}

test("a sync reads three past days and today, once per interval unless forced, and shared by those who force it", async () => {
  await login();
  const statistics = spyOnStatistics();
  // Month 2 is March. `advanceTimers` lets the fake clock run along with the real one, so that
  // awaited requests still finish.
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 15), advanceTimers: true });

  expect(await vyoFit.syncHealthData(HEALTH_CONNECT)).toBe(true);
  // At 15:00 on 10 March the range runs from midnight on 7 March to midnight on 11 March: the 7th,
  // 8th and 9th, plus the whole of today.
  expect(statistics).toHaveBeenCalledWith(
    expect.objectContaining({
      from: new Date(2026, 2, 7),
      to: new Date(2026, 2, 11),
      filter: { excludeManual: false, providers: ["healthConnect"] },
    }),
  );
  expect(await vyoFit.syncHealthData(HEALTH_CONNECT)).toBe(false);
  const forced = () => vyoFit.syncHealthData(HEALTH_CONNECT, true);
  expect(await Promise.all([forced(), forced()])).toEqual([true, true]);
  // One read is from the first sync and one is shared by the two forced calls; the call that
  // returned false added none.
  expect(statistics).toHaveBeenCalledTimes(2);

  jest.setSystemTime(new Date(2026, 2, 10, 15, 3));
  expect(await vyoFit.syncHealthData(HEALTH_CONNECT)).toBe(true);
});

test("a timer that knows no store to read leaves the next sync to a caller who does", async () => {
  jest.useFakeTimers({ advanceTimers: true });
  await login();
  expect(await vyoFit.syncHealthData(HEALTH_CONNECT)).toBe(true);
  await jest.advanceTimersByTimeAsync(125_000);
  // Had a tick during those 125 seconds counted as a sync, this unforced call could still fall
  // inside the interval and return false.
  expect(await vyoFit.syncHealthData(HEALTH_CONNECT)).toBe(true);
});

test("a brand linked on the web stops every sync, but not the next user's", async () => {
  await login();
  await vyoFit.syncHealthData(HEALTH_CONNECT);
  expect(await vyoFit.syncHealthData({ is_connected: true, slug: "kestrel" }, true)).toBe(false);
  // No brand is named here, yet the answer is still no: the block is remembered from the call
  // before.
  expect(await vyoFit.syncHealthData(null, true)).toBe(false);

  await vyoFit.logout();
  await login("password");
  expect(await vyoFit.syncHealthData()).toBe(true);
});

test("a pull in which no read succeeds is no sync", async () => {
  await login();
  sandbox.world.fitness.grants.healthConnect = [];

  expect(await vyoFit.syncHealthData(HEALTH_CONNECT)).toBe(false);
  await syncProviderStatsToBackend(useSpikeStore.getState().spikeResponse, "healthConnect");
  expect(useSpikeStore.getState().providerLastSyncedAt).toEqual({});
});

test("after a restart the timer starts once the sign-in is read, opens a connection and pulls the connected stores", async () => {
  await login();
  useSpikeStore.getState().addConnectedProvider("healthConnect");
  useSpikeStore.setState({ spikeResponse: null });
  // Copied out first and put back after `clearAuth`, because a persisted store writes each change
  // to storage and would leave the signed-out state there.
  const saved = (await storage.getItem("auth-storage")) ?? "";
  useAuthStore.getState().clearAuth();
  await storage.setItem("auth-storage", saved);
  jest.useFakeTimers({ advanceTimers: true });

  // Not awaited yet: `initSDK` has to run while the saved sign-in is still being read, or the wait
  // for it would go untested.
  const restored = useAuthStore.persist.rehydrate();
  vyoFit.initSDK(OPTIONS);
  await restored;
  await jest.advanceTimersByTimeAsync(120_000);

  const lastSync = () => Date.parse(sandbox.world.fitness.members[0]?.wearables[1]?.lastSyncedAt ?? "");
  await waitFor(() => expect(Date.now() - lastSync()).toBeLessThan(60_000));
});

test("sign-out forgets the user at once, and its late reply leaves the next sign-in alone", async () => {
  await login();
  const { accessToken } = useAuthStore.getState();
  const answer = holdReply("auth/logout");

  const leaving = vyoFit.logout();
  // Checked before any await, so this holds only if `logout` clears its state synchronously, ahead
  // of the reply.
  expect(vyoFit.isInitialized()).toBe(false);
  expect(useSpikeStore.getState()).toMatchObject({ spikeResponse: null, spikeConnectionParams: null });
  await login("password");
  await answer();
  await leaving;

  // `logout` makes its client before it clears the state, so the request still carries the first
  // user's token.
  expect(sandbox.requestsTo("auth/logout")[0]?.headers.authorization).toBe(`Bearer ${accessToken}`);
  expect(useAuthStore.getState().user?.name).toBe("Bilal Ahmed");
});

test("what a user has told of their body outlasts a renewed session, and is not taken for the next user's", async () => {
  await login();
  const body = { gender: "Female", heightValue: 165, heightUnit: "cm", dob: "1990-06-15", activityValue: 1.2 } as const;
  useAuthStore.getState().setUser({ body, weight: 74 });
  await login();
  expect(useAuthStore.getState().user).toMatchObject({ body, weight: 74 });
  await login("password");
  expect(useAuthStore.getState().user).toMatchObject({ name: "Bilal Ahmed" });
  expect(useAuthStore.getState().user?.body).toBeUndefined();
});

test.each(["auth/login", "health-data/connect"])("a sign-out while %s is awaited stays a sign-out", async (match) => {
  const answer = holdReply(match);
  const arriving = login();
  // The sandbox has issued a token by now, so in both cases the sign-out overtakes a sign-in that
  // the server has granted.
  await waitFor(() => expect(sandbox.world.fitness.members[0]?.tokens).toHaveLength(1));
  await vyoFit.logout().catch(() => undefined);
  await answer();
  await arriving;

  expect(vyoFit.isInitialized()).toBe(false);
  expect(useSpikeStore.getState().spikeConnectionParams).toBeNull();
});

test.each(["refuse", "empty", "http-500"] as const)("a sign-in that meets %s fails and says why", async (mode) => {
  sandbox.faults.push({ match: "auth/login", mode });
  await expect(login()).rejects.toThrow();
  expect(useAuthStore.getState()).toMatchObject({
    isAuthenticated: false,
    isLoading: false,
    loginError: expect.any(String),
  });
});

test("neither the token nor the vendor's signature is logged, whatever fails", async () => {
  // `mock.calls` is a live array: taken here, it fills up as the test runs.
  const lines = (["debug", "warn", "error"] as const).map((level) => jest.spyOn(log, level).mock.calls);
  await login();
  const { accessToken, user } = useAuthStore.getState();
  sandbox.faults = [{ match: "auth/logout", mode: "http-500" }];
  sandbox.world.fitness.grants.healthConnect = [];
  await vyoFit.syncHealthData(HEALTH_CONNECT, true);
  const refused = { applicationId: "other", endUserId: "0", signature: user?.spikeSignature ?? "" };
  useSpikeStore.setState({ spikeResponse: null, spikeConnectionParams: refused });
  await vyoFit.syncHealthData(HEALTH_CONNECT, true);
  await vyoFit.logout().catch(log.warn);

  const logged = JSON.stringify(lines.flat().map(printable));
  // The calls are grouped by level, not by time, so the pattern need not follow the order of the
  // steps. Without this proof that the failures were logged, the next check would show nothing.
  expect(logged).toMatch(/Could not read.*status code 500.*failed to restore/);
  for (const secret of [accessToken, user?.spikeSignature]) expect(logged).not.toContain(secret);
});

test("a store saved before there was an active provider takes its first", async () => {
  await storage.setItem(
    "spike-storage",
    JSON.stringify({ version: 0, state: { connectedProviders: ["samsungHealthData"] } }),
  );
  await useSpikeStore.persist.rehydrate();
  expect(useSpikeStore.getState().activeProvider).toBe("samsungHealthData");
});
