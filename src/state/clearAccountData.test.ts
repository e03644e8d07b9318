/*
 * Fills the store, the phone's key-value storage, the notification tray and the recent searches as
 * a signed-in user would, then runs the sign-out and the arrival of another user. The state is
 * compared with a snapshot from before sign-in, so a slice that keeps something of the account
 * fails the test. The tests share one store, and the order of steps inside them matters.
 */
import { saveToRecentSearches } from "@/services/doctors/recentSearches";
import { notifications } from "@platform/notifications";
import { webData } from "@platform/webView/webData";
import { phone } from "@test/phone";

import { AppStorageKeys } from "./AppStorageKeys";
import { clearAccountData, forgetLastUser } from "./clearAccountData";
import { getData, setData } from "./KeyValueStorage";
import { updateLocation } from "./slices/appConfig";
import { setDoctorSelection, updateBookedAppointmentDetails } from "./slices/booking";
import { addToCart, orderMedicinesFor } from "./slices/cart";
import { setHealthZoneTopics } from "./slices/healthzone";
import { addSelectedLab } from "./slices/labTest";
import { removePrefilledData, updateSyncingLoader } from "./slices/medicalRecord";
import { mergeUser, setEmail, setUser } from "./slices/user";
import { persistor, store } from "./store";

test("nothing of the account reaches the next user, and the phone's own choices stay", async () => {
  store.dispatch(updateLocation({ id: 2, name: "Karachi", type: "city" }));
  await setData(AppStorageKeys.FCM_TOKEN, "device");
  store.dispatch(removePrefilledData(true));
  // The city is set before this snapshot, so the final comparison also proves that sign-out leaves
  // it alone.
  const beforeSignIn = store.getState();

  store.dispatch(setUser({ ID: 1, token: "abc" }));
  store.dispatch(setEmail("sana@heliva.example"));
  store.dispatch(addSelectedLab({ id: 1 }));
  store.dispatch(addToCart({ id: 1, name: "Syrup", price: 120, quantity: 1 }));
  store.dispatch(setHealthZoneTopics({ data: [{ category_id: 4, selected: true }], showTopics: true }));
  store.dispatch(setDoctorSelection({ doctor: { doc_name: "Dr. Taimur Lodhi" }, hospital: undefined }));
  store.dispatch(updateBookedAppointmentDetails({ AppoId: "9" }));
  store.dispatch(removePrefilledData(false));
  store.dispatch(updateSyncingLoader({ patientName: "Hamza Khan" }));
  saveToRecentSearches({ id: 1, name: "Dr. Taimur Lodhi", type: "doctor" });
  await notifications.display({ channelId: "medical-record-pdf", title: "PDF_1.pdf", data: { pathToSave: "/1.pdf" } });
  const drafts = [AppStorageKeys.CLAIM_ID, AppStorageKeys.WALLET_AMOUNT, AppStorageKeys.USER_REFERRAL_URL];
  await Promise.all(drafts.map((key) => setData(key, "5")));
  await setData(AppStorageKeys.CALL_NOTIFICATION_DATA, { appointment_id: "7" });
  await setData(AppStorageKeys.RUNG_CALLS, [{ id: "7", until: 0 }]);
  await setData(AppStorageKeys.AWAITED_CALL, { queueId: 7, earlier: [] });

  await clearAccountData();
  // Checked before `forgetLastUser`, whose `resetBookingInfo` would also empty this field and hide
  // a sign-out that had left it.
  expect(store.getState().booking.bookingInfo.booked_appointment_details).toBeNull();
  // The store now knows only `lastId` 1, which differs from 2, so the cart, the booking and the
  // recent searches go. With `ID: 1` the call would return early and keep them.
  await forgetLastUser({ ID: 2 });
  // From a reply that was still on its way.
  store.dispatch(mergeUser({ user_nicename: "Sana" }));

  // Nothing resets `booking_type`; it matches because a doctor chosen without a hospital gives
  // "OPD", the initial type.
  expect(store.getState()).toEqual({ ...beforeSignIn, user: { ...beforeSignIn.user, lastId: 1 } });
  const { USER, RECENT_SEARCHES, CALL_NOTIFICATION_DATA, RUNG_CALLS, AWAITED_CALL } = AppStorageKeys;
  const accountKeys = [USER, RECENT_SEARCHES, CALL_NOTIFICATION_DATA, RUNG_CALLS, AWAITED_CALL, ...drafts];
  expect(await Promise.all(accountKeys.map(getData))).toEqual(accountKeys.map(() => null));
  expect([...phone.tray]).toEqual([]);
  expect(webData.clear).toHaveBeenCalled();
  expect(await getData(AppStorageKeys.FCM_TOKEN)).toBe("device");
  await persistor.flush();
});

// Without `orderedFor`, the cart would stay until somebody else signs in. `forgetLastUser` is not
// called here, so `clearAccountData` alone has to empty it.
test("a cart that has been ordered, and may be paid yet, goes at sign-out", async () => {
  store.dispatch(addToCart({ id: 1, name: "Syrup", price: 120, quantity: 1 }));
  store.dispatch(orderMedicinesFor("Hamza Khan"));
  await clearAccountData();
  expect(store.getState().cart).toMatchObject({ items: [], orderedFor: undefined });
});
