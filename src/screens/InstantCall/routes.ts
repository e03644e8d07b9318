import { route } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

export const instantCallRoutes = [
  route("SelectSpeciality", {
    screen: () => import("./speciality/SelectSpeciality").then((file) => file.SelectSpeciality),
    insured: { screen: () => import("./insured/CoveredSpecialities").then((file) => file.CoveredSpecialities) },
  }),
  userRoute("ConsultationConfirmation", {
    screen: () => import("./confirmation/ConsultationConfirmation").then((file) => file.ConsultationConfirmation),
  }),
  userRoute("InstantCallPaymentWebView", {
    screen: () => import("./InstantCallPaymentWebView").then((file) => file.InstantCallPaymentWebView),
  }),
  userRoute("InstantConsultationSpeciality", {
    screen: () => import("./InstantConsultationSpeciality").then((file) => file.InstantConsultationSpeciality),
    options: { gestureEnabled: false },
  }),
  userRoute("RefundSuccess", { screen: () => import("./RefundSuccess").then((file) => file.RefundSuccess) }),
];
