/*
 * Runs the checkout as a row of steps inside a common wrapper. The screen settles which booking it
 * is about, and the inner component passes that booking to useConsultationCheckout, whose result
 * drives the steps, the button, the back key in the header and the loader. An instant call has a
 * speciality instead of a doctor and slot, and gets one more step.
 */
import { useState } from "react";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ScreenProps } from "@/navigation/routeParams";
import { PLEASE_WAIT } from "@/services/texts/labels";
import { useAppSelector } from "@/state/hooks";
import type { BookingInfo } from "@/state/slices/booking";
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
  // The store goes on to other bookings while this one is open.
  const [storedAtOpening] = useState(useAppSelector((state) => state.booking.bookingInfo));
  // A booking in the route's params wins over the one the store held at opening.
  const booking = params.booking ?? storedAtOpening;
  const { doctor, hospital, slot } = booking;
  // The chain yields the first missing part, and the speciality is then tried in its place. A
  // doctor and clinic without a slot therefore count as no booking, unless it is an instant call.
  const hasBooking = (doctor && hospital && slot) ?? params.selectedSpeciality;

  return hasBooking ? <Checkout {...props} booking={booking} /> : <NoBooking />;
}

/**
 * A separate component, because hooks cannot be called conditionally and the checkout hook needs a
 * booking to work on.
 */
function Checkout({ booking, ...screen }: Props & { booking: BookingInfo }) {
  const { selectedSpeciality } = screen.route.params;
  const checkout = useConsultationCheckout(screen, booking);

  // The permission step exists only for an instant call, so an ordinary booking has two steps and
  // an instant call three. It receives the queue id from the checkout.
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

  // The button depends on the patient's details in every step, not just in the first.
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
