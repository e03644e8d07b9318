import { navigatorHeaderStyles } from "@/components/navigationHeader";
import type { BookedAppointment, BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import type { DiscountInfo } from "@/model/payment";
import { route } from "@/Router/routeDefinition";
import type { BookingInfo } from "@/state/slices/booking";

interface ConsultationDetailsParams {
  isReschedule?: boolean;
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
  errorFromPaymentScreen?: string;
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
  /** The gateway has reported the payment, which `apptObj` is too old to know of. */
  paidOnGateway?: boolean;
}

interface BookingSuccessParams {
  appointment?: BookedAppointment | ServerId;
  bookingObj?: Partial<BookingObject>;
  discountInfo?: DiscountInfo | null;
  isRescheduleAppointment?: boolean | "";
  previousRoute?: string | null;
  isReschedule?: boolean | null;
  name?: string | null;
  paymentUrl?: string | null;
  source_from?: string | null;
  passwordSet?: boolean | null;
}

export type CheckoutRoutes = {
  ConsultationDetails: ConsultationDetailsParams | undefined;
  BookingDetail: BookingDetailParams;
  Payment: PaymentRouteParams;
  PaymentConfirmation: PaymentConfirmationParams;
  BookingSuccessExperimental: BookingSuccessParams;
  AppointmentSuccess: BookingSuccessParams;
  PaymentMethodListing: undefined;
};

export const checkoutRoutes = [
  route("ConsultationDetails", {
    screen: () => import("./consultation/ConsultationDetailsScreen").then((file) => file.ConsultationDetailsScreen),
    options: { animation: "slide_from_right", gestureEnabled: true, gestureDirection: "horizontal" },
  }),
  route("BookingDetail", {
    screen: () => import("./patientDetails/PatientDetails").then((file) => file.PatientDetails),
    header: { title: "Confirm Booking" },
  }),
  route("Payment", {
    screen: () => import("./payment/PaymentWebView").then((file) => file.PaymentWebView),
    header: { title: "Select Payment Methods" },
  }),
  route("PaymentConfirmation", {
    screen: () => import("./confirmation/PaymentConfirmation").then((file) => file.PaymentConfirmation),
  }),
  route("BookingSuccessExperimental", {
    screen: () => import("./success/BookingSuccessV2").then((file) => file.BookingSuccessV2),
    header: { title: "Appointment Confirmation" },
  }),
  route("AppointmentSuccess", {
    screen: () => import("./olderSuccess/BookingSuccess").then((file) => file.BookingSuccess),
    header: { title: "Appointment Confirmation" },
  }),
  route("PaymentMethodListing", {
    screen: () => import("./savedMethods/PaymentMethods").then((file) => file.PaymentMethods),
    header: { title: "Select a payment method", headerStyle: navigatorHeaderStyles.borderedBar },
  }),
];
