import { navigatorHeaderStyles } from "@/components/navigationHeader";
import { identityOf, nestedStack, route } from "@/navigation/routeDefinition";

import type { AppointmentDetailParams } from "./params";

export const AppointmentsListingStack = nestedStack("Appointments", [
  route("AppointmentListings", {
    screen: () => import("./list/AppointmentsRedesigned").then((file) => file.AppointmentsRedesigned),
  }),
  route("AppointmentListingsLegacy", {
    screen: () => import("./legacyList/AppointmentListingsLegacy").then((file) => file.AppointmentListingsLegacy),
    header: { title: "My Appointments", headerTitleStyle: navigatorHeaderStyles.headertitleText },
  }),
]);

const identity = ({ appointmentId }: AppointmentDetailParams) => identityOf([appointmentId]);

export const appointmentsRoutes = [
  route("AppointmentDetail", {
    screen: () => import("./detail/AppointmentDetail").then((file) => file.AppointmentDetail),
    identity,
  }),
  route("AppointmentDetailRedesigned", {
    screen: () => import("./booking/AppointmentDetailRedesigned").then((file) => file.AppointmentDetailRedesigned),
    identity,
  }),
  route("FollowUpAppointment", {
    screen: () => import("./followUp/FollowupAppointment").then((file) => file.FollowupAppointment),
    header: { title: "Follow-up Appointment" },
  }),
];
