import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";
import { shallowEqual } from "react-redux";

import { type Destination, holdsCall, navigationRef } from "@/navigation/NavigationService";
import { isCallRunning } from "@/services/consultations/videoCalls";
import { beneathCover } from "@foundation/stacks/beneathCover";

import { isTabs, parentOf } from "../routeTable";

/** Wraps a nested route in the routes that hold it, keeping each inner stack's first screen beneath. */
export function fromRoot({ name, params }: Destination): Destination {
  const parent = parentOf(name);
  return parent ? fromRoot({ name: parent, params: { screen: name, params, initial: false } }) : { name, params };
}

export const opensRoute = (action: NavigationAction): action is NavigationAction & { payload: Destination } =>
  ["NAVIGATE", "PUSH", "REPLACE", "POP_TO"].includes(action.type);

/** Whether a push or a link leads there, rather than a screen. */
export const comesFromOutside = ({ type, source }: NavigationAction) => type === "NAVIGATE" && !source;

const whatIsOpen = () => navigationRef.getRootState();

/**
 * Navigating to a route that is already open returns to it, and pushing adds an entry, whatever the route's identity. Only a
 * sign-in that lies beneath stays there, since it leads on to what it was opened for.
 */
const returning = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> => ({
  ...original,
  getStateForAction(state, action, options) {
    if (action.type === "PUSH") return original.getStateForAction(state, action, { ...options, routeGetIdList: {} });
    if (action.type !== "NAVIGATE" || !opensRoute(action)) return original.getStateForAction(state, action, options);
    const pop = action.payload.name !== "Auth";
    return original.getStateForAction(state, { ...action, payload: { ...action.payload, pop } }, options);
  },
});

/**
 * Finds a nested route by its bare name. Going to the tabs always closes what is open, also in a stack that began without
 * them, as after a link: back from Home must not reach a finished sign-in or the onboarding.
 */
const findingNested = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> => ({
  ...original,
  getStateForAction(state, action, options) {
    const located = opensRoute(action)
      ? { ...action, payload: { ...action.payload, ...fromRoot(action.payload) } }
      : action;
    const goesHome = located.type === "NAVIGATE" && opensRoute(located) && located.payload.name === "BottomTabs";
    const startsOver = goesHome && !state.routes.some(({ name }) => name === "BottomTabs");
    return startsOver
      ? original.getStateForAction(
          { ...state, index: 0, routes: state.routes.slice(0, 1) },
          { ...located, type: "REPLACE" },
          options,
        )
      : original.getStateForAction(state, located, options);
  },
});

/**
 * A push or a link gives no open screen other params, or the feedback on one visit, say, would turn into that on another. Only
 * the tabs and a call's screen are told where to go on, and a screen with an identity stays what it is.
 */
const keepingApart = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> => ({
  ...original,
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(state, action, options);
    const shown = next?.routes.at(-1);
    const open = state.routes.find(({ key }) => key === shown?.key);
    if (!open || !comesFromOutside(action) || isTabs(open.name) || holdsCall(open)) return next;
    const hasIdentity = options.routeGetIdList[open.name]?.({ params: open.params }) !== undefined;
    const isSame = hasIdentity || shallowEqual({ ...open.params }, { ...shown?.params });
    return isSame ? next : original.getStateForAction(state, { ...action, type: "PUSH" }, options);
  },
});

const START_SCREENS = new Set(["AuthLoading", "Onboarding"]);

/**
 * A push or a link closes nothing but the screens that the app starts with, so that the way back leads to the form that it
 * interrupted. And a running call stays open whatever would close it, such as the end of a booking.
 */
function countSpared(routes: NavigationState["routes"], action: NavigationAction) {
  if (comesFromOutside(action)) return START_SCREENS.has(routes[0]?.name ?? "") ? 0 : routes.length;
  return isCallRunning() ? routes.findLastIndex(holdsCall) + 1 : 0;
}

/**
 * What would close a screen that is spared comes to the front instead if it is open, or else opens there, and the way back to
 * the first screen ends at the last that is spared.
 */
const sparing = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> => ({
  ...original,
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(state, action, options);
    const spared = state.routes.slice(0, countSpared(state.routes, action));
    if (!next || spared.every(({ key }) => next.routes.some((route) => route.key === key))) return next;

    const { routes } = original.getRehydratedState(next, options);
    const showing = (open: typeof routes) => ({ ...state, routes: open, index: open.length - 1 });
    if (action.type === "POP_TO_TOP") return showing(spared);
    // Only what comes from no screen, such as a sign-out, may start the stack over.
    if (action.type === "RESET") return action.source ? showing([...spared, ...routes]) : next;
    if (action.type !== "NAVIGATE" && action.type !== "POP_TO") return next;

    const found = routes.slice(-1);
    const others = state.routes.filter(({ key }) => key !== found[0]?.key);
    // The first screen stays where it is, since the way back ends there.
    const canMove = others.length < state.routes.length && others[0] === state.routes[0];
    return canMove
      ? showing([...others, ...found])
      : original.getStateForAction(state, { ...action, type: "PUSH" }, options);
  },
});

/** How the app's stacks differ from the library's. */
export const stackRules = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
) => beneathCover(returning(original), whatIsOpen);

export const rootStackRules = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
) => beneathCover(sparing(keepingApart(findingNested(returning(original)))), whatIsOpen);
