import { Linking } from "react-native";

import { otherApps } from "../otherApps";
import type { Links } from "./types";

const listeners = new Set<(url: string) => void>();
const waiting: string[] = [];

function deliver() {
  if (listeners.size === 0) return;
  for (const url of waiting.splice(0)) listeners.forEach((listener) => listener(url));
}

// React Native drops a link that nobody listens for, such as that of a call accepted while the app is closed.
Linking.addEventListener("url", ({ url }) => {
  waiting.push(url);
  deliver();
});

export const { openLink, openInChrome, getLaunchLink, onLink }: Links = {
  openLink: async (url) => {
    await (url.startsWith("intent:") ? otherApps.openIntent(url) : Linking.openURL(url));
  },
  openInChrome: (url) => otherApps.open("android.intent.action.VIEW", url, "com.android.chrome"),
  getLaunchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    listeners.add(listener);
    // Whoever else subscribes in this moment hears a waiting link too.
    queueMicrotask(deliver);
    return () => void listeners.delete(listener);
  },
};
