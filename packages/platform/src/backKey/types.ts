import type { Unsubscribe } from "../emitter";

/** Returns true to consume the press. */
export type BackKeyHandler = () => boolean | null | undefined;

export interface BackKey {
  /** Handlers run newest first. An open `Modal` or alert takes the key before any of them. */
  onBackKey: (handler: BackKeyHandler) => Unsubscribe;
  exitApp: () => void;
}
