/*
 * A calendar for picking one day, showing one month at a time. The month on view is local state
 * moved by the two arrows, and the selected day belongs to the parent. The calendar hook turns the
 * month into weeks of day records, and each record becomes a pressable Day that is disabled before
 * today.
 */
import { type CalendarDayMetadata, toDateId, useCalendar } from "@marceloterreiro/flash-calendar";
import dayjs from "dayjs";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { ChevronLeftIcon, ChevronRightIcon } from "../../shared-core/ui/icons";
import { Fill, Row } from "../../shared-core/ui/layout";

type Props = { selected?: Date; onSelect: (day: Date) => void };

/** A month of days to pick from, today at the earliest. */
export function MonthCalendar({ selected, onSelect }: Props) {
  const today = new Date(useToday());
  // Opens on the month of the selected day, or else on today's. This is read once, so a later
  // change of the selection does not turn the page.
  const [month, setMonth] = useState(() => dayjs(selected ?? today).startOf("month"));
  // The minimum only disables days. The arrows can still show earlier months, whose days cannot be
  // pressed.
  const { weeksList, calendarRowMonth, weekDaysList } = useCalendar({
    calendarMonthId: toDateId(month.toDate()),
    calendarMinDateId: toDateId(today),
  });
  // Days are compared by their ids, so the time of day in the selected date does not matter.
  const selectedId = selected && toDateId(selected);

  // Weeks are filled up with days of the neighbouring months. These leave an empty cell instead of
  // nothing, which keeps the other days under their weekday. The weekday names are keyed by
  // column, as short names can repeat.
  return (
    <View>
      <Row spread>
        <Touchable label="Previous month" onPress={() => setMonth(month.subtract(1, "month"))} style={styles.day}>
          <ChevronLeftIcon />
        </Touchable>
        <FitText variant="body3Medium">{calendarRowMonth}</FitText>
        <Touchable label="Next month" onPress={() => setMonth(month.add(1, "month"))} style={styles.day}>
          <ChevronRightIcon />
        </Touchable>
      </Row>
      <Row gap={0}>
        {weekDaysList.map((name, column) => (
          <Fill key={column}>
            <Caption variant="captionMedium" align="center">
              {name}
            </Caption>
          </Fill>
        ))}
      </Row>
      {weeksList.map((week, row) => (
        <Row key={row} gap={0}>
          {week.map((day) => (
            <Fill key={day.id}>
              {!day.isDifferentMonth && <Day day={day} selected={day.id === selectedId} onSelect={onSelect} />}
            </Fill>
          ))}
        </Row>
      ))}
    </View>
  );
}

function Day({
  day,
  selected,
  onSelect,
}: {
  day: CalendarDayMetadata;
  selected: boolean;
  onSelect: Props["onSelect"];
}) {
  // Dayjs reads a date without a time as local midnight. The built-in Date would read it as
  // midnight UTC, which falls on the day before in zones west of Greenwich.
  const date = dayjs(day.id);
  const restingInk = day.isToday ? content.accent.default : content.gray.default;
  // Disabled beats today's accent colour, and the white of a selected day beats both.
  const ink = day.isDisabled ? content.gray.disable : restingInk;

  return (
    <Touchable
      exactTouchArea
      label={date.format("D MMMM YYYY")}
      selected={selected}
      disabled={day.isDisabled}
      onPress={() => onSelect(date.toDate())}
      style={[styles.day, selected && styles.selected]}
    >
      <FitText color={selected ? content.gray.white : ink}>{day.displayLabel}</FitText>
    </Touchable>
  );
}

/**
 * The arrows share the day's round 40 by 40 shape.
 */
const styles = StyleSheet.create({
  day: { alignSelf: "center", width: 40, height: 40, alignItems: "center", justifyContent: "center", borderRadius: 20 },
  selected: { backgroundColor: background.primary.default },
});
