import { BASE_URL_VERSION_FOUR } from "@/api/core/bases";
import type { MedicalRecordAttachment } from "@/model/medicalRecordEntry";
import { extensionOf, fileKindOf } from "@/services/files/fileKind";
import type { RemoteFile } from "@/services/files/remoteFiles";

export const SHARE_SUBJECT = "Share medical record";

/** "default" is the phone's own notification sound. */
export const DOWNLOAD_CHANNEL = { name: "Medical Record Downloads", sound: "default" };

export type RecordPage = Pick<MedicalRecordAttachment, "attachment_name"> & { file_type?: string | null };

/** A page names its file by a full address or by a path on the back end, and its kind by a word or a MIME type. */
export function recordFile({ attachment_name: name, file_type }: RecordPage): RemoteFile {
  const isA = (extension: string) => file_type?.toLowerCase().includes(extension) || extensionOf(name) === extension;
  const extension = ["pdf", "png"].find(isA) ?? "jpg";
  return {
    url: /^https?:\/\//.test(name) ? name : BASE_URL_VERSION_FOUR + name,
    kind: fileKindOf(extension),
    kindFor: (contentType) => fileKindOf(/pdf|png|jpe?g/.exec(contentType)?.[0].replace("jpeg", "jpg") ?? extension),
    prefix: "medical_record",
  };
}
