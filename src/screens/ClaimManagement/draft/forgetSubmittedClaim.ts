import { getClaimDetail } from "@/api/claims";
import type { UserRecord } from "@/model/user";
import { exactPrice } from "@/services/texts/price";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { isSignedIn } from "@/state/store";
import { showAlert } from "@platform/alerts";
import { log } from "@platform/log";

/**
 * A claim that was left goes on in its draft. If it was submitted after all, without an answer that the app lived to see, the
 * patient is told, and so does not claim the same again.
 */
export async function forgetSubmittedClaim(user: UserRecord) {
  const id = await getDataOrNull(AppStorageKeys.CLAIM_ID);
  const claim = id ? await getClaimDetail(id, user.token).catch(() => undefined) : undefined;
  if (!claim?.submitted_date || !isSignedIn(user)) return;
  setData(AppStorageKeys.CLAIM_ID, "").catch(log.warn);
  showAlert({
    title: "OPD Claim Submitted",
    message: `Your last claim, of ${exactPrice(claim.claim_amount)}, has been submitted. You need not file it again.`,
  });
}
