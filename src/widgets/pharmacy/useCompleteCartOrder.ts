import { use } from "react";

import type { MedicineSuccessParams } from "@/model/medicine";
import { FbEvents } from "@/services/analytics/FbEvents";

import { OrderDetailContext } from "./PharmacyProvider";

/** A medicine order stands, and nothing is left to pay ahead. What was entered for it would go into the next one. */
export function useCompleteCartOrder() {
  const { clearOrdered } = use(OrderDetailContext);

  return ({ from, revenue }: MedicineSuccessParams = {}) => {
    clearOrdered();
    if (from === "medicine") FbEvents.purchase(revenue, "medicine");
  };
}
