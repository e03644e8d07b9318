/*
 * Serves dynamic links from the sandbox's events and has the sandbox make the short ones.
 */
import { askSandbox } from "../sandbox/askSandbox";
import { deviceEvents, launchEvent } from "../sandbox/device";
import type { DynamicLinks } from "./types";

export const { getLaunchDynamicLink, onDynamicLink, buildShortLink }: DynamicLinks = {
  // Null when there is no launch event, or it carries no link.
  getLaunchDynamicLink: async () => (await launchEvent())?.dynamicLink ?? null,
  onDynamicLink: deviceEvents(({ dynamicLink }) => dynamicLink),
  buildShortLink: async (link) => (await askSandbox<{ shortLink: string }>("short-links", { link })).shortLink,
};
