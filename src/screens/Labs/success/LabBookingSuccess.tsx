/*
 * Confirms a lab order and offers the next step for it. useLabOrder loads the record, and isPaid
 * and byPrescription then decide which cards, texts and footer button appear. The params of the
 * opening are frozen in state, while route.params is read live for the news that a payment went
 * through. The exits all go through useOrderConfirmed, except for the payment page, which is
 * opened from here and comes back here.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { FooterBar } from "@/components/layout/FooterBar";
import { Screen } from "@/components/layout/Screen";
import type { BookingDetailRecord } from "@/model/bookingRecord";
import { isSet } from "@/model/flags";
import type { ScreenProps } from "@/navigation/routeParams";
import { PAYMENT_ONLINE } from "@/services/constants";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";

import { useOrderConfirmed } from "../ordering/useOrderConfirmed";
import { labStyles } from "../parts/labStyles";
import { DiscountCodeSkeleton, LabBookSuccessSkeleton } from "../parts/skeletons";
import { DiscountCodeCard, LabBookingDetailsCard, PaymentTypeCard, SuccessHero } from "./successCards";
import { useLabOrder } from "./useLabOrder";

type Props = ScreenProps<"LabTestBookSuccessFullyRedesigned">;

/** A link may have led from one order's confirmation to another order, which then comes back to this screen. */
export const LabTestBookSuccessFullyRedesigned = (props: Props) => (
  <LabBookingSuccess key={props.route.params.orderId} {...props} />
);

function LabBookingSuccess({ navigation, route }: Props) {
  // Kept from the opening: after a payment from here, the screen is handed nothing but the order's id.
  const [params] = useState(route.params);
  const { data, loading, error, reload } = useLabOrder(params);
  // A payment just made on the gateway counts at once, even if the loaded record still says
  // unpaid: is_paid 0 with paidOnGateway set is shown as paid online. Without a loaded record
  // there is nothing to mark, so isPaid stays false.
  const order = data && route.params.paidOnGateway ? { ...data, is_paid: true, payment_mode: PAYMENT_ONLINE } : data;
  const isPaid = isSet(order?.is_paid);
  const { leaveToOrders, openOverOrders } = useOrderConfirmed(navigation, isPaid);
  const byPrescription = Boolean(params.isUploadPrescription);
  // An empty code in the record also gives way to the one passed at the opening.
  const code = order?.discount_code || params.discountCode;

  // The condition is constant, so back is taken over for as long as the screen is mounted: the
  // steps before it belong to an order that is already placed.
  useBlockBackWhile(true, leaveToOrders);

  function openReceipt() {
    if (order?.receipt_url) openOverOrders("ReceiptDetails", { receiptUrl: order.receipt_url });
    else HVBaseComponent.renderErrorToast("Receipt is not available yet");
  }

  function pay({ id, payment_url }: BookingDetailRecord) {
    if (!payment_url) return;
    // Serves as the params for both outcomes, online and cash. The id has to stay the same,
    // because it is the screen's key: another id would remount the screen and drop the params kept
    // in state.
    const back = { orderId: id };
    navigation.navigate("LabPaymentWebView", {
      paymentUrl: payment_url,
      orderId: id,
      successParamsRedesigned: back,
      cashSuccessParams: back,
    });
  }

  const openDetail = () =>
    openOverOrders("AppointmentDetailRedesigned", { appointmentId: String(params.orderId ?? ""), type: "LAB_ORDER" });

  // The prescription is checked first, so a prescription order leads to its booking details even
  // when it is paid. Of the others, a paid one leads to the receipt and an unpaid one just to the
  // orders.
  function wayOn() {
    if (byPrescription) return { children: "View Booking Details", look: "primary", onPress: openDetail } as const;
    if (isPaid) return { children: "View Receipt", look: "primary", onPress: openReceipt } as const;
    return { children: "Done", look: "secondary", onPress: leaveToOrders } as const;
  }

  // A failed first load does not hide a code that came with the params: without a record isPaid is
  // false, so the code card stands above the failure and its retry. The booking and payment cards
  // need the record itself.
  return (
    <Screen
      scroll
      textOnly
      contentStyle={[labStyles.page, styles.centred]}
      footer={
        <FooterBar>
          <Button commits size="large" {...wayOn()} />
        </FooterBar>
      }
    >
      <SuccessHero
        title="Lab Test Booked Successfully"
        subtitle={
          isPaid && !byPrescription ? undefined : "Lab representative will call you shortly to confirm booking details"
        }
      />
      {loading && !isPaid && <DiscountCodeSkeleton />}
      {loading && !byPrescription && <LabBookSuccessSkeleton />}
      {!loading && !isPaid && code ? (
        <DiscountCodeCard labName={order?.provider_name ?? params.lab?.name} code={code} />
      ) : null}
      {!loading && error !== undefined && <LoadFailure compact error={error} onRetry={reload} />}
      {!loading && order && !byPrescription && (
        <>
          <LabBookingDetailsCard order={order} />
          <PaymentTypeCard order={order} quoted={params} onPay={() => pay(order)} />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ centred: { justifyContent: "center" } });
