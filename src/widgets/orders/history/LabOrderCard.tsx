import { useNavigation } from "@react-navigation/native";
import ClipboardList from "lucide-react-native/icons/clipboard-list";

import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isSet } from "@/model/flags";
import { type OrderRecord, voucherStateOf } from "@/model/order";
import { PressableCard } from "@foundation/press/PressableCard";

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

  return (
    <PressableCard label={order.lab_name ?? "Lab order"} onPress={open} style={orderStyles.card}>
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
  const { discount_code, discount_code_text, discount_text, claim_text } = order;
  const claim = useClaimLabVoucher(order.booking_id, onAnswered, onAnswered);
  const state = voucherStateOf(order);
  if (!state) return null;
  const isOpen = state === "unanswered" && !isSet(order.is_expired);
  const color = isOpen ? ClassicColors.white : ClassicColors.title_color;

  return (
    <VoucherStrip open={isOpen}>
      {!discount_code && state !== "used" && (
        <ClaimQuestion text={claim_text?.text} color={color} onYes={claim.run} onNo={onOpen} />
      )}
      {!discount_code && state === "used" && <VoucherAnswer order={order} />}
      {Boolean(discount_code) && (
        <>
          {isOpen && <VoucherLine text={(discount_code_text ?? claim_text)?.text} highlight={discount_text} />}
          <VoucherTicket code={discount_code} />
          <VoucherAnswer order={order} />
          <VoucherInvitation order={order} color={color} />
        </>
      )}
    </VoucherStrip>
  );
}
