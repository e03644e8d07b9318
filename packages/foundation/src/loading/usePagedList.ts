import { useRef, useState } from "react";

import { useLatest } from "../hooks/useLatest";
import { useLoad, type LoadOptions } from "./useLoad";
import { report, useRequestGuard } from "./useRequestGuard";

export interface Page<Item, Meta = undefined> {
  items: Item[];
  hasMore: boolean;
  /** Whatever else the reply holds, such as a total. */
  meta?: Meta;
}

/** The pages up to `page`. */
type LoadedPages<Item, Meta> = Page<Item, Meta> & { page: number };

/** Pages count from 1; `loaded` is for endpoints that take an offset. */
type FetchPage<Item, Meta> = (page: number, loaded: Item[]) => Promise<Page<Item, Meta>>;

interface PagedListOptions<Item, Meta> extends LoadOptions<Page<Item, Meta>> {
  /** Rows whose key is already listed are left out of further pages. A page that adds none ends the list. */
  keyOf?: (item: Item) => string | number;
}

export interface PagedListState<Item, Meta = unknown> {
  items: Item[];
  /** From the first page. */
  meta?: Meta;
  hasMore: boolean;
  loading: boolean;
  refreshing: boolean;
  loadingMore: boolean;
  /** Why the first page failed. */
  error: unknown;
  /** Why the page after those shown failed. `loadMore` asks for it again. */
  moreError: unknown;
  loadMore: () => void;
  reload: () => void;
  refresh: () => void;
  /** Starts over, unless the list is `inView`: then it keeps its length. */
  revalidate: (inView?: boolean) => void;
  updateItems: (change: (items: Item[]) => Item[]) => void;
}

const NO_ITEMS: never[] = [];

/** What a further page adds to the rows: nothing if the server ignores which page it is asked for, and repeats itself. */
export function newRowsIn<Item>(page: Item[], loaded: Item[], keyOf?: (item: Item) => string | number) {
  if (!keyOf) return JSON.stringify(page) === JSON.stringify(loaded.slice(-page.length)) ? [] : page;
  const known = new Set(loaded.map(keyOf));
  return page.filter((item) => !known.has(keyOf(item)));
}

/** Loads a list page by page. It starts over when one of `inputs` or the signed-in user changes. */
export function usePagedList<Item, Meta = undefined>(
  fetchPage: FetchPage<Item, Meta>,
  inputs: readonly unknown[],
  options: PagedListOptions<Item, Meta> = {},
): PagedListState<Item, Meta> {
  const moreGuard = useRequestGuard();
  const isAsking = useRef(false);
  const [loadingMore, setLoadingMore] = useState(false);
  const [moreError, setMoreError] = useState<unknown>();
  const latestOptions = useLatest(options);

  function setAsking(asking: boolean) {
    isAsking.current = asking;
    setLoadingMore(asking);
    setMoreError(undefined);
  }

  function withPage(list: LoadedPages<Item, Meta>, { items, hasMore }: Page<Item, Meta>) {
    const added = newRowsIn(items, list.items, options.keyOf);
    return { ...list, page: list.page + 1, hasMore: hasMore && added.length > 0, items: [...list.items, ...added] };
  }

  async function load(shown?: LoadedPages<Item, Meta>) {
    moreGuard.cancel();
    setAsking(false);
    let list = { ...(await fetchPage(1, [])), page: 1 };
    while (shown && list.page < shown.page && list.hasMore)
      list = withPage(list, await fetchPage(list.page + 1, list.items));
    return list;
  }

  const { data, pending, update, ...first } = useLoad(load, inputs, options);

  async function loadNextPage() {
    if (!data?.hasMore || pending || isAsking.current) return;
    setAsking(true);
    const outcome = await moreGuard.run(() => fetchPage(data.page + 1, data.items));
    if (!outcome) return;
    if (outcome.ok) update((list) => (list.page === data.page ? withPage(list, outcome.value) : list));
    setAsking(false);
    if (!outcome.ok) setMoreError(outcome.failure);
    report(outcome, latestOptions.current);
  }

  return {
    ...first,
    items: data?.items ?? NO_ITEMS,
    meta: data?.meta,
    hasMore: data?.hasMore ?? false,
    loadingMore: loadingMore && data !== undefined,
    moreError,
    loadMore: () => void loadNextPage(),
    updateItems: (change) => update((list) => ({ ...list, items: change(list.items) })),
  };
}
