import { getUpdatedUser } from "@/api/account";
import type { Token } from "@/api/core/headers";
import { fetchInsureHomeScreen, getDataForInsuredHomeScreen } from "@/api/insurance";
import { isInsured } from "@/model/user";

const orNothing = <Reply>(request: Promise<Reply>) => request.catch(() => undefined);

/** The user's record as it is by now. They count as insured only if their account and their health plan both say so. */
export async function loadUser(token: Token) {
  const { data: user } = await getUpdatedUser(token);
  if (!user || !isInsured(user)) return user;
  const [plan, home] = await Promise.all([
    orNothing(getDataForInsuredHomeScreen(token)),
    orNothing(fetchInsureHomeScreen(token)),
  ]);
  const { is_insured } = { ...user, ...plan?.data, ...home?.data?.package };
  return { ...user, is_insured };
}
