/*
 * Loads a lab order for its confirmation and reports the booking to analytics. The first load that
 * yields an order triggers the report; later loads only renew the data.
 */
import { useRef } from "react";

import type { BookingDetailRecord } from "@/model/bookingRecord";
import { isSet } from "@/model/flags";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { FbEvents } from "@/services/analytics/FbEvents";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { loadBooking } from "@/services/orders/loadBooking";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import type { LabBookingSuccessParams } from "../params";

/**
 * Compares without regard to case, so "CASH" and "Cash" both match. An order without a payment
 * mode counts as not cash.
 */
export const isCashOrder = ({ payment_mode }: BookingDetailRecord) => payment_mode?.toLowerCase() === "cash";

/**
 * The purchase event is left out for prescription orders, whereas the booking event is sent for
 * both kinds. Fee and payment type come from the loaded order, the chosen tests from the params.
 */
function logOrder(order: BookingDetailRecord, params: LabBookingSuccessParams) {
  if (!params.isUploadPrescription) FbEvents.purchase(order.total, "lab_test");
  logGA4AndWebEngageEvent({
    actionName: UserActionTypes.BOOKED_LAB_TEST,
    entityType: "lab_test",
    data: {
      entity_id: params.labTestIds?.join(",") ?? "",
      entity_name: params.items?.map(({ label }) => label).join(", ") ?? "",
      screen_name: "confirm-lab-test",
      source_of_action: "confirm-booking-button",
      preference: isSet(order.is_home_sample) ? "home sample" : "lab visit",
      lab_name: order.provider_name ?? params.lab?.name,
      booking_method: params.isUploadPrescription ? "Upload Prescription" : "Select Lab Tests",
      order_fee: order.total,
      payment_type: isCashOrder(order) ? "Pay cash at lab" : "Pay Online",
    },
  });
}

/** The order as the server holds it, loaded again on every return. */
export function useLabOrder(params: LabBookingSuccessParams) {
  const token = useToken();
  const id = params.orderId ?? "";
  // A ref, because the mark has to outlast renders without causing one. Without it, each return to
  // the screen would report the same purchase again.
  const isLogged = useRef(false);

  const order = useLoad(() => loadBooking({ token, type: "LAB_ORDER", id }), [id], {
    enabled: Boolean(id),
    onSuccess(detail) {
      // A load without an order leaves the mark unset, so a later one can still report the
      // booking.
      if (!detail || isLogged.current) return;
      isLogged.current = true;
      logOrder(detail, params);
    },
  });
  useOnReturn(order.renew);
  return order;
}
