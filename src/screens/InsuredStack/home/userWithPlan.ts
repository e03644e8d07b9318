import { type UserRecord, isInsured } from "@/model/user";

import type { InsuredHome } from "./loadInsuredHome";

type Sources = Pick<InsuredHome, "freshUser" | "packageDetail" | "homescreenData" | "tilesFailure">;

/** The user's record after a load of the home. They count as insured only if their account and their plan both say so. */
export function userWithPlan(
  current: UserRecord,
  { freshUser, packageDetail, homescreenData, tilesFailure }: Sources,
): UserRecord {
  if (String(freshUser.is_insured) === "0") return freshUser;

  const merged = { ...current, ...freshUser, ...packageDetail, ...homescreenData?.package };
  const user_consent = homescreenData ? homescreenData.mr_consent : merged.user_consent;
  if (isInsured(merged) !== isInsured(freshUser)) return { ...freshUser, user_consent, is_insured: "0" };
  // A plan that tells no balance must not show that of the plan before.
  const { opd_balance } = tilesFailure ? current : { ...homescreenData?.package };
  return { ...merged, user_consent, opd_balance, wallet_amount: freshUser.wallet_amount };
}
