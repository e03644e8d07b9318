/*
 * Shows how an appointment is paid for: nothing under a fit plan, a strip for an insured visit,
 * and otherwise a bar that unfolds into a breakdown of the amounts. The payment type from
 * detailRules picks the badge's colour and wording and the label of the last amount. The only
 * state is whether the bar is unfolded. The breakdown and the receipt button are mounted only
 * while it is.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import Download from "lucide-react-native/icons/download";
import { useState } from "react";
import { LayoutAnimation, Pressable, StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import { isPositive } from "@/model/amount";
import type { AppointmentDetailRecord } from "@/model/appointment";
import type { PaymentDetails } from "@/model/payment";
import { TRY_AGAIN_LATER } from "@/services/texts/messages";
import { formatPrice, plainPrice } from "@/services/texts/price";
import { InsuranceStrip } from "@/widgets/badges/InsuranceStrip";
import { Touchable } from "@foundation/press/Touchable";
import { openLink } from "@platform/links";

import { classic } from "../shared/classicStyles";
import { getPaymentType, showsPaymentBar } from "./detailRules";

/**
 * The keys are the non-empty results of getPaymentType. A new payment type needs a colour here
 * too, or its badge would have no background.
 */
const BADGE_COLORS = {
  tentative: ClassicColors.red_semantic,
  partial_payment: ClassicColors.app_orange,
  paid: ClassicColors.green_color,
};

/**
 * The const assertion keeps "linear" and the other words as literal types, which the animation's
 * config type asks for; as plain strings they would not fit.
 */
const UNFOLDING = {
  duration: 200,
  create: { type: "linear", property: "opacity" },
  update: { type: "easeInEaseOut" },
} as const;

/** Who pays: the health plan, or the patient, with what has been paid and how. */
export function FeeView({ appointment }: { appointment: AppointmentDetailRecord }) {
  // Starts folded. The hook stands above the early returns, so it runs on each render, as React
  // requires.
  const [isFeeViewExpanded, setFeeViewExpanded] = useState(false);
  const { payment_details: details, insurance_state: cover, receipt_link } = appointment;
  const type = getPaymentType(appointment);

  // The order of these checks counts: a fit plan hides the whole view, even when the appointment
  // is insured as well.
  if (appointment.covered_by_fit_plan) return null;
  // Tested before the payment details are looked at, so the strip also appears for an insured
  // appointment that has none.
  if (appointment.is_insured_appointment)
    return <InsuranceStrip stripText={cover?.text} isCovered={cover?.is_covered} />;
  // An empty type means that the payment status was not one that getPaymentType knows. The checks
  // also narrow the types, so that below the colour lookup has a valid key and the amounts can be
  // read.
  if (!type || !details || !showsPaymentBar(appointment)) return null;

  // Shared by the bar and the unfolded part, so a press on either folds it again. The unfolded
  // part is not an accessible element of its own, because that would merge the receipt button into
  // it for screen readers.
  function toggle() {
    // Has to come before the state change, since it animates the next layout only.
    LayoutAnimation.configureNext(UNFOLDING);
    setFeeViewExpanded(!isFeeViewExpanded);
  }
  const Arrow = isFeeViewExpanded ? ChevronUp : ChevronDown;

  return (
    <View style={styles.box}>
      <Touchable aria-expanded={isFeeViewExpanded} onPress={toggle} style={[classic.row, styles.bar]}>
        <CustomFontTextView variant="strong" style={styles.small}>
          Payment Details:
        </CustomFontTextView>
        <View style={[classic.badge, { backgroundColor: BADGE_COLORS[type] }]}>
          <CustomFontTextView variant="linkSmall" style={styles.badgeText}>
            {type === "paid" ? "Paid Online" : `${formatPrice(details.remaining)} Remaining`}
          </CustomFontTextView>
        </View>
        <View style={classic.fill} />
        <Arrow size={18} color={ClassicColors.neutral_dark} />
      </Touchable>
      {isFeeViewExpanded && (
        <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.breakdown}>
          <Breakdown details={details} settled={type === "paid"} />
          {receipt_link ? <ReceiptButton link={receipt_link} /> : null}
        </Pressable>
      )}
    </View>
  );
}

/**
 * A positive discount of 200 at 10 percent gets a minus sign and "(10% off)", while a zero one is
 * just the formatted price. The wallet amount likewise has a minus only when positive, so no row
 * reads as minus zero.
 */
function Breakdown({ details, settled }: { details: PaymentDetails; settled: boolean }) {
  const { discount, paid_from_heliva_wallet: fromWallet } = details;

  return (
    <>
      <Amount label="Consultation fee" value={formatPrice(details.consultation_fee)} />
      <Amount
        label="Discount"
        value={
          isPositive(discount)
            ? `-${plainPrice(discount)} (${details.discount_percentage}% off)`
            : formatPrice(discount)
        }
      />
      <Amount label="Paid from wallet" value={(isPositive(fromWallet) ? "-" : "") + formatPrice(fromWallet)} />
      <Rule />
      <Amount bold label="Paid by wallet online" value={formatPrice(details.online_payment_by_you)} />
      <Rule />
      <Amount
        bold
        label={settled ? "Balance (No payment at clinic)" : "Remaining (pay at clinic)"}
        value={formatPrice(details.balance)}
      />
    </>
  );
}

const Rule = () => <Divider color={ClassicColors.slots_border} />;

function Amount({ label, value, bold = false }: { label: string; value: string; bold?: boolean }) {
  // An array, which Amount nests in another one for the label; React Native flattens nested
  // styles, with later entries winning, so the small size overrides the typography's own.
  const style = [bold ? classicTypography.strong : classicTypography.body, styles.small];

  return (
    <View style={classic.row}>
      <CustomFontTextView style={[style, classic.fill]}>{label}</CustomFontTextView>
      <CustomFontTextView style={style}>{value}</CustomFontTextView>
    </View>
  );
}

function ReceiptButton({ link }: { link: string }) {
  // A link that fails to open ends in a toast. Without the catch it would be an unhandled
  // rejection, as void throws the promise away.
  const viewInvoice = () => void openLink(link).catch(() => HVBaseComponent.renderErrorToast(TRY_AGAIN_LATER));

  return (
    <>
      <Rule />
      <Button look="navyOutlined" size="medium" icon={Download} onPress={viewInvoice}>
        Download receipt (.pdf)
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 8, backgroundColor: ClassicColors.divider_color },
  bar: { minHeight: 44, paddingHorizontal: 12 },
  small: { fontSize: 12 },
  badgeText: { fontSize: 11, color: ClassicColors.white },
  breakdown: { gap: 10, padding: 12, paddingTop: 4 },
});
