import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { InstantCallPayment, InstantDoctorsList } from "@/model/instantCall";

import { BASE_URL_VERSION_FOUR, BASE_URL_VERSION_SIX } from "./core/bases";
import { cloudFareHeaders, tokenHeader, type Token } from "./core/headers";
import {
  performDeleteRequestWithHeaders,
  performGetRequestWithTokenInHeaders,
  performPostRequestWithTokenInHeaders,
} from "./core/requestHelpers";
import { needsStatus } from "./core/settle";
import { bit, form } from "./core/wire";

export const getInstantDoctorsList = (token: Token) =>
  needsStatus(
    performGetRequestWithTokenInHeaders<ApiResponseEnvelope<InstantDoctorsList>>(
      `${BASE_URL_VERSION_SIX}/instant-call/doctors`,
      null,
      token,
    ),
  );

export interface InstantCallBookingRequest {
  userId: ServerId | undefined;
  patientId: ServerId;
  specializationId: ServerId;
  useWallet: boolean;
  selectedPayment: string;
}

export const instantBookingPayment = (token: Token, request: InstantCallBookingRequest) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<ApiResponseEnvelope<InstantCallPayment>>(
      `${BASE_URL_VERSION_FOUR}/user/create_instant_vc`,
      form({
        user_id: request.userId,
        patient_id: request.patientId,
        specialization_id: request.specializationId,
        use_wallet: bit(request.useWallet),
        payment_method: request.selectedPayment,
      }),
      token,
    ),
  );

/** Asks for a doctor. Asking again keeps the place in the queue. */
export const TriggerInstantCall = (token: Token, specializationId: ServerId) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<Reply>(
      `${BASE_URL_VERSION_SIX}/instant-call/trigger`,
      form({ specialization_id: specializationId }),
      token,
    ),
  );

export const DeclineInstantRequest = (token: Token) =>
  needsStatus(
    performDeleteRequestWithHeaders<Reply>(`${BASE_URL_VERSION_SIX}/instant-call`, undefined, {
      ...tokenHeader(token),
      "content-type": "multipart/form-data",
      ...cloudFareHeaders,
    }),
  );

export const instantRefundPayment = (token: Token, request: { instant_vc_queue_id: ServerId | undefined }) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<ApiResponseEnvelope<{ wallet_balance?: number }>>(
      `${BASE_URL_VERSION_FOUR}/user/instant_vc_refund`,
      form(request),
      token,
    ),
  );
