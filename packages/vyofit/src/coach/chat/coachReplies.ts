import { appendFile } from "@platform/files";
import { log } from "@platform/log";

import { chatHttp } from "../../shared-core/api/clients";
import { API_ENDPOINTS } from "../../shared-core/api/endpoints";
import { renewIfOver } from "../../shared-core/auth/useAuthStore";
import type { CoachVoiceReply } from "../model";

type CoachReplyResult =
  | { kind: "ok"; text: string }
  | { kind: "voice"; audioUri: string; duration: number }
  | { kind: "error" };

/** The coach takes longer to answer than the other services do. */
const PATIENT = { timeout: 60_000 };

function unanswered(sessionId: string, failure?: unknown): CoachReplyResult {
  log.warn(`The coach gave no answer in ${sessionId}`, failure);
  renewIfOver(failure);
  return { kind: "error" };
}

/** Never fails. The service keeps one conversation for each user, so it is not told the session. */
export async function requestCoachReply(message: string, sessionId: string): Promise<CoachReplyResult> {
  try {
    const { data } = await chatHttp.post<{ response?: unknown } | null>(
      API_ENDPOINTS.RUVI_CHAT_MESSAGE,
      { message },
      PATIENT,
    );
    const text = data?.response;
    return typeof text === "string" && text !== "" ? { kind: "ok", text } : unanswered(sessionId);
  } catch (failure) {
    return unanswered(sessionId, failure);
  }
}

/**
 * Sends a recorded clip for a spoken answer, and never fails. No screen records one yet.
 * @public
 */
export async function requestCoachVoiceReply(
  uri: string,
  durationSec: number,
  sessionId: string,
): Promise<CoachReplyResult> {
  try {
    const form = new FormData();
    appendFile(form, "audio", { uri, name: "message.m4a", type: "audio/mp4" });
    form.append("duration", String(durationSec));
    form.append("session_id", sessionId);
    const options = { ...PATIENT, headers: { "Content-Type": "multipart/form-data" } };
    const { data } = await chatHttp.post<CoachVoiceReply | null>(API_ENDPOINTS.RUVI_CHAT_VOICE, form, options);
    return data?.audio_url
      ? { kind: "voice", audioUri: data.audio_url, duration: data.duration ?? 0 }
      : unanswered(sessionId);
  } catch (failure) {
    return unanswered(sessionId, failure);
  }
}
