import { useEffect, useEffectEvent } from "react";

import { onBackKey } from "@platform/backKey";

import { useScreenFocused } from "./useScreenFocused";

/** Takes the back key while the screen is focused. A handler that returns false passes the press on. */
export function useBackKey(handler: () => unknown, enabled = true) {
  const focused = useScreenFocused();
  const handle = useEffectEvent(() => handler() !== false);

  useEffect(() => (focused && enabled ? onBackKey(() => handle()) : undefined), [focused, enabled]);
}
