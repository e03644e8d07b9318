/*
 * Works out what the user has in progress and how that differs from an earlier result.
 * `ongoingActivity` picks a source for each kind separately, then drops repeated lab bookings.
 * `splitActivity` compares two such results by key and returns both halves in the same shape, so
 * either can be used wherever a whole activity is.
 */
import type { HomeScreenData } from "@/model/home";
import { bannersOfType, listOf } from "@/model/homeBanners";
import type { HomeBanner, UpcomingLabItem } from "@/model/homeCards";

/**
 * A booking's number can arrive under either name, so compare labs through this key and not
 * through one field.
 */
export const labKey = (lab: UpcomingLabItem) => lab.lab_booking_id ?? lab.id;

/**
 * Labs without a key all stay, since nothing shows that they are the same booking. Keys 7, 7,
 * none, none keep the first, third and fourth.
 */
const isFirstOfItsBooking = (lab: UpcomingLabItem, index: number, labs: UpcomingLabItem[]) =>
  labKey(lab) == null || labs.findIndex((other) => labKey(other) === labKey(lab)) === index;

/**
 * One source or the other, never a mix: a single card hides the whole fallback list.
 */
const orElse = <Item>(cards: Item[], fallback: Item | Item[] | null | undefined) =>
  cards.length > 0 ? cards : listOf(fallback);

/** What is in progress for the user. For each kind the home cards come first, and the home data stands in. */
export function ongoingActivity(banners: HomeBanner[], home: HomeScreenData | undefined) {
  // Chosen before the repeats are dropped, so the home data's labs are filtered as well.
  const labs = orElse(bannersOfType(banners, "upcoming_lab_appointment"), home?.upcoming_lab_appointments);
  return {
    instantCalls: bannersOfType(banners, "instant_consultations_queue"),
    upcomingAppointment: orElse(bannersOfType(banners, "upcoming_appointment"), home?.upcoming_appointment),
    upcomingLabAppointments: labs.filter(isFirstOfItsBooking),
    upcomingPharmacy: orElse(bannersOfType(banners, "upcoming_medicine"), home?.upcoming_pharmacy).at(0),
    upcomingSurgery: orElse(bannersOfType(banners, "upcoming_surgery"), home?.upcoming_surgery).at(0),
  };
}

export type OngoingActivity = ReturnType<typeof ongoingActivity>;

/** Tells what the user has `found` on the screen from what is new since. */
export function splitActivity(now: OngoingActivity, found: OngoingActivity) {
  // Both halves take their items from `now`, so whatever has ended since is in neither, and what
  // was found shows its current details.
  function part(isNew: boolean): OngoingActivity {
    // With 5 in `found` and 5 and 6 in `now`, `part(false)` keeps 5 and `part(true)` keeps 6.
    const among = <Item>(items: Item[], earlier: Item[], keyOf: (item: Item) => unknown) =>
      items.filter((item) => isNew !== earlier.some((one) => keyOf(one) === keyOf(item)));

    return {
      instantCalls: among(now.instantCalls, found.instantCalls, ({ queue_id }) => queue_id),
      upcomingAppointment: among(now.upcomingAppointment, found.upcomingAppointment, ({ appt_id }) => appt_id),
      upcomingLabAppointments: among(now.upcomingLabAppointments, found.upcomingLabAppointments, labKey),
      // There is one card of each, whatever it shows.
      upcomingPharmacy: isNew === !found.upcomingPharmacy ? now.upcomingPharmacy : undefined,
      upcomingSurgery: isNew === !found.upcomingSurgery ? now.upcomingSurgery : undefined,
    };
  }
  return { found: part(false), added: part(true) };
}
