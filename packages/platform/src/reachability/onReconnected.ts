import { isConnected, onConnectionChange } from ".";

/** A subscription to the return of a connection that was lost, also before the subscription began. */
export function onReconnected(listener: () => void) {
  // A subscriber may be told the present state at once, which is no return.
  let wasConnected = true;
  void isConnected().then((connected) => (wasConnected = connected));
  return onConnectionChange((connected) => {
    if (connected && !wasConnected) listener();
    wasConnected = connected;
  });
}
