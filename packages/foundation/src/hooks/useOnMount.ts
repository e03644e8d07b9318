import { useEffect, useEffectEvent } from "react";

/** Runs once when a screen opens, as for its screen-view event. */
export function useOnMount(run: () => void) {
  const onMount = useEffectEvent(run);
  useEffect(() => {
    onMount();
  }, []);
}
