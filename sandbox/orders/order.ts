import type { BookingKind } from "@/model/bookingRecord";

import { DAY } from "../core/time";
import type { StoredFile } from "../files/storedFiles";

export interface OrderLine {
  name: string;
  quantity: number;
  /** Of one unit. */
  price: number;
  /** Of one unit, before a discount. */
  listPrice?: number;
}

/** A discount to be shown at the lab's desk. */
interface Voucher {
  /** Its appointment id in the older services. */
  visitId: number;
  code: string;
  percent: number;
  claimed: boolean;
  /** The patient has answered that it was not used. */
  denied?: boolean;
}

/** A lab order, a medicine order or a surgery. */
export interface Order {
  /** Unique within its `kind`. */
  id: number;
  kind: Exclude<BookingKind, "APPOINTMENT">;
  /** Names its receipt. */
  key: string;
  accountId: number;
  patientId: number;
  patientName: string;
  title: string;
  /** The lab, pharmacy or hospital. */
  provider: string;
  /** A path under /media. */
  picture: string;
  placedAt: number;
  /** The end of a lab order's validity, the delivery of a medicine order, the time of a surgery. */
  dueAt: number;
  lines: OrderLine[];
  deliveryCharge?: number;
  paidOnline: boolean;
  /** The lab or the pharmacy has turned it down. */
  rejected?: boolean;
  /** It was placed to be paid at the gateway. */
  paysOnline?: boolean;
  /** The part of the total that the wallet or the health plan pays. It is taken when the order is paid. */
  prepaid?: { from: "wallet" | "plan"; amount: number };
  /** The files of an order that was placed against prescriptions. */
  prescriptions?: StoredFile[];
  city?: string;
  address?: string;
  homeSample?: boolean;
  notes?: string;
  voucher?: Voucher;
}

export type VoucherOrder = Order & { voucher: Voucher };

export const hasVoucher = (order: Order): order is VoucherOrder => order.voucher !== undefined;

export const isOpen = ({ dueAt, voucher }: Order) => Date.now() < dueAt && !voucher?.claimed;

export const remainingDays = ({ dueAt }: Order) => Math.max(Math.ceil((dueAt - Date.now()) / DAY), 0);

export const subtotalOf = ({ lines }: Order) => lines.reduce((sum, { price, quantity }) => sum + price * quantity, 0);

/** What adds up to the total. */
export const chargesOf = ({ lines, deliveryCharge = 0 }: Order): OrderLine[] =>
  deliveryCharge > 0 ? [...lines, { name: "Delivery", quantity: 1, price: deliveryCharge }] : lines;

export const totalOf = (order: Order) => subtotalOf(order) + (order.deliveryCharge ?? 0);

/** What is left for the gateway. */
export const onlineShareOf = (order: Order) => totalOf(order) - (order.prepaid?.amount ?? 0);

export const pictureUrl = ({ picture }: Order, origin: string) => `${origin}/media/${picture}`;

const STATUSES: Record<Order["kind"], { open: string; closed: string }> = {
  LAB_ORDER: { open: "Confirmed", closed: "Completed" },
  MEDICINE_ORDER: { open: "In Progress", closed: "Completed" },
  SURGERY: { open: "Scheduled", closed: "Completed" },
};

export const isExpired = (order: Order) => !isOpen(order) && order.voucher?.claimed === false;

export function statusOf(order: Order) {
  if (order.rejected) return "Rejected";
  return isExpired(order) ? "Expired" : STATUSES[order.kind][isOpen(order) ? "open" : "closed"];
}
