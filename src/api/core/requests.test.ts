/*
 * Drives the request layer from the endpoint functions down to what reaches the sandbox, and back
 * up to the text a user would see. Most checks read the last recorded request or the way a promise
 * rejects. Faults and canned replies are set up before the call they are meant for, and the
 * offline tests cut the connection first.
 */
import { log } from "@platform/log";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox, sessionOf } from "@test/sandbox";

import { logout } from "../auth";
import { DELETE_MEDICAL_RECORD } from "../medicalRecords";
import { createPatient, fetchUsers } from "../patients";
import { getPharmacySettings } from "../pharmacy";
import { BASE_URL_VERSION_FIVE, DOMAIN, isBackEndAddress } from "./bases";
import { apiClientV5 } from "./clients";
import { failureText } from "./failures";
import { performGetRequest, performGetRequestWithTokenInHeaders } from "./requestHelpers";
import { segment } from "./wire";

const USER_INFO = `${BASE_URL_VERSION_FIVE}user/info`;
/**
 * For tests that look only at what was sent: a rejected call must not end them before they reach
 * the recorded request.
 */
const ignoreFailure = () => undefined;
const lastRequest = () => sandbox.requests.at(-1);

// Done here and not at the end of the test that fakes the timers, where a failed check would skip
// it.
afterEach(() => jest.useRealTimers());

describe("on the wire", () => {
  // "a&b=c" must be escaped to stay one value, null and undefined are what the styles treat
  // differently, and the empty text is kept by all three.
  const query = { q: "a&b=c", none: null, absent: undefined, empty: "" };

  test.each([
    ["a client", () => apiClientV5.get("/user/info", { params: query }), "?q=a%26b%3Dc&empty="],
    ["the plain helper", () => performGetRequest(USER_INFO, query), "?q=a%26b%3Dc&none=null&absent=undefined&empty="],
    [
      "the token helper",
      () => performGetRequestWithTokenInHeaders(USER_INFO, query, null),
      "?q=a%26b%3Dc&none=null&absent=undefined&empty=&",
    ],
  ])("%s writes its query", async (_, request, expected) => {
    await request().catch(ignoreFailure);
    expect(lastRequest()?.url).toBe(`/api/v5/user/info${expected}`);
    expect(lastRequest()?.headers).toMatchObject({ "x-app-name": "heliva-rn", "x-device-name": "Test phone" });
    expect(lastRequest()?.headers).not.toHaveProperty("token");
  });

  test("a form goes as multipart, in order, with absent values spelled out", async () => {
    const patient = { name: "Ali", gender: "Male", age: "", relationShip: "Son", patient_phone: "" };
    const { patients } = await createPatient(patient, sessionOf("regular"));
    expect(patients?.[0]?.name).toBe("Ali");
    // `patient` has neither `dob` nor `country_code`: the first arrives empty, the second as the
    // word that `form` makes of undefined.
    expect(lastRequest()?.fields.slice(7, 10)).toEqual([
      ["dob", ""],
      ["country_code", "undefined"],
      ["family_diseases", ""],
    ]);
  });

  test("a value cannot leave its path segment", () => {
    expect(segment("../a?b")).toBe("..%2Fa%3Fb");
    // Encoding leaves dots as they are, so ".." would come through unchanged and climb a level in
    // the address. It has to throw instead.
    expect(() => segment("..")).toThrow("Not a valid path segment");
  });
});

