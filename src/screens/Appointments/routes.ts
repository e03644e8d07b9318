import { navigatorHeaderStyles } from "@/components/navigationHeader";
import type { BookingKind } from "@/model/bookingRecord";
import type { ServerFlag, ServerId } from "@/model/flags";
import { identityOf, nestedStack, route } from "@/Router/routeDefinition";

export interface AppointmentDetailParams {
  appointmentId: ServerId;
  /** The opening screen; those that end a booking make the way back lead to the Bookings tab. */
  fromScreen?: string;
  type?: BookingKind;
  /** Set by the record upload when it returns. */
  uploadSuccess?: boolean;
}

export interface FollowUpDetails {
  followUpBonus?: number | string;
  followUpIncentiveText?: string;
  followUpTitle: string;
  /** Short HTML texts. */
  followUpInfo?: string[];
  prePaymentAllowed?: ServerFlag;
  prePaymentRequired?: ServerFlag;
}

export interface FollowUpDocObject {
  appointmentId: ServerId;
  doctorId: ServerId;
  doctorName: string;
  hospitalId: ServerId;
  hospitalName: string;
  specialty: string;
}

export type AppointmentsTabRoutes = {
  /** `initialFilter` is the id of a filter chip. */
  AppointmentListings: { initialFilter?: string } | undefined;
  AppointmentListingsLegacy: undefined;
};

export type AppointmentsRoutes = AppointmentsTabRoutes & {
  AppointmentDetail: AppointmentDetailParams;
  AppointmentDetailRedesigned: AppointmentDetailParams;
  FollowUpAppointment: {
    followUpDetails?: FollowUpDetails;
    docObject?: FollowUpDocObject;
    showReminderModal?: boolean;
  };
};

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
