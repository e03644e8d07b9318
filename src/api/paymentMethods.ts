/*
 * Fetches the payment methods offered for a booking, and lists or deletes the ones a user has
 * saved. The calls use different transports, but they end in needsStatus and give back the
 * envelope, not the bare data. Deletion alone catches its failure, to log it before passing it on.
 */
import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { PaymentMethodRecord, SavedPaymentMethodRecord } from "@/model/payment";
import { log } from "@platform/log";

import { BASE_URL_VERSION_FOUR } from "./core/bases";
import { apiClientV4 } from "./core/clients";
import { failureBody, failureText } from "./core/failures";
import { cloudFareHeaders, tokenHeader, type Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { sendForBody } from "./core/send";
import { needsStatus } from "./core/settle";
import { form, segment, whenSet } from "./core/wire";

/**
 * Kept relative because apiClientV4 takes the bare path, while requestPaymentMethods puts the base
 * in front. The base is joined without a slash, so it has to end in one.
 */
const OFFERED_METHODS = "payment/methods";
const SAVED_METHODS = `${BASE_URL_VERSION_FOUR}payment/user-payment-methods`;

type OfferedMethods = ApiResponseEnvelope<PaymentMethodRecord[]>;

interface PaymentMethodsQuery {
  token: Token;
  booking_type?: string;
  doctor_id?: ServerId;
  hospital_id?: ServerId;
  lab_id?: ServerId;
  city_id?: ServerId;
}

/** The methods offered for one booking. */
export const fetchPaymentMethods = ({
  token,
  booking_type,
  doctor_id,
  hospital_id,
  lab_id,
  city_id,
}: PaymentMethodsQuery) =>
  needsStatus(
    apiClientV4.post<OfferedMethods>(
      OFFERED_METHODS,
      form(whenSet({ booking_type, doctor_id, hospital_id, lab_id, city_id })),
      { token },
    ),
  );

/** @public */
export const requestPaymentMethods = (token: Token, { booking_type }: { booking_type: string }) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<OfferedMethods>(
      BASE_URL_VERSION_FOUR + OFFERED_METHODS,
      form({ booking_type }),
      token,
    ),
  );

/** With `getRecent` the `data` is the latest method alone, or an empty list when there is none. */
export function getUserPaymentMethods(token: Token): Promise<ApiResponseEnvelope<SavedPaymentMethodRecord[]>>;
/**
 * Needs the literal true: a variable typed as boolean matches neither signature.
 */
export function getUserPaymentMethods(
  token: Token,
  options: { getRecent: true },
): Promise<ApiResponseEnvelope<SavedPaymentMethodRecord | []>>;
/**
 * The data is unknown here because its shape depends on getRecent. The compiler does not check the
 * overloads against the real reply, so they must be kept in step by hand.
 */
export function getUserPaymentMethods(token: Token, { getRecent = false } = {}) {
  const url = getRecent ? `${SAVED_METHODS}?get_recent=true` : SAVED_METHODS;
  return needsStatus(performGetRequestWithTokenInHeaders<ApiResponseEnvelope<unknown>>(url, null, token));
}

/** Offline this fails like any broken transfer, without the connection alert. */
export async function deletePaymentInfo(id: ServerId, token: Token) {
  try {
    const request = sendForBody<Reply | null>({
      method: "DELETE",
      url: `${SAVED_METHODS}/${segment(id)}`,
      headers: { ...cloudFareHeaders, "content-type": "application/json", ...tokenHeader(token) },
      deviceNameHeader: null,
      whenOffline: "attempt",
    });
    // An empty body is replaced by an object, so that needsStatus has something to read. The await
    // matters: returning the bare promise would let a rejection bypass the catch below and its log
    // line.
    return await needsStatus(request.then((body) => body || { message: "No response data" }));
  } catch (failure) {
    // Logs the failure's body if it has one, otherwise its text.
    log.debug("Error deleting payment method:", failureBody(failure) ?? failureText(failure));
    throw failure;
  }
}
