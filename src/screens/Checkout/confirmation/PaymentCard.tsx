/*
 * Shows how an appointment is paid: a pill with the payment state, a line with the method and
 * amount, and, where it is offered, a button to pay online after all. All decisions come from the
 * predicates in confirmationFacts, so the card itself only chooses texts and colours.
 */
import CreditCard from "lucide-react-native/icons/credit-card";
import Hospital from "lucide-react-native/icons/hospital";
import { StyleSheet, View } from "react-native";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { outlined, OutlinedCard } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

import { amountOf, isCash, isOnline, isPaid, offersOnlinePayment, type Confirmed } from "./confirmationFacts";
import { IconLine } from "./IconLine";

type Props = { appointment: Confirmed; onPayOnline: () => void };

const { background, content, stroke } = Colors;

export function PaymentCard({ appointment, onPayOnline }: Props) {
  const paid = isPaid(appointment);
  const pill = (
    <AppText variant="captionMedium" style={[styles.pill, paid ? styles.paid : styles.due]}>
      {paid ? "Paid" : "Pay Cash in Clinic"}
    </AppText>
  );

  // The server's payment_amount_str decides whether an amount appears, but a paid visit shows the
  // fee less the discount: 2000 with a discount of 500 gives 1500. Boolean keeps an empty string
  // from being rendered outside a text element. The button needs an unpaid cash visit with both a
  // discount text and a payment address, so its empty label fallback is never seen.
  return (
    <OutlinedCard title="Payment Type" aside={pill}>
      <View style={outlined.spread}>
        <IconLine
          icon={isOnline(appointment) ? CreditCard : Hospital}
          text={isCash(appointment) ? "Cash" : "Paid Online"}
        />
        {Boolean(appointment.payment_details?.payment_amount_str) && (
          <AppText variant="body2Bold">{amountOf(appointment)}</AppText>
        )}
      </View>
      {offersOnlinePayment(appointment) && (
        <AnimatedPressable label={appointment.discount_text ?? ""} onPress={onPayOnline} />
      )}
    </OutlinedCard>
  );
}

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 10, paddingVertical: 4, borderWidth: 1, borderRadius: 12 },
  paid: {
    color: content.success.emphasis,
    borderColor: stroke.success.default,
    backgroundColor: background.success.light,
  },
  due: {
    color: content.accent.emphasis,
    borderColor: stroke.accent.default,
    backgroundColor: background.accent.secondary,
  },
});
