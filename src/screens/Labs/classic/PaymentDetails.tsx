/*
 * Shows the total fee of a cart and how the user's health plan bears on it. Two questions decide
 * the layout: whether the lab takes prepayment, and, if it does not, whether it is cashless for
 * this user's plan booking. The balance texts and the covered notice follow from those answers.
 * Where prepayment is allowed, only the heading and the rule remain, and the payment choice is
 * left to another block.
 */
import { View } from "react-native";

import { outlined } from "@/components/layout/OutlinedCard";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { readAmount } from "@/model/amount";
import { isSet } from "@/model/flags";
import { isCashless } from "@/model/lab";
import { formatPrice } from "@/services/texts/price";
import { useUser } from "@/state/hooks";

import { textsOf } from "../cart/priceTexts";
import type { LabCart } from "../cart/useLabCart";
import { isPaidByPlan } from "../ordering/bill";
import { LabelRow } from "../parts/LabelRow";
import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";
import { classicStyles } from "./classicStyles";
import { horzontialLine } from "./horzontialLine";

/** The fee at a lab that takes no online payment, and what the health plan covers of it. */
export function PaymentDetails({ cart: { lab, totals } }: { cart: LabCart }) {
  const user = useUser();
  const { opd_balance, is_lab_covered } = user;
  // A lab not loaded yet also counts as paying at the lab, because the missing value is negated to
  // true.
  const paysAtLab = !lab?.prepayment_allowed;
  const byPlan = paysAtLab && isCashless(lab);
  // The balance is read only for a plan booking. An unreadable amount becomes 0, and 0 hides the
  // whole balance part, including the text about an insufficient balance.
  const balance = byPlan ? (readAmount(opd_balance) ?? 0) : 0;
  // Compared with the price before discount, while the sentence on the deduction shows the
  // discounted one. With a balance of 900, an original total of 1000 and a discounted total of
  // 850, the balance still counts as short. An equal balance is enough.
  const isShort = balance < totals.original;
  const isCovered = isPaidByPlan(lab, user, totals.original);

  return (
    <View style={labStyles.stack}>
      {!byPlan && (
        <>
          <CustomFontTextView role="heading" variant="title">
            Payment Details
          </CustomFontTextView>
          {horzontialLine()}
        </>
      )}
      {byPlan && lab?.payment_type ? (
        <CustomFontTextView variant="strong">Pay cash at Lab and claim later</CustomFontTextView>
      ) : null}
      {balance !== 0 && (
        <>
          <LabelRow label="Current Balance">
            <PriceTag
              final={formatPrice(balance)}
              color={isShort || totals.original === 0 ? ClassicColors.red_color : undefined}
            />
          </LabelRow>
          {isCovered && (
            <CustomFontTextView variant="bodySmall">
              <CustomFontTextView variant="strongSmall">{formatPrice(totals.discounted)}</CustomFontTextView> will be
              deducted from your OPD Balance.
            </CustomFontTextView>
          )}
          {isShort && (
            <CustomFontTextView variant="bodySmall">
              Your OPD balance is insufficient. Please pay full amount at the lab.
            </CustomFontTextView>
          )}
        </>
      )}
      {paysAtLab && (
        <View style={[outlined.box, labStyles.stack, classicStyles.highlighted]}>
          {isCovered && isSet(is_lab_covered) && (
            <CustomFontTextView variant="linkSmall">Cashless Booking - Covered by your Health Plan</CustomFontTextView>
          )}
          <LabelRow label="Total Fee" variant="body3Bold">
            <PriceTag {...textsOf(totals)} variant="body3Bold" color={ClassicColors.link_color} />
          </LabelRow>
        </View>
      )}
    </View>
  );
}
