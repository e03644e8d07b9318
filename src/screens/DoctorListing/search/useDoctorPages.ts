/*
 * Fetches a doctor search page by page and turns each reply into the rows a listing shows.
 * fetchPage calls the source's request, checks the reply and passes the page through rowsOf and
 * hasMore. usePagedList holds the rows, while the last page received is kept apart as `latest`.
 */
import { useState } from "react";

import { Refusal } from "@/api/core/failures";
import type { DoctorRecord } from "@/model/doctor";
import type { DoctorSearchResponse } from "@/model/doctorSearch";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useOnOutdated } from "@foundation/screen/useOnOutdated";

export interface DoctorPage {
  page: number;
  doctors: DoctorRecord[];
  reply: DoctorSearchResponse;
}

interface DoctorSource<Row> {
  /** The listing starts over when this changes. */
  query: unknown;
  request: (page: number) => Promise<DoctorSearchResponse>;
  rowsOf: (page: DoctorPage) => Row[];
  /**
   * `rowCount` includes the rows of this page. When this is left out, a full page means that there
   * is more.
   */
  hasMore?: (page: DoctorPage, rowCount: number) => boolean;
  onFirstPage?: (reply: DoctorSearchResponse) => void;
  onError?: (failure: unknown) => void;
}

const USUAL_PAGE_SIZE = 20;

/**
 * A page size of 0 or none counts as 20, so 20 doctors promise another page and 6 end the list.
 */
export const isFullPage = ({ doctors, reply }: DoctorPage) =>
  doctors.length >= (reply.records_per_page || USUAL_PAGE_SIZE);

/** Pages through a doctor search. `latest` outlives a change of query, so that titles do not blink. */
export function useDoctorPages<Row>(source: DoctorSource<Row>) {
  const { query, request, rowsOf, hasMore = isFullPage, onFirstPage, onError } = source;
  const [latest, setLatest] = useState<DoctorPage>();

  async function fetchPage(page: number, loaded: Row[]) {
    const reply = await request(page);
    const doctors = reply.doctors ?? reply.data?.doctors;
    // An empty array passes and gives an empty page, whereas a reply with no array in either place
    // becomes a failure.
    if (!Array.isArray(doctors)) throw new Refusal(reply);
    const meta = { page, doctors, reply };
    const items = rowsOf(meta);
    return { items, meta, hasMore: hasMore(meta, loaded.length + items.length) };
  }

  const list = usePagedList(fetchPage, [query], {
    onError,
    onSuccess({ meta }) {
      setLatest(meta);
      if (meta?.page === 1) onFirstPage?.(meta.reply);
    },
  });

  // The cards say who is available today and tomorrow.
  useOnOutdated(() => list.revalidate(true));

  return { list, latest };
}
