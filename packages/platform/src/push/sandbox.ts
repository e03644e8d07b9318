/*
 * Builds push messaging on the sandbox's device events, sorting messages by the app state that
 * each event names.
 */
import { deviceInfo } from "../deviceInfo";
import { checkPermission } from "../permissions";
import { deviceEvents, launchEvent } from "../sandbox/device";
import type { AppState } from "../sandbox/protocol";
import type { Push } from "./types";

/**
 * An event without a state counts as "foreground". Giving undefined leaves out events meant for
 * another state.
 */
export const messagesIn = (wanted: AppState) =>
  deviceEvents(({ push, state = "foreground" }) => (state === wanted ? push : undefined));

export const push: Push = {
  requestPermission: async () => (await checkPermission("notifications")) === "granted",
  getToken: async () => `sandbox-push-${deviceInfo.getUniqueId()}`,
  getLaunchMessage: async () => (await launchEvent())?.push ?? null,
  onMessage: messagesIn("foreground"),
  onOpened: messagesIn("opened"),
  setBackgroundHandler: (handler) => void messagesIn("background")(handler),
};
