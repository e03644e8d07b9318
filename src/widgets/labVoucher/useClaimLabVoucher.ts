import { failureText } from "@/api/core/failures";
import { onClaimLabVoucherDiscount } from "@/api/labs";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { log } from "@platform/log";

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
