import { nestedStack, route } from "@/navigation/routeDefinition";

import "./params";

const orderForm = () => import("./form/PharmacyOrder").then((file) => file.PharmacyOrder);

const PharmacyNavigation = nestedStack("Pharmacy", [
  route("PharmacyOrderDetail", { screen: orderForm }),
  route("Map", { screen: () => import("./delivery/MapComponent").then((file) => file.MapComponent) }),
  route("OrderSuccess", { screen: () => import("./success/OrderSuccess").then((file) => file.OrderSuccess) }),
  route("CitySelection", { screen: () => import("./delivery/CitySelection").then((file) => file.CitySelection) }),
]);

export const pharmacyRoutes = [
  PharmacyNavigation,
  route("PharmacyOrder", { screen: orderForm }),
  route("MedicineBookingSuccess", {
    screen: () => import("./success/MedicineBookingSuccess").then((file) => file.MedicineBookingSuccess),
  }),
];
