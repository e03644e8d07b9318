import { route } from "@/navigation/routeDefinition";

export const instantCallRoutes = [
  route("SelectSpeciality", {
    screen: () => import("./speciality/SelectSpeciality").then((file) => file.SelectSpeciality),
    insured: { screen: () => import("./insured/CoveredSpecialities").then((file) => file.CoveredSpecialities) },
  }),
  route("ConsultationConfirmation", {
    screen: () => import("./confirmation/ConsultationConfirmation").then((file) => file.ConsultationConfirmation),
  }),
  route("InstantCallPaymentWebView", {
    screen: () => import("./InstantCallPaymentWebView").then((file) => file.InstantCallPaymentWebView),
  }),
  route("InstantConsultationSpeciality", {
    screen: () => import("./InstantConsultationSpeciality").then((file) => file.InstantConsultationSpeciality),
    options: { gestureEnabled: false },
  }),
  route("RefundSuccess", { screen: () => import("./RefundSuccess").then((file) => file.RefundSuccess) }),
];
