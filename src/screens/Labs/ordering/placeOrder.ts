import { Refusal } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import {
  type LabBookingRequest,
  type LabVisit,
  type PlacedLabOrder,
  bookLab,
  labBooking,
  labPlaceOrderfinalize,
} from "@/api/labOrders";
import { UploadPrescriptions, onCreateDraftOrder } from "@/api/orders";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { LabRecord, PaymentType } from "@/model/lab";
import type { PickedFile } from "@platform/pickers/types";

/** The order that was last sent to the gateway, until a confirmation shows. */
let awaitingPayment: { choices: string; order: PlacedLabOrder } | undefined;

export function forgetUnpaidOrder() {
  awaitingPayment = undefined;
}

export const gatewayLinkOf = ({ isPaid, paymentLink }: PlacedLabOrder, paymentType: PaymentType) =>
  paymentType === "ONLINE" && !isPaid ? paymentLink : undefined;

/**
 * Books the cart and adds the prescriptions. Whoever leaves the gateway and comes back with the same choices gets the
 * order that they left, not a second one.
 */
export async function placeCartOrder(
  token: Token,
  request: LabBookingRequest,
  files: readonly PickedFile[],
  method?: string,
) {
  const choices = JSON.stringify([token, request, files.map(({ uri }) => uri)]);
  if (awaitingPayment?.choices === choices) return { ...awaitingPayment.order, isRepeat: true };

  const order = await (method === undefined ? labBooking(token, request) : bookLab(token, request, method));
  if (gatewayLinkOf(order, request.paymentType)) awaitingPayment = { choices, order };
  if (files.length > 0) {
    await UploadPrescriptions(order.orderId, files, token).catch(() =>
      HVBaseComponent.renderErrorToast("Your order is placed, but the prescriptions were not sent."),
    );
  }
  return { ...order, isRepeat: false };
}

/** The order exists only once its prescriptions have arrived. Gives its id. */
export async function placePrescriptionOrder(
  token: Token,
  lab: LabRecord | null,
  visit: LabVisit,
  files: readonly PickedFile[],
) {
  if (!token) throw new Refusal(undefined, "Not authenticated.");
  if (!lab?.id) throw new Refusal(undefined, "No lab selected.");
  const orderId = await onCreateDraftOrder(undefined, token, "LAB_PRESCRIPTION", lab.id);
  await UploadPrescriptions(orderId, files, token);
  await labPlaceOrderfinalize(token, orderId, visit);
  return orderId;
}
