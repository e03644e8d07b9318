import { useState } from "react";

import { failureText } from "@/api/core/failures";
import { deleteMedicalRecord, deleteMedicalRecordAttachment, fetchMedicalRecordsPage } from "@/api/medicalRecords";
import { toastFailureOr } from "@/components/feedback/toastFailure";
import type { ServerId } from "@/model/flags";
import { type MedicalRecordCreatorType, entriesOf } from "@/model/medicalRecordEntry";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";

const TYPE_ORDER = ["BILL", "LAB_REPORT", "PRESCRIPTION", "VACCINATION", "OTHER"];

interface Query {
  docId?: ServerId;
  patientId?: ServerId;
  specialtyId?: ServerId;
  appointmentId?: ServerId;
  page?: number;
  added_by?: MedicalRecordCreatorType;
}

interface Options extends Query {
  /** Whose pages `flattenedRecords` holds. */
  selectedTabId?: MedicalRecordCreatorType;
  /** Loads without being asked to. */
  autoFetch?: boolean;
}

/** The records of one consultation. Nothing is asked for until its doctor and its patient are known. */
export function useMedicalRecord({ selectedTabId, autoFetch = false, ...options }: Options = {}) {
  const token = useToken();
  const [asked, setAsked] = useState<{ times: number; overrides?: Query }>({ times: 0 });
  const query = { ...options, ...asked.overrides };
  const listing = useLoad(() => fetchMedicalRecordsPage({ ...query, page: query.page ?? 1, token }), [query, asked], {
    enabled: Boolean(token && query.docId && query.patientId) && (autoFetch || asked.times > 0),
    keepPrevious: true,
  });
  const medicalRecords = listing.error === undefined ? listing.data : undefined;
  const fetchMedicalRecords = (overrides?: Query) => setAsked(({ times }) => ({ times: times + 1, overrides }));
  const refetch = () => fetchMedicalRecords();

  const thenReload = (fallback: string) => ({
    outlivesScreen: true,
    onSuccess: refetch,
    onError: toastFailureOr(fallback),
  });
  const recordDeletion = useAction(
    (ids: string) => deleteMedicalRecord(ids, token),
    thenReload("Failed to delete medical record"),
  );
  const pageDeletion = useAction(
    (recordId: string, attachmentId: string) => deleteMedicalRecordAttachment(recordId, attachmentId, token),
    thenReload("Failed to delete medical record attachment"),
  );

  const flattenedRecords = entriesOf(medicalRecords)
    .filter(({ info }) => info.creator_type === selectedTabId)
    .flatMap((entry) => TYPE_ORDER.flatMap((type) => entry.medical_records?.[type] ?? []))
    .filter(Boolean);

  return {
    medicalRecords,
    flattenedRecords,
    isLoading: listing.loading,
    isDeleting: recordDeletion.busy,
    isDeletingAttachment: pageDeletion.busy,
    error: listing.error === undefined ? undefined : failureText(listing.error, "Failed to fetch medical records"),
    deleteRecord: recordDeletion.run,
    deleteAttachment: pageDeletion.run,
    fetchMedicalRecords,
    refetch,
  };
}
