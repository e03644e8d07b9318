/*
 * Lets the user choose between paying at the lab and paying online, and whether to spend a balance
 * on the online payment. The selection, the wallet switch and the totals all live in the payment
 * object from the parent; these components only read it and call its setters. Each card shows the
 * totals of its own method, so both prices can be compared before choosing.
 */
import { StyleSheet, View } from "react-native";

import { AnimatedSwitch } from "@/components/animations/AnimatedSwitch";
import { outlined } from "@/components/layout/OutlinedCard";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { LabRecord, PaymentType } from "@/model/lab";
import { PAYMENT_CASH, PAYMENT_ONLINE } from "@/services/constants";
import { plainPrice } from "@/services/texts/price";
import { balanceTexts } from "@/widgets/checkout/balanceTexts";
import { Touchable } from "@foundation/press/Touchable";

import { balanceFieldAt } from "../ordering/bill";
import { LabelRow } from "../parts/LabelRow";
import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";
import { RadioMark } from "../parts/RadioMark";
import { Tag } from "../parts/Tag";
import { classicStyles } from "./classicStyles";
import { horzontialLine } from "./horzontialLine";
import type { ClassicPayment } from "./useClassicPayment";

type Props = { lab: LabRecord; payment: ClassicPayment };

export function PaymentMethods({ lab, payment }: Props) {
  // Despite its name this is a label, not a hook. The balance field that applies at this lab picks
  // the text, which then serves as both the row's label and the switch's.
  const useBalance = balanceTexts[balanceFieldAt(lab)].use;

  // The cash card is left out when the lab requires prepayment. The balance row needs a balance
  // above 0, and its switch is disabled while cash is selected, in line with the booking, which
  // uses the wallet for online payment only.
  return (
    <View style={labStyles.stack}>
      {horzontialLine()}
      <CustomFontTextView role="heading" variant="title">
        Payment Method
      </CustomFontTextView>
      {!lab.prepayment_required && (
        <MethodCard
          method={PAYMENT_CASH}
          title="Pay Cash at Lab"
          percent={lab.discount_pc}
          lab={lab}
          payment={payment}
        />
      )}
      <MethodCard
        method={PAYMENT_ONLINE}
        title="Pay Online Now"
        percent={lab.online_discount_pc}
        lab={lab}
        payment={payment}
      />
      {payment.balance > 0 && (
        <LabelRow label={useBalance}>
          <PriceTag final={plainPrice(payment.balance)} />
          <AnimatedSwitch
            label={useBalance}
            value={payment.walletOn}
            disabled={payment.selectedPayment === PAYMENT_CASH}
            activeColor={ClassicColors.app_orange}
            onChange={payment.setWalletOn}
          />
        </LabelRow>
      )}
      {horzontialLine()}
    </View>
  );
}

function MethodCard({
  method,
  title,
  percent,
  lab,
  payment,
}: Props & { method: PaymentType; title: string; percent?: number }) {
  // The selected method is compared on each render and not stored in the card, so the two cards
  // can't both be marked.
  const selected = payment.selectedPayment === method;
  const { subtotal, total } = payment.totals[method];
  const isRecommended = method === PAYMENT_ONLINE;

  // A percent of 0 or none shows no tag. For 10 the tag reads "10% OFF" under a FLAT discount and
  // has "Upto" in front under other types. The highlight comes last in the style list so that its
  // border color wins over the outlined box.
  return (
    <Touchable
      role="radio"
      checked={selected}
      onPress={() => payment.handlePaymentSelection(method)}
      style={[outlined.box, outlined.row, isRecommended && styles.badged, selected && classicStyles.highlighted]}
    >
      {isRecommended && (
        <CustomFontTextView variant="label" style={styles.badge}>
          Recommended
        </CustomFontTextView>
      )}
      <RadioMark selected={selected} color={ClassicColors.app_orange} />
      <View style={[labStyles.fill, labStyles.wrapping]}>
        <CustomFontTextView variant="strong">{title}</CustomFontTextView>
        {percent ? <Tag tone="success">{`${lab.discount_type === "FLAT" ? "" : "Upto  "}${percent}% OFF`}</Tag> : null}
      </View>
      <PriceTag regular={plainPrice(subtotal)} final={plainPrice(total)} variant="body3Bold" />
    </Touchable>
  );
}

/**
 * The badge is positioned absolutely and takes no room in the layout, so the card's top padding of
 * 28 keeps the title clear of it. Hiding the overflow clips the badge at the card's edge.
 */
const styles = StyleSheet.create({
  badged: { overflow: "hidden", paddingTop: 28 },
  badge: {
    position: "absolute",
    top: 0,
    left: 0,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderBottomRightRadius: 8,
    color: ClassicColors.white,
    backgroundColor: ClassicColors.app_orange,
  },
});
