/*
 * Adds the pharmacy's screens, with the parameters they take, to the app's shared `RouteParams` by
 * declaration merging. Routes typed with `| undefined` can be opened without parameters, whereas
 * `OrderSuccess` must be given the id of the order it shows.
 */
import type { CityRecord } from "@/model/city";
import type { ServerId } from "@/model/flags";
import type { MedicineSuccessParams } from "@/model/medicine";
import type { Coordinates } from "@platform/position/types";

export interface PharmacyOrderParams {
  /** With "MedicineCart" the cart is ordered, and otherwise a prescription. */
  from?: string;
  pharmacyId?: ServerId;
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    Pharmacy: Nested<"PharmacyOrderDetail" | "Map" | "OrderSuccess" | "CitySelection"> | undefined;
    PharmacyOrderDetail: PharmacyOrderParams | undefined;
    PharmacyOrder: PharmacyOrderParams | undefined;
    Map: { onLocationPick?: (position: Coordinates) => void } | undefined;
    CitySelection: { onCitySelect?: (city: CityRecord) => void } | undefined;
    OrderSuccess: { order_id: ServerId };
    MedicineBookingSuccess: MedicineSuccessParams | undefined;
  }
}
