import type { DoctorProfileResponse } from "@/model/doctorProfile";
import type { FreeDoctorRecord, SpecializationRecord } from "@/model/doctorSearch";
import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { DoctorReviewsResponse } from "@/model/review";

import { BASE_URL_VERSION_FOUR, HV_BASE_URL_VERSION_FIVE, NEW_BASE_URL } from "./core/bases";
import { apiClient, apiClientV3 } from "./core/clients";
import type { Token } from "./core/headers";
import { performGetRequest, performGetRequestWithTokenInHeaders } from "./core/requestHelpers";
import { presentBody, unlessRefused } from "./core/settle";

const PROFILE = "provider/profile";
const REVIEWS = "provider/free_text_reviews";

export const fetchDoctorDetail = (doctorId: ServerId, token: Token = null) =>
  apiClient.get<DoctorProfileResponse>(PROFILE, { params: { doctor_id: doctorId }, token });

export const getDoctorDetail = (doctorId: ServerId, token: Token = null, source?: string) =>
  presentBody(
    performGetRequestWithTokenInHeaders<DoctorProfileResponse>(
      HV_BASE_URL_VERSION_FIVE + PROFILE,
      { doctor_id: doctorId, ...(source && { source_from: source }) },
      token || null,
    ),
  );

export const fetchDoctorComments = (doctorId: ServerId, offset: number) =>
  unlessRefused(apiClientV3.get<DoctorReviewsResponse & Reply>(REVIEWS, { params: { doctor_id: doctorId, offset } }));

export const performDoctorCommentListingRequest = (doctorId: ServerId, offset: number) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<DoctorReviewsResponse & Reply>(
      NEW_BASE_URL + REVIEWS,
      { doctor_id: doctorId, offset },
      null,
    ),
  );

export const fetchFreeDoctors = (token: Token, page: number, city: string) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<Reply & { free_doctors?: FreeDoctorRecord[] }>(
      `${HV_BASE_URL_VERSION_FIVE}user/free_doctors`,
      { page_number: page, city },
      token,
    ),
  );

/** Every specialty, or those of one offer: "care", "online_now" or "vc". */
export const getDynamicSpecialization = (type = "") =>
  unlessRefused(
    presentBody(
      performGetRequest<ApiResponseEnvelope<SpecializationRecord[]> & { speciality_type?: string }>(
        `${BASE_URL_VERSION_FOUR}general/specializations_list`,
        { specialization_type: type },
      ),
    ),
  );
