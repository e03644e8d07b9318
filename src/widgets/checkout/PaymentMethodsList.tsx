/*
 * Lists the payment methods under a heading, with placeholders until the first ones arrive. It
 * compares each method's key with the selected and the busy key to set the state of its row, and a
 * press returns the whole record to the parent.
 */
import { StyleSheet, View } from "react-native";

import { PaymentMethodSkeleton } from "@/components/skeletons/PaymentMethodSkeleton";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { PaymentMethodRecord } from "@/model/payment";
import { PAYMENT_CASH } from "@/services/constants";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { PaymentMethodRow } from "./PaymentMethodRow";

type Props = {
  /**
   * Shows placeholders only while the list is empty, so a reload leaves the rows already drawn in
   * place.
   */
  loading: boolean;
  paymentMethods: readonly PaymentMethodRecord[];
  /**
   * May name any method, but only the cash row makes the selection visible.
   */
  selectedKey: string | undefined;
  /** The method whose booking is under way. */
  busyKey?: string;
  /** What paying in cash costs, where that is another price. */
  cashPrice?: string;
  /** The wallet covers the whole fee, so no method is needed. */
  isPaymentWalletExceed: boolean;
  /**
   * Called for cash and other methods alike. The caller has to tell them apart by key, as cash
   * still waits to be confirmed.
   */
  onSelect: (method: PaymentMethodRecord) => void;
};

export function PaymentMethodsList({
  loading,
  paymentMethods,
  selectedKey,
  busyKey,
  cashPrice,
  isPaymentWalletExceed,
  onSelect,
}: Props) {
  // Keys must be unique: two methods sharing one would both show as selected or busy, besides
  // clashing as React keys. `cashPrice` reaches the cash row alone; the others get undefined and
  // draw no price.
  return (
    <View style={styles.list}>
      <View style={styles.heading}>
        <AppText role="heading" variant="body1SemiBold" color={Colors.content.gray.emphasis}>
          Select Payment Method
        </AppText>
        <AppText color={Colors.content.gray.secondary}>All transactions are secure and encrypted</AppText>
      </View>
      {loading && paymentMethods.length === 0 && (
        <Skeleton repeat={4}>
          <PaymentMethodSkeleton />
        </Skeleton>
      )}
      {paymentMethods.map((method) => (
        <PaymentMethodRow
          key={method.key}
          method={method}
          selected={method.key === selectedKey}
          busy={method.key === busyKey}
          price={method.key === PAYMENT_CASH ? cashPrice : undefined}
          disabled={isPaymentWalletExceed}
          onPress={() => onSelect(method)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  heading: { gap: 4 },
});
