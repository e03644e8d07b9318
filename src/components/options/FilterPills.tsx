/*
 * Shows a scrolling row of filter pills and keeps the selection itself, reporting it through
 * onFilterSelect. The first pill, or the one named by defaultSelected, is selected and reported on
 * mount, and again whenever defaultSelected changes. A press updates the selection, brings the
 * pill to the middle and shows its spinner while the owner's work runs. Pills are compared as
 * objects, so the array from the first render is kept throughout.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, StyleSheet, type LayoutRectangle, type StyleProp, type ViewStyle } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { Loader } from "../feedback/Loader";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";
import { windowWidth } from "../tokens/windowMetrics";

/** The label is the pill's identity; `added_by` is the owner's value for it. */
export type Pill = { label: string; added_by: string };

type Props<Option extends Pill> = {
  /** Read once. */
  initialPills: readonly Option[];
  /** The pressed pill shows a spinner until a returned promise settles. */
  onFilterSelect: (selected: Option[]) => unknown;
  isMultiSelect?: boolean;
  customPillStyle?: StyleProp<ViewStyle>;
  /** The `added_by` of the pill to select instead of the first. */
  defaultSelected?: string;
};

const ALL = "All";
const PRESELECTION_SCROLL_DELAY_MS = 300;

/**
 * A value that no pill carries gives an empty selection, not the first pill.
 */
const preselect = <Option extends Pill>(pills: readonly Option[], value: string | undefined) =>
  value ? pills.filter((pill) => pill.added_by === value) : pills.slice(0, 1);

/**
 * The inequality flips the pressed pill and leaves the others as they were. With Doctor selected,
 * pressing Mine gives Mine and Doctor, and pressing Mine again leaves Doctor. "All" is dropped
 * either way.
 */
const toggle = <Option extends Pill>(pills: readonly Option[], selected: Option[], pressed: Option) =>
  pills.filter((pill) => pill.label !== ALL && selected.includes(pill) !== (pill === pressed));

export function FilterPills<Option extends Pill>(props: Props<Option>) {
  const { initialPills, onFilterSelect, isMultiSelect = false, customPillStyle, defaultSelected } = props;
  // An equal but new array would match neither the selection nor the measured places, which both
  // hold these very objects.
  const [pills] = useState(initialPills);
  const [choice, setChoice] = useState({ defaultSelected, selected: preselect(pills, defaultSelected) });
  // Setting state during render makes React render again at once, so the old selection is not
  // shown under a new default. Storing the new default with the selection ends the loop.
  if (choice.defaultSelected !== defaultSelected) {
    setChoice({ defaultSelected, selected: preselect(pills, defaultSelected) });
  }
  const [loadingFilter, setLoadingFilter] = useState<string>();
  const bar = useRef<ScrollView>(null);
  // A ref, since a new layout needs no render.
  const places = useRef(new Map<Option, LayoutRectangle>());

  function centre(pill: Option) {
    const place = places.current.get(pill);
    // A pill at 400, 80 wide, in a window of 360 scrolls to 260, which puts its middle, 440, at
    // the window's middle. A pill not yet laid out is skipped.
    if (place) bar.current?.scrollTo({ x: Math.max(0, place.x + (place.width - windowWidth) / 2) });
  }

  // As an effect event it calls the latest onFilterSelect without being a dependency, so a new
  // callback on each render does not report the preselection again.
  const reportPreselection = useEffectEvent((value: string | undefined) => {
    const [pill] = preselect(pills, value);
    if (!pill) return undefined;
    onFilterSelect([pill]);
    // The delay gives onLayout time to record the pill's place. Without a value the first pill is
    // chosen, and the bar already starts there.
    return value ? setTimeout(() => centre(pill), PRESELECTION_SCROLL_DELAY_MS) : undefined;
  });

  useEffect(() => {
    const scroll = reportPreselection(defaultSelected);
    // Drops a pending scroll when the default changes or the bar unmounts; clearing undefined does
    // nothing.
    return () => clearTimeout(scroll);
  }, [defaultSelected]);

  function press(pill: Option) {
    // With single choice, or for "All", the pressed pill replaces the whole selection, and
    // pressing it again reports it again.
    const selected = isMultiSelect && pill.label !== ALL ? toggle(pills, choice.selected, pill) : [pill];
    // The current default has to be stored too, or the check during render would put the
    // preselection back.
    setChoice({ defaultSelected, selected });
    setLoadingFilter(pill.label);
    centre(pill);
    // Promise.resolve also accepts a handler that returns no promise, and finally removes the
    // spinner after a failure as well.
    void Promise.resolve(onFilterSelect(selected)).finally(() => setLoadingFilter(undefined));
  }

  return (
    <ScrollView
      ref={bar}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.row}
    >
      {pills.map((pill) => {
        const selected = choice.selected.includes(pill);
        const loading = loadingFilter === pill.label;
        const color = selected ? ClassicColors.white : ClassicColors.link_color;
        return (
          <Touchable
            key={pill.label}
            label={pill.label}
            selected={selected}
            disabled={loading}
            onPress={() => press(pill)}
            onLayout={({ nativeEvent }) => places.current.set(pill, nativeEvent.layout)}
            style={[styles.pill, selected && styles.selectedPill, customPillStyle]}
          >
            <CustomFontTextView style={[styles.label, { color }]}>{pill.label}</CustomFontTextView>
            {loading && <Loader size="small" color={color} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  row: { paddingLeft: 8, paddingRight: 16 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginLeft: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: ClassicColors.link_color,
    backgroundColor: ClassicColors.white,
  },
  selectedPill: { backgroundColor: ClassicColors.link_color },
  label: { ...commonStyles.semiBoldStyle, lineHeight: 20 },
});
