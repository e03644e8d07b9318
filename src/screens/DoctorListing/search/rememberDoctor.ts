/*
 * Puts a doctor in the recent searches under doc_name, or else name, with worker as the id.
 */
import type { DoctorRecord } from "@/model/doctor";
import { saveToRecentSearches } from "@/services/recentSearches";

export function rememberDoctor({ doc_name, name = "", worker, pic }: DoctorRecord) {
  saveToRecentSearches({ name: doc_name ?? name, id: worker, worker, type: "doctor", image: pic });
}
