/*
 * Loads a page of the records that belong to a doctor and a patient, either unasked or on request.
 * A request changes the `asked` state, which sets off the load, and leaves its resolver in a ref.
 * An effect calls the resolvers once the listing is no longer pending, so callers can await a load
 * that React runs.
 */
import { useEffect, useRef, useState } from "react";

import { fetchMedicalRecordsPage } from "@/api/medicalRecords";
import type { ServerId } from "@/model/flags";
import type { MedicalRecordCreatorType } from "@/model/medicalRecordEntry";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";

export interface ConsultationQuery {
  docId?: ServerId;
  patientId?: ServerId;
  specialtyId?: ServerId;
  appointmentId?: ServerId;
  page?: number;
  added_by?: MedicalRecordCreatorType;
}

/**
 * An id of 0 or an empty string counts as unknown.
 */
const isComplete = ({ docId, patientId }: ConsultationQuery) => Boolean(docId && patientId);

/** A consultation's listing, and a way to ask for it that resolves when it has loaded or failed. */
export function useConsultationListing(options: ConsultationQuery, autoFetch: boolean, onLoaded: () => void) {
  const token = useToken();
  // Each request stores a new object, so the same query can be loaded again. Its overrides replace
  // the earlier ones: a request without any goes back to `options`.
  const [asked, setAsked] = useState<{ times: number; overrides?: ConsultationQuery }>({ times: 0 });
  const query = { ...options, ...asked.overrides };
  const listing = useLoad(() => fetchMedicalRecordsPage({ ...query, page: query.page ?? 1, token }), [query, asked], {
    enabled: Boolean(token) && isComplete(query) && (autoFetch || asked.times > 0),
    keepPrevious: true,
    onSuccess: onLoaded,
    onError: (failure) => log.error("Error fetching medical records:", failure),
  });

  /** Those who await a load. Once the caller has closed there is no list, as nothing loads any more. */
  const waiting = useRef<(() => void)[]>(undefined);
  // The list is made on mounting, so a remount gets a new one. Closing resolves whoever still
  // waits, who would otherwise hang.
  useEffect(() => {
    waiting.current = [];
    return () => {
      waiting.current?.forEach((resolve) => resolve());
      waiting.current = undefined;
    };
  }, []);
  // `splice(0)` empties the list as it hands it over, so no resolver is kept for a later load.
  useEffect(() => {
    if (!listing.pending) waiting.current?.splice(0).forEach((resolve) => resolve());
  }, [listing.pending, asked]);

  async function fetchMedicalRecords(overrides?: ConsultationQuery) {
    // A request that cannot be made is logged and resolves at once. It does not reject.
    if (!token) return log.warn("useMedicalRecord: Authentication token is required");
    if (!isComplete({ ...options, ...overrides }))
      return log.warn("useMedicalRecord: Doctor ID and Patient ID are required");
    if (!waiting.current) return;
    setAsked(({ times }) => ({ times: times + 1, overrides }));
    await new Promise<void>((resolve) => waiting.current?.push(resolve));
  }

  return { listing, fetchMedicalRecords };
}
