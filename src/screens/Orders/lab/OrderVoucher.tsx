/*
 * Shows an order's voucher and, while it is unanswered, asks whether it was used. The voucher's
 * state is derived from the order by voucherStateOf; what is kept here is merely which side of the
 * card is on view. An answer goes out through the claim hook, which gets onAnswered for both of
 * its callbacks, so the parent can load the order again.
 */
import { useState } from "react";

import { type ServerId, isSet } from "@/model/flags";
import { type OrderRecord, voucherStateOf } from "@/model/order";
import { plainPrice } from "@/services/texts/price";
import { ClaimQuestion } from "@/widgets/labVoucher/ClaimQuestion";
import { useClaimLabVoucher } from "@/widgets/labVoucher/useClaimLabVoucher";
import { VoucherTicket } from "@/widgets/labVoucher/VoucherTicket";
import { VoucherAnswer, VoucherInvitation, VoucherLine, VoucherStrip } from "@/widgets/orders/voucherParts";
import { PressableCard } from "@foundation/press/PressableCard";

type Props = { order: OrderRecord; bookingId: ServerId | undefined; onAnswered: () => void };

/** The voucher, which turns into the question whether it was used for as long as that is open. */
export function OrderVoucher({ order, bookingId, onAnswered }: Props) {
  const state = voucherStateOf(order);
  // The order sets just the starting side: with a code the card opens on the voucher, without one
  // on the question. Later changes to the order do not move it.
  const [showCode, setShowCode] = useState(Boolean(order.discount_code));
  const answer = useClaimLabVoucher(bookingId, onAnswered, onAnswered);
  // Stands after the hooks, because React needs them called in the same order on each render.
  if (!state) return null;

  if (state !== "unanswered") return <LabOrderDiscountCodeView order={order} />;
  // Pressing the card flips between voucher and question. A No on an unexpired voucher turns to
  // the voucher and sends no answer.
  return (
    <PressableCard
      label={showCode ? "Tell us about this voucher" : "Show the voucher"}
      onPress={() => setShowCode(!showCode)}
    >
      {showCode ? (
        <LabOrderDiscountCodeView order={order} />
      ) : (
        <VoucherStrip open>
          <ClaimQuestion
            text={order.claim_text?.text}
            onYes={() => answer.run(true)}
            // A voucher that is still valid may yet be used.
            onNo={() => (isSet(order.is_expired) ? answer.run(false) : setShowCode(true))}
          />
        </VoucherStrip>
      )}
    </PressableCard>
  );
}

function LabOrderDiscountCodeView({ order }: { order: OrderRecord }) {
  const { discount_code, discount_code_text, discount_text, order_discounted_price, order_total_price } = order;
  const state = voucherStateOf(order);
  const cashless = isSet(order.cashless) ? "Cashless" : undefined;
  const price = order_discounted_price ? plainPrice(order_total_price) : undefined;

  // An unanswered voucher joins the discount text and "Cashless" with a dot, and a missing part
  // drops out along with its separator. On a used voucher "Cashless" takes precedence over the
  // price.
  return (
    <VoucherStrip open={state === "unanswered"}>
      {state === "unanswered" && Boolean(discount_code && discount_code_text) && (
        <VoucherLine
          text={discount_code_text?.text}
          highlight={[discount_text, cashless].filter(Boolean).join(" · ")}
        />
      )}
      <VoucherAnswer order={order} highlight={state === "used" ? (cashless ?? price) : undefined} />
      {Boolean(discount_code) && <VoucherTicket code={discount_code} />}
      <VoucherInvitation order={order} />
    </VoucherStrip>
  );
}
