import { type NewRecord, uploadMedicalRecord } from "@/api/medicalRecords";
import type { ServerId } from "@/model/flags";
import { numbered, uploadPages } from "@/services/records/pageUploads";
import type { PickedFile } from "@platform/pickers/types";

/** How far an upload has come. */
export interface Progress {
  /** The record's id, once it exists. */
  id?: ServerId;
  sent: readonly PickedFile[];
  /** Why the last try stopped short. */
  failure?: unknown;
}

export const NOT_STARTED: Progress = { sent: [] };

/** Creates a record and sends its pages. A further try goes on with the same record, and sends only what that lacks. */
export async function sendRecord(
  record: NewRecord,
  files: readonly PickedFile[],
  token: string,
  earlier: Progress,
): Promise<Progress> {
  try {
    const id = earlier.id ?? (await uploadMedicalRecord(record, token)).id;
    const pages = numbered(files).filter(({ file }) => !earlier.sent.includes(file));
    const lost = await uploadPages({ medicalRecordId: id, reportDate: record.recordDate, pages, token });
    return { id, sent: files.filter((file) => !lost.some((page) => page.file === file)), failure: lost[0]?.failure };
  } catch (failure) {
    return { ...earlier, failure };
  }
}
