import type { ApiResponseEnvelope } from "@/model/envelope";
import type { Place } from "@/model/location";

import { BASE_URL_VERSION_FOUR } from "./core/bases";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders } from "./core/requestHelpers";
import { unlessRefused } from "./core/settle";
import { type Fields, withQuery } from "./core/wire";

async function placesAt(path: string, query: Fields, token: Token) {
  const url = withQuery(`${BASE_URL_VERSION_FOUR}services/location/${path}`, query);
  const reply = await unlessRefused(
    performGetRequestWithTokenInHeaders<ApiResponseEnvelope<{ results?: Place[] }>>(url, null, token),
  );
  return reply.data?.results ?? [];
}

export const fetchAddresses = (latitude: number, longitude: number, token: Token) =>
  placesAt("geocode", { latitude, longitude }, token);

export const findPlaces = (query: string, token: Token) => placesAt("find-places", { query }, token);
