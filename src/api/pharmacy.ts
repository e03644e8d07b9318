/*
 * Lists pharmacies and their medicines, searches medicines, reads pharmacy settings and places
 * medicine orders. Replies are unwrapped here: a missing list becomes an empty array, while a
 * missing single pharmacy is a Refusal. There are two ways to order. medicineBooking sends the
 * chosen medicines in one request, whereas pharmacyPlaceOrder finalizes a draft that must already
 * exist.
 */
import type { ApiResponseEnvelope } from "@/model/envelope";
import { type ServerFlag, type ServerId, isSet } from "@/model/flags";
import type { MedicineRecord } from "@/model/medicine";
import type { PartnerPharmacyRecord, PharmacyRecord, PharmacySettings } from "@/model/pharmacy";
import type { PlacedOrder } from "@/model/sentOrder";

import { BASE_URL_VERSION_FIVE, BASE_URL_VERSION_SIX, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import { sendDirect } from "./core/direct";
import { Refusal } from "./core/failures";
import type { Token } from "./core/headers";
import {
  performGetRequest,
  performGetRequestWithTokenInHeaders,
  performPostRequestWithTokenInHeaders,
} from "./core/requestHelpers";
import { TIMEOUT_MS } from "./core/send";
import { dataOf, needsStatus, presentBody, unlessRefused } from "./core/settle";
import { type Fields, bit, form, withQuery } from "./core/wire";
import { finalizeOrder } from "./orders";

/**
 * withQuery has already put the query into the URL, hence the null for the helper's own
 * parameters. The path is appended straight to the base, so it has to start with a slash.
 */
const get = <Data>(path: string, query: Fields | null, token: Token) =>
  performGetRequestWithTokenInHeaders<ApiResponseEnvelope<Data>>(
    withQuery(BASE_URL_VERSION_SIX + path, query),
    null,
    token,
  );

/** The catalogue's page size, and how many hits it shows of a search. */
export const MEDICINES_PER_PAGE = 9;

export const getPharamacyList = async (token: Token) =>
  (await needsStatus(get<PharmacyRecord[]>("/pharmacy", null, token))).data ?? [];

export async function getMedicineListByPharmacyId(token: Token, pharmacyId: ServerId, page: number) {
  const query = { pharmacy_id: pharmacyId, page };
  // The list sits one level deeper than in getPharamacyList, inside a page object. If either level
  // is missing the result is [], which looks the same as a page without medicines.
  return (await needsStatus(get<{ data?: MedicineRecord[] }>("/pharmacy/medicines", query, token))).data?.data ?? [];
}

export async function searchMedicines(
  token: Token,
  q: string,
  cityId: ServerId | undefined,
  pharmacyId: ServerId,
  limit = MEDICINES_PER_PAGE,
) {
  // The page is fixed at 1, so a larger limit is the way to get more hits. Without a cityId the
  // body holds "cities":[null], because JSON.stringify writes undefined in an array as null.
  const reply = await unlessRefused(
    sendDirect<ApiResponseEnvelope<{ medicines?: MedicineRecord[] }>>({
      method: "POST",
      url: `${BASE_URL_VERSION_FIVE}/common/search/medicines`,
      token,
      headers: { "content-type": "application/json" },
      timeout: TIMEOUT_MS,
      body: JSON.stringify({ q, limit, page: 1, cities: [cityId], pharmacy_ids: [pharmacyId] }),
    }),
  );
  return reply.data?.medicines ?? [];
}

export function getPharmacySettings(id: ServerId, cityId: ServerId, token: Token) {
  const query = { id, city_id: cityId };
  // The order of steps matters: the mapping reads fields of the reply, so presentBody comes before
  // it, and dataOf comes after it to see the replaced message. If data holds no message, the
  // envelope's own stays.
  const request = presentBody(get<PharmacySettings & { message?: string }>("/settings/pharmacy", query, token));
  // This endpoint gives its reason under `data`.
  return dataOf(request.then((reply) => ({ ...reply, message: reply.data?.message ?? reply.message })));
}

/**
 * One endpoint serves both lookups, and adding pharmacy_id to the query asks for a single record.
 * Data is merely a claim about the reply, so each caller tests what it received.
 */
async function partners<Data>(query: Fields) {
  const request = performGetRequest<ApiResponseEnvelope<Data>>(`${HV_BASE_URL_VERSION_FIVE}pharmacies`, query);
  return (await unlessRefused(presentBody(request))).data;
}

export async function getPartnerPharmacies(cityId: ServerId) {
  const listed = await partners<PartnerPharmacyRecord[]>({ city_id: cityId, page: 1 });
  return Array.isArray(listed) ? listed : [];
}

export async function getPharamacyDetails(cityId: ServerId, pharmacyId: ServerId) {
  const pharmacy = await partners<PartnerPharmacyRecord>({ city_id: cityId, page: 1, pharmacy_id: pharmacyId });
  // A caller here wants one particular pharmacy, so its absence is a failure and not an empty
  // result.
  if (!pharmacy) throw new Refusal(undefined);
  return pharmacy;
}

/** In the order in which the fields are sent. */
export interface MedicineBookingRequest {
  specialization_id: number;
  pharmacy_id: ServerId;
  city_id: ServerId;
  name: string;
  number: string;
  age: number | string;
  address: string;
  payment_type: "CASH" | "ONLINE";
  use_wallet: boolean;
  latitude: number;
  longitude: number;
  medicines: { medicine_id: ServerId; quantity: number }[];
}

type BookingData = { order_id?: ServerId; is_paid?: ServerFlag; payment_link?: string };

export async function medicineBooking(
  token: Token,
  { medicines, ...order }: MedicineBookingRequest,
): Promise<PlacedOrder> {
  // Flattens the list into indexed form keys. The second medicine, at index 1, gives
  // medicines[1][medicine_id] and medicines[1][quantity]. flatMap leaves a flat list of key and
  // value pairs for Object.fromEntries, and an empty list adds no keys.
  const lines = medicines.flatMap(({ medicine_id, quantity }, index) => [
    [`medicines[${index}][medicine_id]`, medicine_id],
    [`medicines[${index}][quantity]`, quantity],
  ]);
  // use_wallet is set again after the spread to replace the boolean. It keeps its place in the
  // sending order, since a repeated key stays where it first stood.
  const { data } = await needsStatus(
    performPostRequestWithTokenInHeaders<ApiResponseEnvelope<BookingData>>(
      `${BASE_URL_VERSION_SIX}/orders/medicine-booking`,
      form({ ...order, use_wallet: bit(order.use_wallet), ...Object.fromEntries(lines) }),
      token,
    ),
  );
  // orderId and paymentLink can be undefined even when needsStatus let the reply through.
  return { orderId: data?.order_id, isPaid: isSet(data?.is_paid), paymentLink: data?.payment_link };
}

interface Delivery {
  patient_name: string;
  phone: string;
  city?: { id?: ServerId };
  address: string;
  note: string;
  region: { latitude: number; longitude: number };
}

export const pharmacyPlaceOrder = (token: Token, order: Delivery, orderId: ServerId) =>
  finalizeOrder(
    orderId,
    {
      name: order.patient_name,
      address: order.address,
      city_id: order.city?.id,
      phone: order.phone,
      latitude: order.region.latitude,
      longitude: order.region.longitude,
      special_instructions: order.note,
    },
    token,
  );
