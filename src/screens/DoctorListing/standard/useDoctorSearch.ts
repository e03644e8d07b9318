/*
 * Builds the search query of a doctor listing from the route's item, the searched place and the
 * applied filters, and hands it to the paging hook together with the request for one page.
 */
import { type DoctorSearch, fetchDoctorListings } from "@/api/doctorListings";
import { useToken } from "@/state/hooks";

import type { DoctorListingParams } from "../params";
import { constructUrlToSend, itemParams, linkWords, placeParams } from "../search/subject";
import { useDoctorPages } from "../search/useDoctorPages";
import { useSearchedPlace } from "../search/useSearchedPlace";

/** "pakistan", the city and the subject. Any further word travels only in the listing's web address. */
const WORDS_IN_PATH = 3;

export function useDoctorSearch(params: DoctorListingParams, filterParams: DoctorSearch) {
  const token = useToken();
  const place = useSearchedPlace();
  // Later spreads win, so a filter replaces a place or item parameter of the same name.
  const query = {
    ...itemParams(params.item),
    ...placeParams(place),
    ...filterParams,
    urlToSend: constructUrlToSend(params),
    docId: params.docId,
    appendableParams: linkWords(params).slice(0, WORDS_IN_PATH),
  };

  return useDoctorPages({
    query,
    // The empty list stands in when a response has no doctors field, so rowsOf still returns an
    // array.
    request: async (page) => ({ doctors: [], ...(await fetchDoctorListings({ ...query, page, token })) }),
    rowsOf: ({ doctors }) => doctors,
  });
}
