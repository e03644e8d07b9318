import type { Reply } from "@/model/envelope";
import { isSameId, type ServerId } from "@/model/flags";
import {
  entriesOf,
  type MedicalRecordCreatorType,
  type MedicalRecordsListing,
  pagesOf,
  type RecordDoctor,
  recordIdOf,
  type RecordSpecialty,
} from "@/model/medicalRecordEntry";
import type { LocalFile } from "@platform/files/types";
import { settings } from "@platform/settings";

import { BASE_URL_VERSION_FOUR } from "./core/bases";
import { apiClientV4 } from "./core/clients";
import { sendDirect } from "./core/direct";
import { Refusal, uploadFailureText } from "./core/failures";
import { type Token, cloudFareHeaders, tokenHeader } from "./core/headers";
import {
  performGetRequestWithTokenInHeaders,
  performDeleteRequestWithHeaders,
  performPostRequestWithTokenInHeaders,
} from "./core/requestHelpers";
import { presentBody, unlessRefused } from "./core/settle";
import { type Upload, upload } from "./core/upload";
import { type FormFields, bit, form, whenSet, segment } from "./core/wire";

const RECORDS = `${BASE_URL_VERSION_FOUR}medical_records/`;
const APP_NAME = "HELIVA";

interface RecordsQuery {
  token: Token;
  page: number;
  doctorId?: ServerId;
  doctorName?: string;
  patientId?: ServerId;
  specialtyId?: ServerId;
  appointmentId?: ServerId;
  /** A `MedicalRecordCreatorType`. */
  addedBy?: string;
}

export const fetchMedicalRecordsListing = (query: RecordsQuery) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<MedicalRecordsListing & Reply>(
      `${RECORDS}fetch_medical_records`,
      {
        page: query.page,
        doctor_id: query.doctorId ?? "",
        patient_id: query.patientId ?? "",
        speciality_id: query.specialtyId ?? "",
        doctor_name: query.doctorName ?? "",
        appointment_id: query.appointmentId ?? "",
        added_by: query.addedBy ?? "",
      },
      query.token,
    ),
  );

interface PageQuery extends Pick<RecordsQuery, "token" | "page" | "patientId" | "specialtyId" | "appointmentId"> {
  docId?: ServerId;
  docName?: string;
  added_by?: MedicalRecordCreatorType;
}

/** The same listing, asked without the filters that are empty. */
export const fetchMedicalRecordsPage = (query: PageQuery) =>
  unlessRefused(
    apiClientV4.get<MedicalRecordsListing & Reply>("medical_records/fetch_medical_records", {
      params: whenSet({
        page: query.page,
        doctor_id: query.docId,
        patient_id: query.patientId,
        speciality_id: query.specialtyId,
        doctor_name: query.docName,
        appointment_id: query.appointmentId,
        added_by: query.added_by,
      }),
      token: query.token,
    }),
  );

type Named = { doctor_name: RecordDoctor; specialization_name: RecordSpecialty };

/** The doctors or the specialties that the user's records name. The server refuses when there are none. */
export async function getYourDoctorsForMedicalRecord<Choice extends keyof Named>(choice: Choice, token: Token) {
  const reply = await presentBody(
    performGetRequestWithTokenInHeaders<Named[Choice][] | Reply>(
      `${RECORDS}getExistingDoctorsOrSpecialties`,
      { choosed_param: choice },
      token,
    ),
  );
  return Array.isArray(reply) ? reply : [];
}

export interface RecordFacts {
  patientId: ServerId;
  doctorId: ServerId;
  type: string;
  /** "YYYY-MM-DD": a day of the calendar, the same in every time zone. */
  recordDate: string;
  doctorName: string;
  specialtyId: ServerId;
  specialtyName: string;
}

export interface NewRecord extends RecordFacts {
  sharingStatus: boolean;
  appointmentId?: ServerId;
}

const factFields = (facts: RecordFacts) => ({
  patient_id: facts.patientId,
  doctor_id: facts.doctorId,
  type: facts.type,
  consultation_date: facts.recordDate,
  doctor_name: facts.doctorName,
  specialization_id: facts.specialtyId,
  specialization_name: facts.specialtyName,
});

const creationFields = (record: NewRecord) => ({
  ...factFields(record),
  is_shared: bit(record.sharingStatus),
  appointment_id: record.appointmentId ?? "",
  app_name: APP_NAME,
});

interface CreationReply extends Reply {
  medical_record_id?: ServerId;
  data?: { medical_record_id?: ServerId };
  /** The doctors who hold similar records, as ids joined by commas. */
  is_shared?: { doctors?: string };
}

function createdRecord(reply: CreationReply) {
  const id = reply.medical_record_id ?? reply.data?.medical_record_id;
  if (!id) throw new Refusal(undefined, "Failed to create medical record. Medical record ID not found in response.");
  return { id, similarlyShared: String(reply.is_shared?.doctors ?? "") };
}

const post = <Body extends Reply>(action: string, fields: FormFields, token: Token) =>
  unlessRefused(performPostRequestWithTokenInHeaders<Body>(RECORDS + action, form(fields), token));

