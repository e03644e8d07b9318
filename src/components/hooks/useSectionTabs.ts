import { useRef, useState } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";

import { isCloseToBottom } from "@/services/device/layout";

export interface SectionHeading<Key extends string> {
  key: Key;
  value: string;
}

interface Options<Block extends string> {
  /** Everything that is measured on the page, from the top. A block that is not drawn counts as 0 high. */
  blocks: readonly Block[];
  /** The tabs. Each one's key is the block that it stands for. */
  headings: readonly SectionHeading<Block>[];
  /** Added to the scroll offset to give the point whose block is highlighted. */
  readingLine: number;
  /** Added to a block's top to give the offset that its tab scrolls to. */
  landing?: (key: Block) => number;
  /** At the very end of the page, highlight the last tab. Otherwise the highlight stays as it was. */
  lastTabAtEnd?: boolean;
}

/** For this long after a tab is chosen, the page follows blocks that are still being laid out. */
const SETTLING_MS = 500;

/**
 * Links section tabs to a scrolling page, both ways. Blocks are placed by adding up heights, because the browser
 * reports a layout only when its size changes, not when it moves.
 */
export function useSectionTabs<Block extends string>(options: Options<Block>) {
  const { blocks, headings, readingLine, landing, lastTabAtEnd } = options;
  const page = useRef<ScrollView>(null);
  const heights = useRef(new Map<Block, number>());
  const target = useRef<{ key: Block; until: number }>(undefined);
  const pressedKey = useRef<Block>(undefined);
  const [chosenKey, setChosenKey] = useState<Block>();

  const topOf = (key: Block) =>
    blocks.slice(0, blocks.indexOf(key)).reduce((top, block) => top + (heights.current.get(block) ?? 0), 0);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.y + readingLine;
    if (isCloseToBottom(nativeEvent)) {
      const pressed = pressedKey.current;
      if (lastTabAtEnd) setChosenKey(headings.at(-1)?.key);
      // The page ended before the pressed tab's block could reach the reading line.
      else if (pressed && topOf(pressed) >= position) setChosenKey(pressed);
      return;
    }
    setChosenKey(headings.findLast(({ key }) => topOf(key) < position)?.key);
  }

  const scrollTo = (key: Block) => page.current?.scrollTo({ y: topOf(key) + (landing?.(key) ?? 0), animated: true });

  function select(key: Block) {
    pressedKey.current = key;
    setChosenKey(key);
    target.current = { key, until: Date.now() + SETTLING_MS };
    scrollTo(key);
  }

  function record(block: Block, height: number) {
    heights.current.set(block, height);
    if (target.current && Date.now() < target.current.until) scrollTo(target.current.key);
  }

  return {
    /** For the page's `ScrollView`. */
    pageProps: { ref: page, onScroll, scrollEventThrottle: 16 },
    /** Gives a block's `onLayout`. Margins are not measured, so space the blocks with padding. */
    measure: (block: Block) => (event: LayoutChangeEvent) => record(block, event.nativeEvent.layout.height),
    selectedKey: (headings.find(({ key }) => key === chosenKey) ?? headings[0])?.key,
    select,
  };
}
