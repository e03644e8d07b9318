/*
 * Follows a tap on the call button from the stored numbers to the number the phone opens and the
 * events it logs. Each test stores its own list of cities first, because both the lookup and the
 * call read it from storage.
 */
import { waitFor } from "@testing-library/react-native";

import { AppStorageKeys } from "@/state/AppStorageKeys";
import { setData } from "@/state/KeyValueStorage";
import { phone } from "@test/phone";

import { DEFAULT_HELIVA_NUMBER } from "../constants";
import { getCitySpecificNumber, performCitySpecificCall } from "./callCenter";

const KARACHI = { name: "Karachi", type: "city" };
const CLIFTON = { name: "Clifton", type: "locality", city_name: "Karachi" };
const NUMBERS = JSON.stringify({ cities: [{ name: "Karachi", call_center_number: "021 111 222" }] });

/**
 * The call is started without being awaited, so the opened link may turn up only after
 * `performCitySpecificCall` has resolved.
 */
const expectCallTo = (number: string) => waitFor(() => expect(phone.opened).toEqual([`tel:${number}`]));
const loggedEvents = () => phone.analytics.map(({ name }) => name);

test("a city has its own number, and a locality the default one", async () => {
  await setData(AppStorageKeys.CALL_CENTER_NUMBERS, NUMBERS);
  expect(await getCitySpecificNumber(KARACHI)).toBe("021 111 222");
  // The lookup does not go from a locality to its city, though Karachi has a number here. The call
  // in the next test does.
  expect(await getCitySpecificNumber(CLIFTON)).toBe(DEFAULT_HELIVA_NUMBER);
});

test.each(["granted", "blocked"] as const)(
  "a call from a locality reaches its city with the permission %s",
  async (answer) => {
    // A granted permission places the call and a blocked one opens the dialer; both must reach the
    // same number, without its spaces.
    phone.permissions.phone = answer;
    await setData(AppStorageKeys.CALL_CENTER_NUMBERS, NUMBERS);
    await performCitySpecificCall(CLIFTON);
    await expectCallTo("021111222");
    expect(loggedEvents()).toEqual(["Tapped to call", "user_action"]);
  },
);

test("a number that came without its leading zero is called with it", async () => {
  await setData(
    AppStorageKeys.CALL_CENTER_NUMBERS,
    JSON.stringify({ cities: [{ name: "Karachi", call_center_number: 3001234567 }] }),
  );
  await performCitySpecificCall(KARACHI);
  await expectCallTo("03001234567");
});

test.each([
  { stored: "", events: ["user_action"] },
  { stored: "{broken", events: [] },
])("with $stored stored, the user still reaches the default helpline", async ({ stored, events }) => {
  await setData(AppStorageKeys.CALL_CENTER_NUMBERS, stored);
  expect(await getCitySpecificNumber(KARACHI)).toBe(DEFAULT_HELIVA_NUMBER);
  await performCitySpecificCall(KARACHI);
  await expectCallTo(DEFAULT_HELIVA_NUMBER);
  expect(loggedEvents()).toEqual(events);
});
