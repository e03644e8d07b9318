/*
 * Draws one lab order as a card: its heading, then the tests of a LAB_CART order or the voucher of
 * another type, and the validity. The card's press, the "Details" button and the No of the claim
 * question share one function that opens the order. Voucher chooses its content from the discount
 * code and the voucher state, and `onAnswered` lets the parent react once a claim has been tried.
 */
import { useNavigation } from "@react-navigation/native";
import ClipboardList from "lucide-react-native/icons/clipboard-list";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isSet } from "@/model/flags";
import { type OrderRecord, voucherStateOf } from "@/model/order";
import { PressableCard } from "@foundation/press/PressableCard";
import { useHasBeenSeen } from "@foundation/press/useHasBeenSeen";

import { ClaimQuestion } from "../../labVoucher/ClaimQuestion";
import { useClaimLabVoucher } from "../../labVoucher/useClaimLabVoucher";
import { VoucherTicket } from "../../labVoucher/VoucherTicket";
import { LabOrderHeading } from "../LabOrderHeading";
import { orderStyles } from "../orderStyles";
import { Validity, VoucherAnswer, VoucherInvitation, VoucherLine, VoucherStrip } from "../voucherParts";
import { TestInfo } from "./TestInfo";

type Props = { order: OrderRecord; onAnswered: () => void };

export function LabOrderCard({ order, onAnswered }: Props) {
  const navigation = useNavigation();
  const open = () => navigation.navigate("AppointmentDetailRedesigned", { appointmentId: order.id, type: "LAB_ORDER" });
  // An answer takes the question away from under the finger. The second half of a double tap must not open the order.
  const hasBeenSeen = useHasBeenSeen(voucherStateOf(order));

  return (
    <PressableCard
      label={order.lab_name ?? "Lab order"}
      onPress={open}
      disabled={!hasBeenSeen}
      style={orderStyles.card}
    >
      <LabOrderHeading order={order} action={{ text: "Details", icon: ClipboardList, onPress: open }} />
      {order.type === "LAB_CART" ? (
        <TestInfo order={order} onOpen={open} />
      ) : (
        <Voucher order={order} onAnswered={onAnswered} onOpen={open} />
      )}
      <Validity order={order} />
    </PressableCard>
  );
}

function Voucher({ order, onAnswered, onOpen }: Props & { onOpen: () => void }) {
  // `onAnswered` serves success and failure alike, so the parent hears of a failed claim too.
  const claim = useClaimLabVoucher(order.booking_id, onAnswered, onAnswered);
  const state = voucherStateOf(order);
  // Must stay below the claim hook, because React needs the same hooks in the same order on every
  // render.
  if (!state) return null;
  // An expired voucher that was never answered is not open, yet without a code it still asks its
  // question, in the darker ink.
  const isOpen = state === "unanswered" && !isSet(order.is_expired);

  // A discount code wins over the state. Without one, "used" shows the answer and other states
  // ask. No sends nothing to the back end; it only opens the order.
  return (
    <VoucherStrip open={isOpen}>
      {Boolean(order.discount_code) && <LabDiscountCodeView item={order} isOpen={isOpen} />}
      {!order.discount_code && state === "used" && <VoucherAnswer order={order} />}
      {!order.discount_code && state !== "used" && (
        <ClaimQuestion text={order.claim_text?.text} color={inkOn(isOpen)} onYes={claim.run} onNo={onOpen} />
      )}
    </VoucherStrip>
  );
}

/**
 * Takes the same `isOpen` as VoucherStrip, so the ink and the strip change together.
 */
const inkOn = (isOpen: boolean) => (isOpen ? ClassicColors.white : ClassicColors.title_color);

function LabDiscountCodeView({ item, isOpen }: { item: OrderRecord; isOpen: boolean }) {
  // The fallback works on whole objects: `claim_text` is used only when `discount_code_text`
  // itself is absent, not when its `text` is.
  const { discount_code, discount_code_text, discount_text, claim_text } = item;
  return (
    <>
      {isOpen && <VoucherLine text={(discount_code_text ?? claim_text)?.text} highlight={discount_text} />}
      <VoucherTicket code={discount_code} />
      <VoucherAnswer order={item} />
      <VoucherInvitation order={item} color={inkOn(isOpen)} />
    </>
  );
}
