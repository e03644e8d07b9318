import { useEffect, useState } from "react";

import { fetchMedicalRecordsListing } from "@/api/medicalRecords";
import { toastFailure } from "@/components/feedback/toastFailure";
import { entriesOf } from "@/model/medicalRecordEntry";
import { useAppSelector, useToken } from "@/state/hooks";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useRefocus } from "@foundation/screen/useRefocus";

import { logRecordsViewed } from "../recordEvents";
import { type Criteria, criteriaIn, hasCriteria } from "../search/criteria";
import { newestYearFirst } from "./entries";
import type { RecordsParams } from "./params";

/** The account's records, page by page, with what narrows them. */
export function useRecordsListing(params: RecordsParams | undefined, enabled: boolean) {
  const token = useToken();
  const { syncingLoader, medicalRecordObj } = useAppSelector((state) => state.medicalRecord);
  const [addedBy, setAddedBy] = useState(params?.filter ?? "");
  const [search, setSearch] = useState({ params, criteria: criteriaIn(params) });
  if (search.params !== params) {
    const given = criteriaIn(params);
    setSearch({ params, criteria: hasCriteria(given) ? given : search.criteria });
  }
  const { criteria } = search;

  async function fetchPage(page: number) {
    const reply = await fetchMedicalRecordsListing({ ...criteria, addedBy, page, token });
    const items = entriesOf(reply);
    if (page === 1) logRecordsViewed();
    return { items, hasMore: items.length >= (reply.consultation_records?.page_limit || Infinity) };
  }

  const list = usePagedList(fetchPage, [criteria, addedBy], { enabled, onError: toastFailure });
  const { revalidate } = list;
  useRefocus(revalidate);

  useEffect(() => (syncingLoader ? revalidate : undefined), [syncingLoader, revalidate]);

  return {
    list: { ...list, items: newestYearFirst(list.items) },
    upload: (syncingLoader && medicalRecordObj) || undefined,
    addedBy,
    setAddedBy,
    criteria,
    setCriteria: (chosen: Criteria) => setSearch({ params, criteria: chosen }),
  };
}
