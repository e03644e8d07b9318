/*
 * Puts its children in a sideways `ScrollView` and lays an arrow over each edge that hides
 * content. Each scroll event stores the offset in a ref and works out both arrow flags anew.
 * Pressing an arrow reads that ref and scrolls by half the window's width, and the scroll events
 * that follow update the arrows in turn.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View, useWindowDimensions } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";

/**
 * How far from an end still counts as being at it, so that a tiny offset does not bring up an
 * arrow.
 */
const SLACK = 10;

/** A row that scrolls sideways. Once it has been scrolled, arrows lead to whatever lies beyond its edges. */
export function ThumbnailRow({ children }: { children: ReactNode }) {
  const row = useRef<ScrollView>(null);
  // A ref and not state, since it is read only on a press and needs no render when it changes.
  const offset = useRef(0);
  const [hasLeft, setHasLeft] = useState(false);
  const [hasRight, setHasRight] = useState(false);
  const { width } = useWindowDimensions();
  // With an offset of 300 and a window 400 wide, right leads to 500 and left to 100. From an
  // offset of 100, left would give -100, which is raised to 0.
  const scroll = (way: 1 | -1) => row.current?.scrollTo({ x: Math.max(0, offset.current + (way * width) / 2) });

  return (
    <View style={styles.frame}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.row}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) => {
          offset.current = contentOffset.x;
          // Setting a flag to the value it already has does not redraw the row, so frequent scroll
          // events cost little.
          setHasLeft(contentOffset.x > SLACK);
          // With a view 350 wide and content 600 wide, an offset of 200 gives 550 < 590 and the
          // arrow shows; at 245 the sum is 595 and it goes.
          setHasRight(contentOffset.x + layoutMeasurement.width < contentSize.width - SLACK);
        }}
      >
        {children}
      </ScrollView>
      {hasLeft && (
        <IconButton
          icon={ChevronLeft}
          size={15}
          label="Scroll left"
          onPress={() => scroll(-1)}
          style={[styles.arrow, styles.left]}
        />
      )}
      {hasRight && (
        <IconButton
          icon={ChevronRight}
          size={15}
          label="Scroll right"
          onPress={() => scroll(1)}
          style={[styles.arrow, styles.right]}
        />
      )}
    </View>
  );
}

/**
 * The arrows set no `top`, so it is the frame's `justifyContent` that centres them vertically.
 */
const styles = StyleSheet.create({
  frame: { flexShrink: 1, justifyContent: "center" },
  // The badges of the tiles reach over their corners.
  row: { gap: 8, paddingTop: 8, paddingRight: 6 },
  arrow: {
    position: "absolute",
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.floatingShadow,
  },
  left: { left: 0 },
  right: { right: 0 },
});
