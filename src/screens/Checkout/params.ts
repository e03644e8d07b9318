import type { BookedAppointment, BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import type { DiscountInfo } from "@/model/payment";
import type { BookingInfo } from "@/state/slices/booking";

interface ConsultationDetailsParams {
  /** What is being booked. Without it, the checkout keeps what the store holds as it opens. */
  booking?: BookingInfo;
  isReschedule?: boolean;
  /** The appointment being moved, and whose it is. */
  appointmentId?: ServerId;
  patientId?: ServerId;
  /** "Online Consultation" or "Clinic Visit", for analytics. */
  category?: string;
  /** Makes this the checkout of an instant call. */
  selectedSpeciality?: InstantSpeciality;
}

export interface BookingDetailParams {
  bookingObj?: Partial<BookingObject>;
  /** The appointment being moved. */
  appointmentId?: ServerId | null;
  /** With both ids, the booking's facts are loaded first. */
  doctorId?: ServerId | null;
  hospitalId?: ServerId | null;
  patientId?: ServerId | null;
  fromAppointmentBooking?: boolean | null;
  isReschedule?: boolean | null;
  source_from?: string | null;
  /** Confirming completes the appointment `apptId`, made before its payment was abandoned. */
  isTentative?: boolean;
  apptId?: ServerId;
}

export interface PaymentRouteParams {
  paymentUrl?: string | null;
  bookingObj?: Partial<BookingObject> | BookingInfo;
  apptObj?: BookedAppointment | ServerId;
  discountInfo?: DiscountInfo | null;
  /** The road that led here, which decides where a failed payment goes. */
  previousScreen: "ConsultationConfirmation" | "AppointmentDetails" | "Appointments" | "Booking";
  /** The payment method's label, for analytics. */
  category?: string;
  source_from?: string | null;
  onGoBack?: (failureMessage?: string) => void;
}

interface PaymentConfirmationParams {
  apptObj?: Partial<BookedAppointment>;
  /** Goes with the appointment when it is paid from here after all. */
  bookingObj?: PaymentRouteParams["bookingObj"];
  /** The gateway has reported the payment, which `apptObj` is too old to know of. */
  paidOnGateway?: boolean;
}

interface BookingSuccessParams {
  appointment?: BookedAppointment | ServerId;
  bookingObj?: Partial<BookingObject>;
  discountInfo?: DiscountInfo | null;
  isRescheduleAppointment?: boolean | "";
  /** "Payment" once the gateway has reported the payment, which `appointment` is too old to know of. */
  previousRoute?: string | null;
  isReschedule?: boolean | null;
  name?: string | null;
  paymentUrl?: string | null;
  source_from?: string | null;
  passwordSet?: boolean | null;
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    ConsultationDetails: ConsultationDetailsParams | undefined;
    BookingDetail: BookingDetailParams;
    Payment: PaymentRouteParams;
    PaymentConfirmation: PaymentConfirmationParams;
    BookingSuccessExperimental: BookingSuccessParams;
    AppointmentSuccess: BookingSuccessParams;
    PaymentMethodListing: undefined;
  }
}
