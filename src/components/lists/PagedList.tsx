import { FlashList, type FlashListProps, type FlashListRef } from "@shopify/flash-list";
import type { ReactElement, Ref } from "react";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";

import type { PagedListState } from "@foundation/loading/usePagedList";

import { Loader } from "../feedback/Loader";
import { LoadFailure } from "../feedback/LoadFailure";
import { PullToRefresh } from "./PullToRefresh";

type ListState<Item> = Pick<PagedListState<Item>, "items" | "loading"> & Partial<PagedListState<Item>>;

export type PagedListRef = FlashListRef<unknown>;

type ScrollProps = Pick<
  FlashListProps<unknown>,
  | "aria-label"
  | "contentContainerStyle"
  | "ItemSeparatorComponent"
  | "numColumns"
  | "onEndReachedThreshold"
  | "onScroll"
  | "onScrollBeginDrag"
  | "stickyHeaderIndices"
>;

type Props<Item> = ScrollProps & {
  /** From `usePagedList`. A list of one page needs only `items` and `loading`. */
  list: ListState<Item>;
  /** Rows are recycled: key a row by its item if it keeps state. */
  renderItem: (item: Item, index: number) => ReactElement | null;
  keyOf?: (item: Item, index: number) => string | number;
  /** Rows of one type are recycled among themselves. */
  typeOf?: (item: Item, index: number) => string;
  skeleton?: ReactElement | null;
  empty?: ReactElement | null;
  /** Shown in place of `empty` when the first page failed. */
  failure?: ReactElement | null;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  /** Shown under the rows while a further page loads. */
  moreLoader?: ReactElement | null;
  refreshable?: boolean;
  /** The height of a header that lies over the list. */
  refreshOffset?: number;
  ref?: Ref<PagedListRef>;
};

// So that `onScroll` may be a Reanimated handler. The wrapper forgets the item type, hence rows are found by index.
const AnimatedList = Animated.createAnimatedComponent(FlashList);

const KEEP_OFFSET = { disabled: true };

/** A virtualised list with its loading, empty and failed states, pull to refresh, and paging at the end. */
export function PagedList<Item>({
  list,
  renderItem,
  keyOf = (_, index) => index,
  typeOf,
  skeleton = <Loader size="large" style={styles.firstLoader} />,
  empty,
  failure = <LoadFailure error={list.error} onRetry={list.reload} />,
  header,
  footer,
  moreLoader = <Loader label="Loading more" style={styles.moreLoader} />,
  refreshable = true,
  refreshOffset,
  contentContainerStyle,
  ...scrollProps
}: Props<Item>) {
  const items = list.loading ? [] : list.items;
  const nothingToShow = list.error ? failure : empty;

  function at<Result>(index: number, read: (item: Item, index: number) => Result) {
    const item = items[index];
    return item === undefined ? undefined : read(item, index);
  }

  return (
    <AnimatedList
      data={items}
      renderItem={({ index }) => at(index, renderItem) ?? null}
      keyExtractor={(_, index) => String(at(index, keyOf))}
      getItemType={typeOf && ((_, index) => at(index, typeOf))}
      ListHeaderComponent={header}
      ListEmptyComponent={list.loading ? skeleton : nothingToShow}
      ListFooterComponent={
        <>
          {list.loadingMore && moreLoader}
          {list.moreError !== undefined && items.length > 0 && (
            <LoadFailure compact error={list.moreError} onRetry={list.loadMore} />
          )}
          {footer}
        </>
      }
      refreshControl={
        refreshable && list.refresh ? (
          <PullToRefresh refreshing={list.refreshing ?? false} onRefresh={list.refresh} offset={refreshOffset} />
        ) : undefined
      }
      onEndReached={() => {
        if (list.hasMore && items.length > 0) list.loadMore?.();
      }}
      onEndReachedThreshold={0.5}
      maintainVisibleContentPosition={KEEP_OFFSET}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      contentContainerStyle={StyleSheet.flatten([items.length === 0 && styles.fill, contentContainerStyle])}
      {...scrollProps}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  firstLoader: { flex: 1, padding: 32 },
  moreLoader: { padding: 16 },
});
