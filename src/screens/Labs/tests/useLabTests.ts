/*
 * Supplies the test listing of one lab with a single list object, whichever of two sources it
 * comes from. Without a query, the list shows pages that merge the lab's bundles and tests; as
 * soon as a query is typed, it shows the hits of a debounced search. Both sources pass their items
 * through the same pricing step. The search leans on the paged load for the lab, so a failure
 * there empties the hits too and is reported in their place.
 */
import { useState } from "react";

import { failureText } from "@/api/core/failures";
import { getAllLabTest, getLabtestBundles, labTestSearch } from "@/api/labs";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { pricedNow } from "@/model/cartPrice";
import { type LabCartItem, asBundleItem, isBundle, itemKeyOf } from "@/model/lab";
import type { ParamsOf } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { useAppDispatch, useSelectedLocation, useToken } from "@/state/hooks";
import { renewItems, renewSelectedLab } from "@/state/slices/labTest";
import { cityIdOf, cityNameOf } from "@/widgets/cities/servedCities";
import { useLoad } from "@foundation/loading/useLoad";
import { usePagedList } from "@foundation/loading/usePagedList";
import { useDebounced } from "@foundation/timing/useDebounced";

import { itemsOfHits } from "./searchHits";

const SEARCH_DELAY_MS = 500;
const SEARCH_LIMIT = 8;

/**
 * A Map keeps the place of the first item with a key but the value of the last. Items A, B, A2,
 * where A and A2 share a key, come out as A2, B.
 */
const distinct = (items: LabCartItem[]) => [...new Map(items.map((item) => [itemKeyOf(item), item])).values()];

/** A lab's bundles and tests, which are paged side by side, or those that match `query`. */
export function useLabTests({ labId, labName }: ParamsOf<"TestListing">, query: string) {
  const dispatch = useAppDispatch();
  const token = useToken();
  const location = useSelectedLocation();
  // Only digits count as a lab: "12" passes, while "12a" or a missing id fails. Then neither load
  // is enabled and `lab` stays undefined.
  const isLab = /^\d+$/.test(String(labId));

  async function loadPage(page: number, loaded: LabCartItem[]) {
    const cityId = await cityIdOf(location);
    let testsFailure: unknown;
    // On the first page, bundles or tests are worth showing alone. A further page is asked for again as a whole.
    const [bundles, reply] = await Promise.all([
      getLabtestBundles(token, page, labId, cityId).catch((failure: unknown) => {
        if (page > 1) throw failure;
        HVBaseComponent.renderErrorToast(failureText(failure));
        return [];
      }),
      getAllLabTest(labId, cityId, token, page).catch((failure: unknown) => {
        if (page > 1) throw failure;
        testsFailure = failure;
        return undefined;
      }),
    ]);
    // With no bundles to show, a failure of the tests fails the whole page. Otherwise it travels
    // in `meta`, next to the bundles that did arrive.
    if (testsFailure && bundles.length === 0) throw testsFailure;
    const tests = (reply?.tests ?? []).map((test) => ({ ...test, key: "TYPE", lab: reply?.lab }));
    const known = new Set(loaded.map(itemKeyOf));
    const added = distinct([...bundles.map(asBundleItem), ...tests]).filter((item) => !known.has(itemKeyOf(item)));
    const items = added.map(pricedNow);
    // A page that brings nothing new ends the paging, even if the server keeps repeating known
    // items. Failed tests end it as well, since going on to page 2 would skip the tests of page 1.
    return { items, hasMore: items.length > 0 && !testsFailure, meta: { lab: reply?.lab, testsFailure } };
  }

  const logView = () =>
    AnalyticsService.logScreenView("Test Listing", "LAB", { source_of_action: `LabListing > Lab card ${labId}` });
  const pages = usePagedList(loadPage, [labId, location], {
    enabled: isLab,
    onSuccess({ items, meta }) {
      if (meta?.lab) dispatch(renewSelectedLab([meta.lab]));
      dispatch(renewItems(items));
      logView();
    },
    onError: logView,
  });
  const { lab: loadedLab, testsFailure } = pages.meta ?? {};
  const lab = isLab ? (loadedLab ?? { id: Number(labId), name: labName }) : undefined;

  const text = useDebounced(query, SEARCH_DELAY_MS);
  const [hasSearched, setHasSearched] = useState(false);
  // The flag is set while rendering, so the guard on `hasSearched` is needed to prevent an endless
  // loop. It is never reset, so clearing the text does not disable the search again.
  if (text !== "" && !hasSearched) setHasSearched(true);
  const search = { text, limit: SEARCH_LIMIT, page: 1, cityName: cityNameOf(location), labId };
  async function findItems() {
    return itemsOfHits(await labTestSearch({ ...search, labName: loadedLab?.name }, token)).map(pricedNow);
  }
  const hits = useLoad(findItems, [search], { enabled: isLab && hasSearched });

  // A hit goes into the cart with its lab, which comes with the first page of tests.
  const labFailure = pages.error ?? testsFailure;
  // The choice goes by `query`, not by the delayed `text`, so the list switches at the first
  // keystroke. While `text` is "th" and `query` is already "thy", the list counts as loading and
  // old hits don't pass for an answer.
  const list = query
    ? {
        items: labFailure ? [] : distinct(hits.data ?? []).map((item) => ({ ...item, lab })),
        loading: hits.loading || pages.loading || text !== query,
        error: labFailure ?? hits.error,
        reload() {
          if (labFailure) pages.reload();
          hits.reload();
        },
      }
    : {
        ...pages,
        items: [...pages.items.filter(isBundle), ...pages.items.filter((item) => !isBundle(item))],
        ...(testsFailure ? { moreError: testsFailure, loadMore: pages.reload } : undefined),
      };

  return { lab, list };
}
