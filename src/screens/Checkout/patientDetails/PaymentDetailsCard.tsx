/*
 * Shows how the appointment will be paid, in one of two forms. A cashless booking gets the plan's
 * balance above the payment options; any other gets the options, a "Change" link where it applies,
 * and the wallet row. The choice itself lives in `payment`, which this card passes to the options
 * and to the wallet's switch, so a change in one shows in the other.
 */
import { StyleSheet, View } from "react-native";

import { ClickableText } from "@/components/buttons/ClickableText";
import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import { readAmount } from "@/model/amount";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";

import { classic, ClassicCard } from "../ClassicCard";
import { Toggle } from "../savedMethods/Toggle";
import { PaymentOptions } from "./PaymentOptions";
import { hasShortBalance, onlineAmountOf, type Booking } from "./paymentRules";
import type { PaymentChoice } from "./usePaymentChoice";

/**
 * `onTap` is for touches on the card as a whole, `onChange` for the "Change" link alone.
 */
type Props = { booking: Booking; payment: PaymentChoice; onChange: () => void; onTap: () => void };

export function PaymentDetailsCard({ booking, payment, onChange, onTap }: Props) {
  const { option, walletAmount } = payment;

  // Returns early, so a cashless booking shows neither the wallet row nor the "Change" link.
  if (booking.cashless) {
    return (
      <ClassicCard title="Payment Detail" onTap={onTap}>
        <PlanBalance booking={booking} />
        <PaymentOptions booking={booking} payment={payment} />
      </ClassicCard>
    );
  }

  // The link needs a recent method and something left for it to pay. An online amount of 1,500
  // against a wallet of 500 shows it; a wallet of 1,500 covers the lot and hides it. An unknown
  // amount counts as 0 and hides it too.
  const showChangeButton =
    option !== "cash" && payment.recentPaymentMethod && (onlineAmountOf(booking) ?? 0) > walletAmount;

  return (
    <ClassicCard
      title="Payment Details"
      subtitle="How will you pay for the appointment?"
      aside={showChangeButton && <ClickableText text="Change" onPress={onChange} style={classicTypography.link} />}
      onTap={onTap}
    >
      <PaymentOptions booking={booking} payment={payment} />
      {payment.showsWallet && (
        <>
          <Divider />
          <View style={classic.row}>
            <CustomFontTextView variant="text" style={classic.fill}>
              Use wallet balance
            </CustomFontTextView>
            <CustomFontTextView variant="strong">{pkrCommaSeparatedCurrency(walletAmount)}</CustomFontTextView>
            <Toggle
              label="Use wallet balance"
              switchOn={payment.walletSwitch}
              disabled={option === "cash"}
              onToggleSwitch={payment.toggleWallet}
            />
          </View>
        </>
      )}
    </ClassicCard>
  );
}

/** Says nothing until the balance is known. */
function PlanBalance({ booking }: { booking: Booking }) {
  const balance = readAmount(booking.opd_balance);
  // Compared with undefined because a balance of 0 is known and has to be shown.
  if (balance === undefined) return null;
  // Without a readable fee the balance still appears, but the note below it is left out.
  const fee = readAmount(booking.fee);
  // Colours the balance red and adds the status text. The note goes by the figures instead: with a
  // fee of 1,500, a balance of 1,500 is enough and announces the deduction, while 1,000 asks for a
  // payment method.
  const short = hasShortBalance(booking);

  return (
    <>
      <View style={classic.spread}>
        <CustomFontTextView variant="text">
          Current balance
          {short && (
            <CustomFontTextView variant="text" style={styles.short}>
              {` (${booking.opd_balance_status?.text})`}
            </CustomFontTextView>
          )}
        </CustomFontTextView>
        <CustomFontTextView variant="strong" style={[short && styles.short]}>
          {pkrCommaSeparatedCurrency(balance)}
        </CustomFontTextView>
      </View>
      {fee !== undefined && (
        <CustomFontTextView variant="note">
          {balance >= fee
            ? `${pkrCommaSeparatedCurrency(fee)} will be deducted from your OPD Balance.`
            : "Your OPD balance is insufficient. Please choose a payment method to confirm your booking."}
        </CustomFontTextView>
      )}
    </>
  );
}

/**
 * Applied to both the status text and the amount, so that they turn red together.
 */
const styles = StyleSheet.create({
  short: { color: ClassicColors.red_color },
});
