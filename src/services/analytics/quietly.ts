import { log } from "@platform/log";

/** No failure of an analytics service may reach the user or stop what they were doing. */
export function quietly(send: () => void) {
  try {
    send();
  } catch (error) {
    log.debug("Analytics error:", error);
  }
}
