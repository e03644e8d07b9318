import { use, useEffect, useRef, useState } from "react";

import { useLatest } from "../hooks/useLatest";
import { IdentityContext } from "./identity";
import { report, useRequestGuard, type OutcomeHandlers } from "./useRequestGuard";

interface ActionOptions<Result> extends OutcomeHandlers<Result> {
  /** The handlers run even after the caller has closed: for an outcome that a toast tells, from a sheet or a viewer. */
  outlivesScreen?: boolean;
  /** Takes the place of `onSuccess` once the caller has closed, to tell what that would have shown. Failures are told, too. */
  whenClosed?: (value: Result) => void;
}

/**
 * Runs something that the user asked for, one at a time: a press while `busy` is ignored.
 * The handlers are skipped once the screen has closed or the user has changed, so sign in or out in `onSuccess`.
 */
export function useAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  handlers: ActionOptions<Result> = {},
) {
  const guard = useRequestGuard(handlers.outlivesScreen || handlers.whenClosed !== undefined);
  const latestHandlers = useLatest(handlers);
  const { session, onFailedAction } = use(IdentityContext);
  // Two presses can land before the next render shows `busy`.
  const isRunning = useRef(false);
  const isClosed = useRef(false);
  const [busy, setBusy] = useState(false);

  useEffect(() => {
    isClosed.current = false;
    return () => void (isClosed.current = true);
  }, []);

  async function perform(...args: Args) {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setBusy(true);
    const sessionBefore = session();
    const outcome = await guard.run(() => action(...args));
    isRunning.current = false;
    setBusy(false);
    const { onSuccess, onError, whenClosed = onSuccess } = latestHandlers.current;
    // Without `onError`, the user need not know: a list may bring itself up to date.
    if (outcome && !outcome.ok && onError && session() === sessionBefore) onFailedAction?.(outcome.failure);
    if (outcome) report(outcome, { onSuccess: isClosed.current ? whenClosed : onSuccess, onError });
    return outcome?.ok ? outcome.value : undefined;
  }

  return {
    run: (...args: Args) => void perform(...args),
    /** `run` for a caller that waits: gives the result, or nothing when the action failed or was ignored. */
    perform,
    busy,
    /** For an `onError` that tells a failure on the screen itself. */
    hasClosed: () => isClosed.current,
  };
}
