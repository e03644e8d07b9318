/*
 * Takes a prescription order from draft to placed order and reads orders back. onCreateDraftOrder
 * comes first, because the id it returns addresses both the uploads and the finalize call. Draft
 * steps use the singular order path, whereas placed orders are read from the plural one. The reads
 * share their URLs but travel by two routes, sendDirect or the request helper.
 */
import type { ApiResponseEnvelope } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { OrderPage, OrderRecord } from "@/model/order";
import type { LocalFile } from "@platform/files/types";

import { BASE_URL_VERSION_SIX } from "./core/bases";
import { sendDirect } from "./core/direct";
import { Refusal } from "./core/failures";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { dataOf, needsStatus } from "./core/settle";
import { upload } from "./core/upload";
import { type Fields, form, segment, whenSet, withQuery } from "./core/wire";

const ORDERS = `${BASE_URL_VERSION_SIX}/orders`;
/**
 * Passed by uploadFile alone; UploadPrescriptions leaves retries at 0.
 */
const UPLOAD_RETRIES = 5;

const draftAddress = (orderId: ServerId) => `${BASE_URL_VERSION_SIX}/order/${segment(orderId)}`;

const UPLOAD_PRESCRIPTION_URL = (orderId: ServerId) => `${draftAddress(orderId)}/upload-prescription`;

/** The first step of an order against prescriptions. Gives the draft's id. */
export async function onCreateDraftOrder(
  orderId: ServerId | undefined,
  token: Token,
  type: "MEDICINE_PRESCRIPTION" | "LAB_PRESCRIPTION" = "MEDICINE_PRESCRIPTION",
  providerId?: ServerId,
) {
  const reply = await needsStatus(
    performPostRequestWithTokenInHeaders<ApiResponseEnvelope<{ order_id?: ServerId; orderId?: ServerId }>>(
      `${BASE_URL_VERSION_SIX}/order/create`,
      form({ type, ...whenSet({ order_id: orderId, provider_id: providerId }) }),
      token,
    ),
  );
  // The id is accepted under either spelling, and order_id wins when both are there.
  const id = reply.data?.order_id ?? reply.data?.orderId;
  // A reply can pass needsStatus and still hold no id. An id of 0 or "" counts as missing too.
  if (!id) throw new Refusal(undefined, "Could not create draft order.");
  return id;
}

/**
 * Returns the upload unsettled, so that each caller decides what success means:
 * UploadPrescriptions applies needsStatus, while uploadFile looks for a list.
 */
function sendFiles(orderId: ServerId, files: readonly LocalFile[], token: Token, retries = 0) {
  // Empty names and types are replaced as well as missing ones. The second of two nameless files
  // becomes "file1", because the index starts at 0.
  const parts = files.map(({ uri, name, type }, index) => ({
    uri,
    name: name || `file${index}`,
    type: type || "image/jpeg",
  }));
  return upload<ApiResponseEnvelope<unknown>>({
    url: UPLOAD_PRESCRIPTION_URL(orderId),
    token,
    fields: { "files[]": parts },
    retries,
  });
}

/** Adds files to a draft or an order in one request. */
export const UploadPrescriptions = (orderId: ServerId, files: readonly LocalFile[], token: Token) =>
  needsStatus(sendFiles(orderId, files, token));

/**
 * One file, tried again when the transfer breaks off. It fails unless the server lists what it has stored. Nothing else tells
 * what a draft holds, so after a failure the file belongs into a new one.
 */
export async function uploadFile(token: Token, file: LocalFile, orderId: ServerId) {
  const reply = await sendFiles(orderId, [file], token, UPLOAD_RETRIES);
  // An empty array passes, as the check is for a list and not for its length.
  if (!Array.isArray(reply.data)) throw new Refusal(undefined);
}

/** Turns a draft into an order. */
export const finalizeOrder = <Data>(orderId: ServerId, fields: Fields, token: Token) =>
  needsStatus(
    sendDirect<ApiResponseEnvelope<Data>>({
      method: "POST",
      url: `${draftAddress(orderId)}/finalize`,
      token,
      body: form(fields),
    }),
  );

const read = <Data>(url: string, token: Token) => sendDirect<ApiResponseEnvelope<Data>>({ method: "GET", url, token });

const readQueued = <Data>(url: string, token: Token) =>
  performGetRequestWithTokenInHeaders<ApiResponseEnvelope<Data>>(url, null, token);

/**
 * Unwraps the page without a check, so a reply without data gives undefined.
 */
export const getUserPharmacyOrders = async (token: Token, page: number, type: "lab" | "medicine") =>
  (await needsStatus(read<OrderPage>(withQuery(ORDERS, { page, type }), token))).data;

export const getMedicineBookingList = async (token: Token, page = 1) =>
  (await needsStatus(readQueued<OrderPage>(withQuery(ORDERS, { type: "medicine", page }), token))).data;

export const getOrderDetailsById = (orderId: ServerId, token: Token) =>
  dataOf(read<OrderRecord>(`${ORDERS}/${segment(orderId)}`, token));

/**
 * Takes the token first, the reverse of getOrderDetailsById.
 */
export const gerPharmacyOrderDetails = (token: Token, orderId: ServerId) => getOrderDetailsById(orderId, token);

/**
 * The id stands after the spread so that it replaces the record's own. It is the requested id as a
 * number: "42" gives 42, and text that is no number gives NaN.
 */
export const getMedicineOrderDetail = async (token: Token, orderId: ServerId) => ({
  ...(await dataOf(readQueued<OrderRecord>(`${ORDERS}/${segment(orderId)}?type=medicine`, token))),
  id: Number(orderId),
});
