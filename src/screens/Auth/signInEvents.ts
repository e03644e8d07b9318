/*
 * Sends the analytics for sign-in. Each submitted step goes to WebEngage, with the appointment
 * details when the user is on the way to a booking. Finished logins and sign-ups are recorded as
 * user actions through one shared helper that takes the account's ID from the user record. A
 * sign-in by code then splits on whether the account is new: an existing one gives a single
 * Firebase event, a new one gives the whole set of sign-up events.
 */
import type { BookingObject } from "@/model/booking";
import type { UserRecord } from "@/model/user";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { FbEvents } from "@/services/analytics/FbEvents";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { WebEngageUserMethods } from "@/services/analytics/WebEngageUserMethods";
import { getDesiredFormattedDate } from "@/services/dates/format";
import { readDate } from "@/services/dates/readDate";
import { doctorAttributes, doctorOf } from "@/services/doctors/profileView";
import { isPakistaniCallingCode } from "@/services/people/phone";

/** How the user proved that the number is theirs. */
export type Proof = "password" | "code" | "voiceCode";

/**
 * Has a key for "phone" and for each Proof. A proof added to that type needs an event here too, or
 * the lookup in logSubmission finds none.
 */
const SUBMISSION_EVENTS = {
  phone: WebEngageEventNames.SUBMITTED_PHONE_NUMBER,
  password: WebEngageEventNames.SUBMITTED_PASSWORD,
  code: WebEngageEventNames.SUBMITTED_OTP,
  voiceCode: WebEngageEventNames.SUBMITTED_VOICE_OTP,
};

/**
 * The doctor's attributes are spread first, so a key written out below wins if both hold the same
 * name.
 */
function getDataToSendWebEngage(booking: BookingObject) {
  const day = booking.date && booking.date.date;
  return {
    ...doctorAttributes(doctorOf(booking, booking.hospital_city)),
    "Hospital ID": booking.hospital_id,
    "Practice location": booking.hospital_name,
    "Appointment datetime": readDate(`${day} ${booking.time}`).toJSON(),
    "Appointment date": getDesiredFormattedDate(day, "", "MMM DD"),
    "Appointment time slot": getDesiredFormattedDate(booking.time, "hh:mm", "LT"),
  };
}

/** A step of sign-in was submitted, perhaps on the way to a booking. */
export const logSubmission = (step: Proof | "phone", booking: BookingObject | null | undefined) =>
  AnalyticsManager.logWebEngageEvent(SUBMISSION_EVENTS[step], booking && getDataToSendWebEngage(booking));

const logAccountAction = (action: string, { ID }: UserRecord) =>
  AnalyticsService.logUserAction(action, "user", { entity_id: ID });

/**
 * "code" and "voiceCode" both count as a login by OTP; only "password" is told apart.
 */
export const logLoginEvent = (user: UserRecord, proof: Proof) =>
  logAccountAction(proof === "password" ? UserActionTypes.LOGGED_IN_PASSWORD : UserActionTypes.LOGGED_IN_OTP, user);

const getDataForSignUpWebEngage = (user: UserRecord) => ({
  "User ID": user.ID,
  "Signup source": "App",
  Channel: "Wallet Incentive",
  Location: isPakistaniCallingCode(user.country_code) ? "Local" : "International",
  Platform: "android",
});

/** After a sign-in by code. */
export function logSignUpLoginEvents(user: UserRecord, newAccount: boolean) {
  // Returning here keeps existing accounts out of the sign-up figures below.
  if (!newAccount) return AnalyticsManager.logFirebaseEvent(FirebaseEventNames.LOGGEDIN_USING_OTP);
  logAccountAction(UserActionTypes.SIGNED_UP, user);
  FbEvents.completeRegistration();
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.SIGNED_UP_WEBENGAGE, getDataForSignUpWebEngage(user));
  WebEngageUserMethods.userLogin(user.ID);
}
