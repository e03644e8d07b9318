/*
 * Shows the pay button when the booking has both a label and a payment link. With a deadline, the
 * button counts down each second and then turns off.
 */
import { StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { BookingDetailRecord } from "@/model/bookingRecord";
import { formatCountdown } from "@/services/dates/countdown";
import { useNow } from "@foundation/timing/useNow";

import { paymentDeadline } from "./bookingRules";
import { CardButton } from "./CardButton";

export function PayButton({ detail, onPress }: { detail: BookingDetailRecord; onPress: () => void }) {
  if (!detail.payment_label || !detail.payment_url) return null;
  const deadline = paymentDeadline(detail);
  const button = { text: detail.payment_label, onPress };
  // The key remounts the countdown when the deadline changes, so its clock starts afresh.
  return deadline ? <PayCountdown key={deadline} deadline={deadline} {...button} /> : <CardButton {...button} />;
}

/** Counts down inside the button, and turns it off at zero. */
function PayCountdown({ deadline, ...button }: { deadline: number; text: string; onPress: () => void }) {
  // Rounded to the nearest second: 90,000 ms left gives 90, shown as 01:30, and 1,000 ms gives
  // 00:01. Zero or less, including a deadline already past, gives the disabled button.
  const seconds = Math.round((deadline - useNow(1000, deadline)) / 1000);
  if (seconds <= 0) return <CardButton {...button} disabled />;

  return (
    <CardButton
      {...button}
      after={
        <AppText variant="body3Bold" color={Colors.content.additional.white} style={styles.figures}>
          {formatCountdown(seconds)}
        </AppText>
      }
    />
  );
}

const styles = StyleSheet.create({
  figures: { minWidth: 44, fontVariant: ["tabular-nums"] },
});
