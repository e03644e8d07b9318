/*
 * Serves the payment methods offered for a booking, the account's saved methods and the receipt
 * files. What is offered depends on a prepayment rule, taken from the doctor's practice, the lab
 * or the kind of booking, which selects a fixed list of keys. Saved methods live in the world's
 * list, whose order matters because the first one of an account counts as its most recent.
 */
import type { PaymentMethodKey, PaymentMethodRecord, SavedPaymentMethodRecord } from "@/model/payment";

import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { fail } from "../core/refusals";
import { labWithId } from "../labs/catalogue";
import { practiceIn } from "../slots/routes";
import { methodIconUrl, METHODS, ONLINE_METHODS } from "./methods";
import { serveReceipt } from "./receipts";
import type { SavedMethod } from "./savedMethods";

/**
 * The order of the keys here is the order in which the app receives the methods.
 */
const KEYS_BY_PREPAYMENT: Record<"none" | "optional" | "required", readonly PaymentMethodKey[]> = {
  none: ["CASH"],
  optional: ["CASH", ...ONLINE_METHODS],
  required: ONLINE_METHODS,
};

/**
 * A doctor takes precedence over a lab, and the booking type is read only when neither is given.
 * Only a practice can bring a discount.
 */
function termsIn(call: Call) {
  if (call.text("doctor_id")) return practiceIn(call).practice;
  if (call.text("lab_id")) return { prepayment: labWithId(call.number("lab_id")).prepayment, discountPercent: 0 };
  // Without a doctor or lab, a call must be prepaid, while other bookings may also be paid in
  // cash.
  const isCall = ["VC", "INSTANT_VC"].includes(call.text("booking_type") ?? "");
  return { prepayment: isCall ? "required" : "optional", discountPercent: 0 } as const;
}

function offeredMethods(call: Call): PaymentMethodRecord[] {
  call.account();
  const { prepayment, discountPercent } = termsIn(call);
  // A discount of 10 puts "10% off" on the online methods; cash keeps an empty pill.
  return KEYS_BY_PREPAYMENT[prepayment].map((key) => ({
    key,
    name: key === "CASH" && call.text("lab_id") ? "Cash at Lab" : METHODS[key].name,
    icon: methodIconUrl(call.origin, key),
    icons: [],
    discount: { pill_text: key !== "CASH" && discountPercent > 0 ? `${discountPercent}% off` : "" },
  }));
}

const savedRecord = (origin: string, { id, method, brand, number }: SavedMethod): SavedPaymentMethodRecord => ({
  id,
  gateway: brand,
  name: brand,
  identifier: number,
  image_url: methodIconUrl(origin, method),
});

export function paymentRoutes(api: Api) {
  api.post("api/v4/payment/methods", (call) => ({ status: true, data: offeredMethods(call) }));

  api.get("api/v4/payment/user-payment-methods", (call) => {
    const records = call.own(call.world.savedMethods).map((saved) => savedRecord(call.origin, saved));
    // The first record is the last used, because withLastUsed moves it to the front. With none
    // saved, the answer is an empty list, not null.
    return { status: true, data: call.flag("get_recent") ? (records[0] ?? []) : records };
  });

  api.delete("api/v4/payment/user-payment-methods/:id", (call) => {
    const { savedMethods } = call.world;
    // An unknown id ends in the 404 before ownership is looked at.
    const saved = call.owned(
      savedMethods.find(({ id }) => id === call.number("id")) ?? fail(404, "Payment method not found."),
    );
    // Puts a new array in the world, leaving out just this object and keeping the others' order,
    // so the next one becomes the most recent.
    call.world.savedMethods = savedMethods.filter((other) => other !== saved);
    return { status: true, message: "Payment method deleted." };
  });

  api.get("files/receipts/:file", serveReceipt);
}
