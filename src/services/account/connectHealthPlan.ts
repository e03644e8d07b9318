import { getUpdatedUser } from "@/api/account";
import { getConmpaniesWithSetting } from "@/api/healthPlans";
import { formatData } from "@/model/healthPlan";
import { mergeUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";
import { log } from "@platform/log";

async function handleAutoLinked(token: string) {
  const reply = await getUpdatedUser(token).catch(() => undefined);
  // By now somebody else may be signed in.
  if (!reply?.data || currentUser().token !== token) return { outcome: "refresh-failed" } as const;
  store.dispatch(mergeUser(reply.data));
  return { outcome: "linked" } as const;
}

/**
 * Connects the user's employer plan. When the back end links it by itself the stored user is refreshed;
 * otherwise the user must choose, on `CompleteUserProfile` opened with `params`. Never rejects.
 */
export async function connectHealthPlan(token: string) {
  try {
    const reply = await getConmpaniesWithSetting(token);
    if (!reply.data) throw new Error("The reply lists no plans.");
    const data = formatData(reply.data);
    if (reply.auto_linked) return await handleAutoLinked(token);
    return {
      outcome: "choose",
      params: { user: null, goSomeWhere: "HomeScreen", isInsuranceChecked: true, data },
    } as const;
  } catch (error) {
    log.error("Error in handleToken:", error instanceof Error ? error.message : "");
    return { outcome: "lookup-failed" } as const;
  }
}
