/*
 * Stacks a header, a ScrollView and a footer, so that only the body can move. When the body is
 * shorter than the space, a filler inside the ScrollView grows to take up the rest in the same
 * background.
 */
import type { ReactNode } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";

/**
 * contentContainerStyle goes to the view around the children, because the ScrollView's own
 * container needs its flexGrow for the filler to have room.
 */
type Props = ScrollViewProps & {
  renderStickyHeader?: () => ReactNode;
  renderStickyFooter?: (() => ReactNode) | null;
  /** Height taken off the filler. */
  additionalHeightReserve?: number;
  /**
   * A scrollEnabled among the other props wins over this, as those are spread later.
   */
  makeScrollable?: boolean;
  /** Continues the body's background down to the footer. */
  fitToScreen?: boolean;
  contentBackgroundColor?: string;
};

/** A body between a header pinned to the top and a footer pinned to the bottom. */
export function StickyHeaderFooterScrollView({
  renderStickyHeader,
  renderStickyFooter,
  additionalHeightReserve = 0,
  makeScrollable = false,
  fitToScreen = true,
  contentBackgroundColor = "transparent",
  contentContainerStyle,
  children,
  ...frameProps
}: Props) {
  // Shared by header, body and filler. In a filler 200 high with a reserve of 50, it colours the
  // upper 150.
  const background = { backgroundColor: contentBackgroundColor };

  return (
    <View style={[styles.shrink, fitToScreen && styles.grow]}>
      <View style={background}>{renderStickyHeader?.()}</View>
      <ScrollView scrollEnabled={makeScrollable} contentContainerStyle={styles.grow} {...frameProps}>
        <View style={[background, contentContainerStyle]}>{children}</View>
        {fitToScreen && (
          <View style={styles.filler}>
            <View style={[StyleSheet.absoluteFill, background, { bottom: additionalHeightReserve }]} />
          </View>
        )}
      </ScrollView>
      {renderStickyFooter && <View>{renderStickyFooter()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  shrink: { flexShrink: 1 },
  grow: { flexGrow: 1 },
  filler: { flexGrow: 1, overflow: "hidden" },
});
