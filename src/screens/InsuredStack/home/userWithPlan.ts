import { type UserRecord, isInsured } from "@/model/user";

import type { InsuredHome } from "./loadInsuredHome";

type Sources = Pick<InsuredHome, "freshUser" | "packageDetail" | "homescreenData">;

/** The user's record after a load of the home. Where the plan and the account disagree on cover, there is none. */
export function userWithPlan(current: UserRecord, { freshUser, packageDetail, homescreenData }: Sources): UserRecord {
  if (String(freshUser.is_insured) === "0") return freshUser;

  const merged = { ...current, ...freshUser, ...packageDetail, ...homescreenData?.package };
  const user_consent = homescreenData ? homescreenData.mr_consent : merged.user_consent;
  if (isInsured(merged) !== isInsured(freshUser)) return { ...freshUser, user_consent, is_insured: "0" };
  return { ...merged, user_consent, wallet_amount: freshUser.wallet_amount };
}
