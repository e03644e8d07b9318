import { countStoredPages } from "@/api/medicalRecords";
import type { LocalFile } from "@platform/files/types";

type SentRecord = Parameters<typeof countStoredPages>[0] & {
  /** The file of every transfer that has stored a page, or may have. */
  transfers: readonly LocalFile[];
};

/**
 * Leaves out the pages that have arrived although their replies were lost. The back end tells only how many pages a record
 * has: they are all there once it has more than it could have without any one of them.
 */
export async function withoutArrived<Page extends { file: LocalFile }>(record: SentRecord, pages: readonly Page[]) {
  const { transfers } = record;
  const inDoubt = pages.filter(({ file }) => transfers.includes(file));
  if (inDoubt.length === 0) return pages;

  const copies = inDoubt.map(({ file }) => transfers.filter((other) => other === file).length);
  const haveArrived = (await countStoredPages(record)) > transfers.length - Math.min(...copies);
  return haveArrived ? pages.filter((page) => !inDoubt.includes(page)) : pages;
}
