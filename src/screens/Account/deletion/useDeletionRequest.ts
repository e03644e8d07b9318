import { useState } from "react";

import { accountDeletetionFeedbackOption, userAccountDeletionRequest } from "@/api/account";
import { failureStatus, failureText } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { navigate } from "@/navigation/NavigationService";
import { leaveOnceDeleted } from "@/services/account/leaveOnceDeleted";
import { useUser } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

const showFailure = (failure: unknown) => HVBaseComponent.renderErrorToast(failureText(failure));

export function useDeletionRequest() {
  const user = useUser();
  const [confirming, setConfirming] = useState(false);

  const options = useLoad(async () => (await accountDeletetionFeedbackOption(user.token)).data, [], {
    onError: showFailure,
  });
  const dayCount = options.data?.deletion_process_days ?? "";

  const request = useAction(
    (reason: string) =>
      leaveOnceDeleted(user, userAccountDeletionRequest(user.token, reason), () => {
        setConfirming(false);
        navigate("AccountDeleteSuccess", { dayCount });
      }),
    {
      outlivesScreen: true,
      onError: (failure) => {
        showFailure(failure);
        // The failure itself holds the request's headers, and with them the token.
        log.debug("error===", failureStatus(failure), failureText(failure));
      },
    },
  );

  return {
    reasons: options.data?.feedback_options ?? [],
    loading: options.loading,
    dayCount,
    request,
    confirming,
    setConfirming,
  };
}
