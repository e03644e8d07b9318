/*
 * Draws the parts of the booking confirmation from what the screen hands in. The cards keep no
 * state and load nothing; a press on the payment button goes back to the screen through onPay. The
 * order's own record comes first for status and amounts, and the amounts quoted at the payment
 * step only fill in or add the price before reductions.
 */
import { StyleSheet, View } from "react-native";

import { SUCCESS_CHECK } from "@/assets/illustrations";
import { Button } from "@/components/buttons/Button";
import { Divider } from "@/components/layout/Divider";
import { OutlinedCard, outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { type BookingDetailRecord, itemName } from "@/model/bookingRecord";
import { isSet } from "@/model/flags";
import { formatPrice } from "@/services/texts/price";
import { CashIcon, CreditCardIcon } from "@/widgets/labs/icons";
import { Picture } from "@foundation/pictures/Picture";
import { besideText } from "@foundation/text/enlarged";

import type { LabBookingSuccessParams } from "../params";
import { LabelRow } from "../parts/LabelRow";
import { LabName } from "../parts/LabLogo";
import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";
import { Tag } from "../parts/Tag";
import { isCashOrder } from "./useLabOrder";

/**
 * Used when the caller passes no size.
 */
const HERO_SIZE = 80;

const { gray, accent, success } = Colors.content;

/**
 * Without a subtitle its line is left out altogether, so the hero's gap leaves no blank space
 * below the title.
 */
export function SuccessHero({
  title,
  subtitle,
  size = HERO_SIZE,
}: {
  title: string;
  subtitle?: string;
  size?: number;
}) {
  return (
    <View style={styles.hero}>
      <Picture source={SUCCESS_CHECK} label="Success" size={size} />
      <AppText role="heading" variant="h2SemiBold" align="center">
        {title}
      </AppText>
      {subtitle !== undefined && (
        <AppText color={gray.secondary} align="center">
          {subtitle}
        </AppText>
      )}
    </View>
  );
}

/**
 * A missing or empty lab name turns the sentence into "Visit the nearest lab". The code is
 * selectable so that it can be copied, and its accessibility label says what the bare characters
 * are.
 */
export function DiscountCodeCard({ labName, code }: { labName?: string; code: string }) {
  return (
    <View style={[outlined.box, labStyles.voucher]}>
      <AppText align="center">
        Visit the nearest {labName || "lab"} and show{" "}
        <AppText variant="body3Bold" color={accent.default}>
          Discount Code
        </AppText>{" "}
        to avail amazing discount
      </AppText>
      <AppText selectable variant="h1Bold" accessibilityLabel={`Discount code ${code}`}>
        {code}
      </AppText>
    </View>
  );
}

/**
 * The rows show the discounted price once the order is paid and the full price before that; an
 * item without that price keeps its row with no amount. For the net amount a paid_amount of 0
 * counts as missing: with a total of 720 the card shows 720.
 */
export function LabBookingDetailsCard({ order }: { order: BookingDetailRecord }) {
  return (
    <OutlinedCard title="Lab Booking Details">
      <LabName name={order.provider_name} uri={order.thumbnail} />
      {order.items?.map((item, index) => (
        <LabelRow key={index} label={itemName(item)} color={gray.secondary}>
          {(isSet(order.is_paid) ? item.discounted_price : item.price) ?? ""}
        </LabelRow>
      ))}
      <Divider />
      <LabelRow label="Net Amount" variant="body3Bold">
        {order.paid_amount || (order.total ?? "")}
      </LabelRow>
    </OutlinedCard>
  );
}

/**
 * Cash is decided first, because its method text is the same before and after payment and only the
 * status changes. An unpaid cash order reads "to be paid at lab", an unpaid online one "Pending".
 */
function paymentTexts(isPaid: boolean, isCash: boolean) {
  if (isCash) return { status: isPaid ? "Paid" : "to be paid at lab", method: "Pay Cash at Lab" };
  return isPaid ? { status: "Paid", method: "Paid Online" } : { status: "Pending", method: "Pay Online" };
}

type PaymentProps = {
  order: BookingDetailRecord;
  /** The amounts of the payment step. */ quoted: LabBookingSuccessParams;
  onPay: () => void;
};

/**
 * Combines the order's payment state with the quoted amounts. The button needs an unpaid order
 * that carries a payment_label, which is also the button's text.
 */
export function PaymentTypeCard({ order, quoted, onPay }: PaymentProps) {
  const isPaid = isSet(order.is_paid);
  const isCash = isCashOrder(order);
  const { status, method } = paymentTexts(isPaid, isCash);
  const room = besideText();
  // The price before reductions is given only if something was taken off. A subtotal of 800 with a
  // discount of 80 yields the formatted 800; with neither a discount nor a wallet deduction it is
  // undefined, so the same price is not shown twice.
  const regular =
    quoted.subtotal && (quoted.discount || quoted.walletDeduction) ? formatPrice(quoted.subtotal) : undefined;
  // Falls through in order: the amount paid if the order is paid, then the order's total, then the
  // quoted total. An unpaid order with a total of 720 shows 720 whatever was quoted.
  const final =
    (isPaid && order.paid_amount) || order.total || (quoted.total === undefined ? "" : formatPrice(quoted.total));

  return (
    <OutlinedCard title="Payment Type" aside={<Tag tone={isPaid ? "success" : "accent"}>{status}</Tag>}>
      <View style={[outlined.row, room.row]}>
        {isCash ? <CashIcon color={success.emphasis} /> : <CreditCardIcon />}
        <AppText numberOfLines={1} style={[labStyles.fill, room.text]}>
          {method}
        </AppText>
        <PriceTag regular={regular} final={final} variant="body3Bold" />
      </View>
      {!isPaid && order.payment_label ? (
        <Button commits look="primary" size="medium" onPress={onPay}>
          {order.payment_label}
        </Button>
      ) : null}
    </OutlinedCard>
  );
}

const styles = StyleSheet.create({
  hero: { alignItems: "center", gap: 8 },
});
