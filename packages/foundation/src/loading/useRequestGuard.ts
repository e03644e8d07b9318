import { use, useEffect, useState } from "react";

import { type Identity, IdentityContext } from "./identity";

type Outcome<Value> = { ok: true; value: Value } | { ok: false; failure: unknown };

export interface OutcomeHandlers<Value> {
  onSuccess?: (value: Value) => void;
  onError?: (failure: unknown) => void;
}

export function report<Value>(outcome: Outcome<Value>, { onSuccess, onError }: OutcomeHandlers<Value>) {
  if (outcome.ok) onSuccess?.(outcome.value);
  else onError?.(outcome.failure);
}

async function outcomeOf<Value>(request: () => Promise<Value>): Promise<Outcome<Value>> {
  try {
    return { ok: true, value: await request() };
  } catch (failure) {
    return { ok: false, failure };
  }
}

function createRequestGuard(identity: Identity) {
  let newest = 0;
  return {
    /** Gives the request's outcome, or nothing when it has been overtaken or the user has changed meanwhile. */
    async run<Value>(request: () => Promise<Value>) {
      const turn = ++newest;
      const user = identity.userId();
      const outcome = await outcomeOf(request);
      return turn === newest && user === identity.userId() ? outcome : undefined;
    },
    cancel() {
      newest += 1;
    },
  };
}

/** Keeps outdated replies away from a screen, and every reply once the screen has closed. */
export function useRequestGuard(outlivesScreen = false) {
  const identity = use(IdentityContext);
  const [guard] = useState(() => createRequestGuard(identity));
  useEffect(() => (outlivesScreen ? undefined : guard.cancel), [guard, outlivesScreen]);
  return guard;
}
