import { type Account, patientsOf } from "../accounts/account";
import { Call } from "../core/call";
import { newKey, nextId } from "../core/ids";
import { DAY } from "../core/time";
import { debitWallet } from "../wallet/ledger";
import type { World } from "../world";
import type { Order } from "./order";

/** Drafts keep their id when they become orders. */
export const nextOrderId = ({ orders, draftOrders }: World) => nextId([...orders, ...draftOrders]);

type Details = Pick<Order, "kind" | "title" | "provider" | "picture" | "patientName"> & Partial<Order>;

/** An unpaid order of the caller's, due in two days. The caller adds it to the world. */
export function newOrder(call: Call, details: Details): Order {
  const account = call.account();
  return {
    id: nextOrderId(call.world),
    key: newKey(),
    accountId: account.id,
    patientId: (patientsOf(account).find(({ name }) => name === details.patientName) ?? account.holder).id,
    placedAt: Date.now(),
    dueAt: Date.now() + 2 * DAY,
    lines: [],
    paidOnline: false,
    ...details,
  };
}

export const balanceOf = ({ wallet, plans }: Account, from: "wallet" | "plan") =>
  from === "wallet" ? wallet : (plans[0]?.opdBalance ?? 0);

/** Another order may have spent the balance since; the gateway then takes the rest. */
export function limitPrepaid({ prepaid, paidOnline }: Order, account: Account) {
  if (prepaid && !paidOnline) prepaid.amount = Math.min(prepaid.amount, balanceOf(account, prepaid.from));
}

/** Takes the wallet's or the plan's share. Paying twice charges once. */
export function payOrder(order: Order, account: Account) {
  if (order.paidOnline) return;
  limitPrepaid(order, account);
  order.paidOnline = true;
  const { prepaid } = order;
  if (!prepaid) return;
  const [plan] = account.plans;
  if (prepaid.from === "wallet") debitWallet(account, prepaid.amount, `${order.title} #${order.id}`);
  else if (plan) plan.opdBalance -= prepaid.amount;
}
