import { fetchBookingDetail } from "@/api/appointments";
import { failureStatus } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { getUserPharmacyOrders } from "@/api/orders";
import type { BookingDetailRecord } from "@/model/bookingRecord";
import { type ServerId, isSet, isSameId } from "@/model/flags";
import type { OrderRecord } from "@/model/order";
import type { OrderKind, PlacedOrder } from "@/model/sentOrder";
import { readDate } from "@/services/dates/readDate";
import { readServerTime } from "@/services/dates/zones";

import { takeFromCart } from "./sentOrders";

export const BOOKING_TYPES = { lab: "LAB_ORDER", medicine: "MEDICINE_ORDER", appointment: "APPOINTMENT" } as const;
const ORDER_KINDS = ["lab", "medicine"] as const;

/** A booking as it stands now. It may have been paid anywhere. */
export async function loadBooking({ type, id, token }: { token: Token; type: string; id: ServerId }) {
  const { data } = await fetchBookingDetail({ token, type, id });
  const kind = ORDER_KINDS.find((orders) => BOOKING_TYPES[orders] === type);
  if (kind && isSet(data?.is_paid)) await takeFromCart(kind, id);
  return data;
}

const OVER = /^(complet|deliver|cancel|expir|refund|reject)/i;
/** How far the phone's clock and the server's may be apart. */
const CLOCK_SLACK_MS = 10 * 60 * 1000;
/** An order that is dated further before the request may be an older one, from another phone or sign-in. */
const EARLY_SLACK_MS = 10 * 1000;

/** Undefined when the listing cannot be had. */
const newestOrders = (token: Token, kind: OrderKind) =>
  getUserPharmacyOrders(token, 1, kind).then(
    (page) => page?.data,
    () => undefined,
  );

const hasLapsed = ({ status = "", is_expired, is_canceled }: BookingDetailRecord) =>
  OVER.test(status) || isSet(is_expired) || isSet(is_canceled);

/** How an order stands now. "over" is one that was fulfilled, turned down or called off, or has expired. */
export async function standingOf(token: Token, kind: OrderKind, orderId: ServerId) {
  try {
    const { data } = await fetchBookingDetail({ token, type: BOOKING_TYPES[kind], id: orderId });
    if (!data) return "unknown";
    if (hasLapsed(data)) return "over";
    const isPaid = isSet(data.is_paid);
    // It can no longer be paid online, but may still stand.
    if (!isPaid && data.payment_expires_at && readDate(data.payment_expires_at).valueOf() < Date.now())
      return "unknown";
    const paymentLink = data.payment_mode?.toLowerCase() === "cash" ? undefined : data.payment_url;
    return { orderId, isPaid, paymentLink } satisfies PlacedOrder;
  } catch (failure) {
    return failureStatus(failure) === 404 ? "over" : "unknown";
  }
}

/** Drafts stay out of the listing until they are orders. Undefined when it cannot be had. */
export const isListed = async (token: Token, kind: OrderKind, orderId: ServerId) =>
  (await newestOrders(token, kind))?.some(({ id }) => isSameId(id, orderId));

export interface Cart {
  kind: OrderKind;
  patientName: string;
  lines: { name: string; quantity: number }[];
}

const contentOf = (patientName: string, lines: Cart["lines"]) =>
  [patientName.trim(), ...lines.map(({ name, quantity }) => `${quantity} ${name}`).sort()].join("\n").toLowerCase();

/** Other orders of the account are looked through as well, and any of their fields may be null. */
const holds = ({ name, items }: OrderRecord, { patientName, lines }: Cart) =>
  contentOf(patientName, lines) ===
  contentOf(
    name ?? "",
    (items ?? []).map(({ product_name, quantity }) => ({ name: product_name ?? "", quantity: quantity ?? 1 })),
  );

/** Looks for a cart whose reply never came. An order that agrees in only its time or its content proves nothing. */
export async function findLostOrder(token: Token, cart: Cart, sentAt: number, knownIds: string[]) {
  const listed = await newestOrders(token, cart.kind);
  if (!listed) return "unknown";

  const delayOf = ({ booked_at }: OrderRecord) => readServerTime(booked_at).valueOf() - sentAt;
  const isOfThatTime = (order: OrderRecord) => Math.abs(delayOf(order)) <= CLOCK_SLACK_MS;
  const strangers = listed.filter(({ id, type }) => !knownIds.includes(String(id)) && !type?.endsWith("PRESCRIPTION"));
  const found = strangers.find(
    (order) => isOfThatTime(order) && delayOf(order) >= -EARLY_SLACK_MS && holds(order, cart),
  );
  const standing = found && (await standingOf(token, cart.kind, found.id));
  if (standing && standing !== "over") return standing;

  const mayBeIt = (order: OrderRecord) => !OVER.test(order.status ?? "") && (isOfThatTime(order) || holds(order, cart));
  return strangers.some(mayBeIt) ? "unknown" : "absent";
}
