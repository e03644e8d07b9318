/*
 * Imitates Android's notifications in a browser page. `display` checks the channel and the
 * permission, then `show` records the notification, puts it in the tray and announces it. What the
 * user does in the tray comes back through `react`, as an event for either the foreground or the
 * background listeners. A channel has to be created first, or its notifications do not appear.
 */
import { launchActivity } from "../browser/activities.web";
import { addToTray, removeFromTray } from "../browser/tray.web";
import { createEmitter } from "../emitter";
import { checkPermission } from "../permissions";
import { report } from "../sandbox/device";
import type { LocalNotification, NotificationEvent, Notifications, PressAction, ShownNotification } from "./types";

type Shown = LocalNotification & { id: string };

const channelIds = new Set<string>();
/**
 * Keyed by id, so a notification shown with an id in use takes the place of the earlier one.
 */
const shown = new Map<string, Shown>();
const foregroundEvents = createEmitter<NotificationEvent>();
const backgroundEvents = createEmitter<NotificationEvent>();
const serviceStarts = createEmitter<ShownNotification>();

function remove(id: string) {
  shown.delete(id);
  removeFromTray(id);
}

function announce(type: NotificationEvent["type"], notification: Shown, action?: PressAction) {
  // Visibility is read at the moment of the event, so one notification can be delivered in the
  // foreground and pressed in the background. An event goes to one of the two emitters, not to
  // both.
  (document.hidden ? backgroundEvents : foregroundEvents).emit({
    type,
    notification,
    actionId: action?.id,
    timeoutAfter: notification.timeoutAfter,
    // Goes straight to `show`, without a second check of channel and permission and without a new
    // report.
    showAgain: async () => show(notification),
  });
}

function show(notification: Shown) {
  const { id, ongoing, autoCancel = true, timeoutAfter, pressAction, actions = [] } = notification;
  // Builds the handler for one kind of reaction. With `autoCancel` false a press leaves the
  // notification in place, but a dismissal still removes it.
  const react = (type: NotificationEvent["type"], action?: PressAction) => () => {
    if (autoCancel || type === "dismissed") remove(id);
    launchActivity(action?.launchActivity);
    announce(type, notification, action);
  };

  shown.set(id, notification);
  addToTray({
    ...notification,
    actions: actions.map((action) => ({ text: action.title, onPress: react("action", action.pressAction) })),
    onPress: react("press", pressAction),
    onDismiss: ongoing ? undefined : react("dismissed"),
  });
  // Compares the object and not just the id: if another notification has taken the id by then, the
  // old timer leaves it alone. Running out of time removes the entry without announcing an event.
  if (timeoutAfter) setTimeout(() => shown.get(id) === notification && remove(id), timeoutAfter);
  // A page has no lock screen, so every call rings as it would over one.
  if (notification.category === "call") launchActivity(notification.fullScreenAction?.launchActivity);
  // Comes last, so a listener that cancels the notification finds it already recorded and in the
  // tray.
  announce("delivered", notification);
}

export const notifications: Notifications = {
  async createChannel({ id }) {
    channelIds.add(id);
    return id;
  },

  async display({ id = crypto.randomUUID(), ...notification }) {
    const { channelId, title, body, data } = notification;
    // Android drops, without a word, what it has no channel or no permission for.
    if (channelIds.has(channelId) && (await checkPermission("notifications")) === "granted") {
      report({ notifications: [{ id, channelId, title, body, data }] });
      show({ ...notification, id });
    }
    // Stands outside the check above, so the service's runner starts even when its notification is
    // not shown.
    if (notification.asForegroundService) serviceStarts.emit({ id, title, body, data });
    return id;
  },

  cancel: async (id) => remove(id),
  cancelAll: async () => shown.forEach(({ id }) => remove(id)),
  getDisplayed: async () => [...shown.values()],
  getRingtones: async () => [{ title: "Default ringtone", url: "default" }],
  onForegroundEvent: foregroundEvents.subscribe,
  // The means to unsubscribe is discarded, so a handler stays for the life of the page.
  setBackgroundHandler: (handler) => void backgroundEvents.subscribe(handler),
  registerForegroundService: (runner) => void serviceStarts.subscribe(runner),
  extendForegroundService: async () => undefined,
  // Removing the service's notification is all that stopping means here; a runner already started
  // is not interrupted.
  stopForegroundService: async () => shown.forEach(({ id, asForegroundService }) => asForegroundService && remove(id)),
};
