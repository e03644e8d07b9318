import { useRef } from "react";

import { failureText, Refusal } from "@/api/core/failures";
import { onClaimLabVoucherDiscount } from "@/api/labs";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { log } from "@platform/log";

/** Tells the back end that a lab discount was used, or that a test without one was done; `run(false)` denies it. */
export function useClaimLabVoucher(bookingId: ServerId | undefined, onClaimed: () => void, onFailed?: () => void) {
  const token = useToken();
  const accepted = useRef<string>(undefined);

  // The question stays on the screen until its list has loaded again.
  async function answer(isClaimed?: boolean) {
    const given = `${bookingId} ${isClaimed}`;
    if (given !== accepted.current) await onClaimLabVoucherDiscount({ bookingId, isClaimed, token });
    accepted.current = given;
  }

  return useAction(answer, {
    onSuccess: () => onClaimed(),
    onError(failure) {
      const message = failure instanceof Refusal ? "Something went wrong" : failureText(failure);
      log.warn("[LabVoucher]", message);
      HVBaseComponent.renderErrorToast(message);
      onFailed?.();
    },
  });
}
