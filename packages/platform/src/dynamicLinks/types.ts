import type { Subscribe } from "../emitter";

/** Short links, such as invitations, each given as the long address it stands for. */
export interface DynamicLinks {
  getLaunchDynamicLink: () => Promise<string | null>;
  onDynamicLink: Subscribe<string>;
  /** `fallbackUrl` is where a phone without the app is taken. */
  buildShortLink: (link: string, options: { fallbackUrl: string }) => Promise<string>;
}
