import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type {
  CarouselDoctor,
  HealthZoneArticle,
  HealthZoneCategory,
  HealthZoneCategoryDetail,
  HealthZonePost,
  HealthZoneVideoDetail,
} from "@/model/healthZone";

import { BASE_URL_VERSION_FIVE, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import { Refusal } from "./core/failures";
import type { Token } from "./core/headers";
import {
  performGetRequestWithHeaders,
  performGetRequestWithTokenInHeaders,
  performPostRequestWithTokenInHeaders,
} from "./core/requestHelpers";
import { needsStatus, presentBody } from "./core/settle";
import { type Fields, form } from "./core/wire";

// The server expects two slashes in this family's addresses, and one in the other's.
const TOPICS = `${BASE_URL_VERSION_FIVE}/hv/health_zone`;
const CONTENT = `${HV_BASE_URL_VERSION_FIVE}health_zone`;

type Id = ServerId | undefined;

const get = <Data>(url: string, query: Fields | null, token?: Token) =>
  performGetRequestWithTokenInHeaders<ApiResponseEnvelope<Data>>(url, query, token);

/** These replies tell of success by their message. */
async function okData<Data>(request: Promise<ApiResponseEnvelope<Data>>) {
  const reply = await presentBody(request);
  if (reply.message !== "ok" || !reply.data) throw new Refusal(reply);
  return reply.data;
}

const listOf = async <Item>(request: Promise<ApiResponseEnvelope<Item[]>>) => (await needsStatus(request)).data ?? [];

type Topics = { categories?: HealthZoneCategory[]; top_categories?: HealthZoneCategory[] };

export const getHealthZooneTopics = () =>
  okData(performGetRequestWithHeaders<ApiResponseEnvelope<Topics>>(TOPICS, null));

export const getUserSelectedCategories = (token: Token) =>
  listOf(get<HealthZoneCategory[]>(`${TOPICS}/user_preferences`, null, token));

export const postToSaveHealthzoneCategories = (token: Token, category: string) =>
  needsStatus(performPostRequestWithTokenInHeaders<Reply>(`${TOPICS}/user_preferences`, form({ category }), token));

export const getHealthZoneArticals = (page: number, category_id: ServerId) =>
  listOf(get<HealthZonePost[]>(`${TOPICS}/articles`, { category_id, page }));

export const getCategoryDetail = async (category_id: ServerId, token: Token) =>
  (await needsStatus(get<HealthZoneCategoryDetail>(`${TOPICS}/category`, { category_id }, token))).data;

export const getVideoDetail = (id: Id, category_id: Id, page: number) =>
  okData(get<HealthZoneVideoDetail>(`${CONTENT}/video_detail`, { id, category_id, page }, ""));

export const getBlogDetail = (id: Id, category_id: Id, token: Token) =>
  okData(get<HealthZoneArticle>(`${CONTENT}/article_detail`, { id, category_id }, token));

export const getDoctorCarouselBySpecialityId = (specialization_id: Id) =>
  listOf(get<CarouselDoctor[]>(`${CONTENT}/doctor_carousal`, { specialization_id }));

export const getHealthzoneVideosForHome = () =>
  performGetRequestWithHeaders<ApiResponseEnvelope<{ videos?: HealthZonePost[] }>>(`${CONTENT}/home_videos`, null);
