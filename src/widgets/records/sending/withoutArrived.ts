import { countStoredPages } from "@/api/medicalRecords";
import type { ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { inSession } from "@/services/account/inSession";
import type { LocalFile } from "@platform/files/types";

interface SentRecord {
  user: UserRecord;
  medicalRecordId: ServerId;
  /** The file of every transfer that has stored a page, or may have. */
  transfers: readonly LocalFile[];
}

/**
 * Leaves out the pages that have arrived although their replies were lost. The back end tells only how many pages a record has,
 * so that must be more than it could have without any one of them. Say that three pages were sent, the third of them twice:
 * three stored pages may be 1, 3 and 3, and only four prove that all have arrived.
 */
export async function withoutArrived<Page extends { file: LocalFile }>(record: SentRecord, pages: readonly Page[]) {
  const { user, medicalRecordId, transfers } = record;
  const inDoubt = pages.filter(({ file }) => transfers.includes(file));
  if (inDoubt.length === 0) return pages;

  const copies = inDoubt.map(({ file }) => transfers.filter((other) => other === file).length);
  const stored = await inSession(user, (token) => countStoredPages({ medicalRecordId, token }));
  const haveArrived = stored > transfers.length - Math.min(...copies);
  return haveArrived ? pages.filter((page) => !inDoubt.includes(page)) : pages;
}
