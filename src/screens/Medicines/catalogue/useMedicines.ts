/*
 * Turns typed text into one paged list with two sources, the search and the pharmacy's catalogue.
 * A page passes through `pricedNow` and then reaches both the screen and the cart slice.
 */
import { MEDICINES_PER_PAGE, getMedicineListByPharmacyId, searchMedicines } from "@/api/pharmacy";
import { pricedNow } from "@/model/cartPrice";
import type { ServerId } from "@/model/flags";
import type { ListedMedicine } from "@/model/medicine";
import { useAppDispatch, useSelectedLocation, useToken } from "@/state/hooks";
import { renewMedicines } from "@/state/slices/cart";
import { cityIdOf } from "@/widgets/cities/servedCities";
import { type Page, usePagedList } from "@foundation/loading/usePagedList";
import { useDebounced } from "@foundation/timing/useDebounced";

const SEARCH_PAUSE_MS = 500;

/** A pharmacy's catalogue page by page, or what a search of it finds. */
export function useMedicines(pharmacyId: ServerId, typed: string) {
  const dispatch = useAppDispatch();
  const token = useToken();
  const location = useSelectedLocation();
  // Blanks alone count as no search, but other text keeps its spaces: "  " becomes "", while "
  // pen" stays as it is.
  const query = useDebounced(typed.trim() ? typed : "", SEARCH_PAUSE_MS);

  async function fetchPage(page: number): Promise<Page<ListedMedicine, "search" | "catalogue">> {
    if (query) {
      const hits = await searchMedicines(token, query, await cityIdOf(location), pharmacyId);
      // The hits come as a single page, so no second one is requested.
      return { items: hits.map(pricedNow), hasMore: false, meta: "search" };
    }
    const items = (await getMedicineListByPharmacyId(token, pharmacyId, page)).map(pricedNow);
    // A full page is taken to mean that more follows. If the last page happens to be full, one
    // more request finds nothing and ends the list.
    return { items, hasMore: items.length >= MEDICINES_PER_PAGE, meta: "catalogue" };
  }

  const list = usePagedList(fetchPage, [pharmacyId, query], {
    keepPrevious: query !== "",
    keyOf: ({ id }) => id,
    // Cart lines for medicines on this page take over the prices just loaded.
    onSuccess: ({ items }) => dispatch(renewMedicines(items)),
  });
  const searchLoading = query !== "" && list.loading;

  // `meta` tells whose rows are on screen. In the first search they are the catalogue's, so
  // `loading` stays true; in the next they are hits, so it turns false and they remain.
  return {
    list: {
      ...list,
      // The last search's results stay while the next one runs. If that fails, they go.
      loading: list.loading && !(searchLoading && list.meta === "search"),
      items: query && list.error ? [] : list.items,
    },
    searchLoading,
    failure: query ? "Failed to search medicines. Please try again." : "Failed to load medicines. Please try again.",
  };
}
