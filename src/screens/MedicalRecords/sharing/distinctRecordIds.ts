import { type MedicalRecordEntry, pagesOf, recordIdsOf } from "@/model/medicalRecordEntry";
import { log } from "@platform/log";

/** The ids of an entry's records, joined by commas. What is malformed is left out. */
export function getDistinctMedicalRecordIds(entry: MedicalRecordEntry) {
  const pagesByType = entry.medical_records;
  if (!pagesByType || typeof pagesByType !== "object") {
    log.warn("Invalid or missing medical_records");
    return "";
  }
  for (const [type, pages] of Object.entries(pagesByType))
    if (!Array.isArray(pages)) log.warn(`Invalid medical_records entry for key: ${type}`);
  return recordIdsOf(pagesOf(entry)).filter(Boolean).join(",");
}
