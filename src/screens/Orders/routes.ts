/*
 * Declares the parameters of the order routes and registers the screen behind each of them. The
 * names in the interface and in the list have to match, as one serves the type checker and the
 * other the running app.
 */
import type { ServerId } from "@/model/flags";
import { userRoute } from "@/navigation/userRoute";

/**
 * Merges these entries into the shared RouteParams, which is how ScreenProps knows the parameters
 * of a route by its name.
 */
declare module "@/navigation/routeParams" {
  interface RouteParams {
    MedicineOrderListing: undefined;
    MedicineOrderDetail: { orderId: ServerId };
    /**
     * Both keys must be written out by the caller, even when their value is undefined.
     */
    labOrderDetails: { order_id: ServerId | undefined; booking_Id: ServerId | undefined };
    /** Lists lab orders unless `labSelectedBtn` is given and is not "Lab Orders". */
    PharmacyOrderListing: { labSelectedBtn?: string } | undefined;
    PharmacyOrderDetails: { order_id: ServerId };
  }
}

/**
 * Each screen is behind a dynamic import, so its module is loaded when the route asks for it; the
 * then picks the named export.
 */
export const ordersRoutes = [
  userRoute("MedicineOrderListing", {
    screen: () => import("./medicine/MedicineOrderListing").then((file) => file.MedicineOrderListing),
  }),
  userRoute("MedicineOrderDetail", {
    screen: () => import("./medicine/MedicineOrderDetail").then((file) => file.MedicineOrderDetail),
  }),
  userRoute("labOrderDetails", { screen: () => import("./lab/LabOrderDetails").then((file) => file.LabOrderDetails) }),
  // Nothing in the app opens this one.
  userRoute("PharmacyOrderListing", {
    screen: () => import("./history/PharmacyOrderListing").then((file) => file.PharmacyOrderListing),
  }),
  userRoute("PharmacyOrderDetails", {
    screen: () => import("./history/PharmacyOrderDetails").then((file) => file.PharmacyOrderDetails),
  }),
];
