import { useState } from "react";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ScreenProps } from "@/navigation/routeParams";
import { PLEASE_WAIT } from "@/services/texts/labels";
import { useAppSelector } from "@/state/hooks";
import { ConsultationConfirmationWrapper, type CheckoutStep } from "@/widgets/checkout/ConsultationConfirmationWrapper";
import { PermissionStep } from "@/widgets/instantCall/PermissionStep";

import { NoBooking } from "../NoBooking";
import { AppointmentDetailsStep } from "./AppointmentDetailsStep";
import { PaymentStep } from "./PaymentStep";
import { useConsultationCheckout } from "./useConsultationCheckout";

type Props = ScreenProps<"ConsultationDetails">;

/** The checkout of users without a health plan: who the consultation is for, then how it is paid. */
export function ConsultationDetailsScreen(props: Props) {
  const { params } = props.route;
  const { doctor, hospital, slot } = useAppSelector((state) => state.booking.bookingInfo);
  const hasBooking = (doctor && hospital && slot) ?? params.selectedSpeciality;

  // Another booking can return to a checkout that was left open, and must not take over its step or its patient.
  // Only navigating here settles which booking it is: a calendar above may change the store's.
  const booking = params.isReschedule ? params.appointmentId : `${doctor?.worker} at ${hospital?.hospital_id}`;
  const [opened, setOpened] = useState({ params, booking });
  if (opened.params !== params) setOpened({ params, booking });

  return hasBooking ? <Checkout key={opened.booking} {...props} /> : <NoBooking />;
}

function Checkout(props: Props) {
  const { selectedSpeciality } = props.route.params;
  const checkout = useConsultationCheckout(props);

  const steps: CheckoutStep[] = [
    {
      key: "appointment",
      label: "Appointment",
      component: <AppointmentDetailsStep checkout={checkout} selectedSpeciality={selectedSpeciality} />,
    },
    {
      key: "payment",
      label: "Payment",
      component: <PaymentStep checkout={checkout} isInstantCall={selectedSpeciality !== undefined} />,
    },
    ...(selectedSpeciality
      ? [
          {
            key: "permission",
            label: "Instant Call",
            component: <PermissionStep speciality={selectedSpeciality} queueId={checkout.queueId} />,
          },
        ]
      : []),
  ];

  return (
    <ConsultationConfirmationWrapper
      headerTitle="Consultation Confirmation"
      headerBackPress={checkout.handleBackNavigation}
      steps={steps}
      currentStep={checkout.currentStep}
      requiredBottomView={checkout.showsButton}
      buttonText={checkout.buttonText}
      isButtonDisabled={!checkout.patients.isComplete}
      handleConfirmPress={checkout.handleConfirmPress}
      overlay={HVBaseComponent.renderLoaderWithText(PLEASE_WAIT, checkout.busy)}
    />
  );
}
