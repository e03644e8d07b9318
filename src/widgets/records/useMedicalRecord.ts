/*
 * Joins the listing of a consultation with the deletion of its records and of single pages. A
 * delete sends its request, waits for the listing to reload and then hands back the reply. Load
 * failures and delete failures are kept apart, but share the `error` text, where a failed load
 * takes precedence. The next successful load clears the message of a failed delete.
 */
import { useState } from "react";

import { failureText } from "@/api/core/failures";
import { deleteMedicalRecord, deleteMedicalRecordAttachment } from "@/api/medicalRecords";
import { toastFailureOr } from "@/components/feedback/toastFailure";
import type { Reply } from "@/model/envelope";
import type { MedicalRecordCreatorType } from "@/model/medicalRecordEntry";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { log } from "@platform/log";

import { consultationPages } from "./consultationPages";
import { type ConsultationQuery, useConsultationListing } from "./useConsultationListing";

const NO_TOKEN = "Authentication token is required";

interface Options extends ConsultationQuery {
  /** Whose pages `flattenedRecords` holds. */
  selectedTabId?: MedicalRecordCreatorType;
  /** Loads without being asked to. */
  autoFetch?: boolean;
}

/**
 * The records of one consultation. Nothing is asked for until its doctor and its patient are known.
 * A delete resolves after the reload, with the server's reply, or with nothing when it failed.
 */
export function useMedicalRecord({ selectedTabId, autoFetch = false, ...options }: Options = {}) {
  const token = useToken();
  const [deletionError, setDeletionError] = useState<string>();
  const { listing, fetchMedicalRecords } = useConsultationListing(options, autoFetch, () =>
    setDeletionError(undefined),
  );
  // Passes nothing on, so a press event handed to it cannot end up as overrides. It also drops
  // earlier overrides: after a request for page 2, it loads the page given in `options`, or page
  // 1.
  const refetch = () => fetchMedicalRecords();

  // The reload is awaited here so that the action lasts until the list is up to date. If the
  // request throws, the reload is skipped and the failure goes to `onError`. Without a token
  // nothing is sent and the result is `undefined`, with the reason in `deletionError`.
  async function deleteAndReload(request: () => Promise<Reply>) {
    if (!token) {
      log.error("useMedicalRecord:", NO_TOKEN);
      setDeletionError(NO_TOKEN);
      return undefined;
    }
    setDeletionError(undefined);
    const reply = await request();
    await refetch();
    return reply;
  }

  // `logAs` goes to the log, while `fallback` is the wording offered to the patient, both in
  // `error` and in the toast.
  const failsAs = (logAs: string, fallback: string) => ({
    outlivesScreen: true,
    onError(failure: unknown) {
      log.error(logAs, failure);
      setDeletionError(failureText(failure, fallback));
      toastFailureOr(fallback)(failure);
    },
  });
  const recordDeletion = useAction(
    (ids: string) => deleteAndReload(() => deleteMedicalRecord(ids, token)),
    failsAs("Error deleting medical record:", "Failed to delete medical record"),
  );
  const pageDeletion = useAction(
    (recordId: string, attachmentId: string) =>
      deleteAndReload(() => deleteMedicalRecordAttachment(recordId, attachmentId, token)),
    failsAs("Error deleting medical record attachment:", "Failed to delete medical record attachment"),
  );

  // The listing keeps its previous data, so a failure is checked first. Otherwise old records
  // could stand beside the error.
  const hasFailed = listing.error !== undefined;
  const medicalRecords = hasFailed ? undefined : listing.data;

  return {
    medicalRecords,
    flattenedRecords: consultationPages(medicalRecords, selectedTabId),
    isLoading: listing.loading,
    isDeleting: recordDeletion.busy,
    isDeletingAttachment: pageDeletion.busy,
    /** Why the records did not load. `error` also tells of a failed delete, in words. */
    loadFailure: listing.error,
    error: hasFailed ? failureText(listing.error, "Failed to fetch medical records") : deletionError,
    deleteRecord: recordDeletion.perform,
    deleteAttachment: pageDeletion.perform,
    fetchMedicalRecords,
    refetch,
  };
}
