/*
 * The change signal carries no value, so a listener has to call `connectedHeadphones` again to
 * learn the new state.
 */
import type { Subscribe } from "../emitter";

export interface Headphones {
  connectedHeadphones: () => Promise<{ wired: boolean; bluetooth: boolean }>;
  onHeadphonesChange: Subscribe<void>;
}
