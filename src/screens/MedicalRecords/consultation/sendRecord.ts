import { type NewRecord, uploadMedicalRecord } from "@/api/medicalRecords";
import type { ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { inSession } from "@/services/account/inSession";
import { numbered, uploadPages } from "@/widgets/records/sending/pageUploads";
import type { LocalFile } from "@platform/files/types";
import type { PickedFile } from "@platform/pickers/types";

/** How far an upload has come. */
export interface Progress {
  /** The record's id, once it exists. */
  id?: ServerId;
  sent: readonly PickedFile[];
  /** What `uploadPages` has to know of earlier tries. */
  transfers?: LocalFile[];
  /** Why the last try stopped short. */
  failure?: unknown;
}

export const NOT_STARTED: Progress = { sent: [] };

/** Creates a record and sends its pages. A further try goes on with the same record, and sends only what that lacks. */
export async function sendRecord(
  record: NewRecord,
  files: readonly PickedFile[],
  user: UserRecord,
  earlier: Progress,
): Promise<Progress> {
  const { transfers = [] } = earlier;
  try {
    const id = earlier.id ?? (await inSession(user, (token) => uploadMedicalRecord(record, token))).id;
    const pages = numbered(files).filter(({ file }) => !earlier.sent.includes(file));
    const lost = await uploadPages({ medicalRecordId: id, reportDate: record.recordDate, pages, user, transfers });
    const sent = files.filter((file) => !lost.some((page) => page.file === file));
    return { id, sent, transfers, failure: lost[0]?.failure };
  } catch (failure) {
    return { ...earlier, failure };
  }
}
