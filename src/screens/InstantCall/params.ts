import type { ServerId } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import type { PaymentMethodRecord } from "@/model/payment";
import type { UserRecord } from "@/model/user";

export type ConsultationConfirmationParams =
  /** A new call: whom it is for, its payment, and the permissions. */
  | { screenType: "flow"; selectedSpeciality: InstantSpeciality; paymentMethods?: PaymentMethodRecord[] }
  /** A call that is paid and queued already. */
  | { screenType: "rejoin"; selectedSpeciality: InstantSpeciality; queueId: ServerId | undefined }
  /** The rating of a call that has ended on the classic call screen. */
  | { screenType: "feedback"; appointmentId: ServerId | undefined; isInstantCall?: boolean };

export interface InstantConsultationSpecialityParams {
  /** Opens already asking for a doctor of `selectedCategory`. */
  connecting?: boolean;
  selectedCategory?: InstantSpeciality;
  avatars?: string[];
  paymentQueueId?: ServerId;
  /** Kept by the screen itself, so that another doctor's call leads back to the wait. */
  isWaiting?: boolean;
  /** With `TYPE` and `city`, the listing that an insured user can book from instead. */
  endpointUrl?: string;
  TYPE?: string;
  city?: string;
}

interface InstantCallPaymentParams {
  paymentUrl?: string;
  getPaymentConfirmation?: (paid: boolean) => void;
  /** What analytics call the payment method. */
  eventEnityType?: string;
  fee?: number | string;
}

/** Why a user who has paid gives up waiting: to leave, or to book a time slot. */
export type RefundReason = "leave" | "book";

interface RefundSuccessParams {
  type?: RefundReason | "feedback_success";
  selectedCategory?: InstantSpeciality;
  appointmentId?: ServerId;
  hospital_id?: ServerId;
  docId?: ServerId;
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    /** Sign-in hands over its user, who may not have reached the store yet. */
    SelectSpeciality: { userData?: UserRecord } | undefined;
    ConsultationConfirmation: ConsultationConfirmationParams;
    InstantCallPaymentWebView: InstantCallPaymentParams | undefined;
    InstantConsultationSpeciality: InstantConsultationSpecialityParams | undefined;
    RefundSuccess: RefundSuccessParams | undefined;
  }
}
