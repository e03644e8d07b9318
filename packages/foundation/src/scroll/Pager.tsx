import { type ReactNode, useEffect, useRef, useState } from "react";
import { type ScrollView, StyleSheet, useWindowDimensions } from "react-native";

import { Offstage } from "@platform/scrolling/Offstage";
import { SettlingScrollView } from "@platform/scrolling/SettlingScrollView";

type Props = {
  count: number;
  index: number;
  renderPage: (index: number) => ReactNode;
  /** The user has come to rest on another page. The caller passes it back as `index`. */
  onIndexChange: (index: number) => void;
  label?: string;
  /** 0 lets the keyboard reach a pager whose pages hold no control. */
  tabIndex?: 0;
};

const AT_REST = 2;

/** Pages side by side. Only the page in view and its neighbours are drawn. */
export function Pager({ count, index, renderPage, onIndexChange, label, tabIndex }: Props) {
  const windowWidth = useWindowDimensions().width;
  const [width, setWidth] = useState(windowWidth);
  const [contentWidth, setContentWidth] = useState(0);
  const [passing, setPassing] = useState(index);
  const [view, setView] = useState<ScrollView | null>(null);
  const shown = useRef(index);
  // From a change of `index` until the pager gets there or the user takes hold of it.
  const isGliding = useRef(false);

  // Runs again once the pages are laid out: until then Android has nowhere to scroll to.
  useEffect(() => {
    // A far jump is not animated: the pages on the way are not drawn.
    const animated = Math.abs(index - shown.current) === 1;
    if (index !== shown.current) isGliding.current = animated;
    view?.scrollTo({ x: index * width, animated });
    shown.current = index;
  }, [view, index, width, contentWidth]);

  function settle(offset: number) {
    const page = Math.round(offset / width);
    // Android also reports a glide that another one has cut short.
    if (Math.abs(offset - page * width) > AT_REST) return;
    // A rest elsewhere on the way is not the user's choice: it ends an earlier move, or the glide was disturbed.
    if (isGliding.current && page !== index) return view?.scrollTo({ x: index * width, animated: true });
    isGliding.current = false;
    shown.current = page;
    if (page !== index) onIndexChange(page);
  }

  const isNear = (page: number) => Math.abs(page - index) <= 1 || Math.abs(page - passing) <= 1;

  return (
    <SettlingScrollView
      ref={setView}
      horizontal
      pagingEnabled
      aria-label={label}
      tabIndex={tabIndex}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={32}
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      onContentSizeChange={setContentWidth}
      onScroll={({ nativeEvent }) => setPassing(Math.round(nativeEvent.contentOffset.x / width))}
      onDragStart={() => (isGliding.current = false)}
      onSettled={settle}
    >
      {Array.from({ length: count }, (_, page) => (
        <Offstage key={page} hidden={page !== index} style={[styles.page, { width }]}>
          {isNear(page) && renderPage(page)}
        </Offstage>
      ))}
    </SettlingScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
});
