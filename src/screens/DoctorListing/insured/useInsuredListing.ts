/*
 * Holds the selection of an insured listing and presents two searches as one list: the doctors
 * covered by the plan, then those who aren't. The selection and the searched place make the query,
 * and `useDoctorPages` loads its pages. Moving on to the second search freezes the covered rows
 * inside the selection, and the new results are appended to them. Each first page also updates the
 * selection, the title and the carousel type.
 */
import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { isOffline } from "@/api/core/failures";
import { performDoctorListingsRequest } from "@/api/doctorListings";
import type { OnlineNowBlock } from "@/model/doctorSearch";
import { GoBack } from "@/navigation/NavigationHelpers";
import { MAX_LIMIT_FOR_NEAR_ME } from "@/services/constants";
import { useToken } from "@/state/hooks";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAction } from "@foundation/loading/useAction";
import { useOnOutdated } from "@foundation/screen/useOnOutdated";
import { useOnUncovered } from "@foundation/screen/useOnUncovered";
import { useToday } from "@foundation/timing/useToday";

import { PLAIN_TITLE } from "../classic/useListingHeader";
import type { DoctorListingParams } from "../params";
import { placeParams } from "../search/subject";
import { isFullPage, useDoctorPages } from "../search/useDoctorPages";
import { useSearchedPlace } from "../search/useSearchedPlace";
import { insuredEvents } from "./insuredEvents";
import { formateData } from "./rows";
import { afterFirstPage, coveredOnly, isPlanApplied, openingSelection, searchOf } from "./selection";
import { listingNames, titleOf } from "./wording";

/** Loads the rows of an insured listing for its current `selection`. */
export function useInsuredListing(params: DoctorListingParams) {
  const navigation = useNavigation();
  const token = useToken();
  const place = useSearchedPlace();
  const today = useToday();
  // Keeps the place of the first render, so that comparing it with `place` tells whether the user
  // has since picked another.
  const [openedIn] = useState(place);
  const [selection, setSelection] = useState(openingSelection(params));
  const [title, setTitle] = useState(PLAIN_TITLE);
  const [carouselType, setCarouselType] = useState<OnlineNowBlock["carousal_type"]>();

  const item = params.item?.type ? params.item : undefined;
  // The route's location names the listing until the user picks another. A link names its own.
  const location = item && ((place === openedIn && params.location) || place);
  const query = { ...searchOf(selection), ...placeParams(place) };
  const coveredRows = selection.covered?.rows ?? [];
  // Set during render, so React renders again before covered rows of the old place reach the
  // screen. `coveredOnly` clears `covered`, which ends the repetition.
  if (selection.covered && selection.covered.place !== place) setSelection(coveredOnly(selection));

  const { list, latest } = useDoctorPages({
    query,
    request: (page) => performDoctorListingsRequest({ ...query, page, token }),
    rowsOf: (page) => formateData(page, selection.applied.includes("platinum_doctor")),
    // Near me stops at a row limit even after a full page. A limit that is missing or 0 in the
    // reply falls back to the constant.
    hasMore: (page, rowCount) =>
      isFullPage(page) && !(query.nearMeParam && rowCount >= (page.reply.max_limit_near_me || MAX_LIMIT_FOR_NEAR_ME)),
    onFirstPage(reply) {
      setSelection((current) => afterFirstPage(current, reply));
      setTitle(titleOf(item, selection, location?.name));
      setCarouselType(reply.online_now_config_and_doctors?.carousal_type);
      insuredEvents.firstPageShown(reply, listingNames(item, query.urlToSend), place);
    },
    onError: (failure) => isOffline(failure) && GoBack({ navigation }),
  });

  // The doctors whom the plan doesn't cover follow in the same list, so their first page loads like a further one.
  const isContinuing = coveredRows.length > 0;
  // Items are left out while a first page loads, since they may still be the rows already frozen
  // in `coveredRows` and would then appear twice.
  const rows = [...coveredRows, ...(list.loading ? [] : list.items)];

  // Asks again for the page loaded last, among the covered doctors, just to learn the current
  // carousel type. The rows stay as they are. The selection is returned with the reply so that
  // `onSuccess` can tell by identity whether it has been replaced.
  const updateCarouselInfo = useAction(
    async () => ({
      selection,
      reply: await performDoctorListingsRequest({ ...query, excludeInsuredLocations: false, page: latest?.page }),
    }),
    {
      onSuccess({ selection: asked, reply }) {
        // A pill pressed meanwhile has brought rows with a carousel of their own.
        if (asked === selection) setCarouselType(reply.online_now_config_and_doctors?.carousal_type);
      },
    },
  );

  useOnMount(() => insuredEvents.opened(item, place));
  useOnUncovered(() => rows.length > 0 && !isPlanApplied(selection) && updateCarouselInfo.run());
  // Covered rows kept from an earlier day are given up, and the listing starts over.
  useOnOutdated(() => selection.covered && selection.covered.day !== today && setSelection(coveredOnly(selection)));

  // A reload would repeat just the uncovered search, so a refresh there goes back to the covered
  // doctors, whose changed query brings a new list.
  function handleRefresh() {
    if (!selection.excludeInsuredLocations) return list.reload();
    setSelection(coveredOnly(selection));
  }

  // The first call stores the rows on screen with their place and day, then switches the search. A
  // further call finds the switch made and just reloads, which keeps the stored rows from being
  // overwritten.
  function loadNotInsuredDoctors() {
    if (selection.excludeInsuredLocations) return list.reload();
    setSelection({ ...selection, excludeInsuredLocations: true, covered: { rows, place, day: today } });
  }

  // While covered rows are on show, the first page of the second search is reported as a further
  // one: its loading becomes `loadingMore`, its error `moreError`, and `loadMore` retries it. With
  // 12 covered rows, `notCoveredFrom` is 12, the index of the first uncovered doctor. Without
  // covered rows the states pass through unchanged.
  return {
    item,
    location,
    title,
    selection,
    setSelection,
    reply: latest?.reply,
    carouselType,
    loadNotInsuredDoctors,
    notCoveredFrom: isContinuing ? coveredRows.length : undefined,
    list: {
      ...list,
      items: rows,
      loading: list.loading && !isContinuing,
      loadingMore: list.loadingMore || (list.loading && isContinuing),
      moreError: isContinuing && !list.loading ? (list.error ?? list.moreError) : list.moreError,
      loadMore: isContinuing && list.error ? list.reload : list.loadMore,
      refresh: handleRefresh,
    },
  };
}

export type InsuredListing = ReturnType<typeof useInsuredListing>;
