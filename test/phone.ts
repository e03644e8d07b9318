import { act } from "@testing-library/react-native";
import { AppState, type AppStateStatus } from "react-native";
import { EventType } from "react-native-notify-kit";

import type { DeviceEvent } from "@platform/sandbox/protocol";

import { mockListeners, mockPhone } from "./native/state";

function lastAlert() {
  const alert = mockPhone.alerts.at(-1);
  if (!alert) throw new Error("No alert was shown.");
  return alert;
}

async function setAppState(state: AppStateStatus) {
  Object.assign(AppState, { currentState: state });
  await act(async () => mockListeners.appState.forEach((listener) => listener(state)));
}

/** The phone under a test: its state can be read and set, and its owner's actions played. */
export const phone = Object.assign(mockPhone, {
  setConnected(isConnected: boolean) {
    mockPhone.connected = isConnected;
    act(() => mockListeners.connection.forEach((listener) => listener({ isConnected })));
  },

  /** Another app comes to the front, or this one again. */
  setAppState,

  async putAwayFor(ms: number) {
    await setAppState("background");
    const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() + ms);
    await setAppState("active");
    clock.mockRestore();
  },

  /** Returns whether the app consumed the press. */
  pressBack() {
    let consumed = false;
    act(() => {
      consumed = [...mockListeners.backKey].reverse().some((handler) => handler());
    });
    return consumed;
  },

  async pressAlertButton(text: string) {
    const button = lastAlert().buttons?.find((candidate) => candidate.text === text);
    if (!button) throw new Error(`The alert has no "${text}" button.`);
    await act(async () => button.onPress?.());
  },

  /** Delivers a push, a link, a dynamic link or an SMS. */
  receive: (event: DeviceEvent) => act(async () => mockListeners.device.forEach((listener) => listener(event))),

  /** Taps a notification on show, or one of its actions. */
  async pressNotification(id: string, actionId?: string) {
    const notification = mockPhone.tray.get(id);
    if (!notification) throw new Error(`No notification "${id}" is on show.`);
    const event = actionId
      ? { type: EventType.ACTION_PRESS, detail: { notification, pressAction: { id: actionId } } }
      : {
          type: EventType.PRESS,
          detail: { notification, pressAction: notification.android?.pressAction ?? undefined },
        };
    await act(async () => mockListeners.notification.forEach((listener) => listener(event)));
  },

  dismissAlert: () => act(async () => lastAlert().onDismiss?.()),
});
