/*
 * Takes payment for instant calls and queues the paid ones. A new call is queued at once if the
 * wallet covers its whole price; otherwise an order is stored in world.callOrders and the caller
 * gets a gateway link. The gateway routes find that order by its key, show the checkout page and
 * take the payment. Both paths end in payAndQueue, the one place here that debits the wallet.
 */
import type { InstantCallPayment } from "@/model/instantCall";
import type { PaymentMethodKey } from "@/model/payment";

import type { Account } from "../accounts/account";
import { ownPatient } from "../accounts/patientRoutes";
import { redirect, type Api } from "../core/api";
import type { Call } from "../core/call";
import { newKey } from "../core/ids";
import { fail } from "../core/refusals";
import { INSTANT_PRICES } from "../directory/records/instantDoctors";
import { checkoutPage, noticePage } from "../payments/gateway/pages";
import { methodIconUrl, methodIn } from "../payments/methods";
import { testInstrument } from "../payments/savedMethods";
import { debitWallet } from "../wallet/ledger";
import { newQueueId } from "./queue";

/** An instant call that was taken to the gateway. */
interface CallOrder {
  /** Its place in the queue once it is paid. */
  id: number;
  /**
   * Forms the payment link. The gateway routes find the order by it and take the account from the
   * order.
   */
  key: string;
  patientId: number;
  accountId: number;
  specialtyId: string;
  /**
   * Fixed when the order is created.
   */
  price: number;
  method: PaymentMethodKey;
  /**
   * A choice, not an amount: the share is worked out from the balance whenever it is needed.
   */
  useWallet: boolean;
  /**
   * Keeps an order from being charged twice.
   */
  isPaid: boolean;
}

export const seedCallOrders = (): CallOrder[] => [];

/**
 * Capped by both balance and price: for a price of 800, a wallet of 300 gives 300 and one of 1000
 * gives 800.
 */
const walletShare = ({ useWallet, price }: CallOrder, { wallet }: Account) => (useWallet ? Math.min(wallet, price) : 0);

/**
 * Works out the wallet share anew, since the balance may have changed after the link was made. The
 * online part is the remainder, so the two always add up to the price. It does not check isPaid,
 * which is left to the caller.
 */
function payAndQueue({ world }: Call, order: CallOrder, account: Account) {
  const { id, accountId, specialtyId, patientId, method, price } = order;
  const fromWallet = walletShare(order, account);
  debitWallet(account, fromWallet, "Instant consultation");
  world.instantQueue.push({
    id,
    accountId,
    specialtyId,
    patientId,
    paid: { method, fromWallet, online: price - fromWallet },
  });
  order.isPaid = true;
  return id;
}

function create(call: Call): InstantCallPayment {
  const account = call.account();
  const patientId = ownPatient(account, Number(call.required("patient_id"))).id;
  const specialtyId = call.required("specialization_id");
  const price = INSTANT_PRICES.get(specialtyId) ?? fail(404, "This speciality takes no instant calls.");
  const choices = { method: methodIn(call), useWallet: call.flag("use_wallet") };
  // The queue id is reserved before payment, so that the reply can name it in either case.
  const order = {
    id: newQueueId(call.world),
    key: newKey(),
    accountId: account.id,
    patientId,
    specialtyId,
    price,
    ...choices,
    isPaid: false,
  };

  // True only when the wallet covers the full price. Such an order is never stored in callOrders,
  // as it needs no link.
  if (walletShare(order, account) === price) {
    return { is_paid: true, online_patient_queue_id: payAndQueue(call, order, account) };
  }
  call.world.callOrders.push(order);
  return {
    is_paid: false,
    online_patient_queue_id: order.id,
    payment_link: `${call.origin}/gateway/instant/${order.key}`,
  };
}

/**
 * An unknown key and an order without its account get the same 404.
 */
function orderIn(call: Call) {
  const order = call.world.callOrders.find(({ key }) => key === call.text("key"));
  const account = call.world.accounts.find(({ id }) => id === order?.accountId);
  return order && account ? { order, account } : fail(404, "This payment link is not valid.");
}

const successUrl = (call: Call) => `${call.origin}/gateway/payment/instant-vc-payment-success`;

export function instantCallPaymentRoutes(api: Api) {
  api.post("api/v4/user/create_instant_vc", (call) => ({ status: true, data: create(call) }));

  api.get("gateway/instant/:key", (call) => {
    const { order, account } = orderIn(call);
    if (order.isPaid) {
      return noticePage("Already paid", "Nothing more is due for this call.", {
        label: "Continue",
        href: successUrl(call),
      });
    }
    // The amount due is for display only; nothing is debited until the pay action is posted.
    return checkoutPage({
      title: "Instant call",
      subtitle: "With the next free doctor",
      lines: [["Consultation fee", order.price]],
      due: order.price - walletShare(order, account),
      instrument: { ...testInstrument(order.method), iconUrl: methodIconUrl(call.origin, order.method) },
      payAction: `${call.origin}/gateway/instant/${order.key}/pay`,
    });
  });

  api.post("gateway/instant/:key/pay", (call) => {
    const { order, account } = orderIn(call);
    // Submitting the page again skips the payment and lands on the same success page.
    if (!order.isPaid) payAndQueue(call, order, account);
    return redirect(successUrl(call));
  });

  api.get("gateway/payment/instant-vc-payment-success", () =>
    noticePage("Payment received", "You can return to the app."),
  );
}
