import { useEffect, useRef, useState } from "react";

import { fetchMedicalRecordsListing } from "@/api/medicalRecords";
import { toastFailure } from "@/components/feedback/toastFailure";
import { isSameId } from "@/model/flags";
import { type RecordsOfType, entriesOf } from "@/model/medicalRecordEntry";
import { useAppSelector, useUser } from "@/state/hooks";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useOnReturn } from "@foundation/screen/useOnReturn";
import { pause } from "@foundation/timing/pause";

import { logRecordsViewed } from "../recordEvents";
import { type Criteria, NO_CRITERIA, criteriaIn, hasCriteria } from "../search/criteria";
import { keyOfEntry, newestYearFirst, withoutRecords, withPages } from "./entries";
import type { RecordsParams } from "./params";

const PILL_WAIT_MS = 1000;

/** The account's records, page by page, with what narrows them. */
export function useRecordsListing(params: RecordsParams | undefined) {
  const { ID: userId, token } = useUser();
  const { syncingLoader, medicalRecordObj } = useAppSelector((state) => state.medicalRecord);
  const [filter, setFilter] = useState({ addedBy: params?.filter ?? "", starts: 0 });
  const { addedBy } = filter;
  const [loads, setLoads] = useState(0);
  const isOpening = useRef(true);
  const [search, setSearch] = useState({ userId, params, criteria: criteriaIn(params) });
  if (!isSameId(search.userId, userId)) {
    // The tab stays open while another account signs in, and a search names patients.
    setSearch({ userId, params, criteria: NO_CRITERIA });
  } else if (search.params !== params) {
    const given = criteriaIn(params);
    setSearch({ userId, params, criteria: hasCriteria(given) ? given : search.criteria });
  }
  const { criteria } = search;

  /** The records deleted here, which a reply that was under way meanwhile still lists. */
  const deletedIds = useRef<string[]>([]);
  const deletedBeforeLastPage = useRef(0);

  const askFor = (page: number) => fetchMedicalRecordsListing({ ...criteria, addedBy, page, token });

  async function fetchPage(page: number) {
    // After a delete, the first cards of this page stand at the end of the page before, which is asked for again.
    const deletedBefore = deletedIds.current.length;
    const hasGap = page > 1 && deletedBefore > deletedBeforeLastPage.current;
    const [filler, reply] = await Promise.all([hasGap ? askFor(page - 1) : undefined, askFor(page)]);
    deletedBeforeLastPage.current = deletedBefore;
    if (page === 1) logRecordsViewed();
    const items = entriesOf(reply);
    const hasMore = items.length >= (reply.consultation_records?.page_limit || Infinity);
    return { items: withoutRecords([...entriesOf(filler), ...items], deletedIds.current), hasMore };
  }

  const list = usePagedList(fetchPage, [criteria, filter], {
    keyOf: keyOfEntry,
    onSuccess: () => setLoads((count) => count + 1),
    onError: toastFailure,
  });
  const { revalidate } = list;
  useOnReturn(revalidate);

  // When an upload ends, its record has all its pages.
  const wasUploading = useRef(syncingLoader);
  useEffect(() => {
    if (wasUploading.current && !syncingLoader) revalidate();
    wasUploading.current = syncingLoader;
  }, [syncingLoader, revalidate]);

  function drop({ records }: RecordsOfType) {
    deletedIds.current.push(...records.map(({ id }) => id));
    list.updateItems((items) => withoutRecords(items, deletedIds.current));
  }

  async function filterBy(creator: string) {
    // The bar reports the pill that it opens on, whose list is loading already.
    const isLoaded = isOpening.current && creator === addedBy;
    isOpening.current = false;
    if (isLoaded) return;
    await pause(PILL_WAIT_MS);
    setFilter(({ starts }) => ({ addedBy: creator, starts: starts + 1 }));
  }

  /** Loads the cards again. Unlike after `reload`, the old ones are gone if that fails, as they no longer tell who has access. */
  const startOver = () => setFilter(({ starts, ...shown }) => ({ ...shown, starts: starts + 1 }));

  const upload = (syncingLoader && medicalRecordObj) || undefined;
  return {
    list: { ...list, items: newestYearFirst(withPages(list.items, upload)) },
    drop,
    startOver,
    upload,
    /** How many pages have arrived since the tab opened. */
    loads,
    addedBy,
    filterBy,
    criteria,
    setCriteria: (chosen: Criteria) => setSearch({ userId, params, criteria: chosen }),
  };
}

export type RecordsListing = ReturnType<typeof useRecordsListing>;
