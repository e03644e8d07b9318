import { useEffect, useEffectEvent } from "react";

import { createEmitter } from "@platform/emitter";

const changes = createEmitter<void>();

/** Says that the user has booked, ordered, paid or cancelled something. */
export const tellOfActivity = () => changes.emit();

/** Lets a covered screen show the change by the time the user comes back to it. */
export function useActivityChanges(onChange: () => void) {
  const changed = useEffectEvent(onChange);
  useEffect(() => changes.subscribe(() => changed()), []);
}
