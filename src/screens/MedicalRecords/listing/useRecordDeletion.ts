import { isOffline } from "@/api/core/failures";
import { DELETE_MEDICAL_RECORD } from "@/api/medicalRecords";
import { showToast } from "@/components/feedback/toasts";
import type { MedicalRecordEntry, RecordsOfType } from "@/model/medicalRecordEntry";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import { detailsOfEntry } from "../form/recordDetails";
import { logRecordDeleted } from "../recordEvents";

/** Deletes the records of one type on one card. After a failure the list is loaded again, as only the reply may be lost. */
export function useRecordDeletion(onDeleted: (group: RecordsOfType) => void, reload: () => void) {
  const token = useToken();

  return useAction(
    (entry: MedicalRecordEntry, group: RecordsOfType) =>
      DELETE_MEDICAL_RECORD(group.ids, token).then(() => ({ entry, group })),
    {
      onSuccess({ entry, group }) {
        onDeleted(group);
        logRecordDeleted(detailsOfEntry(entry, group.type));
        showToast("success", "Medical Record has been deleted");
      },
      onError(failure) {
        showToast("error", "Something went wrong, please try again later.");
        if (!isOffline(failure)) reload();
      },
    },
  );
}
