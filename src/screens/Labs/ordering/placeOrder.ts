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
import type { ServerId } from "@/model/flags";
import type { LabRecord, PaymentType } from "@/model/lab";
import { mindingLostReplies } from "@/services/orders/mindingLostReplies";
import { unpaidOrder } from "@/services/orders/unpaidOrder";
import type { PickedFile } from "@platform/pickers/types";

export const unpaidLabOrder = unpaidOrder<PlacedLabOrder>();
const placeCarefully = mindingLostReplies();

export const gatewayLinkOf = ({ isPaid, paymentLink }: PlacedLabOrder, paymentType: PaymentType) =>
  paymentType === "ONLINE" && !isPaid ? paymentLink : undefined;

/** Books the cart and adds the prescriptions, unless the same order still awaits its payment. */
export async function placeCartOrder(
  token: Token,
  request: LabBookingRequest,
  files: readonly PickedFile[],
  method?: string,
) {
  const choices = [token, request, files.map(({ uri }) => uri)];
  const unpaid = unpaidLabOrder.find(choices);
  if (unpaid) return { ...unpaid, isRepeat: true };

  const order = await placeCarefully(token, () =>
    method === undefined ? labBooking(token, request) : bookLab(token, request, method),
  );
  if (gatewayLinkOf(order, request.paymentType)) unpaidLabOrder.keep(choices, order);
  if (files.length > 0) {
    await UploadPrescriptions(order.orderId, files, token).catch(() =>
      HVBaseComponent.renderErrorToast("Your order is placed, but the prescriptions were not sent."),
    );
  }
  return { ...order, isRepeat: false };
}

/** Finalizing the same draft again cannot place a second order, even if only the reply was lost. */
const draftsByFiles = new WeakMap<readonly PickedFile[], ServerId>();

/** The order exists only once its prescriptions have arrived. Gives its id. */
export async function placePrescriptionOrder(
  token: Token,
  lab: LabRecord | null,
  visit: LabVisit,
  files: readonly PickedFile[],
) {
  if (!token) throw new Refusal(undefined, "Not authenticated.");
  if (!lab?.id) throw new Refusal(undefined, "No lab selected.");
  let orderId = draftsByFiles.get(files);
  if (orderId === undefined) {
    orderId = await onCreateDraftOrder(undefined, token, "LAB_PRESCRIPTION", lab.id);
    await UploadPrescriptions(orderId, files, token);
    draftsByFiles.set(files, orderId);
  }
  await labPlaceOrderfinalize(token, orderId, visit);
  return orderId;
}
