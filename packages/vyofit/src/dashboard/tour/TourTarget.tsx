import { useEffect, useRef } from "react";
import { type ViewProps, View } from "react-native";

import type { TourStep } from "./steps";

const targets = new Map<View, TourStep["id"]>();

/** The first view on screen that stands for this step. */
export const targetOf = (id: TourStep["id"]) => [...targets].find((target) => target[1] === id)?.[0];

/** Gives the `ref` for the view that the tour lights up at this step. */
function useTourTarget(id: TourStep["id"]) {
  const ref = useRef<View>(null);

  useEffect(() => {
    const target = ref.current;
    if (!target) return undefined;
    targets.set(target, id);
    return () => void targets.delete(target);
  }, [id]);

  return ref;
}

export function TourTarget({ id, ...props }: ViewProps & { id: TourStep["id"] }) {
  return <View {...props} ref={useTourTarget(id)} collapsable={false} />;
}
