/*
 * Registers the medicine screens: four sit in a nested stack of their own, and a web view stands
 * beside that stack under two route names. Each screen is given as a function that imports its
 * module, so the module is not loaded before that function is called.
 */
import { nestedStack } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

import "./params";

const MedicineStack = nestedStack("MedicineStack", [
  userRoute("PharmacyList", { screen: () => import("./pharmacies/PharmacyList").then((file) => file.PharmacyList) }),
  userRoute("MedicineListing", {
    screen: () => import("./catalogue/MedicineListing").then((file) => file.MedicineListing),
  }),
  userRoute("OrderCategory", { screen: () => import("./pharmacies/OrderCategory").then((file) => file.OrderCategory) }),
  userRoute("MedicineCart", { screen: () => import("./cart/MedicineCart").then((file) => file.MedicineCart) }),
]);

/**
 * Shared by both web view routes, which differ in their name and header.
 */
const webView = () => import("./pharmacies/AppWebView").then((file) => file.AppWebView);

export const medicinesRoutes = [
  MedicineStack,
  userRoute("AppWebView", { screen: webView }),
  // Nothing in the app opens this one.
  userRoute("PaymentWebView", { screen: webView, header: { title: "Select Payment Methods" } }),
];
