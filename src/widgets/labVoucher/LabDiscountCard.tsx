/*
 * Draws one lab visit as a pressable card that shows either its offer or a question, with `asking`
 * choosing between them. The item's numbers go through labOffer, which yields the heading, the
 * button and the flags for the parts below. Yes sends the claim through useClaimLabVoucher and
 * then calls `onClaimed`, while "Not yet" returns to the offer. Once the days have run out, a
 * feedback chip appears, fed from the appointment and not from the item.
 */
import Lightbulb from "lucide-react-native/icons/lightbulb";
import { useState } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { LegacyAppointmentRecord } from "@/model/appointment";
import { isSet } from "@/model/flags";
import { Picture } from "@foundation/pictures/Picture";
import { PressableCard } from "@foundation/press/PressableCard";
import { useHasBeenSeen } from "@foundation/press/useHasBeenSeen";
import { besideText } from "@foundation/text/enlarged";

import { FeedbackChip } from "../visitFeedback/FeedbackChip";
import { useFeedbackActions } from "../visitFeedback/useFeedbackActions";
import { YesNoQuestion } from "../visitFeedback/YesNoQuestion";
import { AppointmentLabDiscountCodeView, QUESTION_CARD_HEIGHT } from "./AppointmentLabDiscountCodeView";
import { claimButton, offerHeading, offerOf, type LabDiscountCardItem } from "./labOffer";
import { useClaimLabVoucher } from "./useClaimLabVoucher";

type Props = {
  item: LabDiscountCardItem;
  appointment: Partial<LegacyAppointmentRecord>;
  /**
   * Called after a claim has succeeded. The card keeps no claimed state of its own, so the button
   * reads "Claimed" or "Visited" only when the parent passes an item with `is_claimed` set.
   */
  onClaimed: (item: LabDiscountCardItem) => void;
  /** Without it, a press turns the card between its offer and its question. */
  onCardPress?: () => void;
  style?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
};

/** A lab visit: its discount, the code to show at the lab, and the question whether it was used. */
export function LabDiscountCard({ item, appointment, onClaimed, onCardPress, style, headingStyle }: Props) {
  // With `onCardPress` given, only the button opens the question and only "Not yet" closes it,
  // because the card's own press no longer touches this state.
  const [asking, setAsking] = useState(false);
  // A claim draws the list afresh, under the second half of a double tap.
  const hasBeenSeen = useHasBeenSeen(true);
  // No failure callback is passed: after a failed claim the toast appears and `asking` stays true,
  // so the patient can answer again.
  const claim = useClaimLabVoucher(item.lab_booking_id, () => onClaimed(item));
  const feedback = useFeedbackActions({
    appointment,
    appointmentId: appointment.AppoId,
    appointmentHash: appointment.feedback_hash,
    docName: appointment.doc_Name,
  });
  // With an unreadable percentage, both `isDiscounted` and `isPlainVisit` are false. Then the
  // code, the question, the tip and the button all stay away, and the heading and the lab remain.
  const { isDiscounted, isPlainVisit, isRunning, isOver } = offerOf(item);
  // Governs the code block and the question alike. The heading, the button, the tip and the
  // feedback chip do not depend on it.
  const showsOffer = isSet(item.show_lab_discount);
  // Undefined when there is nothing to confirm, and then no button is drawn. A finished claim
  // keeps its button as a disabled, green label.
  const button = claimButton(item);
  const room = besideText();

  return (
    <PressableCard
      label={item.lab_name || "Lab visit"}
      onPress={onCardPress ?? (() => setAsking(!asking))}
      disabled={!hasBeenSeen}
      style={[styles.card, style]}
    >
      <View style={styles.row}>
        <CustomFontTextView numberOfLines={1} style={[styles.heading, headingStyle]}>
          {offerHeading(item)}
        </CustomFontTextView>
        {isRunning && (
          <CustomFontTextView style={styles.validity}>Valid for {item.remaining_days} days</CustomFontTextView>
        )}
      </View>
      <View style={[styles.row, room.row]}>
        <Picture source={item.profile_image} size={36} contentFit="cover" style={styles.logo} />
        <CustomFontTextView numberOfLines={1} style={[styles.name, room.text]}>
          {item.lab_name}
        </CustomFontTextView>
        {button && (
          <Button
            disabled={button.done}
            onPress={() => setAsking(true)}
            style={[styles.pill, button.done && styles.donePill]}
            textStyle={[styles.pillText, button.done && styles.donePillText]}
          >
            {button.label}
          </Button>
        )}
      </View>
      {!asking && showsOffer && isDiscounted && <AppointmentLabDiscountCodeView item={item} />}
      {asking && showsOffer && (isDiscounted || isPlainVisit) && (
        <YesNoQuestion
          question={isDiscounted ? "Have you claimed your discount?" : "Were you able to get tested?"}
          noText="Not yet"
          height={QUESTION_CARD_HEIGHT}
          onAnswer={(yes) => (yes ? claim.run() : setAsking(false))}
        />
      )}
      {!asking && isPlainVisit && isRunning && <ProTip text={appointment.pro_tip || item.pro_tip} />}
      {isOver && <FeedbackChip appointment={appointment} {...feedback} />}
    </PressableCard>
  );
}

/**
 * Stands only on a running visit without a discount, and gives way to the question. The caller
 * prefers the appointment's tip and takes the item's when that one is missing or empty.
 */
function ProTip({ text }: { text: string | undefined }) {
  return (
    <View style={styles.tip}>
      <View style={styles.row}>
        <Lightbulb size={16} color={ClassicColors.app_orange} />
        <CustomFontTextView style={styles.heading}>Pro Tip</CustomFontTextView>
      </View>
      <CustomFontTextView style={commonStyles.regularTextStyle}>{text}</CustomFontTextView>
    </View>
  );
}

const { link_color, listing_separator, green_color, white } = ClassicColors;

/**
 * The "done" styles follow the usual ones in their arrays, so their colours win. The logo's radius
 * of 18 is half its size of 36, which makes it round.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: white },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  heading: { ...commonStyles.normalHeadingText, flex: 1 },
  validity: { ...commonStyles.semiBoldStyle, fontSize: 10, color: link_color },
  logo: { borderRadius: 18 },
  name: { ...commonStyles.normalHeadingText, flex: 1, fontSize: 14 },
  pill: { minWidth: 104, minHeight: 24, borderRadius: 12, backgroundColor: listing_separator },
  donePill: { backgroundColor: green_color },
  pillText: { ...commonStyles.semiBoldStyle, fontSize: 11, color: link_color },
  donePillText: { color: white },
  tip: { minHeight: 70, gap: 4, padding: 12, borderRadius: 8, backgroundColor: listing_separator },
});
