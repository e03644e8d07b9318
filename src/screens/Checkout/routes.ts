import { navigatorHeaderStyles } from "@/components/navigationHeader";
import type { BookedAppointment, BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import type { DiscountInfo } from "@/model/payment";
import { notAvailableYet, route } from "@/Router/routeDefinition";

export interface ConsultationDetailsParams {
  isReschedule?: boolean;
  /** "Online Consultation" or "Clinic Visit", for analytics. */
  category?: string;
  /** Makes this the checkout of an instant call. */
  selectedSpeciality?: object;
}

export interface BookingDetailParams {
  bookingObj?: BookingObject;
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
  bookingObj?: Partial<BookingObject>;
  apptObj?: BookedAppointment | ServerId;
  discountInfo?: DiscountInfo | null;
  /** The road that led here, which decides where a failed payment goes. */
  previousScreen: "ConsultationConfirmation" | "AppointmentDetails" | "Appointments" | "Booking";
  /** The payment method's label, for analytics. */
  category?: string;
  source_from?: string | null;
  onGoBack?: (failureMessage?: string) => void;
}

export interface BookingSuccessParams {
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
  PaymentConfirmation: { apptObj: Partial<BookedAppointment> & { payment_url?: string } };
  BookingSuccessExperimental: BookingSuccessParams;
  AppointmentSuccess: BookingSuccessParams;
  PaymentMethodListing: undefined;
};

export const checkoutRoutes = [
  route("ConsultationDetails", {
    screen: notAvailableYet,
    options: { animation: "slide_from_right", gestureEnabled: true, gestureDirection: "horizontal" },
  }),
  route("BookingDetail", { screen: notAvailableYet, header: { title: "Confirm Booking" } }),
  route("Payment", { screen: notAvailableYet, header: { title: "Select Payment Methods" } }),
  route("PaymentConfirmation", { screen: notAvailableYet }),
  route("BookingSuccessExperimental", { screen: notAvailableYet, header: { title: "Appointment Confirmation" } }),
  route("AppointmentSuccess", { screen: notAvailableYet, header: { title: "Appointment Confirmation" } }),
  route("PaymentMethodListing", {
    screen: notAvailableYet,
    header: { title: "Select a payment method", headerStyle: navigatorHeaderStyles.borderedBar },
  }),
];
