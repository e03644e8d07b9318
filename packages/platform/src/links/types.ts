import type { Subscribe } from "../emitter";

export interface Links {
  /** Hands an address to the app that handles it. Fails when there is none. */
  openLink: (url: string) => Promise<void>;
  /** Opens a page in Chrome, even one whose address this app would handle itself. */
  openInChrome: (url: string) => Promise<void>;
  getLaunchLink: () => Promise<string | null>;
  /** Links handed to the app while it runs. They wait for the first listener. */
  onLink: Subscribe<string>;
}
