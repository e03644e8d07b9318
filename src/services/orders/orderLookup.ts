import { fetchBookingDetail } from "@/api/appointments";
import { failureStatus } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { getUserPharmacyOrders } from "@/api/orders";
import type { BookingDetailRecord } from "@/model/bookingRecord";
import { type ServerId, isSet, isSameId } from "@/model/flags";
import type { OrderRecord } from "@/model/order";
import type { OrderKind, PlacedOrder, SentCart } from "@/model/sentOrder";
import type { UserRecord } from "@/model/user";
import { readDate } from "@/services/dates/readDate";
import { readServerTime } from "@/services/dates/zones";

import { mayStillAppear, notesOf } from "./sentOrders";

export const BOOKING_TYPES = { lab: "LAB_ORDER", medicine: "MEDICINE_ORDER", appointment: "APPOINTMENT" } as const;

const OVER = /^(complet|deliver|cancel|expir|refund|reject)/i;
/** How far the phone's clock and the server's may be apart. */
const CLOCK_SLACK_MS = 10 * 60 * 1000;
/** An order that is dated more than this before the request may be an older one, from another phone or sign-in. */
const EARLY_SLACK_MS = 10 * 1000;

/** Undefined when the listing cannot be had. */
const newestOrders = (token: Token, kind: OrderKind) =>
  getUserPharmacyOrders(token, 1, kind).then(
    (page) => page?.data,
    () => undefined,
  );

const hasLapsed = ({ status = "", is_expired, is_canceled }: BookingDetailRecord) =>
  OVER.test(status) || isSet(is_expired) || isSet(is_canceled);

/** How an order stands now: undefined once it was fulfilled, turned down or called off, or has expired. */
export async function standingOf(
  token: Token,
  kind: OrderKind,
  orderId: ServerId,
): Promise<PlacedOrder | "unknown" | undefined> {
  try {
    const { data } = await fetchBookingDetail({ token, type: BOOKING_TYPES[kind], id: orderId });
    if (!data) return "unknown";
    if (hasLapsed(data)) return undefined;
    const isPaid = isSet(data.is_paid);
    // It can no longer be paid online, but may still stand.
    if (!isPaid && data.payment_expires_at && readDate(data.payment_expires_at).valueOf() < Date.now())
      return "unknown";
    const paymentLink = data.payment_mode?.toLowerCase() === "cash" ? undefined : data.payment_url;
    return { orderId, isPaid, paymentLink };
  } catch (failure) {
    return failureStatus(failure) === 404 ? undefined : "unknown";
  }
}

/** Whether a draft has become an order, as only orders are listed. Undefined when the listing cannot be had. */
export const isListed = async (token: Token, kind: OrderKind, orderId: ServerId) =>
  (await newestOrders(token, kind))?.some(({ id }) => isSameId(id, orderId));

interface Line {
  name: string;
  quantity: number;
}

/** Tells one cart from another. */
export const contentOf = (patient: string, lines: readonly Line[]) =>
  [patient.trim(), ...lines.map(({ name, quantity }) => `${quantity} ${name}`).sort()].join("\n").toLowerCase();

/** Other orders of the account are looked through as well, and any of their fields may be null. */
const listedContent = ({ name, items }: OrderRecord) =>
  contentOf(
    name ?? "",
    (items ?? []).map(({ product_name, quantity }) => ({ name: product_name ?? "", quantity: quantity ?? 1 })),
  );

/**
 * Looks in the listing for an order whose reply never came. One of the same time and content is taken for it. One that agrees in
 * only one of them may be it or not.
 */
async function findLost(user: UserRecord, { kind, sentAt, content }: SentCart) {
  const listed = await newestOrders(user.token, kind);
  if (!listed) return "unknown";

  const notes = await notesOf(user);
  const isKnown = ({ id }: OrderRecord) =>
    notes.some((note) => note.kind === kind && isSameId(note.placed?.orderId, id));
  const delayOf = ({ booked_at }: OrderRecord) => readServerTime(booked_at).valueOf() - sentAt;
  const isOfThatTime = (order: OrderRecord) => Math.abs(delayOf(order)) <= CLOCK_SLACK_MS;
  const isSame = (order: OrderRecord) => listedContent(order) === content;
  const strangers = listed.filter((order) => !isKnown(order) && !order.type?.endsWith("PRESCRIPTION"));
  const found = strangers.find((order) => isOfThatTime(order) && delayOf(order) >= -EARLY_SLACK_MS && isSame(order));
  const standing = found && (await standingOf(user.token, kind, found.id));
  if (standing) return standing;

  const mayBeIt = (order: OrderRecord) => !OVER.test(order.status ?? "") && (isOfThatTime(order) || isSame(order));
  return strangers.some(mayBeIt) ? "unknown" : undefined;
}

/** How an order of a cart stands now, even if its reply was lost. */
export async function findOrder(user: UserRecord, sent: SentCart) {
  const { kind, placed } = sent;
  if (placed) return placed.orderId ? standingOf(user.token, kind, placed.orderId) : "unknown";
  const lost = await findLost(user, sent);
  const isInDoubt = lost ? sent.hasTwin : mayStillAppear(sent);
  return isInDoubt ? "unknown" : lost;
}
