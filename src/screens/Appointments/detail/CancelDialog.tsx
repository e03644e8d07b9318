/*
 * Asks for a yes or no before an appointment is cancelled, naming the doctor and, for users
 * without insurance, what becomes of the prepayment. It keeps no state and sends nothing: the
 * owner shows it through `visible` and acts on the reported answer.
 */
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { AppointmentDetailRecord } from "@/model/appointment";
import { isInsured } from "@/model/user";
import { DEFAULT_PREPAID_APPOINTMENTS_CANCELLATION_MESSAGE } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";

import { classic } from "../shared/classicStyles";
import { factsOf } from "../shared/olderAppointment";

/**
 * onAnswer reports both buttons, true for cancelling and false for going back. onClose means that
 * the dialog was dismissed without an answer, so the owner has to hide it in either case.
 */
type Props = {
  visible: boolean;
  appointment: AppointmentDetailRecord;
  onAnswer: (confirmed: boolean) => void;
  onClose: () => void;
};

/**
 * Serves as the dialog's label and as its visible heading, which keeps the two the same.
 */
const TITLE = "Are you sure?";

export function CancelDialog({ visible, appointment, onAnswer, onClose }: Props) {
  // An insured user does not see the prepayment text. For others the appointment's own message
  // comes first, and the default stands in when that is empty or missing.
  const insured = isInsured(useUser());

  return (
    <Dialog visible={visible} label={TITLE} onClose={onClose} style={styles.card}>
      <View style={classic.row}>
        <CustomFontTextView role="heading" variant="title" style={classic.fill}>
          {TITLE}
        </CustomFontTextView>
        <IconButton icon={X} size={20} label="Close" onPress={onClose} />
      </View>
      <CustomFontTextView variant="body">
        {`Your appointment with ${factsOf(appointment).doctorName} will be canceled`}
      </CustomFontTextView>
      {!insured && (
        <CustomFontTextView variant="muted">
          {appointment.prepaid_appointment_cancellation_message || DEFAULT_PREPAID_APPOINTMENTS_CANCELLATION_MESSAGE}
        </CustomFontTextView>
      )}
      <View style={[classic.row, styles.answers]}>
        <Button
          look="navyOutlined"
          size="medium"
          color={ClassicColors.red_color}
          commits
          onPress={() => onAnswer(true)}
          style={classic.fill}
        >
          Yes, Cancel
        </Button>
        <Button look="navy" size="medium" onPress={() => onAnswer(false)} style={classic.fill}>
          No, Go back
        </Button>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  answers: { marginTop: 8 },
});
