import type { ServerId } from "@/model/flags";
import { route } from "@/navigation/routeDefinition";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    MedicineOrderListing: undefined;
    MedicineOrderDetail: { orderId: ServerId };
    labOrderDetails: { order_id: ServerId | undefined; booking_Id: ServerId | undefined };
    /** Lists lab orders unless `labSelectedBtn` is given and is not "Lab Orders". */
    PharmacyOrderListing: { labSelectedBtn?: string } | undefined;
    PharmacyOrderDetails: { order_id: ServerId };
  }
}

export const ordersRoutes = [
  route("MedicineOrderListing", {
    screen: () => import("./medicine/MedicineOrderListing").then((file) => file.MedicineOrderListing),
  }),
  route("MedicineOrderDetail", {
    screen: () => import("./medicine/MedicineOrderDetail").then((file) => file.MedicineOrderDetail),
  }),
  route("labOrderDetails", { screen: () => import("./lab/LabOrderDetails").then((file) => file.LabOrderDetails) }),
  route("PharmacyOrderListing", {
    screen: () => import("./history/PharmacyOrderListing").then((file) => file.PharmacyOrderListing),
  }),
  route("PharmacyOrderDetails", {
    screen: () => import("./history/PharmacyOrderDetails").then((file) => file.PharmacyOrderDetails),
  }),
];