/** Creates a record without pages. */
export const UploadMedicalRecord = async (record: NewRecord, token: Token) =>
  createdRecord(await post<CreationReply>("add_medical_record", creationFields(record), token));

/** The records' own uploads name the device, and fail with a text that can be shown as it is. */
const stream = <Body extends Reply>(request: Upload, whenBrokenOff: string) =>
  upload<Body>({
    ...request,
    headers: { "x-api-key": settings.X_API_KEY || settings.X_API_KEY_FALLBACK },
    deviceNameHeader: "x-device-name",
  }).catch((failure: unknown) => {
    if (failure instanceof Refusal) throw failure;
    throw new Refusal(undefined, uploadFailureText(failure, whenBrokenOff), { cause: failure });
  });

const filePart = ({ uri, name, type }: LocalFile, fallbackName: string) => ({
  uri,
  name: name || fallbackName,
  type: type || "application/octet-stream",
});

/** Creates a record as an upload: it may carry files, and raises no connection alert. */
export async function uploadMedicalRecord(record: NewRecord, token: Token, files: LocalFile[] = []) {
  const fields = { ...creationFields(record), file: files.map((file, index) => filePart(file, `file_${index}`)) };
  const request = { url: `${RECORDS}add_medical_record`, token, fields };
  return createdRecord(await stream<CreationReply>(request, "Network error: Failed to upload medical record"));
}

/** A page that the server has stored counts as sent, even if the reply is a bare text. */
function acceptText(failure: unknown) {
  const isText = failure instanceof Refusal && typeof failure.body === "string" && failure.body !== "";
  if (!isText) throw failure;
}

/** A page that was given up while the server still stored it would be sent, and stored, again. */
const LONGEST_AT_WORK_MS = 10 * 60_000;

const ADD_ATTACHMENTS_URL = () => `${RECORDS}add_attachment`;

export interface PageUpload {
  medicalRecordId: ServerId;
  file: LocalFile;
  /** "YYYY-MM-DD" */
  reportDate: string;
  attachmentOrder: number;
  patientVisibility?: string;
  token: Token;
  /** Told once the whole page has been sent. Until then the server cannot have stored it. */
  onSent?: () => void;
}

export async function uploadMedicalRecordAttachment({ token, onSent, ...page }: PageUpload) {
  const fields = {
    report_date: page.reportDate,
    patient_visibility: page.patientVisibility || "0",
    attachment_order: page.attachmentOrder,
    medical_record_id: page.medicalRecordId,
    attachment: filePart(page.file, "attachment"),
  };
  const request = { url: ADD_ATTACHMENTS_URL(), token, fields, answerMs: LONGEST_AT_WORK_MS, onSent };
  await stream(request, "Network error: Failed to upload medical record attachment").catch(acceptText);
}

/** How many pages the server holds of a record. For uploads in the background, it raises no connection alert. */
export async function countStoredPages({ medicalRecordId, token }: Pick<PageUpload, "medicalRecordId" | "token">) {
  for (let page = 1; ; page++) {
    const request = { url: `${RECORDS}fetch_medical_records`, query: { page }, token };
    const listing = await unlessRefused(sendDirect<MedicalRecordsListing & Reply>({ method: "GET", ...request }));
    const entries = entriesOf(listing);
    const stored = entries.flatMap(pagesOf).filter((one) => isSameId(recordIdOf(one), medicalRecordId));
    const hasMore = entries.length >= (listing.consultation_records?.page_limit || Infinity);
    if (stored.length > 0 || !hasMore) return stored.length;
  }
}

// Where several records or doctors are meant, their ids are joined by commas.

export const Edit_Medical_Record = (recordIds: string, facts: RecordFacts, token: Token) =>
  post("edit_medical_record", { ...factFields(facts), medical_record_id: recordIds }, token);

export const SHARE_MEDICAL_RECORD = (recordIds: ServerId, doctorIds: string, isShared: 0 | 1, token: Token) =>
  post(
    "share_medical_record",
    { consultation_record_id: recordIds, shared_with: doctorIds, app_name: APP_NAME, is_shared: isShared },
    token,
  );

export const DELETE_MEDICAL_RECORD = (recordIds: string, token: Token) =>
  unlessRefused(
    performDeleteRequestWithHeaders<Reply>(
      `${RECORDS}delete_record`,
      { medical_record_id: recordIds },
      { ...cloudFareHeaders, ...tokenHeader(token) },
    ),
  );

const remove = (action: string, data: object, token: Token) =>
  unlessRefused(apiClientV4.delete<Reply>(`medical_records/${action}`, { data, token }));

export const deleteMedicalRecord = (medicalRecordIds: string, token: Token) =>
  remove("delete_record", { medical_record_id: medicalRecordIds }, token);

export const deleteMedicalRecordAttachment = (medicalRecordId: string, attachmentId: string, token: Token) =>
  remove("delete_single_attachment", { consultation_record_id: medicalRecordId, attachment_id: attachmentId }, token);

export const labReceiptUrl = (receiptId: string) =>
  `${settings.PROD_URL}payment/lab-booking-payment-receipt/${segment(receiptId)}`;
