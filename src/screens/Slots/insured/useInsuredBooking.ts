/*
 * Joins the route's booking, the loaded profile and the chosen slot into the booking that goes to
 * the next screen. The days and the selection live in useInsuredSlots; this hook adds what the
 * header shows, the choice of locations, the analytics and the navigation. Until data arrives the
 * booking comes from the route or from the location just picked, and afterwards from the loaded
 * data.
 */
import { useEffect, useState } from "react";

import { failureStatus } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { SelectedTime } from "@/model/booking";
import { bookingObjectOf } from "@/model/bookingObject";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isSameId } from "@/model/flags";
import { isInsured } from "@/model/user";
import { GoBack, navigateToAppointmentDetail, NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useUser } from "@/state/hooks";

import { logAddToCart, logSlotClick } from "../slotEvents";
import { bookableLocationsOf, bookingAt, pricedLocationOf, withSlot } from "./booking";
import type { DayPage } from "./dayPages";
import { type InitialData, UnknownDoctor } from "./fetchSlots";
import { logBookingScreenView, logSlotSelected, logSlotsViewed } from "./funnelEvents";
import { useInsuredSlots } from "./useInsuredSlots";

export type InsuredSlotsProps = ScreenProps<"Booking" | "AppointmentBookingInsuredScreen">;

/** Completes the route's booking with a location and a slot, and hands it on. */
export function useInsuredBooking(screen: InsuredSlotsProps) {
  // Kept from the first render, so params set on the route later do not change a booking under
  // way.
  const [params] = useState(screen.route.params);
  const { bookingObj: received, appointmentId, patientId, isReschedule, source_from } = params;
  const user = useUser();
  // What the header shows until the location has loaded.
  const [started, setStarted] = useState(received);
  // Outlives a change of location, unlike the data of the load.
  const [lastProfile, setLastProfile] = useState<InitialData["profile"]>();

  const slots = useInsuredSlots(params, {
    onSuccess({ profile, hospitalId, pages }) {
      setLastProfile(profile);
      const location = pricedLocationOf(profile, hospitalId);
      if (location) logAddToCart(location);
      // Not awaited, because the screen need not wait for analytics.
      if (pages.length > 0) void logSlotsViewed(params, pages);
    },
    onError(failure) {
      const isUnknown = failure instanceof UnknownDoctor || failureStatus(failure) === 404;
      // When a guest signs in to book, the slots load again, but the patient has gone on to checkout and must stay there.
      if (!screen.navigation.isFocused() || !isUnknown) return;
      HVBaseComponent.renderErrorToast("Profile does not exist");
      GoBack(screen);
    },
  });
  const { data, hospitalId } = slots;
  // The hospital id is not read by the effect; it is listed so that a change of location logs the
  // screen view again.
  useEffect(() => logBookingScreenView(params), [params, hospitalId]);

  const booking = data ? bookingAt({ ...data, received }) : started;
  // A location whose slots do not load must not keep the patient from the others.
  const profile = data?.profile ?? (slots.error ? lastProfile : undefined);
  const locations = profile ? bookableLocationsOf(profile, isInsured(user)) : [];

  function book(page: DayPage, slot: SelectedTime) {
    // There is no booking when the route brought only ids and nothing has loaded yet.
    if (!booking) return;
    const bookingObj = withSlot(booking, page, slot);
    // Remembers the slot before leaving, so that it is still selected when the patient comes back.
    slots.selectSlot(page.listed.date, slot.time);
    logSlotClick(slot.time, screen.route.name);
    logSlotSelected(bookingObj, page.listed.date);

    const details = { bookingObj, appointmentId, patientId, isReschedule, source_from, fromAppointmentBooking: true };
    // A guest has no token and signs in first, taking the booking along.
    if (user.token) navigateToAppointmentDetail(screen, details);
    else NavigateTo(screen, "Auth", { bookingObj, goSomeWhere: true });
  }

  function changeLocation(hospital: PracticeLocationRecord) {
    // Lets the header show the new location at once, while its slots are still loading.
    if (profile) setStarted(bookingObjectOf({ doctor: profile.doc, hospital }));
    slots.changeLocation(String(hospital.hospital_id));
  }

  // The location can be changed only if there is more than one, and not in a reschedule. The
  // current one is left out of the others by isSameId, as ids may differ in type.
  return {
    slots,
    booking,
    book,
    changeLocation,
    hospital: data && pricedLocationOf(data.profile, hospitalId),
    canChangeLocation: locations.length > 1 && !isReschedule,
    otherLocations: locations.filter(({ hospital_id }) => !isSameId(hospital_id, hospitalId)),
  };
}
