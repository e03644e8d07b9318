import { nestedStack, route } from "@/navigation/routeDefinition";

import "./params";

const MedicineStack = nestedStack("MedicineStack", [
  route("PharmacyList", { screen: () => import("./pharmacies/PharmacyList").then((file) => file.PharmacyList) }),
  route("MedicineListing", {
    screen: () => import("./catalogue/MedicineListing").then((file) => file.MedicineListing),
  }),
  route("OrderCategory", { screen: () => import("./pharmacies/OrderCategory").then((file) => file.OrderCategory) }),
  route("MedicineCart", { screen: () => import("./cart/MedicineCart").then((file) => file.MedicineCart) }),
]);

const webView = () => import("./pharmacies/AppWebView").then((file) => file.AppWebView);

export const medicinesRoutes = [
  MedicineStack,
  route("AppWebView", { screen: webView }),
  route("PaymentWebView", { screen: webView, header: { title: "Select Payment Methods" } }),
];
