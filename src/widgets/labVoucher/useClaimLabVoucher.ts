import { failureText } from "@/api/core/failures";
import { onClaimLabVoucherDiscount } from "@/api/labs";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { log } from "@platform/log";

/** Tells the back end that a lab discount was used, or that a test without one was done; `run(false)` denies it. */
export function useClaimLabVoucher(bookingId: ServerId | undefined, onClaimed: () => void, onFailed?: () => void) {
  const token = useToken();

  function fail(message: string) {
    HVBaseComponent.renderErrorToast(message);
    onFailed?.();
  }

  return useAction((isClaimed?: boolean) => onClaimLabVoucherDiscount({ bookingId, isClaimed, token }), {
    onSuccess(reply) {
      if (reply?.status === true) onClaimed();
      else fail("Something went wrong");
    },
    onError(failure) {
      const message = failureText(failure);
      log.warn("[LabVoucher]", message);
      fail(message);
    },
  });
}
