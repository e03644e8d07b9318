import type { HomeScreenData } from "@/model/home";
import { bannersOfType, listOf } from "@/model/homeBanners";
import type { HomeBanner, UpcomingLabItem } from "@/model/homeCards";

export const labKey = (lab: UpcomingLabItem) => lab.lab_booking_id ?? lab.id;

const isFirstOfItsBooking = (lab: UpcomingLabItem, index: number, labs: UpcomingLabItem[]) =>
  labKey(lab) == null || labs.findIndex((other) => labKey(other) === labKey(lab)) === index;

const orElse = <Item>(cards: Item[], fallback: Item | Item[] | null | undefined) =>
  cards.length > 0 ? cards : listOf(fallback);

/** What is in progress for the user. For each kind the home cards come first, and the home data stands in. */
export function ongoingActivity(banners: HomeBanner[], home: HomeScreenData | undefined) {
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
