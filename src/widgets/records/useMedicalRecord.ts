import { failureText } from "@/api/core/failures";
import { deleteMedicalRecord, deleteMedicalRecordAttachment, fetchMedicalRecordsPage } from "@/api/medicalRecords";
import { toastFailureOr } from "@/components/feedback/toastFailure";
import type { ServerId } from "@/model/flags";
import { type MedicalRecordCreatorType, entriesOf } from "@/model/medicalRecordEntry";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";

const TYPE_ORDER = ["BILL", "LAB_REPORT", "PRESCRIPTION", "VACCINATION", "OTHER"];

interface Options {
  docId?: ServerId;
  patientId?: ServerId;
  specialtyId?: ServerId;
  appointmentId?: ServerId;
  page?: number;
  added_by?: MedicalRecordCreatorType;
  /** Whose pages `flattenedRecords` holds. */
  selectedTabId?: MedicalRecordCreatorType;
}

/** The records of one consultation. Nothing is asked for until its doctor and its patient are known. */
export function useMedicalRecord({ selectedTabId, page = 1, ...filters }: Options) {
  const token = useToken();
  const listing = useLoad(() => fetchMedicalRecordsPage({ ...filters, page, token }), [filters, page], {
    enabled: Boolean(token && filters.docId && filters.patientId),
  });
  const thenReload = (fallback: string) => ({ onSuccess: listing.reload, onError: toastFailureOr(fallback) });
  const recordDeletion = useAction(
    (ids: string) => deleteMedicalRecord(ids, token),
    thenReload("Failed to delete medical record"),
  );
  const pageDeletion = useAction(
    (recordId: string, attachmentId: string) => deleteMedicalRecordAttachment(recordId, attachmentId, token),
    thenReload("Failed to delete medical record attachment"),
  );

  const flattenedRecords = entriesOf(listing.data)
    .filter(({ info }) => info.creator_type === selectedTabId)
    .flatMap((entry) => TYPE_ORDER.flatMap((type) => entry.medical_records?.[type] ?? []))
    .filter(Boolean);

  return {
    medicalRecords: listing.data,
    flattenedRecords,
    isLoading: listing.loading,
    isDeleting: recordDeletion.busy,
    isDeletingAttachment: pageDeletion.busy,
    error: listing.error === undefined ? undefined : failureText(listing.error, "Failed to fetch medical records"),
    deleteRecord: recordDeletion.run,
    deleteAttachment: pageDeletion.run,
    refetch: listing.reload,
  };
}
