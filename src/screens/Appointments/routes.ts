/*
 * Registers the appointment screens: the two listings in a nested stack, the details and the
 * follow-up as routes of their own. Each `screen` is a function that imports its module when
 * called and picks the named component from it, so listing a route here does not load its code.
 */
import { navigatorHeaderStyles } from "@/components/navigationHeader";
import { identityOf, nestedStack } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

import type { AppointmentDetailParams } from "./params";

export const AppointmentsListingStack = nestedStack("Appointments", [
  userRoute("AppointmentListings", {
    screen: () => import("./list/AppointmentsRedesigned").then((file) => file.AppointmentsRedesigned),
    goSomeWhere: "appointmentsListing",
  }),
  // Nothing in the app opens this one.
  userRoute("AppointmentListingsLegacy", {
    screen: () => import("./legacyList/AppointmentListingsLegacy").then((file) => file.AppointmentListingsLegacy),
    header: { title: "My Appointments", headerTitleStyle: navigatorHeaderStyles.headertitleText },
    goSomeWhere: "appointmentsListing",
  }),
]);

/**
 * Only the appointment's id counts. Two openings of the same id have one identity, even if their
 * `type` or `fromScreen` differ.
 */
const identity = ({ appointmentId }: AppointmentDetailParams) => identityOf([appointmentId]);

export const appointmentsRoutes = [
  userRoute("AppointmentDetail", {
    screen: () => import("./detail/AppointmentDetail").then((file) => file.AppointmentDetail),
    identity,
    goSomeWhere: "Appointment_Details",
  }),
  userRoute("AppointmentDetailRedesigned", {
    screen: () => import("./booking/AppointmentDetailRedesigned").then((file) => file.AppointmentDetailRedesigned),
    identity,
  }),
  userRoute("FollowUpAppointment", {
    // These params have no `appointmentId` at their top level, so the shared `identity` does not
    // fit here.
    screen: () => import("./followUp/FollowupAppointment").then((file) => file.FollowupAppointment),
    header: { title: "Follow-up Appointment" },
  }),
];
