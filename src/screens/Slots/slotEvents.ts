import type { PracticeLocationRecord } from "@/model/doctor";
import { isSet } from "@/model/flags";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { ScreenViewCategories, UserActionTypes } from "@/services/analytics/eventTypes";
import { FbEvents } from "@/services/analytics/FbEvents";
import { readAmount } from "@/services/texts/price";

export function logSlotClick(slotName: string, screenName: string) {
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "slot", {
    entity_name: slotName,
    screen_name: screenName,
    user_type: "Patient",
    source_of_action: ScreenViewCategories.LANDING.CALENDAR,
  });
}

export function logAddToCart({ app_payable_fee, fee, video_consultation }: Partial<PracticeLocationRecord>) {
  const amount = readAmount(app_payable_fee) > 0 ? app_payable_fee : fee;
  FbEvents.addToCart(amount, `appointment ${isSet(video_consultation) ? "VC" : "OPD"}`, 1);
}
