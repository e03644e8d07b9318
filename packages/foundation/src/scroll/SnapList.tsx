import { type ReactNode, useEffect, useRef, useState } from "react";
import { type ScrollView, StyleSheet } from "react-native";
import { type SharedValue, useAnimatedRef, useScrollOffset } from "react-native-reanimated";

import { SettlingScrollView } from "@platform/scrolling/SettlingScrollView";
import { stepping } from "@platform/stepping";

import { Touchable } from "../press/Touchable";

type Props = {
  label: string;
  count: number;
  index: number;
  /** The size of one item, and of the whole list, along its axis. */
  itemSize: number;
  length: number;
  horizontal?: boolean;
  renderItem: (index: number, isChosen: boolean) => ReactNode;
  /** The user has chosen an item, perhaps the same one again. The caller passes it back as `index`. */
  onSelect: (index: number) => void;
  /** Makes it a scale, read out as this text: one control, which chooses each item as it passes the middle. */
  valueText?: string;
  /** Kept equal to the scroll offset, for items whose look depends on their distance from the middle. */
  offset?: SharedValue<number>;
};

/** A list with no look that rests with one item in its middle. It is set by a drag, a press on an item or the arrow keys. */
export function SnapList({
  label,
  count,
  index,
  itemSize,
  length,
  horizontal = false,
  renderItem,
  onSelect,
  valueText,
  offset,
}: Props) {
  const view = useAnimatedRef<ScrollView>();
  useScrollOffset(view, offset);
  const [contentLength, setContentLength] = useState(0);
  const placed = useRef({ index, contentLength });
  const wasDragged = useRef(false);
  const isScale = valueText !== undefined;

  // Never animated: a glide that is cut short would settle on, and choose, another item.
  useEffect(() => {
    if (placed.current.index === index && placed.current.contentLength === contentLength) return;
    placed.current = { index, contentLength };
    view.current?.scrollTo({ [horizontal ? "x" : "y"]: index * itemSize, animated: false });
  }, [view, horizontal, index, itemSize, contentLength]);

  const within = (item: number) => Math.min(Math.max(item, 0), count - 1);

  function scrolledTo(position: number, confirms = false) {
    const item = within(Math.round(position / itemSize));
    if (item === index && !confirms) return;
    placed.current.index = item;
    onSelect(item);
  }

  function settle(position: number) {
    scrolledTo(position, wasDragged.current);
    wasDragged.current = false;
  }

  const margin = (length - itemSize) / 2;
  const asScale = {
    role: "slider",
    "aria-valuemin": 0,
    "aria-valuemax": count - 1,
    "aria-valuenow": index,
    "aria-valuetext": valueText,
  } as const;

  return (
    <SettlingScrollView
      ref={view}
      spoken={{
        accessible: true,
        role: "radiogroup",
        "aria-label": label,
        ...(isScale && asScale),
        ...stepping((by) => onSelect(within(index + by))),
      }}
      horizontal={horizontal}
      snapToInterval={itemSize}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      style={horizontal ? { width: length } : { height: length }}
      contentContainerStyle={horizontal ? { paddingHorizontal: margin } : { paddingVertical: margin }}
      onContentSizeChange={(width, height) => setContentLength(horizontal ? width : height)}
      onScroll={({ nativeEvent: { contentOffset } }) => isScale && scrolledTo(contentOffset[horizontal ? "x" : "y"])}
      onDragStart={() => (wasDragged.current = true)}
      onSettled={settle}
    >
      {Array.from({ length: count }, (_, item) => (
        <Touchable
          key={item}
          role={isScale ? "none" : "radio"}
          checked={isScale ? undefined : item === index}
          accessible={!isScale}
          tabIndex={-1}
          exactTouchArea
          onPress={() => onSelect(item)}
          style={[styles.item, horizontal ? { width: itemSize } : { height: itemSize }]}
        >
          {renderItem(item, item === index)}
        </Touchable>
      ))}
    </SettlingScrollView>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: "center", justifyContent: "center" },
});
