/*
 * Lays out schedule days as rows, with the day's name on the left and its formatted times on the
 * right. The times are a component of their own, so they can also be shown without a day's name.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import type { ScheduleDay } from "@/model/doctor";
import { getFormattedTimeFromTimeArray } from "@/services/dates/schedule";
import { Touchable } from "@foundation/press/Touchable";

/**
 * The day may be undefined, and the formatter is handed it as it is.
 */
export function DayTimes({ day }: { day: ScheduleDay | undefined }) {
  return (
    <CustomFontTextView variant="muted" style={styles.times}>
      {getFormattedTimeFromTimeArray(day)}
    </CustomFontTextView>
  );
}

type Props = {
  days: ScheduleDay[];
  /** Cuts each day's name to this many letters. */
  titleLength?: number;
  /** Makes the first row's times pressable. */
  onFirstPress?: () => void;
};

/**
 * An omitted titleLength leaves names whole, since slice with an undefined end runs to the end of
 * the string.
 */
export function DayRows({ days, titleLength, onFirstPress }: Props) {
  if (days.length === 0) return null;

  // Only the times of the first row become pressable, and its name stays plain text. The later
  // rows are the same with or without a handler.
  return (
    <View style={styles.days}>
      {days.map((day, index) => (
        <View key={index} style={styles.day}>
          <CustomFontTextView variant="bodySmall">{day.title.slice(0, titleLength)}</CustomFontTextView>
          {index === 0 && onFirstPress ? (
            <Touchable onPress={onFirstPress}>
              <DayTimes day={day} />
            </Touchable>
          ) : (
            <DayTimes day={day} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  days: { gap: 6 },
  day: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between", gap: 8 },
  times: { lineHeight: 19, textAlign: "right" },
});
