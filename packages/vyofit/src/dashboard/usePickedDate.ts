import dayjs from "dayjs";
import { useState } from "react";

import { useToday } from "@foundation/timing/useToday";

/** The days to pick from, as days before today. */
export const DAYS_BACK = [6, 5, 4, 3, 2, 1, 0];

/** The day that the dashboard shows. Whoever is looking at today, or at a day too old to pick, is shown the new day when it begins. */
export function usePickedDate() {
  const today = useToday();
  const [picked, setPicked] = useState<Date>();
  const earlierDay = dayjs(today).diff(picked, "day") < DAYS_BACK.length ? picked : undefined;

  return {
    date: earlierDay ?? new Date(today),
    isToday: !earlierDay,
    pickDate: (day: Date) => setPicked(dayjs(day).isSame(today, "day") ? undefined : day),
    pickToday: () => setPicked(undefined),
  };
}
