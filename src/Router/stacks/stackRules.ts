import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

import { type Destination, navigationRef } from "@/navigation/NavigationService";

import { parentOf } from "../routeTable";

/** Wraps a nested route in the routes that hold it, keeping each inner stack's first screen beneath. */
export function fromRoot({ name, params }: Destination): Destination {
  const parent = parentOf(name);
  return parent ? fromRoot({ name: parent, params: { screen: name, params, initial: false } }) : { name, params };
}

export const opensRoute = (action: NavigationAction): action is NavigationAction & { payload: Destination } =>
  ["NAVIGATE", "PUSH", "REPLACE"].includes(action.type);

type Entry = { key?: string; state?: { routes: readonly Entry[] } };

const flatten = (entries: readonly Entry[] = []): Entry[] =>
  entries.flatMap((entry) => [entry, ...flatten(entry.state?.routes)]);

/** The key of the stack's entry that is, or holds, the screen that an action came from. */
function entryHolding(state: NavigationState, source: string | undefined) {
  if (!source) return undefined;
  if (state.routes.some(({ key }) => key === source)) return source;
  // A stack's own state may not know of its children's yet.
  const holders = flatten(navigationRef.getRootState()?.routes).filter((entry) =>
    flatten(entry.state?.routes).some(({ key }) => key === source),
  );
  return state.routes.find(({ key }) => holders.some((holder) => holder.key === key))?.key;
}

/**
 * Where the app's stacks differ from the library's: navigating to a route that is already open
 * returns to it, pushing always adds an entry, whatever the route's identity, and a covered screen
 * replaces or closes itself, not the screen on top.
 */
export function stackRules<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> {
  return {
    ...original,
    getStateForAction(state, action, options) {
      if (action.type === "PUSH") return original.getStateForAction(state, action, { ...options, routeGetIdList: {} });
      const source = ["REPLACE", "GO_BACK"].includes(action.type) && entryHolding(state, action.source);
      if (source) return original.getStateForAction(state, { ...action, source, target: state.key }, options);
      const returning = action.type === "NAVIGATE" ? { ...action, payload: { ...action.payload, pop: true } } : action;
      return original.getStateForAction(state, returning, options);
    },
  };
}

/**
 * The root stack also finds a nested route by its bare name. Going to the tabs always closes what is open, also in a stack
 * that began without them, as after a link: back from Home must not reach a finished sign-in or the onboarding.
 */
export function rootStackRules<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> {
  const rules = stackRules(original);
  return {
    ...rules,
    getStateForAction(state, action, options) {
      const located = opensRoute(action)
        ? { ...action, payload: { ...action.payload, ...fromRoot(action.payload) } }
        : action;
      const goesHome = located.type === "NAVIGATE" && opensRoute(located) && located.payload.name === "BottomTabs";
      const startsOver = goesHome && !state.routes.some(({ name }) => name === "BottomTabs");
      return startsOver
        ? rules.getStateForAction(
            { ...state, index: 0, routes: state.routes.slice(0, 1) },
            { ...located, type: "REPLACE", source: undefined },
            options,
          )
        : rules.getStateForAction(state, located, options);
    },
  };
}
