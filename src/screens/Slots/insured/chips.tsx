/*
 * Draws the chips from which a patient picks a day and a time of day. The caller decides which
 * chip is selected and what a press does; the chips only turn a date or time into text. Both use
 * one style sheet, where the selected styles come last in the arrays and so override the plain
 * border, background and text colours.
 */
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { getMomentCalendarPageDateWithoutTime } from "@/services/dates/format";
import { formatOrEmpty, readDate, readWallClock } from "@/services/dates/readDate";
import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

type Chip = { selected: boolean; onPress: () => void };

/**
 * Shows a day label over the two-digit day of the month, so "2025-08-04" has "04" below. The label
 * depends on today as well as on the date, and useToday is a hook, so it must run on every render
 * and not behind a condition.
 */
export function DateChip({ date, selected, onPress }: Chip & { date: string }) {
  return (
    <Touchable role="tab" selected={selected} onPress={onPress} style={[styles.chip, selected && styles.selected]}>
      <CustomFontTextView numberOfLines={1} adjustsFontSizeToFit style={[styles.text, selected && styles.selectedText]}>
        {getMomentCalendarPageDateWithoutTime(date, useToday())}
      </CustomFontTextView>
      <CustomFontTextView style={[styles.dayNumber, selected && styles.selectedText]}>
        {readDate(date).format("DD")}
      </CustomFontTextView>
    </Touchable>
  );
}

/**
 * Reads the time as a wall clock with seconds and shows it on a 12-hour clock: "14:30:00" becomes
 * "02:30 PM".
 */
export function TimeChip({ time, selected, onPress }: Chip & { time: string }) {
  return (
    <Touchable selected={selected} onPress={onPress} style={[styles.chip, selected && styles.selected]}>
      <CustomFontTextView numberOfLines={1} adjustsFontSizeToFit style={[styles.text, selected && styles.selectedText]}>
        {formatOrEmpty(readWallClock(time, "HH:mm:ss"), "hh:mm A")}
      </CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: "center",
    justifyContent: "center",
    minHeight: 44,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: ClassicColors.slots_border,
    backgroundColor: ClassicColors.white,
  },
  selected: { borderColor: ClassicColors.app_orange, backgroundColor: ClassicColors.transparent_orange },
  text: { ...commonStyles.semiBoldStyle, color: ClassicColors.neutral_dark },
  dayNumber: { ...commonStyles.BoldStyle, fontSize: 16, color: ClassicColors.title_color },
  selectedText: { color: ClassicColors.orange_text },
});
