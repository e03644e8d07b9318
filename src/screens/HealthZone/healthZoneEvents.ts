/*
 * Sends the health zone's analytics events through one function, logReader, which puts the current
 * user's details in front of the attributes of each event. The other functions only pick an event
 * name and gather its attributes.
 */
import type { ServerId } from "@/model/flags";
import type { CarouselDoctor, HealthZoneCategory, HealthZonePost } from "@/model/healthZone";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { currentUser } from "@/state/store";

/**
 * Undefined is allowed as a value, so callers can pass optional fields on without checking them
 * first.
 */
type Attributes = Record<string, ServerId | boolean | undefined>;

/** Every event of the health zone begins with who the reader is. */
export function logReader(name: keyof typeof WebEngageEventNames, attributes?: Attributes) {
  // The user is read at the moment of logging, so an event after a login or logout carries the new
  // state.
  const { ID, city, token } = currentUser();
  // The caller's attributes are spread last, so one named user_id, city or user_status would
  // replace the reader's own. The token itself is not sent, only whether there is one.
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames[name], {
    user_id: ID,
    city: city?.name,
    user_status: Boolean(token),
    ...attributes,
  });
}

export const logCategory = ({ category_id, category_name }: HealthZoneCategory) =>
  logReader("HEALTHZONE_CATEGORY_SELECT", { category_id, category_name });

export const PostShareWebEngageEvent = (post: { title?: string; ID?: ServerId } | undefined, link: string) =>
  logReader("POST_SHARE_BUTTON_CLICKED", { post_name: post?.title, post_id: post?.ID, post_url: link });

export const WebengageEventFindTheBestDoc = (extra: Attributes) => logReader("HZ_BUTTON_CLICKED_FIND_THE_BEST", extra);

/**
 * Spreading an undefined post adds nothing, so without a post the event carries the doctor's two
 * attributes and the reader's, and no empty keys for the rest.
 */
export const WebengageEventOnBookAppointment = (doctor: CarouselDoctor, post: HealthZonePost | undefined) =>
  logReader("HZ_CAROUSEL_BOOKED_APPOINTMENT_BUTTON_CLICKED", {
    doctor_id: doctor.ID,
    doctor_name: doctor.doc_name,
    ...(post && {
      category_name: post.category_id,
      speciality_name: post.spacialty_name,
      speciality_id: post.specialty_id,
    }),
  });
