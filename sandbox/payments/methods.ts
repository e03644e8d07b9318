/*
 * Holds the names and icons of the payment methods and turns a request's method into one of their
 * keys.
 */
import type { PaymentMethodKey } from "@/model/payment";

import type { Call } from "../core/call";
import { fail } from "../core/refusals";

export const METHODS: Record<PaymentMethodKey, { name: string; icon: string }> = {
  CASH: { name: "Cash at Clinic", icon: "cash" },
  CREDIT_CARD: { name: "Credit / Debit Card", icon: "card" },
  JAZZ_CASH: { name: "JazzCash", icon: "jazz-cash" },
  EASY_PAISA: { name: "EasyPaisa", icon: "easy-paisa" },
  BANK_TRANSFER: { name: "Bank Transfer", icon: "bank" },
};

/**
 * The literal tuple type lets methodIn return a found entry as a PaymentMethodKey without a cast.
 */
export const ONLINE_METHODS = ["CREDIT_CARD", "JAZZ_CASH", "EASY_PAISA", "BANK_TRANSFER"] as const;

export const methodIconUrl = (origin: string, key: PaymentMethodKey) =>
  `${origin}/media/icons/${METHODS[key].icon}.svg`;

/** The request's `payment_method`: a key, or "cash" or "online" from the older checkout. */
export function methodIn(call: Call): PaymentMethodKey {
  // Upper-casing first means "jazz_cash" and "JAZZ_CASH" both match.
  const name = call.required("payment_method").toUpperCase();
  if (name === "CASH") return "CASH";
  if (name === "ONLINE") return "CREDIT_CARD";
  // CASH is not in this list, so it has to be accepted earlier.
  return ONLINE_METHODS.find((key) => key === name) ?? fail(422, "The payment method is not valid.");
}
