import { getClaimDetail } from "@/api/claims";
import type { UserRecord } from "@/model/user";
import { exactPrice } from "@/services/texts/price";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { isSignedIn } from "@/state/store";
import { showAlert } from "@platform/alerts";
import { log } from "@platform/log";

/**
 * Starts a new draft, as that of a claim which was left holds other documents. If it was submitted after all, without an answer
 * that the app lived to see, the patient is told, and so does not claim the same again.
 */
export async function leaveLastClaim(user: UserRecord) {
  const id = await getDataOrNull(AppStorageKeys.CLAIM_ID);
  if (!id) return;
  await setData(AppStorageKeys.CLAIM_ID, "").catch(log.warn);
  const claim = await getClaimDetail(id, user.token).catch(() => undefined);
  if (!claim?.submitted_date || !isSignedIn(user)) return;
  showAlert({
    title: "OPD Claim Submitted",
    message: `Your last claim, of ${exactPrice(claim.claim_amount)}, has been submitted. You need not file it again.`,
  });
}
