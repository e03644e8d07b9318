import { useRef, useState } from "react";

import { useLatest } from "../hooks/useLatest";
import { report, useRequestGuard, type OutcomeHandlers } from "./useRequestGuard";

interface ActionOptions<Result> extends OutcomeHandlers<Result> {
  /** The handlers run even after the caller has closed: for an outcome that a toast tells, from a sheet or a viewer. */
  outlivesScreen?: boolean;
}

/**
 * Runs something that the user asked for, one at a time: a press while `busy` is ignored.
 * The handlers are skipped once the screen has closed or the user has changed, so sign in or out in `onSuccess`.
 */
export function useAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  handlers: ActionOptions<Result> = {},
) {
  const guard = useRequestGuard(handlers.outlivesScreen);
  const latestHandlers = useLatest(handlers);
  // Two presses can land before the next render shows `busy`.
  const isRunning = useRef(false);
  const [busy, setBusy] = useState(false);

  async function perform(...args: Args) {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setBusy(true);
    const outcome = await guard.run(() => action(...args));
    isRunning.current = false;
    setBusy(false);
    if (outcome) report(outcome, latestHandlers.current);
    return outcome?.ok ? outcome.value : undefined;
  }

  return {
    run: (...args: Args) => void perform(...args),
    /** `run` for a caller that waits: gives the result, or nothing when the action failed or was ignored. */
    perform,
    busy,
  };
}
