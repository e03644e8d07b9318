/*
 * Runs the start-up work that depends on the user and the selected place, and puts the results
 * into the key-value storage or the store. Only the stored package count and the push registration
 * are awaited, so a slow reply elsewhere does not hold up the caller. The call center numbers and
 * the registration each log their own failure, and one of them failing does not stop the other.
 */
import { getCallCenterNumbers, performRequestForRegisteringNotifications } from "@/api/startup";
import { getLocation, type SelectedLocation } from "@/model/location";
import { isInsured, type UserRecord } from "@/model/user";
import { setWebEngageUserData } from "@/services/account/marketingIdentity";
import { WebEngageUserMethods } from "@/services/analytics/WebEngageUserMethods";
import { DEFAULT_CITY } from "@/services/constants";
import { homeBanners, homeScreenData } from "@/services/startUp/homeContent";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getData, setData } from "@/state/KeyValueStorage";
import { setAppSettings, setDazizidaLabIds, setDazizidaLabTestTypes } from "@/state/slices/appSettings";
import { store } from "@/state/store";
import { tikTok } from "@platform/analytics/tikTok";
import { webEngage } from "@platform/analytics/webEngage";
import { log } from "@platform/log";
import { push } from "@platform/push";

const { CALL_CENTER_NUMBERS, FCM_TOKEN, INSURANCE_PACKAGES_ARRAY_LENGTH, MEDICAL_RECORDS_OBJECT } = AppStorageKeys;

/** A failed request carries its headers, so only the message is logged. */
const logAs = (text: string) => (error: unknown) => log.error(text, error instanceof Error ? error.message : error);
/** The next start writes the value again. */
const ignore = () => undefined;

/**
 * `||` puts the default city in place of an empty text as well as a missing one.
 */
const getUserCity = (place: SelectedLocation | null) => getLocation(place) || DEFAULT_CITY;

function initializeTikTokSDK() {
  tikTok.start().then(() => log.debug("TikTok SDK initialized successfully!"), logAs("Error initializing TikTok SDK:"));
}

/**
 * An empty reply leaves the numbers of an earlier start in storage. A failed request rejects to
 * the caller, while a failed write is dropped.
 */
async function fetchCallCenterNumbers() {
  const numbers = await getCallCenterNumbers();
  if (numbers) await setData(CALL_CENTER_NUMBERS, JSON.stringify(numbers)).catch(ignore);
}

/** Android's picker of pictures refuses a limit that is a text. */
const readLimit = (limit: number | string | null | undefined) => Number(limit) || undefined;

/**
 * Without a push token there is no request, so the upload limits and lab ids are not refreshed
 * either.
 */
async function registerForNotifications(user: UserRecord, city: string) {
  const pushToken = await push.getToken().catch(logAs("Error getting FCM token:"));
  if (!pushToken) return;
  webEngage.sendPushToken(pushToken);
  setData(FCM_TOKEN, pushToken).catch(ignore);

  const reply = await performRequestForRegisteringNotifications({ pushToken, city }, user);
  // A text such as "6" is stored as 6, while null, 0 and a text that is not a number all become
  // undefined.
  setData(MEDICAL_RECORDS_OBJECT, {
    imagesLimit: readLimit(reply.imagesLimit),
    documentsLimit: readLimit(reply.documents_limit),
    compressionFactor: readLimit(reply.compressionFactor),
    MaxSizeAllowed: readLimit(reply.medical_record_attachment_max_file_size),
  }).catch(ignore);
  // A missing list is dispatched as an empty one and so replaces what the store held.
  store.dispatch(setDazizidaLabIds(reply.dazizida_lab_ids ?? []));
  store.dispatch(setDazizidaLabTestTypes(reply.dazizida_test_types ?? []));
  WebEngageUserMethods.setInsuredStatus(isInsured(user) ? 1 : 0);
}

/** Loads what the rest of the app reads later. Resolves once the push registration has been tried; never rejects. */
export async function initializeConfiguration(user: UserRecord, place: SelectedLocation | null) {
  // Covers what throws synchronously and a failed read of the storage, so that the caller's wait
  // still ends.
  try {
    if (user.token) setWebEngageUserData(user);
    initializeTikTokSDK();
    // By the time that the splash gives way, Home's content can be there.
    if (!isInsured(user)) {
      homeBanners.start({ token: user.token });
      homeScreenData.start({ locationName: place?.name ?? DEFAULT_CITY, token: user.token });
    }
    // A count that was never stored becomes 1, but a stored 0 stays 0.
    const corporatePackagesLength = (await getData(INSURANCE_PACKAGES_ARRAY_LENGTH)) ?? 1;
    store.dispatch(setAppSettings({ corporatePackagesLength }));
    fetchCallCenterNumbers().catch(logAs("Error fetching call center numbers:"));
    await registerForNotifications(user, getUserCity(place)).catch(logAs("Error registering notifications:"));
  } catch (error) {
    log.error("Error initializing splash screen:", error);
  }
}
