/*
 * Sends GA4 events stamped with the kind of user who is signed in. The user is read from the store
 * at each call, so a login or logout shows in the very next event. Failures are caught at two
 * levels: an unreadable user counts as "Guest" and the event still goes out, while a failed send
 * is logged and dropped.
 */
import { isInsured, type UserRecord } from "@/model/user";
import { currentUser } from "@/state/store";
import { ga4 } from "@platform/analytics/ga4";
import type { EventParams } from "@platform/analytics/types";
import { log } from "@platform/log";

function typeOf(user: UserRecord) {
  if (!user.token) return "Guest";
  if (isInsured(user)) return user.package_name ? `Insured Patient - ${user.package_name}` : "Insured Patient";
  // A null flag must become NaN first, because `Number(null)` is 0 and would pass for "Patient".
  // Both "0" and 0 give "Patient".
  return Number(user.is_insured ?? Number.NaN) === 0 ? "Patient" : "Guest";
}

function userType() {
  try {
    return typeOf(currentUser());
  } catch (error) {
    log.debug("Error getting user type:", error);
    return "Guest";
  }
}

/** Sends a GA4 event with the user's type as it is at this moment. Never rejects. */
export async function trackEvent(name: string, params?: EventParams) {
  try {
    // `user_type` comes after the spread so that it overrides one given by the caller.
    await ga4.logEvent(name, { ...params, user_type: userType() });
  } catch (error) {
    log.warn("Analytics error:", error);
  }
}
