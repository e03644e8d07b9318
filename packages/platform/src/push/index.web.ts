/*
 * Adds a notification tray to the sandbox's push messages, for those that arrive in the
 * background.
 */
import { addToTray, removeFromTray } from "../browser/tray.web";
import { changeDevice } from "../sandbox/device";
import { messagesIn, push as sandboxPush } from "./sandbox";
import type { Push, PushMessage } from "./types";

/** For an app in the background, the system itself shows a message's notification part. */
function showInTray(message: PushMessage) {
  if (!message.notification) return;
  const id = crypto.randomUUID();
  const onPress = () => {
    removeFromTray(id);
    // Reports the same message again as "opened", the state that the sandbox's `onOpened` listens
    // for.
    void changeDevice({ push: message, state: "opened" });
  };
  addToTray({ id, ...message.notification, onPress, onDismiss: () => undefined });
}

export const push: Push = {
  ...sandboxPush,
  setBackgroundHandler(handler) {
    // Subscribed apart from the handler, so the tray doesn't depend on what the handler does.
    messagesIn("background")(showInTray);
    sandboxPush.setBackgroundHandler(handler);
  },
};
