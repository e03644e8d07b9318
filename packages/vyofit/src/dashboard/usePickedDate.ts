import dayjs from "dayjs";
import { useState } from "react";

import { useToday } from "@foundation/timing/useToday";

/** The day that the dashboard shows. Whoever is looking at today is shown the new day when it begins. */
export function usePickedDate() {
  const today = useToday();
  const [earlierDay, setEarlierDay] = useState<Date>();

  return {
    date: earlierDay ?? new Date(today),
    isToday: !earlierDay,
    pickDate: (picked: Date) => setEarlierDay(dayjs(picked).isSame(today, "day") ? undefined : picked),
    pickToday: () => setEarlierDay(undefined),
  };
}
