import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

import { log } from "@platform/log";

type Entry = { key?: string; state?: Level };
type Level = { type?: string; index?: number; routes: readonly Entry[] };
type Step = { key?: string; isCovered: boolean };

/** The entries that lead to a screen, from the outermost navigator's to its own. */
function pathTo(screen: string, { type, routes, index = 0 }: Level): Step[] {
  for (const [position, { key, state }] of routes.entries()) {
    const within = key !== screen && state ? pathTo(screen, state) : [];
    if (key === screen || within.length > 0)
      return [{ key, isCovered: type === "stack" && position < index }, ...within];
  }
  return [];
}

/** From the first screen of a stack, a way back closes the whole stack, and with it what covers the screen. */
const WAYS_BACK = new Set(["GO_BACK", "POP"]);

/**
 * What a covered screen does happens beneath the screens that cover it: a late reply neither covers nor closes what the
 * user has gone on to, and its outcome shows on the way back. What comes from no screen, such as a link, shows at once.
 *
 * A stack that holds other navigators is told by `getTree` what is open in them, since its own state may not know yet.
 */
export function beneathCover<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
  getTree: () => Level | undefined = () => undefined,
): Router<State, Action> {
  return {
    ...router,
    // Only a navigator out of view asks for this, when one of its own screens has navigated.
    getStateForRouteFocus: (state) => state,

    getStateForAction(state, action, options) {
      const path = action.source ? pathTo(action.source, getTree() ?? state) : [];
      const step = path.findIndex(({ key }) => state.routes.some((route) => route.key === key));
      const position = state.routes.findIndex(({ key }) => key === path[step]?.key);
      if (position === -1) return path.length > 0 ? null : router.getStateForAction(state, action, options);
      // Within this entry, the user has gone on to another screen, which the rest would cover or close.
      if (path.slice(step + 1).some(({ isCovered }) => isCovered)) {
        log.debug(`${action.type} is ignored: the screen that it comes from is covered`, action.payload);
        return state;
      }
      if (position === state.index) return router.getStateForAction(state, action, options);

      const own = { ...state, index: position, routes: state.routes.slice(0, position + 1) };
      const next = router.getStateForAction(own, action, options);
      if (!next && !WAYS_BACK.has(action.type)) return null;
      const beneath = next && router.getRehydratedState(next, options);
      const routes = [...(beneath?.routes ?? []), ...state.routes.slice(position + 1)];
      log.debug(`${action.type} happens beneath what covers the screen that it comes from`, action.payload);
      return { ...state, ...beneath, routes, index: routes.length - 1 };
    },
  };
}
