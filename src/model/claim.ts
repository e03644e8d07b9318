/*
 * Describes a reimbursement claim from the draft through the list row to its detail and
 * attachments. The fields of the server's records are mostly optional, so readers must cope with
 * gaps.
 */
import type { ServerId } from "./flags";

export type ClaimType = "APPOINTMENT" | "LAB_TEST" | "MEDICINE";
export type ClaimAttachmentType = "prescription" | "bill" | "additional";

export type ClaimDraft = {
  patient_name: string;
  patient_relation: string;
  claim_type: ClaimType;
  provider_id: "";
  provider_name: string;
  claim_amount: string;
  speciality?: ServerId;
};

export interface ClaimRecord {
  claim_id: ServerId;
  type_text?: string;
  submitted_at?: string;
  note?: string;
  progress?: { status_text?: string; date?: string }[];
}

export interface ClaimDetail {
  type_text?: string;
  status_text?: string;
  notes?: string;
  submitted_date?: string;
  patient_name?: string;
  claim_amount?: number | string;
  paid_amount?: number | string;
  /** Whether documents may still be added. */
  add_attachments?: boolean;
  proof_of_payment?: string;
  /** The proof's MIME type. */
  file_type?: string;
}

export interface ClaimAttachment {
  attachment_id?: ServerId;
  id?: ServerId;
  file_type?: string;
  attachment_url?: string;
  path?: string;
  name?: string;
}

/**
 * The keys are the attachment types with an "s" added: `prescriptions`, `bills` and `additionals`.
 * A group may be absent or null as well as empty.
 */
export type ClaimAttachments = Partial<Record<`${ClaimAttachmentType}s`, ClaimAttachment[] | null>>;

export type MediumKind = "Mobile Wallet" | "Refund In Bank";

export interface ReimbursementMedium {
  name?: string;
  logo?: string;
}

/**
 * Prefers `attachment_id` and uses `id` only when that is null or undefined. The result is
 * undefined when an attachment carries neither, so check it before use.
 */
export const attachmentIdOf = (attachment: ClaimAttachment) => attachment.attachment_id ?? attachment.id;
