/*
 * Lays filter pills out in a horizontal scroller and, if the caller supplies arrow rules, puts a
 * button over either end. Scrolling feeds the offset into state, the rules turn that offset into
 * visibility and targets, and a press on an arrow scrolls the row, which reports its new offset in
 * turn. The pill passed as revealed goes to a separate hook that owns the row's ref and collects
 * the pills' layouts. Presses on pills go to the caller unchanged.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { useState } from "react";
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import { ClassicColors } from "@/components/tokens/ClassicColors";

import type { DoctorFilterPill, PillValue } from "../search/pills";
import { usePillReveal } from "../search/usePillReveal";
import { ClassicPill, type PillLook } from "./ClassicPill";
import { listingColors } from "./listingColors";

/** The buttons on a bar's ends. Each rule takes the bar's scroll offset. */
export interface PillArrows {
  /**
   * Zero or less removes the button altogether; values above it are used as its opacity.
   */
  forwardOpacity: (offset: number) => number;
  forwardTo: (offset: number) => number;
  /**
   * May return a negative offset, since the bar raises it to 0 before scrolling.
   */
  backTo: (offset: number) => number;
}

type Props = {
  pills: DoctorFilterPill[];
  look: PillLook;
  /**
   * Without it the scroll position isn't tracked and neither end button is drawn.
   */
  arrows?: PillArrows;
  /** Shows a spinner. */
  busy: PillValue | undefined;
  /** Is scrolled into view. */
  revealed?: DoctorFilterPill;
  onPress: (pill: DoctorFilterPill) => void;
};

/** The row of filter pills of the classic listings. */
export function PillBar({ pills, look, arrows, busy, revealed, onPress }: Props) {
  // Each pill reports its layout through measure under its own value, and the ref must stay on the
  // ScrollView because the arrows scroll through it too.
  const [row, measure] = usePillReveal(revealed);
  const [{ offset, atEnd }, setPosition] = useState({ offset: 0, atEnd: false });
  // At the end of the row the forward button goes, whatever the rule says.
  const forwardOpacity = arrows && !atEnd ? arrows.forwardOpacity(offset) : 0;

  // The 1 of slack absorbs fractional sizes that would keep the end from being reached exactly.
  // With an offset of 299.5, a viewport of 360 and content of 660, 659.5 is past 659 and counts as
  // the end.
  function follow({ contentOffset: { x }, layoutMeasurement, contentSize }: NativeScrollEvent) {
    setPosition({ offset: x, atEnd: x + layoutMeasurement.width >= contentSize.width - 1 });
  }

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={arrows && ((event) => follow(event.nativeEvent))}
        contentContainerStyle={styles.pills}
      >
        {pills.map((pill) => (
          <ClassicPill
            key={pill.value}
            pill={pill}
            look={look}
            busy={pill.value === busy}
            onPress={() => onPress(pill)}
            onLayout={(event) => measure(pill.value, event)}
          />
        ))}
      </ScrollView>
      {arrows && offset > 0 && (
        <IconButton
          icon={ChevronLeft}
          label="Earlier filters"
          color={look.ink}
          onPress={() => row.current?.scrollTo({ x: Math.max(arrows.backTo(offset), 0) })}
          style={[styles.tab, styles.backTab]}
        />
      )}
      {arrows && forwardOpacity > 0 && (
        <IconButton
          icon={ChevronRight}
          label="More filters"
          color={look.ink}
          onPress={() => row.current?.scrollTo({ x: arrows.forwardTo(offset) })}
          style={[styles.tab, styles.forwardTab, { opacity: forwardOpacity }]}
        />
      )}
    </View>
  );
}

/**
 * The zIndex lets the bar's shadow fall over what follows it. The tabs set no top: the bar's
 * justifyContent centres them vertically, although they are absolutely positioned.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    justifyContent: "center",
    backgroundColor: ClassicColors.white,
    boxShadow: listingColors.barShadow,
  },
  pills: { alignItems: "center", gap: 8, padding: 12 },
  tab: {
    position: "absolute",
    alignItems: "center",
    justifyContent: "center",
    width: 28,
    height: 40,
    backgroundColor: ClassicColors.white,
    boxShadow: listingColors.tabShadow,
  },
  backTab: { left: 0, borderTopRightRadius: 20, borderBottomRightRadius: 20 },
  forwardTab: { right: 0, alignItems: "flex-end", borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
});
