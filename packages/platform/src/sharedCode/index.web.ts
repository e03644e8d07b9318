import { element } from "../browser/dom.web";

let loading: Promise<void> | undefined;

/** Fetches the code that lazily loaded screens have in common. The build takes it out of the start (scripts/build.mjs). */
export function loadSharedCode() {
  const src = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
  if (!src) return Promise.resolve();

  loading ??= new Promise((resolve, reject) => {
    function onerror() {
      loading = undefined;
      reject(new Error("The app's code could not be downloaded."));
    }
    document.head.append(element("script", { src, onload: () => resolve(), onerror }));
  });
  return loading;
}
