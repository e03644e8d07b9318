/*
 * Shows the cart's items with their amounts and lets the user choose between the payment methods
 * that the bill offers. Everything comes from the order state in the props: the items from the
 * cart, the amounts, offers and current choice from the bill. Presses go back through choose, so
 * nothing is stored here; a new choice shows once the order state hands down a changed bill.
 */
import { StyleSheet, View } from "react-native";

import { IC_CHECKED_ORANGE, IC_RADIO_UNCHECKED } from "@/assets/imageAssets";
import { AnimatedSwitch } from "@/components/animations/AnimatedSwitch";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { colorScheme } from "@/components/tokens/colorScheme";
import { orderColors } from "@/components/tokens/orderColors";
import { exactPrice } from "@/services/texts/price";
import { balanceTexts } from "@/widgets/checkout/balanceTexts";
import { AmountRow } from "@/widgets/orders/orderRows";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { FormSectionCard } from "./FormSectionCard";
import type { PharmacyOrderState } from "./usePharmacyOrder";

/**
 * The keys are the method names found in bill.offered, so a further method needs its label here.
 */
const LABELS = { CASH: "Cash on Delivery", ONLINE: "Pay Online Now" };

/** What is in the cart, and how it is to be paid. */
export function CartPayment({ order }: { order: PharmacyOrderState }) {
  // The bill can be missing while the cart is there, as before a city is selected; the items are
  // then listed without delivery charges. A line's amount is price times quantity: 3 pieces at 160
  // show as 480.
  const { cart, bill } = order;

  return (
    <>
      <FormSectionCard title="Cart Items">
        {cart.items.map(({ id, name, price, quantity }) => (
          <AmountRow key={id} label={`${quantity}x ${name}`} amount={exactPrice(price * quantity)} />
        ))}
        {bill && (
          <CustomFontTextView variant="note" style={styles.delivery}>
            {`Delivery Charges: ${exactPrice(bill.deliveryCharges)}`}
          </CustomFontTextView>
        )}
      </FormSectionCard>
      <FormSectionCard title="Payment Method">
        <Methods order={order} />
      </FormSectionCard>
    </>
  );
}

/**
 * The order of the checks matters: the bill is looked at only once the settings have loaded
 * without error, so the hint to select a city does not appear while they are still loading or
 * after they failed.
 */
function Methods({ order: { bill, settings, choose, busy } }: { order: PharmacyOrderState }) {
  if (settings.loading) return <PaymentRowSkeleton />;
  if (settings.error) return <LoadFailure compact error={settings.error} onRetry={settings.reload} />;
  if (!bill) return <CustomFontTextView variant="note">Select a city to see how you can pay.</CustomFontTextView>;

  // Method and wallet use are passed together. Choosing ONLINE turns the wallet on and choosing
  // CASH turns it off; the switch then changes the wallet alone, which is why it passes ONLINE and
  // is disabled under CASH.
  return (
    <>
      <View role="radiogroup" aria-label="Payment Method" style={styles.rows}>
        {bill.offered.map((method) => (
          <PaymentRow
            key={method}
            label={LABELS[method]}
            amount={bill.due[method]}
            isSelected={method === bill.method}
            disabled={busy}
            onPress={() => choose({ method, usesWallet: method === "ONLINE" })}
          />
        ))}
      </View>
      {bill.offersWallet && (
        <View style={styles.wallet}>
          <View style={styles.fill}>
            <CustomFontTextView variant="text">{balanceTexts[bill.drawsOn].use}</CustomFontTextView>
            <CustomFontTextView variant="note">{exactPrice(bill.balance)}</CustomFontTextView>
          </View>
          <AnimatedSwitch
            label={balanceTexts[bill.drawsOn].use}
            value={bill.usesWallet}
            disabled={busy || bill.method === "CASH"}
            onChange={(usesWallet) => choose({ method: "ONLINE", usesWallet })}
            activeColor={colorScheme.AppOrange}
            inactiveColor={orderColors.switchOff}
          />
        </View>
      )}
    </>
  );
}

type RowProps = { label: string; amount: number; isSelected: boolean; disabled: boolean; onPress: () => void };

/**
 * The rest props, disabled and onPress, go to Touchable as they are. The selected style comes
 * last, so its border colour replaces the row's.
 */
function PaymentRow({ label, amount, isSelected, ...press }: RowProps) {
  return (
    <Touchable {...press} role="radio" checked={isSelected} style={[styles.row, isSelected && styles.selected]}>
      <Picture source={isSelected ? IC_CHECKED_ORANGE : IC_RADIO_UNCHECKED} size={20} />
      <CustomFontTextView variant="text" numberOfLines={2} style={styles.fill}>
        {label}
      </CustomFontTextView>
      <CustomFontTextView variant="strong">{exactPrice(amount)}</CustomFontTextView>
    </Touchable>
  );
}

/**
 * Borrows the real row's style, its minimum height of 58 included, so that the page moves little
 * when the methods arrive.
 */
function PaymentRowSkeleton() {
  return (
    <Skeleton repeat={2} style={styles.rows}>
      <View style={[styles.row, styles.outline]}>
        <SkeletonBlock width={14} height={14} radius={7} />
        <SkeletonBlock height={14} style={styles.fill} />
        <SkeletonBlock width={70} height={14} />
      </View>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  delivery: { textAlign: "right" },
  rows: { gap: 12 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 58,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ClassicColors.cancel_grey,
  },
  selected: { borderColor: colorScheme.AppOrange, backgroundColor: colorScheme.CreamColor },
  outline: { borderColor: ClassicColors.listing_separator },
  wallet: { flexDirection: "row", alignItems: "center", gap: 12 },
});
