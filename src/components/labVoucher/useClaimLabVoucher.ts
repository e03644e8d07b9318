import { failureText } from "@/api/core/failures";
import { onClaimLabVoucherDiscount } from "@/api/labs";
import type { ServerId } from "@/model/flags";
import { log } from "@/platform/log";
import { useAction } from "@/services/hooks/useAction";
import { useToken } from "@/state/hooks";

import { HVBaseComponent } from "../HVBaseComponent";

/** Tells the back end that a lab discount was used, or that a test without one was done. */
export function useClaimLabVoucher(bookingId: ServerId | undefined, onClaimed: () => void) {
  const token = useToken();

  return useAction(() => onClaimLabVoucherDiscount({ bookingId, token }), {
    onSuccess(reply) {
      if (reply?.status === true) onClaimed();
      else HVBaseComponent.renderErrorToast("Something went wrong");
    },
    onError(failure) {
      const message = failureText(failure);
      log.warn("[LabVoucher]", message);
      HVBaseComponent.renderErrorToast(message);
    },
  });
}
