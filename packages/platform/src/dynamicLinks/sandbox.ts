import { deviceEvents, launchEvent } from "../sandbox/device";
import type { DynamicLinks } from "./types";

export const { getLaunchDynamicLink, onDynamicLink }: DynamicLinks = {
  getLaunchDynamicLink: async () => (await launchEvent())?.dynamicLink ?? null,
  onDynamicLink: deviceEvents(({ dynamicLink }) => dynamicLink),
};
