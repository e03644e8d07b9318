import { useEffect, useState } from "react";

import type { DoctorFilterPill } from "../search/pills";

const SPINNER_MS = 2000;

/** Acknowledges a press with a spinner for a fixed time, whatever the listing is doing. */
export function usePressedPill() {
  const [lastPressed, setLastPressed] = useState<DoctorFilterPill>();
  const [spent, setSpent] = useState<DoctorFilterPill>();

  useEffect(() => {
    if (!lastPressed) return;
    const timer = setTimeout(() => setSpent(lastPressed), SPINNER_MS);
    return () => clearTimeout(timer);
  }, [lastPressed]);

  return {
    lastPressed,
    busy: lastPressed === spent ? undefined : lastPressed?.value,
    // A copy, so that a second press on the same pill counts too.
    acknowledge: (pill: DoctorFilterPill) => setLastPressed({ ...pill }),
  };
}
