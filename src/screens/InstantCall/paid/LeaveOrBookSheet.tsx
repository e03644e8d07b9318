/*
 * Shows a bottom sheet that confirms either leaving a paid call or swapping it for a booking. The
 * mode selects an entry of MODES for the icon and the wording, and it also sets the look and order
 * of the two buttons. The sheet does no refunding: it reports the choice through callbacks, and
 * its owner passes back loading while the refund runs and hides it afterwards.
 */
import CalendarClock from "lucide-react-native/icons/calendar-clock";
import PhoneOff from "lucide-react-native/icons/phone-off";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Loader } from "@/components/feedback/Loader";
import { Outcome } from "@/components/feedback/Outcome";
import { Disc } from "@/components/layout/Disc";
import { Sheet } from "@/components/sheets/Sheet";
import { Colors } from "@/components/tokens/Colors";
import { colorScheme } from "@/components/tokens/colorScheme";
import { typography } from "@/components/tokens/typography";

import type { RefundReason } from "../params";

type Props = {
  visible: boolean;
  /**
   * Also goes to both buttons as commits.
   */
  mode: RefundReason;
  /** The refund is under way. */
  loading: boolean;
  onConfirm: () => void;
  onKeepWaiting: () => void;
  onClose: () => void;
};

const { AppBlue, instant_danger_color } = colorScheme;

/**
 * Keyed by RefundReason, so a new reason needs an entry here before the sheet can show it.
 */
const MODES = {
  leave: {
    icon: (
      <Disc size={48} color={Colors.background.danger.default}>
        <PhoneOff size={22} color={instant_danger_color} />
      </Disc>
    ),
    title: "Leave call without seeing a doctor",
    description:
      "If you leave, your payment will be refunded to your wallet. Use it to book a confirmed timeslot or any other service.",
    confirm: "Leave Call",
    confirming: "Leaving",
  },
  book: {
    icon: (
      <Disc size={48}>
        <CalendarClock size={22} color={AppBlue} />
      </Disc>
    ),
    title: "Switch to Booking?",
    description:
      "Your current request will end and your payment will be refunded to your wallet. You can then book a confirmed time slot with a doctor.",
    confirm: "Proceed to Booking",
    confirming: "Processing",
  },
};

/** Asks before a paid call is given up and refunded. The encouraged choice is the filled button, at the right. */
export function LeaveOrBookSheet({ visible, mode, loading, onConfirm, onKeepWaiting, onClose }: Props) {
  // The button labels are taken out first, so that what is left, the icon, title and description,
  // can be spread onto Outcome.
  const { confirm, confirming, ...message } = MODES[mode];
  const isLeaving = mode === "leave";

  // While the refund runs, both buttons are disabled and the sheet can't be dismissed, so a refund
  // can't be confirmed twice or its sheet closed by the user halfway.
  return (
    <Sheet
      visible={visible}
      label={message.title}
      handle
      dismissible={!loading}
      backdropColor="transparent"
      onClose={onClose}
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <Outcome {...message}>
        <View style={[styles.buttons, !isLeaving && styles.reversed]}>
          <Button
            look={isLeaving ? "danger" : "primary"}
            color={isLeaving ? instant_danger_color : AppBlue}
            size="medium"
            commits={mode}
            disabled={loading}
            before={loading && <Loader />}
            onPress={onConfirm}
            style={styles.button}
            textStyle={typography.body3Medium}
          >
            {loading ? confirming : confirm}
          </Button>
          <Button
            look={isLeaving ? "primary" : "secondary"}
            color={AppBlue}
            size="medium"
            commits={mode}
            disabled={loading}
            onPress={onKeepWaiting}
            style={styles.button}
            textStyle={typography.body3Medium}
          >
            Keep Waiting
          </Button>
        </View>
      </Outcome>
    </Sheet>
  );
}

/**
 * Confirm comes first in the markup. For "leave" the plain row puts it at the left and Keep
 * Waiting at the right; for "book" row-reverse swaps them, so Proceed to Booking is at the right.
 */
const styles = StyleSheet.create({
  sheet: { minHeight: "50%" },
  content: { flexGrow: 1 },
  buttons: { flexDirection: "row", gap: 12 },
  reversed: { flexDirection: "row-reverse" },
  button: { flex: 1, paddingHorizontal: 4 },
});
