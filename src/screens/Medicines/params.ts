/*
 * Adds these screens to the app-wide route params, so that `ScreenProps` and navigation calls are
 * checked against them.
 */
import type { ServerId } from "@/model/flags";
import type { PharmacyOption } from "@/model/pharmacy";

export interface MedicineListingParams {
  pharmacyId: ServerId;
}

/**
 * The imports above make this a module, so the block extends the existing interface.
 */
declare module "@/navigation/routeParams" {
  interface RouteParams {
    MedicineStack: Nested<"PharmacyList" | "MedicineListing" | "OrderCategory" | "MedicineCart"> | undefined;
    PharmacyList: undefined;
    MedicineListing: MedicineListingParams;
    OrderCategory: MedicineListingParams & { options: readonly PharmacyOption[] };
    MedicineCart: undefined;
    AppWebView: { url: string };
    PaymentWebView: { url: string };
  }
}
