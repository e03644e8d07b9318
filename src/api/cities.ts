import type { CityRecord } from "@/model/city";
import type { ApiResponseEnvelope } from "@/model/envelope";

import { BASE_URL_VERSION_FOUR, BASE_URL_VERSION_SIX } from "./core/bases";
import { performGetRequest, performGetRequestWithHeaders } from "./core/requestHelpers";
import { needsStatus, presentBody } from "./core/settle";

/** A city goes by its name. */
export async function getActiveCities() {
  const url = `${BASE_URL_VERSION_SIX}/cities`;
  const reply = await needsStatus(performGetRequestWithHeaders<ApiResponseEnvelope<CityRecord[]>>(url, null));
  return { ...reply, data: reply.data?.filter(({ name }) => name) };
}

/** The name under which the doctor search knows a geocoded city. */
export const fetchValidCity = (city: string) =>
  presentBody(performGetRequest<{ city_name: string }>(`${BASE_URL_VERSION_FOUR}provider/fetch_valid_city`, { city }));
