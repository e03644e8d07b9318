/*
 * Covers the requests around a video consultation: reading its details, announcing that the
 * patient joins, asking who is in the room and reporting events. The details and the join call
 * each come in variants that differ in how a refusal reaches the caller, so choose by whether the
 * caller wants to read a refused reply or have it thrown. Some go through a client that takes a
 * relative path, others through helpers that take a full address.
 */
import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { getDeviceTimezoneOffset } from "@/services/dates/zones";
import { log } from "@platform/log";

import { BASE_URL_VERSION_FIVE, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import { apiClientHV, apiClientV5 } from "./core/clients";
import { failureText, Refusal } from "./core/failures";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { needsStatus, presentBody, unlessRefused } from "./core/settle";
import { withQuery } from "./core/wire";

/**
 * These paths carry no leading slash because they are appended to base addresses as well as handed
 * to the clients. With one, call_user would be requested as /api/v5//user/call_user.
 */
const GET_VIDEO_CONSULTATION_INFO = "video/video_consultation_info";
const VC_EVENT_API_URL = "common/video/event";
const CALL_USER = "user/call_user";

type InfoReply = ApiResponseEnvelope<VideoConsultationInfo | undefined>;
/**
 * The token is required, while the appointment may be named by its ID, by its hash or by both.
 */
type Consultation = { token: Token; appointmentId?: ServerId; videoConsultationHash?: string };

/**
 * A missing ID or hash is sent as an empty string, so both parameters are present in the query.
 * The time zone offset is read afresh on each call.
 */
export async function fetchVideoConsultationInfo({
  token,
  appointmentId = "",
  videoConsultationHash = "",
}: Consultation) {
  const params = {
    appointment_id: appointmentId,
    consultation_hash: videoConsultationHash,
    tz_offset: getDeviceTimezoneOffset(),
  };
  const reply = await presentBody(apiClientHV.get<InfoReply>(GET_VIDEO_CONSULTATION_INFO, { params, token }));
  // Only a status of exactly true together with data counts as success. The Refusal keeps the
  // whole reply, so a handler can still read its other fields, and the returned data is never
  // undefined.
  if (reply.status !== true || !reply.data) throw new Refusal(reply, reply.message);
  return reply.data;
}

/** Gives a refusal too, since that of an expired consultation names its help line. */
export const getVideoConsultationInfo = (token: Token, consultationHash = "", appointmentId: ServerId = "") =>
  presentBody(
    performGetRequestWithTokenInHeaders<InfoReply>(
      HV_BASE_URL_VERSION_FIVE + GET_VIDEO_CONSULTATION_INFO,
      { appointment_id: appointmentId, consultation_hash: consultationHash },
      token,
    ),
  );

/**
 * Takes the same arguments in the same order, with the hash before the appointment ID, but a
 * refused reply passes through needsStatus instead of being handed back for the caller to inspect.
 */
export const requireVideoConsultationInfo = (...query: Parameters<typeof getVideoConsultationInfo>) =>
  needsStatus(getVideoConsultationInfo(...query));

/** Tells the back end that the patient joins, which calls the doctor. */
export const callJoinByUser = ({ token, appointmentId }: Consultation) =>
  needsStatus(apiClientV5.get<Reply>(CALL_USER, { params: { appt_reference: appointmentId }, token })).catch(
    (failure: unknown) => {
      // The failure is logged and then thrown again, so a caller must still handle the rejection.
      log.debug("Error calling join by user:", failureText(failure));
      throw failure;
    },
  );

/**
 * Requests the same path as callJoinByUser, but through the helper, whose query ends in "&", and
 * settles with unlessRefused instead of needsStatus.
 */
export const requestCallJoin = (token: Token, appointmentId: ServerId | undefined) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<Reply>(
      BASE_URL_VERSION_FIVE + CALL_USER,
      { appt_reference: appointmentId },
      token,
    ),
  );

/** The reply names the doctor while the doctor is in the room. */
export const getDoctorRoomJoiningInfo = (token: Token, appointmentId: ServerId = "") =>
  presentBody(
    performGetRequestWithTokenInHeaders<ApiResponseEnvelope<{ name?: string } | null>>(
      withQuery(`${BASE_URL_VERSION_FIVE}common/video/participants`, { appointment_id: appointmentId }),
      null,
      token,
    ),
  );

/**
 * The appointment key must be given even when its value is undefined; the optional fields may be
 * left out altogether.
 */
export interface VideoEventData {
  appointment_id: ServerId | undefined;
  user_type: string;
  message: string;
  level?: string;
  network?: string;
  rtt?: string;
}

/** Never rejects: a failure is its result. */
export const sendVideoEventToServer = (event_name: string, token: Token, event_data: VideoEventData) =>
  performPostRequestWithTokenInHeaders<Reply>(
    BASE_URL_VERSION_FIVE + VC_EVENT_API_URL,
    { event_name, event_data },
    token,
  ).catch((failure: unknown) => failure);
