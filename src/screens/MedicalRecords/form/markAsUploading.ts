import { removeRecordIdAfterUpload, updateSyncingLoader } from "@/state/slices/medicalRecord";
import { store } from "@/state/store";

import type { RecordDetails } from "./recordDetails";

/** A slow transfer must not hold its card for good. */
const LONGEST_MS = 360_000;

/** Gives the switch that marks a record's card while its pages travel. It never clears the mark of a later record. */
export function markAsUploading({ patientName, doctorName, specialtyName, recordDate }: RecordDetails) {
  const summary = { patientName, doctorName, specialtyName, recordDate };
  let timer: ReturnType<typeof setTimeout> | undefined;

  function clear() {
    clearTimeout(timer);
    if (store.getState().medicalRecord.medicalRecordObj === summary) store.dispatch(removeRecordIdAfterUpload(""));
  }

  return (isBusy: boolean) => {
    if (!isBusy) return clear();
    store.dispatch(updateSyncingLoader(summary));
    timer = setTimeout(clear, LONGEST_MS);
  };
}
