import { useState } from "react";

import { useHasBeenSeen } from "@foundation/press/useHasBeenSeen";

/**
 * Leads from a day without slots to a free one. A press on a slot goes on to checkout, so the slots take none until they
 * can have been seen: a double tap on that jump, or on what opened the screen, would fall through to one.
 */
export function useDayJump(selectDay: (date: string) => void, loading: boolean) {
  const [jumps, setJumps] = useState(0);
  const slotsSeen = useHasBeenSeen(loading ? undefined : jumps);

  function jumpTo(date: string) {
    setJumps(jumps + 1);
    selectDay(date);
  }

  return { jumpTo, slotsSeen };
}
