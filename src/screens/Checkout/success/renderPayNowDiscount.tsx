/*
 * Turns the decision of payNowOffer into a button, or into nothing. It is a plain function that
 * uses no hooks, so a caller may call it inside a condition or put its result straight into its
 * own markup.
 */
import ArrowRight from "lucide-react-native/icons/arrow-right";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { AppointmentDetailRecord } from "@/model/appointment";
import { Touchable } from "@foundation/press/Touchable";

import { payNowOffer } from "./bookingSuccess";

/** The button that offers to pay online, while the appointment can take it. */
export function renderPayNowDiscount(appointment: AppointmentDetailRecord | undefined, onPress: () => void) {
  const offer = payNowOffer(appointment);
  // Covers an appointment that has not loaded, is paid, costs nothing, takes no prepayment or has
  // no discount_text, as payNowOffer returns undefined for each of them.
  if (!offer) return null;

  return (
    <Touchable onPress={onPress} style={styles.offer}>
      <CustomFontTextView variant="link" style={styles.text}>
        {offer}
      </CustomFontTextView>
      <ArrowRight size={16} color={ClassicColors.white} />
    </Touchable>
  );
}

/**
 * The text may shrink, so a long offer wraps and leaves room for the arrow.
 */
const styles = StyleSheet.create({
  offer: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-end",
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 6,
    backgroundColor: ClassicColors.green_color,
  },
  text: { flexShrink: 1, color: ClassicColors.white },
});
