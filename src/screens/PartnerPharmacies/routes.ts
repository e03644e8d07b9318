/*
 * Declares the parameters of three routes and pairs each route name with a screen that is imported
 * on demand, when its loader function is called.
 */
import type { ServerId } from "@/model/flags";
import type { PharmacyOption } from "@/model/pharmacy";
import { route } from "@/navigation/routeDefinition";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    MedicineAndDiscountSelection: { options?: readonly PharmacyOption[] };
    AvailablePharmacies: undefined;
    Discountinfo: { labId: ServerId; city_id: ServerId };
  }
}

/**
 * The names repeat the keys of RouteParams above; each loader picks a named export out of the
 * imported module.
 */
export const partnerPharmaciesRoutes = [
  route("MedicineAndDiscountSelection", {
    screen: () => import("./MedicineAndDiscountSelection").then((file) => file.MedicineAndDiscountSelection),
  }),
  route("AvailablePharmacies", { screen: () => import("./PharmacyListing").then((file) => file.PharmacyListing) }),
  route("Discountinfo", { screen: () => import("./Discountinfo").then((file) => file.Discountinfo) }),
];
