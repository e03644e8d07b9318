/*
 * Lets the user pick a day with three wheels inside a sheet, limited to a range of days. The sheet
 * holds a draft date: each wheel turn replaces it through `withPart`, which keeps it a real day
 * within the range, and the wheels are redrawn from the result. OK reports the draft, while Cancel
 * calls `onClose` and passes nothing on.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { dayjs } from "@/services/dates/dayjs";

import { AnimatedPressable } from "../animations/AnimatedPressable";
import { Sheet } from "../sheets/Sheet";
import { DATE_PARTS, dayRange, nearestDay, partsOf, wheelBounds, withPart } from "./dateWheels";
import { Wheel } from "./Wheel";

type Props = {
  visible: boolean;
  /** The day the wheels start on. */
  date: Date;
  /**
   * Without a limit, `dayRange` falls back to 1 January 1900 here and to 31 December 2100 for the
   * maximum.
   */
  minimumDate?: Date;
  maximumDate?: Date;
  /** Receives the chosen day at local midnight. */
  onConfirm: (date: Date) => void;
  onClose: () => void;
};

/**
 * Months count from 0, as in `Date`, so 1 gives "Feb". Leaving out the day means the 1st, which
 * exists in every month.
 */
const monthName = (month: number) => dayjs(new Date(2000, month)).format("MMM");

export function DatePickerSheet({ visible, ...props }: Props) {
  return (
    <Sheet visible={visible} title="Select date" onClose={props.onClose}>
      <DateWheels {...props} />
    </Sheet>
  );
}

function DateWheels({ date, minimumDate, maximumDate, onConfirm, onClose }: Omit<Props, "visible">) {
  const range = dayRange(minimumDate, maximumDate);
  // Read once per mount, so a later change of `date` does not move the wheels. An invalid date
  // starts on today, and a day outside the range moves to its nearest end.
  const [chosen, setChosen] = useState(() => nearestDay(dayjs(date).isValid() ? date : new Date(), range));
  const bounds = wheelBounds(chosen, range);

  // Each change builds on the latest draft, not on the one from this render, so two quick turns
  // both count.
  return (
    <>
      <View style={styles.wheels}>
        {DATE_PARTS.map((part) => (
          <Wheel
            key={part}
            name={part}
            {...bounds[part]}
            value={partsOf(chosen)[part]}
            format={part === "month" ? monthName : undefined}
            onChange={(value) => setChosen((current) => withPart(current, part, value, range))}
          />
        ))}
      </View>
      <View style={styles.actions}>
        <AnimatedPressable label="Cancel" type="outline" variation="default" onPress={onClose} style={styles.action} />
        <AnimatedPressable label="OK" variation="default" onPress={() => onConfirm(chosen)} style={styles.action} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: "row", gap: 8, paddingHorizontal: 16 },
  actions: { flexDirection: "row", gap: 12, padding: 16 },
  action: { flex: 1 },
});
