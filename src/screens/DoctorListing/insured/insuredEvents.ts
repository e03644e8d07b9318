/*
 * Reports the steps of an insured listing to the analytics services. The object holds no state:
 * callers pass in the item, place, reply or selection, and each method turns them into event
 * properties. The listing hook reports its opening on mount and then each first page that arrives,
 * the filter hook reports a change of pills, and the booking hook reports a consultation just
 * before it navigates.
 */
import type { DoctorRecord } from "@/model/doctor";
import type { DoctorSearchResponse } from "@/model/doctorSearch";
import { getLocation, type SelectedLocation } from "@/model/location";
import type { UserRecord } from "@/model/user";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { FbEvents } from "@/services/analytics/FbEvents";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { SPECIALITY } from "@/services/constants";

import type { ListingItem } from "../params";
import { filterParams } from "../search/filters";
import type { Filter } from "../search/pills";
import { getLocality } from "../search/subject";
import { CHOICES, type Selection, SORTS } from "./selection";
import type { listingNames } from "./wording";

export const insuredEvents = {
  opened(item: ListingItem | undefined, place: SelectedLocation) {
    AnalyticsService.logScreenView("Listings", item?.name ?? "", {
      listing_type: item?.type ?? "",
      source_of_action: "Home Screen",
      city: place.name,
    });
    // Other item types, and a listing opened by a link without an item, log the event with
    // undefined in place of the properties.
    const specialty = item?.type === SPECIALITY ? { Speciality_ID: item.id } : undefined;
    AnalyticsManager.logFirebaseEvent(FirebaseEventNames.VIEWED_DOCTOR_LISTING, specialty);
  },

  firstPageShown(reply: DoctorSearchResponse, names: ReturnType<typeof listingNames>, place: SelectedLocation) {
    FbEvents.viewContent("doctor_listing");
    // `replace` with a string changes the first match, so a web address becomes an app link with
    // the same path, and a reply without `url` sends undefined. The two availability flags are
    // false both for an absent block and for an empty doctor list.
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.VIEWED_DOCTOR_LISTING_WEBENGAGE, {
      ...names,
      Locality: getLocality(place),
      City: getLocation(place),
      url: reply.url?.replace("https://", "heliva://"),
      type: "Listings",
      "Result count": reply.total_records,
      "Online now doctors available": Boolean(reply.online_now_config_and_doctors?.online_now_doctors?.length),
      "heliva care doctors available": Boolean(
        reply.heliva_care_clinic_config_and_doctors?.heliva_care_clinic_doctors?.length,
      ),
    });
  },

  // `applied` is the list after the change, so the sort reported is the one now in force, and
  // switching a sort off is logged too. A near-me press arrives as "near_me" and matches neither
  // test, while expanding the search arrives as "distance" and counts as a sort.
  filterChanged(filter: Filter, { applied }: Selection) {
    if (CHOICES.includes(filter)) AnalyticsManager.logWebEngageEvent(WebEngageEventNames.USED_FILTER);
    if (SORTS.includes(filter) || filter === "distance")
      AnalyticsManager.logWebEngageEvent(WebEngageEventNames.USED_SORT, { "Sorted by": filterParams(applied).sorting });
  },

  consultationStarted(doctor: DoctorRecord, user: UserRecord) {
    AnalyticsManager.logWebEngageEvent("start-consultation-button-press-home-online_now-carousel", {
      user: user.ID,
      name: user.name,
      phone: user.phone,
      docID: doctor.worker,
      doctorName: doctor.doc_name,
      time: new Date(),
      clinicId: doctor.online_clinic_id,
    });
  },
};
