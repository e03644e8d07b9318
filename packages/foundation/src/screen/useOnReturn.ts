import { useOnOutdated } from "./useOnOutdated";
import { useOnUncovered } from "./useOnUncovered";

/**
 * Runs each time the user comes back to the screen, and when what it shows may have grown old in view. A covered screen waits
 * until it is in view again. With the route's `params` it also runs when the screen is opened once more.
 * It is told whether the screen was `inView` all along, where a reader must not lose their place.
 */
export function useOnReturn(onReturn: (inView: boolean) => void, params?: object) {
  useOnUncovered(() => onReturn(false), params);
  useOnOutdated(() => onReturn(true));
}
