import { startActivityAsync } from "expo-intent-launcher";
import { Linking } from "react-native";

import type { Links } from "./types";

const CHROME = { packageName: "com.android.chrome", className: "com.google.android.apps.chrome.Main" };

export const { openLink, openInChrome, getLaunchLink, onLink }: Links = {
  openLink: async (url) => {
    await Linking.openURL(url);
  },
  openInChrome: async (url) => {
    await startActivityAsync("android.intent.action.VIEW", { ...CHROME, data: url });
  },
  getLaunchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
