import { useEffect, useRef } from "react";
import { type ViewProps, View } from "react-native";

import type { TourStep } from "./steps";

const targets = new Map<View, TourStep["id"]>();

/** The first view on screen that stands for this step. */
export const targetOf = (id: TourStep["id"]) => [...targets].find((target) => target[1] === id)?.[0];

/** What the tour lights up at one of its steps. */
export function TourTarget({ id, ...props }: ViewProps & { id: TourStep["id"] }) {
  const view = useRef<View>(null);

  useEffect(() => {
    const target = view.current;
    if (!target) return undefined;
    targets.set(target, id);
    return () => void targets.delete(target);
  }, [id]);

  return <View {...props} ref={view} collapsable={false} />;
}
