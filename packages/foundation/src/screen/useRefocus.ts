import { useReturn } from "./useReturn";
import { useUncovered } from "./useUncovered";

/**
 * Runs each time the user comes back to what the screen shows: from another screen, from a while away from the app, or
 * from being offline. A covered screen waits until it is in view again.
 */
export function useRefocus(onRefocus: () => void) {
  useUncovered(onRefocus);
  useReturn(onRefocus);
}
