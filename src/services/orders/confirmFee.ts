import { Refusal } from "@/api/core/failures";
import { type Amount, readAmount } from "@/model/amount";

import { lookUpFirst } from "./lookUpFirst";

interface Fee<Priced> {
  shown: Amount;
  lookUp: () => Promise<Priced | undefined>;
  feeOf: (found: Priced) => Amount;
  /** Puts what was found on the screen. */
  show: (found: Priced) => void;
}

/** The wallet or the plan pays the fee as it is by now, without a page that names it. One that has changed is shown first. */
export async function confirmFee<Priced>({ shown, lookUp, feeOf, show }: Fee<Priced>) {
  const found = await lookUpFirst(lookUp());
  if (!found) return;
  const fee = readAmount(feeOf(found));
  if (fee === undefined || fee === readAmount(shown)) return;
  show(found);
  throw new Refusal({ message: "The fee has changed. Please check the amount and confirm again." });
}
