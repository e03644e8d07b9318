import type { BookingKind } from "@/model/bookingRecord";
import type { ServerFlag, ServerId } from "@/model/flags";
import type { Nested } from "@/navigation/routeParams";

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

declare module "@/navigation/routeParams" {
  interface RouteParams {
    Appointments: Nested<"AppointmentListings" | "AppointmentListingsLegacy"> | undefined;
    /** `initialFilter` is the id of a filter chip. */
    AppointmentListings: { initialFilter?: string } | undefined;
    AppointmentListingsLegacy: undefined;
    AppointmentDetail: AppointmentDetailParams;
    AppointmentDetailRedesigned: AppointmentDetailParams;
    FollowUpAppointment: {
      followUpDetails?: FollowUpDetails;
      docObject?: FollowUpDocObject;
      showReminderModal?: boolean;
    };
  }
}
