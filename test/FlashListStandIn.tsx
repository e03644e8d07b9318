/*
 * Takes the place of FlashList in tests with a plain ScrollView that neither measures nor
 * recycles. Header, rows, separators and footer are drawn in order, so a test can find any row
 * without scrolling.
 */
import type { FlashListProps } from "@shopify/flash-list";
import { createElement, Fragment, isValidElement, type Ref, useImperativeHandle, useState } from "react";
import { ScrollView } from "react-native";

type Slot = FlashListProps<unknown>["ListHeaderComponent"];

/**
 * A component is turned into an element and an element is used as it is. Anything else gives
 * false, which React draws as nothing.
 */
const drawSlot = (slot: Slot) => (typeof slot === "function" ? createElement(slot) : isValidElement(slot) && slot);
/**
 * Returns a promise, so code that awaits a scroll carries on.
 */
const stayPut = () => Promise.resolve();

/** Draws every row at once. `fireEvent(row, "endReached")` and `fireEvent(row, "refresh")` stand for the gestures. */
export function FlashList<Item>({ ref, ...props }: FlashListProps<Item> & { ref?: Ref<unknown> }) {
  // Missing data counts as an empty list and so draws ListEmptyComponent.
  const items = props.data ?? [];
  const Separator = props.ItemSeparatorComponent;
  useImperativeHandle(ref, () => ({
    scrollToEnd: stayPut,
    scrollToIndex: stayPut,
    scrollToItem: stayPut,
    scrollToOffset: stayPut,
    scrollToTop: stayPut,
  }));

  // onEndReached is not handed on: fireEvent climbs from the row to the props of FlashList itself
  // to find it.
  return (
    <ScrollView
      aria-label={props["aria-label"]}
      testID={props.testID}
      horizontal={props.horizontal}
      refreshControl={props.refreshControl}
      onScroll={props.onScroll}
    >
      {drawSlot(props.ListHeaderComponent)}
      {items.length === 0 && drawSlot(props.ListEmptyComponent)}
      {items.map((item, index) => (
        <Fragment key={props.keyExtractor?.(item, index) ?? index}>
          {index > 0 && Separator && <Separator leadingItem={items[index - 1]} trailingItem={item} />}
          {props.renderItem?.({ item, index, target: "Cell", extraData: props.extraData })}
        </Fragment>
      ))}
      {drawSlot(props.ListFooterComponent)}
    </ScrollView>
  );
}

/**
 * useState ignores the dependencies that useRecyclingState takes, so state lasts as long as the
 * row's key.
 */
export const useRecyclingState = useState;
export const useLayoutState = useState;
