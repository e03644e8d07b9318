/*
 * Registers the five instant call screens, pairing each route name with a function that imports
 * the screen's module only when it is called. The speciality picker goes through `route` and names
 * a second screen under `insured`; the other four go through `userRoute`.
 */
import { identityOf, route } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

export const instantCallRoutes = [
  route("SelectSpeciality", {
    screen: () => import("./speciality/SelectSpeciality").then((file) => file.SelectSpeciality),
    insured: { screen: () => import("./insured/CoveredSpecialities").then((file) => file.CoveredSpecialities) },
  }),
  userRoute("ConsultationConfirmation", {
    screen: () => import("./confirmation/ConsultationConfirmation").then((file) => file.ConsultationConfirmation),
    // The rating of a call must not return to a checkout that the call has interrupted.
    identity: (params) => (params.screenType === "feedback" ? identityOf([params.appointmentId]) : undefined),
  }),
  userRoute("InstantCallPaymentWebView", {
    screen: () => import("./InstantCallPaymentWebView").then((file) => file.InstantCallPaymentWebView),
  }),
  userRoute("InstantConsultationSpeciality", {
    // With the back swipe off, a stray gesture cannot take a patient away from the wait for a
    // doctor.
    screen: () => import("./InstantConsultationSpeciality").then((file) => file.InstantConsultationSpeciality),
    options: { gestureEnabled: false },
  }),
  userRoute("RefundSuccess", { screen: () => import("./RefundSuccess").then((file) => file.RefundSuccess) }),
];
