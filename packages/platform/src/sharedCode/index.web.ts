import * as ReactNative from "react-native";

import { element } from "../browser/dom.web";

let loading: Promise<void> | undefined;

/** The list library asks for all of React Native's views, which would otherwise first run within a press. */
const runViews = () => requestIdleCallback(() => Object.keys(ReactNative));

/** Fetches the code that lazily loaded screens have in common. The build takes it out of the start (scripts/build.mjs). */
export function loadSharedCode() {
  const src = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
  if (!src) return Promise.resolve();

  loading ??= new Promise((resolve, reject) => {
    function onerror() {
      loading = undefined;
      reject(new Error("The app's code could not be downloaded."));
    }

    function onload() {
      resolve();
      runViews();
    }

    document.head.append(element("script", { src, onload, onerror }));
  });
  return loading;
}
