import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { LabBundleRecord, LabRecord, LabSearchHits, LabTestRecord } from "@/model/lab";

import { BASE_URL_VERSION_FIVE, BASE_URL_VERSION_SIX } from "./core/bases";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { needsStatus } from "./core/settle";
import { bit, type Fields, form, segment, whenSet, withQuery } from "./core/wire";

async function catalogue<Data>(path: string, query: Fields | null, token: Token) {
  const url = withQuery(BASE_URL_VERSION_SIX + path, query, "literal");
  return (await needsStatus(performGetRequestWithTokenInHeaders<ApiResponseEnvelope<Data>>(url, null, token))).data;
}

export const getLabCitiesDetails = async (cityId: ServerId, token: Token) =>
  (await catalogue<LabRecord[]>(`/cities/${segment(cityId)}/bookable_labs`, null, token)) ?? [];

export async function getLabtestBundles(token: Token, page = 1, labId?: ServerId, cityId?: ServerId) {
  const query = { page, ...whenSet({ lab_id: labId, city_id: cityId }) };
  return (await catalogue<{ data?: LabBundleRecord[] }>("/test-bundles", query, token))?.data ?? [];
}

export const getLabtestBundleDetail = (token: Token, bundleId: ServerId) =>
  catalogue<LabBundleRecord>(`/test-bundles/${segment(bundleId)}`, null, token);

export const getAllLabTest = (labId: ServerId, cityId: ServerId | undefined, token: Token, page: number) =>
  catalogue<{ tests?: LabTestRecord[]; lab?: LabRecord }>(
    `/labs/${segment(labId)}/tests/`,
    { city_id: cityId, page },
    token,
  );

interface TestSearch {
  text: string;
  limit: number;
  page: number;
  cityName: string;
  labId: ServerId;
  labName: string | undefined;
}

export async function labTestSearch({ text, limit, page, cityName, labId, labName }: TestSearch, token: Token) {
  const reply = await needsStatus(
    performPostRequestWithTokenInHeaders<ApiResponseEnvelope<LabSearchHits>>(
      `${BASE_URL_VERSION_FIVE}/common/search/lab_tests`,
      JSON.stringify({ q: text, limit, page, cities: [cityName], lab_ids: [labId], labs: [labName ?? null] }),
      token,
    ),
  );
  return reply.data ?? {};
}

interface VoucherAnswer {
  bookingId: ServerId | undefined;
  /** False when the user denies having used an expired voucher. */
  isClaimed?: boolean;
  token: Token;
}

export const onClaimLabVoucherDiscount = ({ bookingId, isClaimed = true, token }: VoucherAnswer) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<Reply>(
      `${BASE_URL_VERSION_FIVE}/appointment/update_lab_discount_claim_status`,
      form({ booking_id: bookingId, is_claimed: bit(isClaimed) }),
      token,
    ),
  );
