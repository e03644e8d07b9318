import { useState } from "react";

import { accountDeletetionFeedbackOption, userAccountDeletionRequest } from "@/api/account";
import { failureStatus, failureText } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { navigate } from "@/navigation/NavigationService";
import { awaitDeletion } from "@/services/account/awaitDeletion";
import { signOutUser } from "@/services/account/signOutUser";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

const showFailure = (failure: unknown) => HVBaseComponent.renderErrorToast(failureText(failure));

export function useDeletionRequest() {
  const token = useToken();
  const [confirming, setConfirming] = useState(false);

  const options = useLoad(async () => (await accountDeletetionFeedbackOption(token)).data, [], {
    onError: showFailure,
  });
  const dayCount = options.data?.deletion_process_days ?? "";

  const request = useAction(
    async (reason: string) => {
      await awaitDeletion(userAccountDeletionRequest(token, reason), token);
      setConfirming(false);
      // This screen needs a user, and would ask for one.
      navigate("AccountDeleteSuccess", { dayCount });
      await signOutUser();
    },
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
