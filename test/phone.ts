import { act } from "@testing-library/react-native";

import { mockListeners, mockPhone } from "./native/state";

function lastAlert() {
  const alert = mockPhone.alerts.at(-1);
  if (!alert) throw new Error("No alert was shown.");
  return alert;
}

/** The phone under a test: its state can be read and set, and its owner's actions played. */
export const phone = Object.assign(mockPhone, {
  setConnected(isConnected: boolean) {
    mockPhone.connected = isConnected;
    act(() => mockListeners.connection.forEach((listener) => listener({ isConnected })));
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

  dismissAlert: () => act(async () => lastAlert().onDismiss?.()),
});
