import { Refusal } from "@/api/core/failures";
import { type LabBookingRequest, type LabVisit, bookLab, labBooking, labPlaceOrderfinalize } from "@/api/labOrders";
import { getAllLabTest } from "@/api/labs";
import { UploadPrescriptions, getOrderDetailsById, onCreateDraftOrder } from "@/api/orders";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { ServerId } from "@/model/flags";
import { type LabRecord, type PaymentType, isCashless, itemNameOf } from "@/model/lab";
import type { PlacedOrder } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { balanceChange, refreshBalances } from "@/services/account/freshBalance";
import { countAsUnderWay } from "@/services/files/uploadsUnderWay";
import { lookUpFirst } from "@/services/orders/lookUpFirst";
import { takeFromCart } from "@/services/orders/orderedGoods";
import { placeCartOnce } from "@/services/orders/placeCartOnce";
import { placeDraftOnce } from "@/services/orders/placeDraftOnce";
import { renewSelectedLab } from "@/state/slices/labTest";
import { isSignedIn, store } from "@/state/store";
import { wantsAnotherOrder } from "@/widgets/orders/placing/wantsAnotherOrder";
import type { PickedFile } from "@platform/pickers/types";

import { renewLabPrices } from "../cart/renewLabPrices";
import type { LabCart } from "../cart/useLabCart";
import { balanceAt, balanceFieldAt, idsOf } from "./bill";

interface CartOrder {
  cart: LabCart;
  visit: LabVisit;
  paymentType: PaymentType;
  useWallet: boolean;
  /** The key of the chosen method. Without one, the gateway asks. */
  method?: string;
  /** The amount that the screen shows as payable. */
  payable: number;
  files: readonly PickedFile[];
}

export const gatewayLinkOf = ({ isPaid, paymentLink }: PlacedOrder, paymentType: PaymentType) =>
  paymentType === "ONLINE" && !isPaid ? paymentLink : undefined;

/** The files that each order has been sent. */
const sentFiles = new Map<ServerId, readonly PickedFile[]>();

async function addPrescriptions(orderId: ServerId, files: readonly PickedFile[], user: UserRecord) {
  const { token } = user;
  const sent = sentFiles.get(orderId) ?? [];
  const unsent = files.filter((file) => !sent.includes(file));
  if (unsent.length === 0) return;
  try {
    await countAsUnderWay(UploadPrescriptions(orderId, unsent, token)).catch(async (failure: unknown) => {
      // They go in one request, so they are all there or none is.
      const { attachments = [] } = await getOrderDetailsById(orderId, token);
      if (attachments.length < sent.length + unsent.length) throw failure;
    });
    sentFiles.set(orderId, [...sent, ...unsent]);
  } catch {
    if (isSignedIn(user))
      HVBaseComponent.renderErrorToast("Your order is placed, but the prescriptions were not sent.");
  }
}

/** Stops an order that a health plan was to pay, if the plan has ended. The patient first sees what they would pay themselves. */
async function confirmPlan(user: UserRecord, lab: LabRecord | null, cityId: LabVisit["cityId"]) {
  if (!lab?.id || !isCashless(lab)) return;
  const renewed = (await lookUpFirst(getAllLabTest(lab.id, cityId, user.token, 1)))?.lab;
  if (!renewed || isCashless({ ...lab, ...renewed })) return;
  await refreshBalances();
  if (isSignedIn(user)) store.dispatch(renewSelectedLab([renewed]));
  throw balanceChange();
}

/**
 * Books the cart and adds the prescriptions. Gives nothing when the patient keeps to an earlier order. The tests
 * leave the cart, unless the lab wants them paid ahead.
 */
export async function placeCartOrder(user: UserRecord, { cart, visit, method, payable, files, ...choice }: CartOrder) {
  const { lab } = cart;
  // The server spends whatever the balance holds, so it is asked to only where one was shown.
  const payment = { ...choice, useWallet: choice.useWallet && balanceAt(lab, user) > 0 };
  const request: LabBookingRequest = { ...visit, ...idsOf(cart), labId: lab?.id ?? "", ...payment };
  const order = await placeCartOnce(user, {
    kind: "lab",
    providerId: lab?.id,
    patientId: visit.patientId,
    patientName: visit.name,
    lines: cart.items.map((item) => ({ name: itemNameOf(item), quantity: 1 })),
    terms: [visit, payment, payable],
    inCart: { lab, items: cart.items },
    paysOnline: payment.paymentType === "ONLINE",
    drawsOn: payment.useWallet || isCashless(lab) ? balanceFieldAt(lab) : undefined,
    async renewPrices() {
      const [hasChanged] = await Promise.all([
        renewLabPrices(cart, payment.paymentType),
        confirmPlan(user, lab, visit.cityId),
      ]);
      return hasChanged;
    },
    book: () => (method === undefined ? labBooking(user.token, request) : bookLab(user.token, request, method)),
    wantsAnother: wantsAnotherOrder,
  });
  if (order?.orderId) await addPrescriptions(order.orderId, files, user);
  if (order && (lab?.prepayment_required !== 1 || !gatewayLinkOf(order, payment.paymentType)))
    void takeFromCart("lab", order.orderId);
  return order;
}

/** The order exists only once its prescriptions have arrived. Gives its id, unless the patient keeps to an earlier one. */
export async function placePrescriptionOrder(
  user: UserRecord,
  lab: LabRecord | null,
  visit: LabVisit,
  files: readonly PickedFile[],
) {
  const { token } = user;
  if (!lab?.id) throw new Refusal(undefined, "No lab selected.");
  return placeDraftOnce(user, {
    kind: "lab",
    files,
    terms: visit,
    async draft() {
      const orderId = await onCreateDraftOrder(undefined, token, "LAB_PRESCRIPTION", lab.id);
      await UploadPrescriptions(orderId, files, token);
      return orderId;
    },
    finalize: (orderId) => labPlaceOrderfinalize(token, orderId, visit),
    wantsAnother: wantsAnotherOrder,
  });
}
