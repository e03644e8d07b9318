import { createElement } from "react";
import { createRoot } from "react-dom/client";

import { onBackKey } from "../backKey";
import { CALL_ACTIVITIES } from "../callServices/types";
import { rootComponents } from "../roots";
import { addStyles, element } from "./dom.web";

// As high as a `Modal`, so that whichever opened last is on top.
addStyles(`.system-activity { position: fixed; inset: 0; z-index: 9999; display: flex; background: #fff; }`);

const closers = new Map<string, () => void>();

export function finishActivity(className: string) {
  closers.get(className)?.();
  closers.delete(className);
}

/** Lays an activity's root component over the page. As on Android, it shares no React tree with the app. */
export function launchActivity(className: string | undefined) {
  const [name = ""] = Object.entries(CALL_ACTIVITIES).find(([, known]) => known === className) ?? [];
  const load = rootComponents.get(name);
  if (!className || !load || closers.has(className)) return;

  const layer = element("div", { className: "system-activity" });
  const root = createRoot(document.body.appendChild(layer));
  root.render(createElement(load()));
  const releaseBackKey = onBackKey(() => {
    finishActivity(className);
    return true;
  });

  closers.set(className, () => {
    releaseBackKey();
    layer.remove();
    // A root cannot be taken down from inside one of its own effects.
    setTimeout(() => root.unmount());
  });
}
