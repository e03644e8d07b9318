import type { MedicineBookingRequest } from "@/api/pharmacy";
import { readWholeAmount } from "@/model/amount";
import { isSet } from "@/model/flags";
import type { PharmacySettings } from "@/model/pharmacy";
import type { UserRecord } from "@/model/user";
import type { BalanceField } from "@/services/account/freshBalance";

export type PaymentType = MedicineBookingRequest["payment_type"];

export interface PaymentChoice {
  method: PaymentType;
  usesWallet: boolean;
}

function offeredMethods({ prepayment_required, prepayment_allowed }: PharmacySettings): PaymentType[] {
  if (prepayment_required === 1) return ["ONLINE"];
  return prepayment_allowed === 1 ? ["CASH", "ONLINE"] : ["CASH"];
}

export const deliveryChargesOf = (settings: PharmacySettings) => readWholeAmount(settings.delivery_charges) ?? 0;

/** Everything that the form shows about money, and that the booking is then built from. */
export function billOf(cartTotal: number, settings: PharmacySettings, user: UserRecord, choice?: PaymentChoice) {
  const offered = offeredMethods(settings);
  const preferred = offered.includes("ONLINE") ? "ONLINE" : "CASH";
  const method = choice && offered.includes(choice.method) ? choice.method : preferred;
  // A plan that covers medicines takes the wallet's place.
  const drawsOn: BalanceField = isSet(user.is_medicine_covered) ? "opd_balance" : "wallet_amount";
  const balance = readWholeAmount(user[drawsOn]) ?? 0;
  // The server spends whatever the wallet holds, so it is asked to only while the form shows a balance.
  const offersWallet = balance > 0 && offered.includes("ONLINE");
  const usesWallet = offersWallet && method === "ONLINE" && (choice?.usesWallet ?? true);
  const deliveryCharges = deliveryChargesOf(settings);
  const total = cartTotal + deliveryCharges;
  const fromWallet = usesWallet ? Math.min(balance, total) : 0;

  return {
    offered,
    method,
    drawsOn,
    balance,
    offersWallet,
    usesWallet,
    deliveryCharges,
    total,
    due: { CASH: total, ONLINE: total - fromWallet },
  };
}

export type Bill = ReturnType<typeof billOf>;
