/*
 * Reports the profile screen's view and button clicks to analytics; each click carries the same
 * user type and source, and the default screen name unless another is given.
 */
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { FbEvents } from "@/services/analytics/FbEvents";
import { DOCTOR_DETAIL_SCREEN } from "@/services/doctors/profileView";

export const logContentView = () => FbEvents.viewContent("doctor_profile");

export const logButtonClick = (name: string, screenName = DOCTOR_DETAIL_SCREEN) =>
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", {
    entity_name: name,
    screen_name: screenName,
    user_type: "Patient",
    source_of_action: "doctor-profile",
  });
