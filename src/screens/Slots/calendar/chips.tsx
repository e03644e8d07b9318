/*
 * Draws the calendar's two kinds of choice: a day, as its weekday above a round badge with the
 * number, and a time. Both share the chip and selected styles, and neither remembers a selection:
 * it comes in as isSelected, and presses go back to the caller.
 */
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { readDate } from "@/services/dates/readDate";
import { formatTime } from "@/services/dates/slotTexts";
import { Touchable } from "@foundation/press/Touchable";

const { primary, gray, additional } = Colors.content;

/**
 * onPress receives the date, so one handler such as calendar.selectDay can serve the whole strip.
 */
type DayChipProps = { date: string; isSelected: boolean; onPress: (date: string) => void };

export function DayChip({ date, isSelected, onPress }: DayChipProps) {
  // "2025-08-05" gives the label "Tue 5 August" for screen readers, and "Tue" and "5" as the
  // visible texts.
  const day = readDate(date);

  return (
    <Touchable
      role="tab"
      label={day.format("ddd D MMMM")}
      selected={isSelected}
      onPress={() => onPress(date)}
      style={[styles.chip, styles.day, isSelected && styles.selected]}
    >
      <AppText variant="body3Medium" color={isSelected ? primary.default : gray.secondary}>
        {day.format("ddd")}
      </AppText>
      <View style={[styles.badge, isSelected && styles.selectedBadge]}>
        <AppText variant="body3Bold" color={isSelected ? additional.white : gray.emphasis}>
          {day.format("D")}
        </AppText>
      </View>
    </Touchable>
  );
}

type TimeSlotChipProps = { slot: string; isSelected: boolean; onPress: () => void };

/**
 * slot is the raw time and is formatted for display only; CalendarPage builds the slot's id from
 * the raw value.
 */
export function TimeSlotChip({ slot, isSelected, onPress }: TimeSlotChipProps) {
  return (
    <Touchable selected={isSelected} onPress={onPress} style={[styles.chip, isSelected && styles.selected]}>
      <AppText variant="body3Medium" color={isSelected ? primary.default : gray.default}>
        {formatTime(slot)}
      </AppText>
    </Touchable>
  );
}

/**
 * Later entries in a style array win: day raises the chip's radius from 12 to 16, and selected
 * replaces border colour and background, so it has to come last.
 */
const styles = StyleSheet.create({
  chip: {
    alignItems: "center",
    justifyContent: "center",
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.additional.white,
  },
  selected: { borderColor: Colors.stroke.primary.emphasis, backgroundColor: Colors.background.primary.light },
  day: { gap: 6, paddingVertical: 10, borderRadius: 16 },
  badge: {
    alignItems: "center",
    justifyContent: "center",
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: Colors.background.gray.secondary,
  },
  selectedBadge: { backgroundColor: Colors.background.primary.default },
});
