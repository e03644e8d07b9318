/*
 * Defines the pharmacy's routes: four screens nested under "Pharmacy" and two that stand beside
 * it. Each screen is given as a function around a dynamic `import()`, so its module is requested
 * only when that function is called. `orderForm` serves two routes with the same form.
 */
import { nestedStack } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

import "./params";

const orderForm = () => import("./form/PharmacyOrder").then((file) => file.PharmacyOrder);

const PharmacyNavigation = nestedStack("Pharmacy", [
  userRoute("PharmacyOrderDetail", { screen: orderForm }),
  userRoute("Map", { screen: () => import("./delivery/MapComponent").then((file) => file.MapComponent) }),
  userRoute("OrderSuccess", { screen: () => import("./success/OrderSuccess").then((file) => file.OrderSuccess) }),
  userRoute("CitySelection", { screen: () => import("./delivery/CitySelection").then((file) => file.CitySelection) }),
]);

export const pharmacyRoutes = [
  PharmacyNavigation,
  // Nothing in the app opens this one.
  userRoute("PharmacyOrder", { screen: orderForm }),
  userRoute("MedicineBookingSuccess", {
    screen: () => import("./success/MedicineBookingSuccess").then((file) => file.MedicineBookingSuccess),
  }),
];