describe("credentials", () => {
  test("go only to the back end", async () => {
    // Cut short by its last character, the domain can run on into a longer host name or become the
    // user part before an "@". A comparison with the bare host as a prefix would accept both.
    const host = DOMAIN.slice(0, -1);
    expect([`${host}.evil.example/`, `${host}@evil.example/`].some(isBackEndAddress)).toBe(false);

    // A foreign address is not refused: `send` makes the request all the same, but without the
    // credential headers.
    await performGetRequestWithTokenInHeaders("https://evil.example/api/v5/user/info", null, "secret").catch(
      ignoreFailure,
    );
    expect(Object.keys(lastRequest()?.headers ?? {}).join()).not.toMatch(/token|key|cf-access/);
  });

  test("stay out of the log, also when the address holds them", async () => {
    await expect(logout("stale-token")).rejects.toMatchObject({ response: { status: 401 } });
    // `maskToken` replaces what follows "auth/signout/", up to the next "/", "?" or "&", with
    // "***".
    expect(log.warn).toHaveBeenLastCalledWith(expect.any(String), expect.stringMatching(/signout\/\*\*\*$/));
  });

  test("do not open another account's records", async () => {
    await expect(fetchUsers({ ...sessionOf("password"), ID: 1 })).rejects.toMatchObject({ response: { status: 403 } });
  });
});

// An empty reply becomes a `Refusal` without a message, and a dropped one an axios error whose
// message `failureText` passes over, so both end in the fallback.
test.each([
  ["http-500", "The server ran into a problem."],
  ["refuse", "The server refused this request."],
  ["empty", "Fallback"],
  ["drop", "Fallback"],
] as const)("a request answered with %s fails with a text for the user", async (mode, text) => {
  sandbox.faults.push({ match: "patient/save", mode });
  const patient = { name: "Ali", gender: "Male", age: "", relationShip: "Son", patient_phone: "" };
  expect(await createPatient(patient, sessionOf("regular")).catch((failure) => failureText(failure, "Fallback"))).toBe(
    text,
  );
});

// The text "0" is truthy, so a plain truth test would let it pass as a success. `saysNo` has to
// catch it.
test.each([false, 0, "0"])("`status` %j is a refusal, whether or not a success carries one", async (status) => {
  const refusal = { status, message: "No", data: { message: "Closed" } };
  replyOnce("delete_record", refusal);
  await expect(DELETE_MEDICAL_RECORD("7", "token")).rejects.toThrow("No");
  // The same reply gives "Closed" here, as this endpoint takes its text from `data` before the
  // outer `message`.
  replyOnce("settings/pharmacy", refusal);
  await expect(getPharmacySettings(1, 1, "token")).rejects.toThrow("Closed");
});

test("lists come without their empty entries", async () => {
  // Null goes only as an entry of a list. As the value of a field, like `name`, it stays.
  replyOnce("user/info", { data: [null, { name: null, tags: ["a", null] }] });
  expect(await apiClientV5.get("user/info")).toEqual({ data: [{ name: null, tags: ["a"] }] });
});

describe("offline", () => {
  beforeEach(() => phone.setConnected(false));

  test("a client's requests fail at once, behind one alert; a silent request just gives nothing", async () => {
    const reason = { message: "Not connected to internet", networkRetry: true };
    // Both calls start before either is awaited, so the second failure falls within the 500 ms in
    // which `tellOfNoConnection` stays quiet.
    const outcomes = await Promise.allSettled([1, 2].map(() => apiClientV5.get("user/info")));
    expect(outcomes).toMatchObject([{ reason }, { reason }]);
    await expect(performGetRequest(USER_INFO, null, true)).resolves.toBeUndefined();
    expect(phone.alerts).toHaveLength(1);
    expect(sandbox.requests).toEqual([]);
  });

  test.each([
    ["pressing Ok", () => phone.pressAlertButton("Ok")],
    ["tapping outside", () => phone.dismissAlert()],
  ])("helper requests share one alert, and %s fails them all", async (_, close) => {
    // Must come before the requests, since the first of them sets the timer that shows the alert.
    jest.useFakeTimers();
    // Not awaited yet: these promises settle only when the alert is closed, so waiting here would
    // hang the test.
    const outcomes = Promise.allSettled([1, 2, 3].map(() => performGetRequest(USER_INFO, null)));
    await jest.advanceTimersByTimeAsync(500);
    expect(phone.alerts).toHaveLength(1);

    await close();
    const failed = { status: "rejected", reason: { msg: "Not connected to internet", networkRetry: true } };
    expect(await outcomes).toMatchObject([failed, failed, failed]);
  });
});
