import type { MedicalRecordCreatorType, MedicalRecordEntry, MedicalRecordsListing } from "@/model/medicalRecordEntry";
import { log } from "@platform/log";

const TYPE_ORDER = ["BILL", "LAB_REPORT", "PRESCRIPTION", "VACCINATION", "OTHER"];

const pagesInOrder = ({ medical_records }: Partial<MedicalRecordEntry>) =>
  TYPE_ORDER.map((type) => medical_records?.[type]).flatMap((pages) =>
    Array.isArray(pages) ? pages.filter(Boolean) : [],
  );

/** A doctor's own records come without it. The patient's are shared only with those whom it names. */
const isShared = ({ info, shared_with }: Partial<MedicalRecordEntry>) =>
  info?.creator_type !== "USER" || shared_with?.length !== 0;

/** One creator's shared pages, group by group. A malformed listing has none: it must not take the call's screen down. */
export function consultationPages(listing: MedicalRecordsListing | undefined, creator?: MedicalRecordCreatorType) {
  if (!creator) return [];
  const entries = listing?.consultation_records?.date_records ?? [];
  if (!Array.isArray(entries)) {
    log.warn("useMedicalRecord: date_records is not an array");
    return [];
  }
  try {
    return entries.filter((entry) => entry.info?.creator_type === creator && isShared(entry)).flatMap(pagesInOrder);
  } catch (failure) {
    log.error("useMedicalRecord: Error flattening records:", failure);
    return [];
  }
}
