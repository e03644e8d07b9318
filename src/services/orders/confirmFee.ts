import { Refusal } from "@/api/core/failures";
import { type Amount, readAmount } from "@/model/amount";

import { pkrCommaSeparatedCurrency } from "../texts/price";
import { lookUpFirst } from "./lookUpFirst";

interface Fee<Priced> {
  shown: Amount;
  lookUp: () => Promise<Priced | undefined>;
  feeOf: (found: Priced) => Amount;
  /** Puts what was found on the screen. */
  show: (found: Priced) => void;
}

/** Stops a payment whose fee has changed since it was shown, and shows the new one first. */
export async function confirmFee<Priced>({ shown, lookUp, feeOf, show }: Fee<Priced>) {
  const found = await lookUpFirst(lookUp());
  if (!found) return;
  const fee = readAmount(feeOf(found));
  if (fee === undefined || fee === readAmount(shown)) return;
  show(found);
  const news = fee ? `The fee has changed to ${pkrCommaSeparatedCurrency(fee)}` : "There is no fee any more";
  throw new Refusal({ message: `${news}. Please confirm again.` });
}
