/*
 * Puts together the main card of the appointment screen: doctor, fee, lab code and details. It
 * looks up once whether the call has rung and hands that, with the same time, to the blocks that
 * need it, so they agree with each other. Paying and cancelling are passed through to the caller.
 */
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import type { AppointmentDetailRecord } from "@/model/appointment";
import type { ProfileDoctor } from "@/model/doctorProfile";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { useHasRung } from "@/widgets/calls/useHasRung";
import { AppointmentLabDiscountCodeView } from "@/widgets/labVoucher/AppointmentLabDiscountCodeView";

import { classic } from "../shared/classicStyles";
import { AppointmentMenu } from "./AppointmentMenu";
import { hasLabCode } from "./detailRules";
import { DetailsBlock } from "./DetailsBlock";
import { DoctorBlock } from "./DoctorBlock";
import { FeeView } from "./FeeView";

type Props = {
  appointment: AppointmentDetailRecord;
  /**
   * Undefined as long as the doctor's profile has not been loaded.
   */
  doctor: ProfileDoctor | undefined;
  now: number;
  onPay: () => void;
  onCancel: () => void;
};

export function MainCard({ appointment, doctor, now, onPay, onCancel }: Props) {
  const navigation = useNavigation();
  const hasRung = useHasRung(appointment.appt_id);

  function viewProfile() {
    // Without a loaded profile there is nothing to hand to the doctor's screen, so a press on the
    // block or on the menu's option does nothing.
    if (doctor?.worker) NavigateTo({ navigation }, "DoctorDetail", { doctor });
  }

  return (
    <View style={classic.card}>
      <DoctorBlock
        appointment={appointment}
        now={now}
        hasRung={hasRung}
        onPress={viewProfile}
        menu={<AppointmentMenu appointment={appointment} now={now} onCancel={onCancel} viewProfile={viewProfile} />}
      />
      <FeeView appointment={appointment} />
      {hasLabCode(appointment) && <AppointmentLabDiscountCodeView item={appointment} />}
      <DetailsBlock appointment={appointment} now={now} hasRung={hasRung} onPay={onPay} />
    </View>
  );
}
