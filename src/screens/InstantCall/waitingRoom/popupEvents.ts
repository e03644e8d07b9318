/*
 * Logs what patients see and tap while they wait: the nudge as a screen view, taps as click
 * actions through `click`. The speciality's name goes along as `source_of_action`, except for
 * icons, which send a fixed text.
 */
import type { InstantSpeciality } from "@/model/instantCall";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";

// These go to GA4 alone.

const SCREEN = "Instant Consultation Speciality";
const POPUP = "instant_wait_popup";

/**
 * May be undefined, since the nudge's hook passes on whatever speciality it was given.
 */
type Speciality = InstantSpeciality | undefined;

const click = (type: string, entity_name: string, screen_name: string, source_of_action: string | undefined) =>
  AnalyticsService.logUserAction(UserActionTypes.CLICK, type, { entity_name, screen_name, source_of_action });

/**
 * Called whenever the nudge comes up, so a patient who keeps waiting can log several views.
 */
export const logNudge = (speciality: Speciality) =>
  AnalyticsService.logScreenView(POPUP, SCREEN, { source_of_action: speciality?.specialization_name });

export const logNudgeButton = (name: string, speciality: Speciality) =>
  click("button", name, POPUP, speciality?.specialization_name);

export const logCallCard = ({ specialization_name }: InstantSpeciality) =>
  click("instant call card", "instant call card", SCREEN, specialization_name);

export const logIcon = (name: string) => click("icon", name, SCREEN, "Instant Consultation Speciality Listing");
