/*
 * Shows the outcome of a booking after checkout. The outer component checks that there is an
 * appointment, and the inner one reloads it, shows placeholders meanwhile, and then fills the
 * cards from the reloaded record or, failing that, from the one in the route. From here the user
 * can go on to the payment, the list of appointments or the medical records.
 */
import { StyleSheet } from "react-native";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { FooterBar } from "@/components/layout/FooterBar";
import { Screen } from "@/components/layout/Screen";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { NavigateTo, ResetTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useBackKey } from "@foundation/screen/useBackKey";

import { NoBooking } from "../NoBooking";
import { handOverToRecords, prefillFrom } from "../recordsHandOver";
import { useCloseCheckout } from "../useCloseCheckout";
import { AppointmentCard, ConfirmationSkeleton, MedicalRecordsCard, SuccessCard } from "./ConfirmationCards";
import { asPaidOnline, isDescribed, titleOf, type Confirmed } from "./confirmationFacts";
import { PaymentCard } from "./PaymentCard";
import { useConfirmedAppointment } from "./useConfirmedAppointment";

type Props = ScreenProps<"PaymentConfirmation">;

export function PaymentConfirmation(props: Props) {
  const { apptObj } = props.route.params;
  // An open confirmation can be handed another appointment, and then starts afresh.
  return apptObj ? <Confirmation key={apptObj.AppoId} {...props} apptObj={apptObj} /> : <NoBooking />;
}

/**
 * Kept apart from the route check so that its hooks run only when there is an appointment.
 */
function Confirmation({ apptObj, ...screen }: Props & { apptObj: Confirmed }) {
  const { bookingObj, paidOnGateway } = screen.route.params;
  const { data, loading } = useConfirmedAppointment(apptObj, paidOnGateway);
  // Without a reloaded record the one from the route is used. After a gateway payment it is first
  // marked as paid, or the card could still ask for cash.
  const appointment = data ?? (paidOnGateway ? asPaidOnline(apptObj) : apptObj);

  useCloseCheckout(screen);
  useBackKey(() => ResetTo(screen, "BottomTabs", { screen: "Home" }));

  // The id comes from the route's object even when the reloaded record carries its own, and is an
  // empty string if there is none.
  const payOnline = () =>
    NavigateTo(screen, "Payment", {
      bookingObj,
      apptObj: { ...appointment, AppoId: apptObj.AppoId ?? "" },
      paymentUrl: appointment.payment_url,
      previousScreen: "AppointmentDetails",
    });

  const viewAll = () =>
    NavigateTo(screen, "BottomTabs", {
      screen: "Appointments",
      params: { screen: "AppointmentListings", params: { initialFilter: "doctor" } },
    });

  // Each card appears only if its facts are known. If the reload fails for a bare id that was not
  // paid on the gateway, the title is "Consultation Confirmed" and only the records card follows.
  // The payment card tests for undefined, so an unpaid "0" still shows it.
  return (
    <Screen
      scroll
      contentStyle={styles.page}
      footer={
        <FooterBar>
          {loading ? (
            <SkeletonBlock height={46} radius={8} />
          ) : (
            <AnimatedPressable type="outline" commits label="View All Appointments" onPress={viewAll} />
          )}
        </FooterBar>
      }
    >
      {loading ? (
        <ConfirmationSkeleton />
      ) : (
        <>
          <SuccessCard title={titleOf(appointment, apptObj.reschedule === true)} />
          {isDescribed(appointment) && <AppointmentCard appointment={appointment} />}
          {appointment.is_paid !== undefined && <PaymentCard appointment={appointment} onPayOnline={payOnline} />}
          <MedicalRecordsCard onUpload={() => handOverToRecords(screen, prefillFrom(appointment), apptObj.AppoId)} />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
});
