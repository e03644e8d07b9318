/*
 * Carries an insurance claim from draft to submission: saving the draft, attaching and removing
 * files, listing the ways to be reimbursed, and finalizing, along with reading claims back. The id
 * returned for a draft is what the later calls need, so the draft has to be saved first. Requests
 * leave by three routes, which are the ordinary helpers, `upload` for files, and `direct` for
 * calls sent through `sendDirect`.
 */
import type {
  ClaimAttachment,
  ClaimAttachmentType,
  ClaimAttachments,
  ClaimDetail,
  ClaimDraft,
  ClaimRecord,
  ReimbursementMedium,
} from "@/model/claim";
import type { ApiResponseEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { LocalFile } from "@platform/files/types";

import { HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import { type DirectRequest, sendDirect } from "./core/direct";
import type { Token } from "./core/headers";
import { performGetRequestWithTokenInHeaders, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { dataOf, needsStatus } from "./core/settle";
import { upload } from "./core/upload";
import { form, whenSet, withQuery } from "./core/wire";

/**
 * Has no trailing slash. The detail and finalize calls add one and the listing does not, so these
 * are distinct addresses.
 */
const CLAIMS = `${HV_BASE_URL_VERSION_FIVE}claims`;

const get = <Data>(url: string, token: Token) =>
  dataOf(performGetRequestWithTokenInHeaders<ApiResponseEnvelope<Data>>(url, null, token));

/**
 * The body must already be text, so a caller with an object has to serialize it first.
 */
const direct = <Body>(method: DirectRequest["method"], url: string, token: Token, body?: string) =>
  sendDirect<Body>({ method, url, token, body });

/** With an `id` it updates that draft. */
export const createDraftClaim = (token: Token, draft: ClaimDraft, id?: string | null) =>
  dataOf(
    performPostRequestWithTokenInHeaders<ApiResponseEnvelope<ClaimRecord>>(
      id ? `${CLAIMS}/update` : CLAIMS,
      form({ ...draft, ...whenSet({ id }) }),
      token,
    ),
  );

/**
 * The file is copied with a fallback name, which also replaces an empty one, and the caller's
 * object stays unchanged.
 */
export const UploadClaimFiles = (id: ServerId, token: Token, attachment_type: ClaimAttachmentType, file: LocalFile) =>
  dataOf(
    upload<ApiResponseEnvelope<ClaimAttachment>>({
      url: `${CLAIMS}/attachments`,
      token,
      fields: { id, attachment_type, attachment: { ...file, name: file.name || "gallery image" } },
    }),
  );

/**
 * Claim and attachment are both named in the query, and the request has no body.
 */
export const deleteClaimDocument = (id: ServerId, attachment_id: ServerId | undefined, token: Token) =>
  needsStatus(direct<Reply>("DELETE", withQuery(`${CLAIMS}/attachments`, { id, attachment_id }), token));

/**
 * Either list may be absent from the data.
 */
export const getBankLists = (token: Token) =>
  dataOf(
    direct<ApiResponseEnvelope<Partial<Record<"banks" | "mobile_wallets", ReimbursementMedium[]>>>>(
      "GET",
      `${CLAIMS}/reimbursment_mediums`,
      token,
    ),
  );

export function finalizeClaim(
  id: ServerId,
  medium: ReimbursementMedium & { is_bank: boolean; iBAN: string },
  token: Token,
) {
  // The account always goes in the same field: with `is_bank` false the medium is "mobile_wallet"
  // and `iBAN` holds the wallet's account.
  const submission = {
    id,
    reimbursement_medium: medium.is_bank ? "bank" : "mobile_wallet",
    reimbursement_entity: medium.name,
    reimbursement_account: medium.iBAN,
  };
  // A PUT has no overall time limit in `sendDirect`, which gives up only when the request stands
  // still or the answer takes too long.
  return needsStatus(direct<Reply>("PUT", `${CLAIMS}/`, token, JSON.stringify(submission)));
}

export const getCliamsListing = (page: number, token: Token) => get<ClaimRecord[]>(withQuery(CLAIMS, { page }), token);

export const getClaimDetail = (id: ServerId, token: Token) => get<ClaimDetail>(withQuery(`${CLAIMS}/`, { id }), token);

/**
 * Reads from the address that uploads and deletions use, here with only the claim's id.
 */
export const getAttachments = (id: ServerId, token: Token) =>
  get<ClaimAttachments>(withQuery(`${CLAIMS}/attachments`, { id }), token);
