/*
 * Routes an instant call to its rating or to its booking steps, depending on the screen type in
 * the params. The steps take their state and handlers from one checkout hook, which decides the
 * step on show. The wrapper gets all three steps' contents and that current step, while the shared
 * bottom button is worded and enabled from the same checkout.
 */
import type { ServerId } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { isInsured } from "@/model/user";
import { leaveCall } from "@/navigation/leaveCall";
import type { AppNavigation, ScreenProps } from "@/navigation/routeParams";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { plainPrice } from "@/services/texts/price";
import { useUser } from "@/state/hooks";
import { ConsultationConfirmationWrapper } from "@/widgets/checkout/ConsultationConfirmationWrapper";
import { PermissionStep } from "@/widgets/instantCall/PermissionStep";

import { confirmationEvents } from "../instantEvents";
import { RefundOffer } from "../paid/RefundOffer";
import { InstantFeedback } from "./InstantFeedback";
import { Step1Appointment } from "./Step1Appointment";
import { Step2Payment } from "./Step2Payment";
import { STEPS } from "./steps";
import { useInstantCheckout } from "./useInstantCheckout";

/** Books, rejoins or rates an instant call. Returned to for another call, it starts afresh. */
export function ConsultationConfirmation(screen: ScreenProps<"ConsultationConfirmation">) {
  const { params } = screen.route;
  if (params.screenType === "feedback") {
    // Skipping the rating goes Home, and the same function serves as the back action there.
    const leave = () => leaveCall(screen, "Home");
    return <InstantFeedback key={params.appointmentId} appointmentId={params.appointmentId} onSkip={leave} />;
  }
  const speciality = params.selectedSpeciality;
  // A rejoin gives an object even when its id is missing, so the checkout still starts at the last
  // step.
  const queued = params.screenType === "rejoin" ? { id: params.queueId } : undefined;
  // The key joins speciality and queue, for example "12 undefined" for a new call and "12 345" for
  // a rejoined one. Different params on the same screen thus remount the steps and drop the old
  // step, patient and payment state.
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
  // Here it means that the user is not insured, not that a payment went through. It decides
  // whether a refund is offered when permission is refused.
  const isPaid = !isInsured(useUser());
  // A rejoined call brings its queue id; a new one has it only from the payment, so it is
  // undefined in the earlier steps.
  const call = { speciality, queueId: queued?.id ?? checkout.queueId };

  // The keys have to match those in STEPS, as each step looks up its content by key.
  const contents = {
    appointment: <Step1Appointment speciality={speciality} patients={patients} />,
    payment: <Step2Payment speciality={speciality} checkout={checkout} />,
    permission: (
      <PermissionStep
        {...call}
        onJoin={logJoin}
        whenRefused={isPaid && <RefundOffer {...call} navigation={navigation} />}
      />
    ),
  };

  // In the payment step the bottom button is required only if the wallet covers the fee; otherwise
  // picking a method starts the payment. The button stays disabled until the patient choice is
  // complete.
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
