import { notifications } from ".";
import { log } from "../log";

let claims = 0;

/** Android gives an app one foreground service. It lasts until everything that has claimed it has let go. */
export function claimForegroundService() {
  claims += 1;
  return {
    /** A later transfer must not show as the service: it would take the camera and the microphone from a call. */
    isFirst: claims === 1,
    async release() {
      claims -= 1;
      if (claims === 0) await notifications.stopForegroundService().catch(log.warn);
    },
  };
}

export type ServiceClaim = ReturnType<typeof claimForegroundService>;
