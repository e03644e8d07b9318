/*
 * Gathers the analytics events of the doctor listing under one object, so that callers pass
 * records and not event names. Opening a listing is reported as a screen view and as viewed
 * content, while the presses go through one click helper that fills in the screen name.
 */
import type { PracticeLocationRecord } from "@/model/doctor";
import type { SelectedLocation } from "@/model/location";
import { isOnlineLocation } from "@/model/practiceLocation";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { FbEvents } from "@/services/analytics/FbEvents";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";

import type { ListingItem } from "../params";

const SCREEN = "Doctor Listing";

/**
 * The source defaults to the screen itself; a press inside the location sheet names "Book
 * Consultation" instead, which tells it from a press on a card's location.
 */
const logClick = (entityType: "card" | "button", entity_name: string, source_of_action = SCREEN) =>
  logGA4AndWebEngageEvent({
    actionName: "click",
    entityType,
    data: { entity_name, screen_name: SCREEN, source_of_action },
  });

export const listingEvents = {
  opened(item: ListingItem | undefined, place: SelectedLocation) {
    AnalyticsService.logScreenView("Listings", item?.name ?? "", {
      listing_type: item?.type,
      source_of_action: "Doctor Listing Screen",
      city: place.name,
    });
    FbEvents.viewContent("doctor_listing");
  },
  doctorPressed: () => logClick("card", "Doctor Card"),
  onlyLocationBooked: () => logClick("button", "Book Consultation"),
  cardLocationPressed: (hospital: PracticeLocationRecord) =>
    logClick("card", isOnlineLocation(hospital) ? "Online Consultation Item Card" : "Visit Clinic Item Card"),
  sheetLocationPressed: (hospital: PracticeLocationRecord) =>
    logClick(
      "card",
      isOnlineLocation(hospital) ? "Online Consultation Appointment Location" : "Onsite Appointment Location",
      "Book Consultation",
    ),
};
