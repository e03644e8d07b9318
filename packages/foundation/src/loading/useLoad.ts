import { useCallback, useEffect, useRef, useState } from "react";

import { useLatest } from "../hooks/useLatest";
import { useIdentity } from "./identity";
import { report, useRequestGuard, type OutcomeHandlers } from "./useRequestGuard";

export interface LoadOptions<Data> extends OutcomeHandlers<Data> {
  /** Nothing is loaded while this is false. */
  enabled?: boolean;
  /** Keeps showing the same user's data while other inputs load. */
  keepPrevious?: boolean;
}

interface HeadStart<Data> {
  /** What the first load is about to give, if it is there already. The screen opens with it. */
  arrived?: () => Data | undefined;
}

type Activity = "loading" | "refreshing" | "revalidating" | "idle";

interface LoadState<Data> {
  key: string;
  session: string | undefined;
  userId: string | undefined;
  activity: Activity;
  data?: Data;
  error?: unknown;
}

/**
 * Loads when the screen opens, and again when one of `inputs` (compared as JSON) or the signed-in user changes.
 * A failure keeps the data already shown for the same inputs. `load` is given the data that it is to renew in view, so that a
 * list can keep its length.
 */
export function useLoad<Data>(
  load: (inView?: Data) => Promise<Data>,
  inputs: readonly unknown[],
  options: LoadOptions<Data> & HeadStart<Data> = {},
) {
  const { enabled = true, keepPrevious = false } = options;
  const { session, userId, renewSession } = useIdentity();
  const key = JSON.stringify([userId, enabled, inputs]);
  const guard = useRequestGuard();
  const updates = useRef(0);
  /** The session in which a load last ended. */
  const endedIn = useRef(session);

  const opening: LoadState<Data> = { key, session, userId, activity: enabled ? "loading" : "idle" };
  const [state, setState] = useState<LoadState<Data>>(() => ({ ...opening, data: options.arrived?.() }));
  const reopening = { ...opening, data: keepPrevious && state.userId === userId ? state.data : undefined };
  if (state.key !== key) {
    setState(reopening);
  } else if (state.session !== session) {
    // A form that the user has begun may stand on the data, and must outlast their signing in again.
    const isInView = enabled && state.data !== undefined;
    setState(isInView ? { ...state, session, activity: "revalidating" } : reopening);
  }
  const latest = useLatest({ key, session, load, options, data: state.data });

  const request = useCallback(
    function request(inView = false) {
      const asked = latest.current;
      const updatesBefore = updates.current;
      void guard
        .run(() => asked.load(inView ? asked.data : undefined))
        .then(async (outcome) => {
          // Not for the first load of a new session: a service that refuses every session would be asked for ever.
          const mayRenew = outcome?.ok === false && endedIn.current === asked.session;
          if (mayRenew && (await renewSession?.(outcome.failure))) return;
          // After a render with new inputs, a reply to the old ones can still arrive before the effect below cancels it.
          if (!outcome || asked.key !== latest.current.key) return;
          // The server may have answered before it heard of what `update` shows already, such as a deleted row.
          if (outcome.ok && updatesBefore !== updates.current) return request(inView);
          endedIn.current = asked.session;
          const result = outcome.ok ? { data: outcome.value, error: undefined } : { error: outcome.failure };
          setState((current) => ({ ...current, ...result, activity: "idle" }));
          report(outcome, latest.current.options);
        });
    },
    [guard, latest, renewSession],
  );

  useEffect(() => {
    if (enabled) request();
    return guard.cancel;
  }, [key, session, enabled, guard, request]);

  const actions = useState(() => {
    function again(activity: Activity, inView?: boolean) {
      if (latest.current.options.enabled === false) return;
      // A load that is overtaken by a silent one must not look finished.
      setState((current) =>
        activity === "revalidating" && current.activity !== "idle" ? current : { ...current, activity },
      );
      request(inView);
    }
    return {
      /** Loads again under `loading`. */
      reload: () => again("loading"),
      /** Loads again under `refreshing`, for pull to refresh. */
      refresh: () => again("refreshing"),
      /** Loads again without showing it, as when a screen regains focus. */
      revalidate: (inView?: boolean) => again("revalidating", inView),
      /** Loads again under `loading`, unless that would take away what the user is looking at. */
      renew: (inView: boolean) =>
        again(inView && latest.current.data !== undefined ? "revalidating" : "loading", inView),
      update(change: (data: Data) => Data) {
        updates.current += 1;
        setState((current) => (current.data === undefined ? current : { ...current, data: change(current.data) }));
      },
    };
  })[0];

  return {
    data: state.data,
    error: state.error,
    loading: state.activity === "loading",
    refreshing: state.activity === "refreshing",
    /** Whether a request of any kind is under way. */
    pending: state.activity !== "idle",
    ...actions,
  };
}

/** For a view that shows how a load of its caller stands. */
export type Load<Data> = ReturnType<typeof useLoad<Data>>;
