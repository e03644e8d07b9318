import type { ApiResponseEnvelope } from "@/model/envelope";
import type { Place } from "@/model/location";

import { BASE_URL_VERSION_FOUR } from "./core/bases";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders } from "./core/requestHelpers";
import { withQuery } from "./core/wire";

type GeocodingReply = ApiResponseEnvelope<{ results?: Place[] }>;

export const fetchAddresses = (latitude: number, longitude: number, token: Token) =>
  performGetRequestWithTokenInHeaders<GeocodingReply>(
    withQuery(`${BASE_URL_VERSION_FOUR}services/location/geocode`, { latitude, longitude }),
    null,
    token,
  );

export const findPlaces = (query: string, token: Token) =>
  performGetRequestWithTokenInHeaders<GeocodingReply>(
    withQuery(`${BASE_URL_VERSION_FOUR}services/location/find-places`, { query }),
    null,
    token,
  );
