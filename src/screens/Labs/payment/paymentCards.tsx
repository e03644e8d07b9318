/*
 * Draws the pieces of the payment step: the lab with its price, the wallet switch, a payment
 * method and the bill. They keep no state and work out almost nothing, so what they show is as
 * current as the summary and flags passed in. Taps go back through callbacks, and the new choice
 * returns as props on the next render.
 */
import { StyleSheet, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { OutlinedCard, outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { LabRecord } from "@/model/lab";
import type { BalanceField } from "@/services/account/freshBalance";
import { formatPrice, numberWithCommas } from "@/services/texts/price";
import { balanceTexts } from "@/widgets/checkout/balanceTexts";
import { WalletBalanceCard } from "@/widgets/checkout/WalletBalanceCard";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { textsOf } from "../cart/priceTexts";
import type { LabPaymentSummary } from "../ordering/bill";
import { LabelRow } from "../parts/LabelRow";
import { LabName } from "../parts/LabLogo";
import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";
import { RadioMark } from "../parts/RadioMark";

const { gray, info } = Colors.content;

type RowProps = { lab: LabRecord | null; subtitle: string; summary: LabPaymentSummary };

/**
 * The reduced price leaves the wallet out: a subtotal of 1000 with a discount of 100 gives 900,
 * whatever the wallet pays. It can therefore be higher than the total payable. A null `lab` is
 * allowed and leaves the name and picture undefined.
 */
export function LabSummaryRow({ lab, subtitle, summary: { subtotal, discount } }: RowProps) {
  return (
    <View style={outlined.row}>
      <View style={labStyles.texts}>
        <LabName name={lab?.name} uri={lab?.profile_image_url} />
        <AppText variant="captionRegular" color={gray.secondary} numberOfLines={2}>
          {subtitle}
        </AppText>
      </View>
      <PriceTag {...textsOf({ original: subtotal, discounted: subtotal - discount })} variant="body3Bold" />
    </View>
  );
}

/**
 * `enabled` is the switch's position as the hook sees it, and `disabled` locks it. `drawsOn` names
 * the balance that is used, and so chooses the wording.
 */
type WalletProps = {
  drawsOn: BalanceField;
  balance: number;
  enabled: boolean;
  disabled: boolean;
  onToggle: (enabled: boolean) => void;
};

/**
 * Rounding is for display only: 249.6 is shown as 250, while the bill is worked out from the exact
 * balance. The switch does not flip by itself; it asks for the opposite of `enabled` and waits for
 * the new prop.
 */
export function WalletBanner({ drawsOn, balance, enabled, disabled, onToggle }: WalletProps) {
  return (
    <View style={disabled && labStyles.dimmed}>
      <WalletBalanceCard
        drawsOn={drawsOn}
        walletAmount={numberWithCommas(Math.round(balance))}
        walletToggle={enabled}
        disabled={disabled}
        toggleSwitch={() => onToggle(!enabled)}
      />
    </View>
  );
}

type MethodProps = { label: string; icon?: string; selected: boolean; disabled: boolean; onPress: () => void };

/**
 * Everything except the icon is handed on to Touchable, so a prop added to MethodProps reaches it
 * too. An empty icon string becomes undefined, so Picture is not given an empty source.
 */
export function PaymentMethodCard({ icon, ...control }: MethodProps) {
  const { label, selected, disabled } = control;
  return (
    <Touchable
      {...control}
      role="radio"
      checked={selected}
      style={[outlined.box, outlined.row, styles.method, selected && styles.chosen, disabled && labStyles.dimmed]}
    >
      <Picture source={icon || undefined} style={styles.icon} />
      <AppText variant="body3Medium" numberOfLines={1} style={labStyles.fill}>
        {label}
      </AppText>
      <RadioMark selected={selected} />
    </Touchable>
  );
}

/**
 * The items are listed at their original prices, and what lowers the sum follows in rows of its
 * own, each shown only when above 0. The summary holds these amounts as positive numbers, so the
 * minus sign is put in front of the formatted text here. The total is taken as given and not added
 * up again.
 */
export function PaymentSummaryCard({ data, drawsOn }: { data: LabPaymentSummary; drawsOn: BalanceField }) {
  return (
    <OutlinedCard title="Payment Summary">
      {data.items.map(({ key, label, originalPrice }) => (
        <LabelRow key={key} label={label} color={gray.secondary}>
          {formatPrice(originalPrice)}
        </LabelRow>
      ))}
      <LabelRow label="Subtotal">{formatPrice(data.subtotal)}</LabelRow>
      {data.walletDeduction > 0 && (
        <LabelRow
          label={balanceTexts[drawsOn].deduction}
          color={gray.secondary}
        >{`-${formatPrice(data.walletDeduction)}`}</LabelRow>
      )}
      {data.discount > 0 && (
        <LabelRow label="Discount" color={info.emphasis}>{`-${formatPrice(data.discount)}`}</LabelRow>
      )}
      <Divider />
      <LabelRow label="Total" variant="body2Bold">
        {formatPrice(data.total)}
      </LabelRow>
    </OutlinedCard>
  );
}

/**
 * This `chosen` changes just the ground and leaves the box's border as it is, unlike the entry of
 * the same name in labStyles.
 */
const styles = StyleSheet.create({
  method: { paddingVertical: 14 },
  chosen: { backgroundColor: Colors.background.gray.secondary },
  icon: { width: 29, height: 20, borderWidth: 1, borderRadius: 4, borderColor: Colors.stroke.gray.default },
});
