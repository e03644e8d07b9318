import { createContext, use, useSyncExternalStore } from "react";

import { createEmitter } from "@platform/emitter";

/** The ids of the sheets and dialogs on the screen, the latest last. */
let open: string[] = [];
const changes = createEmitter<void>();

function setOpen(ids: string[]) {
  open = ids;
  changes.emit();
}

/** Notes a layer as open, until the function that it gives is called. */
export function openLayer(id: string) {
  setOpen([...open, id]);
  return () => setOpen(open.filter((other) => other !== id));
}

/** The ids of the layers that a view is drawn in. */
export const EnclosingLayers = createContext<readonly string[]>([]);

export function useIsUnderLayer() {
  const enclosing = use(EnclosingLayers);
  return useSyncExternalStore(changes.subscribe, () => open.slice(-1).some((top) => !enclosing.includes(top)));
}
