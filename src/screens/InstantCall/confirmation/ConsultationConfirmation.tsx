import type { ServerId } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { leaveCall } from "@/navigation/leaveCall";
import type { AppNavigation, ScreenProps } from "@/navigation/routeParams";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { plainPrice } from "@/services/texts/price";
import { ConsultationConfirmationWrapper } from "@/widgets/checkout/ConsultationConfirmationWrapper";
import { PermissionStep } from "@/widgets/instantCall/PermissionStep";

import { confirmationEvents } from "../instantEvents";
import { InstantFeedback } from "./InstantFeedback";
import { Step1Appointment } from "./Step1Appointment";
import { Step2Payment } from "./Step2Payment";
import { STEPS } from "./steps";
import { useInstantCheckout } from "./useInstantCheckout";

/** Books, rejoins or rates an instant call. Returned to for another call, it starts afresh. */
export function ConsultationConfirmation(screen: ScreenProps<"ConsultationConfirmation">) {
  const { params } = screen.route;
  if (params.screenType === "feedback") {
    const leave = () => leaveCall(screen, "Home");
    return <InstantFeedback key={params.appointmentId} appointmentId={params.appointmentId} onSkip={leave} />;
  }
  const speciality = params.selectedSpeciality;
  const queued = params.screenType === "rejoin" ? { id: params.queueId } : undefined;
  return (
    <Steps
      key={`${speciality.specialization_id} ${queued?.id}`}
      navigation={screen.navigation}
      speciality={speciality}
      queued={queued}
    />
  );
}

type Props = { navigation: AppNavigation; speciality: InstantSpeciality; queued?: { id?: ServerId } };

const logJoin = () =>
  confirmationEvents.click("Join Video Consultation", ScreenViewCategories.INSTANT_DOCTOR.INSTANT_CALL);

function Steps({ navigation, speciality, queued }: Props) {
  const checkout = useInstantCheckout(navigation, speciality, queued !== undefined);
  const { step, patients, walletCovers } = checkout;

  const contents = {
    appointment: <Step1Appointment speciality={speciality} patients={patients} />,
    payment: <Step2Payment speciality={speciality} checkout={checkout} />,
    permission: <PermissionStep speciality={speciality} queueId={queued?.id ?? checkout.queueId} onJoin={logJoin} />,
  };

  return (
    <ConsultationConfirmationWrapper
      headerTitle="Consultation confirmation"
      headerBackPress={checkout.handleBackNavigation}
      steps={STEPS.map((entry) => ({ ...entry, component: contents[entry.key] }))}
      currentStep={step}
      requiredBottomView={step === "appointment" || walletCovers}
      buttonText={walletCovers ? `Pay ${plainPrice(speciality.price)} from Wallet` : "Confirm"}
      busyText={checkout.payingWith && "Paying..."}
      isButtonDisabled={!patients.isComplete}
      handleConfirmPress={checkout.handleConfirmPress}
    />
  );
}
