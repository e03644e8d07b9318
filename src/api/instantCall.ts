import type { ApiResponseEnvelope } from "@/model/envelope";
import type { InstantDoctorsList } from "@/model/instantCall";

import { BASE_URL_VERSION_SIX } from "./core/bases";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders } from "./core/requestHelpers";
import { needsStatus } from "./core/settle";

export const getInstantDoctorsList = (token: Token) =>
  needsStatus(
    performGetRequestWithTokenInHeaders<ApiResponseEnvelope<InstantDoctorsList>>(
      `${BASE_URL_VERSION_SIX}/instant-call/doctors`,
      null,
      token,
    ),
  );
