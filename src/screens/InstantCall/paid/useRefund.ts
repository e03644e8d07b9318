import { useState } from "react";

import { performRequestToFetchWalletTransactionHistory } from "@/api/account";
import { failureBody, failureStatus, failureText, isOffline } from "@/api/core/failures";
import { instantRefundPayment } from "@/api/instantCall";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { readAmount } from "@/model/amount";
import type { UserRecord } from "@/model/user";
import { storeWalletBalance } from "@/services/account/storeWalletBalance";
import { useUser } from "@/state/hooks";
import { findTakenCall } from "@/widgets/instantCall/awaitedCall";
import { isQueued } from "@/widgets/instantCall/findQueuedCalls";
import { useAction } from "@foundation/loading/useAction";
import { log } from "@platform/log";

import type { InstantConsultationSpecialityParams as PaidCall, RefundReason } from "../params";
import { leaveQueue } from "../waitingRoom/leaveQueue";

export const UNCONFIRMED_REFUND = {
  message: "We could not confirm your refund",
  description: "It may have gone through. Please check your wallet.",
};

/** Unless the server itself has said no, a refund may have gone through although its request failed. */
const leavesDoubt = (failure: unknown) => !failureBody(failure) || (failureStatus(failure) ?? 0) >= 500;

/** The wallet's balance, if the call was given up and its price was the last thing to be paid in. */
async function balanceIfRefunded(user: UserRecord, { paymentQueueId, selectedCategory }: PaidCall) {
  if ((await isQueued(user.token, paymentQueueId)) || (await findTakenCall(user))) return undefined;

  const { response: wallet } = await performRequestToFetchWalletTransactionHistory(user, 1);
  const [last] = wallet.transaction_history ?? [];
  const balance = readAmount(wallet.current_balance);
  const price = readAmount(selectedCategory?.price);
  const amount = readAmount(last?.transaction_ammount);
  // The price of a speciality without an online doctor is unknown.
  const isRefund = last?.transaction_type !== "USE" && amount !== undefined && (!price || amount === price);
  // An earlier call's refund would be in the balance that the app knows already.
  return isRefund && balance !== (readAmount(user.wallet_amount) ?? 0) ? balance : undefined;
}

/** Gives a paid call up for its money. When the reply is lost, the queue and the wallet tell what became of it. */
export function useRefund(
  call: PaidCall,
  onRefusal: (tell: () => void) => void,
  onEnd: (refunded: RefundReason | undefined) => void,
) {
  const user = useUser();
  const [unconfirmed, setUnconfirmed] = useState<RefundReason>();

  async function refundedBalance(type: RefundReason) {
    const reply = instantRefundPayment(user.token, { instant_vc_queue_id: call.paymentQueueId });
    return reply.then(
      ({ data }) => data?.wallet_balance,
      async (failure: unknown) => {
        if (!unconfirmed && !leavesDoubt(failure)) throw failure;
        setUnconfirmed(type);
        const balance = isOffline(failure) ? undefined : await balanceIfRefunded(user, call).catch(() => undefined);
        if (balance === undefined) throw failure;
        return balance;
      },
    );
  }

  async function handleRefund(type: RefundReason) {
    storeWalletBalance(await refundedBalance(type), user.token);
    // The money is back, whatever becomes of the place in the queue.
    await leaveQueue(user.token).catch((failure: unknown) => log.warn("Could not leave the queue:", failure));
    return type;
  }

  const refund = useAction(handleRefund, {
    onSuccess: onEnd,
    onError(failure) {
      log.warn("Refund flow failed:", failure);
      if (unconfirmed || leavesDoubt(failure)) HVBaseComponent.renderErrorToast(UNCONFIRMED_REFUND.message);
      else onRefusal(() => HVBaseComponent.renderErrorToast(failureText(failure)));
      onEnd(undefined);
    },
  });

  return { ...refund, /** A refund that was asked for, and of which nothing certain is known. */ unconfirmed };
}
