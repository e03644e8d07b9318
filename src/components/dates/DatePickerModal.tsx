import { useToday } from "@foundation/timing/useToday";

import { DatePickerSheet } from "./DatePickerSheet";

export interface DatePickerEvent {
  type: "set" | "dismissed";
}

type Props = {
  date?: Date | "" | null;
  /** A dismissal reports the date that the picker started on. */
  onDateChange: (event: DatePickerEvent, date: Date) => void;
};

const DEFAULT_BIRTH_DATE = new Date(1990, 5, 15);

/** Asks for a date of birth. The form draws it only while it is to be shown. */
export function DatePickerModal({ date, onDateChange }: Props) {
  const today = useToday();
  const start = date || DEFAULT_BIRTH_DATE;

  return (
    <DatePickerSheet
      visible
      date={start}
      maximumDate={new Date(today)}
      onConfirm={(chosen) => onDateChange({ type: "set" }, chosen)}
      onClose={() => onDateChange({ type: "dismissed" }, start)}
    />
  );
}
