/*
 * Supplies the details of the ringing call and closes the full-screen window when there is nothing
 * left to answer. The details are loaded once on mount and then checked every second, while a
 * listener reacts at once to a dismissed notification.
 */
import { useEffect } from "react";

import { findRinging } from "@/services/consultations/ringing";
import { notificationIDs } from "@/services/consultations/videoCalls";
import { useLoad } from "@foundation/loading/useLoad";
import { CallModule } from "@platform/callServices";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { NotificationData } from "@platform/notifications/types";

const ID = notificationIDs.INCOMING_CALL_NOTIFICATION_ID;
const CHECK_MS = 1000;

/** The call that rings. Its window closes once the ringing is over. */
export function useRingingCall(): NotificationData {
  const { data: ringing, update } = useLoad(findRinging, [], {
    onSuccess: (found) => !found && log.debug("CallScreen: No notification data found"),
    onError: (error) => log.error("Error loading notification data:", error),
  });

  useEffect(
    () =>
      notifications.onForegroundEvent(({ type, notification }) => {
        // The id is compared because events for other notifications arrive here too.
        if (type === "dismissed" && notification.id === ID) CallModule.finishFullScreenActivity();
      }),
    [],
  );

  useEffect(() => {
    async function check() {
      // Returning `known` for an equal `createdAt` keeps the same object, which avoids a needless
      // render every second.
      const found = await findRinging();
      // A later call takes over the notification of an earlier one.
      if (found) return update((known) => (known?.createdAt === found.createdAt ? known : found));
      // The timer is stopped first, so later ticks don't ask to close the window again.
      clearInterval(timer);
      CallModule.finishFullScreenActivity();
    }
    const timer = setInterval(
      () => check().catch((error: unknown) => log.error("Error checking notifications:", error)),
      CHECK_MS,
    );
    return () => clearInterval(timer);
  }, [update]);

  return ringing ?? {};
}
