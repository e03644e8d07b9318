import { failureBody, failureText } from "@/api/core/failures";
import { performSwitchPackageRequest } from "@/api/insurance";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { InsurancePackageRecord } from "@/model/insuredHome";
import { useAppDispatch, useToken } from "@/state/hooks";
import { mergeUser } from "@/state/slices/user";
import { useAction } from "@foundation/loading/useAction";
import { log } from "@platform/log";

/** `onAnswered` runs for a refusal too, but not when the request got no answer. */
export function useSwitchPackage(onAnswered: (switched: boolean) => void) {
  const token = useToken();
  const dispatch = useAppDispatch();

  async function switchTo(plan: InsurancePackageRecord) {
    const reply = await performSwitchPackageRequest(plan.corporate_user_id, token);
    // Unknown until the new plan has loaded.
    dispatch(mergeUser({ opd_balance: undefined }));
    return reply;
  }

  return useAction(switchTo, {
    onSuccess({ message }) {
      onAnswered(true);
      if (message) HVBaseComponent.renderSuccessToast(message);
    },
    onError(failure) {
      const message = failureText(failure, "Something went wrong.");
      if (failureBody(failure)) onAnswered(false);
      else log.debug("error", message);
      HVBaseComponent.renderErrorToast(message);
    },
  });
}
