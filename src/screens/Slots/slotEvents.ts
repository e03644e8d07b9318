/*
 * Reports two moments of a booking to analytics: the tap on a slot, and the practice that goes
 * into the cart.
 */
import type { PracticeLocationRecord } from "@/model/doctor";
import { isSet } from "@/model/flags";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { ScreenViewCategories, UserActionTypes } from "@/services/analytics/eventTypes";
import { FbEvents } from "@/services/analytics/FbEvents";
import { payableFee } from "@/services/doctors/fees";

export function logSlotClick(slotName: string, screenName: string) {
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "slot", {
    entity_name: slotName,
    screen_name: screenName,
    user_type: "Patient",
    source_of_action: ScreenViewCategories.LANDING.CALENDAR,
  });
}

/**
 * The amount is the practice's payable fee, and a set video flag turns the label from "appointment
 * OPD" into "appointment VC".
 */
export const logAddToCart = (practice: Partial<PracticeLocationRecord>) =>
  FbEvents.addToCart(payableFee(practice), `appointment ${isSet(practice.video_consultation) ? "VC" : "OPD"}`, 1);
