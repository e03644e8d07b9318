/*
 * Finds the call-centre number for a place and calls it, falling back to the default helpline. The
 * numbers are read from storage on each request. The lookup answers for cities only, while the
 * call first resolves the place to its city, so the two can differ for a locality.
 */
import { getLocation, type CallCenterCity, type CallCenterNumbers, type SelectedLocation } from "@/model/location";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getData } from "@/state/KeyValueStorage";
import { log } from "@platform/log";

import { AnalyticsManager } from "../analytics/AnalyticsManager";
import { AnalyticsService } from "../analytics/AnalyticsService";
import { UserActionTypes } from "../analytics/eventTypes";
import { WebEngageEventNames } from "../analytics/WebEngageEventNames";
import { CITY, DEFAULT_HELIVA_NUMBER } from "../constants";
import { phoneText } from "../people/phone";
import { requestCallPhonePermission } from "./calls";

type Place = SelectedLocation | null | undefined;

/** Nothing until start-up has stored the numbers. */
async function readCallCenters() {
  const text = await getData(AppStorageKeys.CALL_CENTER_NUMBERS);
  // Undefined means nothing is stored, while an empty list means stored numbers without cities.
  // The call logs the city only in the second case.
  if (!text) return undefined;
  const numbers: CallCenterNumbers = JSON.parse(text);
  return numbers.cities ?? [];
}

/**
 * `||` rather than `??`, so an empty number also gives way to the default, as does a city that is
 * not listed.
 */
const numberIn = (city: string, callCenters: CallCenterCity[] | undefined) =>
  phoneText(callCenters?.find(({ name }) => name === city)?.call_center_number || DEFAULT_HELIVA_NUMBER);

/** A city's call-centre number, or the default helpline. A locality is not looked up by its city. Never rejects. */
export async function getCitySpecificNumber(place: Place) {
  if (place?.type !== CITY) return DEFAULT_HELIVA_NUMBER;
  return readCallCenters()
    .then((callCenters) => numberIn(place.name, callCenters))
    .catch(() => DEFAULT_HELIVA_NUMBER);
}

const logCallPress = (extra?: { city: string }) =>
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "Button", {
    entity_name: "call iconed floating button",
    screen_name: "Home Screen",
    source_of_action: "Home Screen",
    ...extra,
  });

/** Calls the call centre of the place's city. Whatever goes wrong, the user reaches the default helpline. */
export async function performCitySpecificCall(place: Place) {
  // Set before anything can fail, so an unreadable store leaves the default in place.
  let number = DEFAULT_HELIVA_NUMBER;
  try {
    const callCenters = await readCallCenters();
    const city = getLocation(place);
    // Assigned before the events are logged: if logging throws, the city's number is still the one
    // called.
    number = numberIn(city, callCenters);
    if (callCenters) AnalyticsManager.logWebEngageEvent(WebEngageEventNames.TAPPED_TO_CALL, { City: city });
    logCallPress(callCenters && { city });
  } catch (error) {
    log.warn("Error:", error);
  }
  // Outside the `try`, so the call goes ahead after a failure too. It handles its own errors and
  // needs no waiting for.
  void requestCallPhonePermission(number);
}
