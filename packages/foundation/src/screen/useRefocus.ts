import { useOutdated } from "./useOutdated";
import { useUncovered } from "./useUncovered";

/**
 * Runs each time the user comes back to the screen, and when what it shows may have grown old in view. A covered screen waits
 * until it is in view again. With the route's `params` it also runs when the screen is opened once more.
 */
export function useRefocus(onRefocus: () => void, params?: object) {
  useUncovered(onRefocus, params);
  useOutdated(onRefocus);
}
