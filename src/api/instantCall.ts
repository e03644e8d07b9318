import type { ApiResponseEnvelope } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { InstantCallPayment, InstantDoctorsList } from "@/model/instantCall";

import { BASE_URL_VERSION_FOUR, BASE_URL_VERSION_SIX } from "./core/bases";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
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

interface InstantCallBookingRequest {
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
