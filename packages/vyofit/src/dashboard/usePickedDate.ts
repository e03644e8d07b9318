import dayjs from "dayjs";
import { useState } from "react";

import { useNow } from "@foundation/hooks/useNow";

const CLOCK_TICK_MS = 60_000;

/** The day that the dashboard shows. Whoever is looking at today is shown the new day when it begins. */
export function usePickedDate() {
  const now = useNow(CLOCK_TICK_MS);
  const [{ date, isToday }, setPicked] = useState({ date: new Date(now), isToday: true });
  if (isToday && dayjs(date).isBefore(now, "day")) setPicked({ date: new Date(now), isToday });

  const pickDate = (picked: Date) => setPicked({ date: picked, isToday: dayjs().isSame(picked, "day") });
  return [date, pickDate] as const;
}
