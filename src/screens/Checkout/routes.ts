import { navigatorHeaderStyles } from "@/components/navigationHeader";
import { identityOf } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

export const checkoutRoutes = [
  userRoute("ConsultationDetails", {
    screen: () => import("./consultation/ConsultationDetailsScreen").then((file) => file.ConsultationDetailsScreen),
    options: { animation: "slide_from_right", gestureEnabled: true, gestureDirection: "horizontal" },
    // Another doctor's booking must not return to a checkout that was left open, nor a reschedule to a new booking's.
    identity: ({ booking, appointmentId }) =>
      identityOf([booking?.doctor?.worker, booking?.hospital?.hospital_id, appointmentId]),
  }),
  userRoute("BookingDetail", {
    screen: () => import("./patientDetails/PatientDetails").then((file) => file.PatientDetails),
    header: { title: "Confirm Booking" },
  }),
  userRoute("Payment", {
    screen: () => import("./payment/PaymentWebView").then((file) => file.PaymentWebView),
    header: { title: "Select Payment Methods" },
    // Paying for another appointment must not return to a gateway page that was left open.
    identity: ({ apptObj }) => identityOf([typeof apptObj === "object" ? apptObj.AppoId : apptObj]),
  }),
  userRoute("PaymentConfirmation", {
    screen: () => import("./confirmation/PaymentConfirmation").then((file) => file.PaymentConfirmation),
  }),
  userRoute("BookingSuccessExperimental", {
    screen: () => import("./success/BookingSuccessV2").then((file) => file.BookingSuccessV2),
    header: { title: "Appointment Confirmation" },
  }),
  // Nothing in the app opens this one.
  userRoute("AppointmentSuccess", {
    screen: () => import("./olderSuccess/BookingSuccess").then((file) => file.BookingSuccess),
    header: { title: "Appointment Confirmation" },
  }),
  // Nothing in the app opens this one.
  userRoute("PaymentMethodListing", {
    screen: () => import("./savedMethods/PaymentMethods").then((file) => file.PaymentMethods),
    header: { title: "Select a payment method", headerStyle: navigatorHeaderStyles.borderedBar },
  }),
];
