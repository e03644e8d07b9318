import { clarity } from "@platform/analytics/clarity";
import { settings } from "@platform/settings";

import { quietly } from "./quietly";

let started = false;
/** Clarity takes a user id only during a session, so we repeat it whenever one starts. */
let pendingUserId = "";

function send(text: string | null | undefined, call: (text: string) => void) {
  if (started && text) quietly(() => call(text));
}

/** Session recording, in production builds only. */
export const ClarityService = {
  initialize() {
    if (started || settings.ENV !== "PROD" || !settings.CLARITY_PROJECT_ID) return;
    quietly(() => {
      clarity.start(settings.CLARITY_PROJECT_ID);
      clarity.onSessionStart(() => send(pendingUserId, clarity.setUserId));
      started = true;
    });
  },

  identifyUser(id: string | number | null | undefined) {
    pendingUserId = String(id ?? "");
    send(pendingUserId, clarity.setUserId);
  },

  setScreenName: (name: string | null | undefined) => send(name, clarity.setScreenName),

  sendEvent: (text: string | null | undefined) => send(text, clarity.sendEvent),
};
