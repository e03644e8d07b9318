import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

import type { Destination } from "@/navigation/NavigationService";

import { parentOf } from "../routeTable";

/** Wraps a nested route in the routes that hold it, keeping each inner stack's first screen beneath. */
export function fromRoot({ name, params }: Destination): Destination {
  const parent = parentOf(name);
  return parent ? fromRoot({ name: parent, params: { screen: name, params, initial: false } }) : { name, params };
}

export const opensRoute = (action: NavigationAction): action is NavigationAction & { payload: Destination } =>
  ["NAVIGATE", "PUSH", "REPLACE"].includes(action.type);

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
      if (["REPLACE", "GO_BACK"].includes(action.type) && state.routes.some(({ key }) => key === action.source)) {
        return original.getStateForAction(state, { ...action, target: state.key }, options);
      }
      const returning = action.type === "NAVIGATE" ? { ...action, payload: { ...action.payload, pop: true } } : action;
      return original.getStateForAction(state, returning, options);
    },
  };
}

/** The root stack also finds a nested route by its bare name. */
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
      return rules.getStateForAction(state, located, options);
    },
  };
}
