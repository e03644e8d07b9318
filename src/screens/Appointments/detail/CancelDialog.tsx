import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { Dialog } from "@/components/dialogs/Dialog";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { AppointmentDetailRecord } from "@/model/appointment";
import { isInsured } from "@/model/user";
import { DEFAULT_PREPAID_APPOINTMENTS_CANCELLATION_MESSAGE } from "@/services/texts/messages";
import { useUser } from "@/state/hooks";

import { ClassicButton } from "../shared/ClassicButton";
import { classic } from "../shared/classicStyles";
import { factsOf } from "../shared/olderAppointment";

type Props = {
  visible: boolean;
  appointment: AppointmentDetailRecord;
  onAnswer: (confirmed: boolean) => void;
  onClose: () => void;
};

const TITLE = "Are you sure?";

export function CancelDialog({ visible, appointment, onAnswer, onClose }: Props) {
  const insured = isInsured(useUser());

  return (
    <Dialog visible={visible} label={TITLE} onClose={onClose} style={styles.card}>
      <View style={classic.row}>
        <CustomFontTextView role="heading" style={[classic.title, classic.fill]}>
          {TITLE}
        </CustomFontTextView>
        <IconButton icon={X} size={20} label="Close" onPress={onClose} />
      </View>
      <CustomFontTextView style={classic.body}>
        {`Your appointment with ${factsOf(appointment).doctorName} will be canceled`}
      </CustomFontTextView>
      {!insured && (
        <CustomFontTextView style={classic.muted}>
          {appointment.prepaid_appointment_cancellation_message || DEFAULT_PREPAID_APPOINTMENTS_CANCELLATION_MESSAGE}
        </CustomFontTextView>
      )}
      <View style={[classic.row, styles.answers]}>
        <ClassicButton
          text="Yes, Cancel"
          color={ClassicColors.red_color}
          outlined
          onPress={() => onAnswer(true)}
          style={classic.fill}
        />
        <ClassicButton text="No, Go back" onPress={() => onAnswer(false)} style={classic.fill} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  answers: { marginTop: 8 },
});
