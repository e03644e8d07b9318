import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";
import { shallowEqual } from "react-redux";

import { type Destination, holdsCall, navigationRef } from "@/navigation/NavigationService";
import { isCallRunning } from "@/services/consultations/videoCalls";
import { beneathCover } from "@foundation/stacks/beneathCover";
import { log } from "@platform/log";

import { isTabs, parentOf } from "../routeTable";

/** Wraps a nested route in the routes that hold it, keeping each inner stack's first screen beneath. */
export function fromRoot({ name, params }: Destination): Destination {
  const parent = parentOf(name);
  return parent ? fromRoot({ name: parent, params: { screen: name, params, initial: false } }) : { name, params };
}

export const opensRoute = (action: NavigationAction): action is NavigationAction & { payload: Destination } =>
  ["NAVIGATE", "PUSH", "REPLACE", "POP_TO"].includes(action.type);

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
 * A push or a link closes nothing and turns no open screen into another, so that a half-filled form is one step back. What is
 * open already comes to the front, and anything else opens there. Only the tabs and a call's screen are told where to go on.
 */
const interrupting = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> => ({
  ...original,
  getStateForAction(state, action, options) {
    const comesFromOutside = action.type === "NAVIGATE" && !action.source && opensRoute(action);
    const isStarting = !state.routes.some(({ name }) => isTabs(name));
    if (!comesFromOutside || isStarting) return original.getStateForAction(state, action, options);

    const { name, params } = fromRoot(action.payload);
    const idOf = (given?: object) => options.routeGetIdList[name]?.({ params: given });
    const id = idOf(params);
    const isSame = (given?: object) =>
      id === undefined ? shallowEqual({ ...given }, { ...params }) : id === idOf(given);
    const found = state.routes.findLast(
      (route) => route.name === name && (isTabs(name) || holdsCall(route) || isSame(route.params)),
    );

    const others = state.routes.filter((route) => route !== found);
    // The first screen stays beneath the others, since the way back ends there.
    const isBase = found === state.routes[0] && others.length > 0;
    log.debug(
      `${name} ${found && !isBase ? "comes to the front" : "opens over what is open"}, as no screen asked for it`,
    );
    return found && !isBase
      ? original.getStateForAction({ ...state, routes: [...others, found] }, action, options)
      : original.getStateForAction(state, { ...action, type: "PUSH" }, options);
  },
});

/**
 * A running call stays open: what would close it, such as the end of a booking, opens over it, and the way back to the first
 * screen ends at it. Only what comes from no screen, such as a sign-out, may start the stack over.
 */
const sparingCall = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> => ({
  ...original,
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(state, action, options);
    const call = isCallRunning() ? state.routes.findLastIndex(holdsCall) : -1;
    if (!next || call === -1 || next.routes.some(holdsCall)) return next;
    log.debug(`${action.type} leaves the running call open`, action.payload);
    if (action.type === "NAVIGATE" || action.type === "POP_TO")
      return original.getStateForAction(state, { ...action, type: "PUSH" }, options);
    const upToCall = state.routes.slice(0, call + 1);
    if (action.type === "POP_TO_TOP") return { ...state, routes: upToCall, index: call };
    if (action.type !== "RESET" || !action.source) return next;
    const routes = [...upToCall, ...original.getRehydratedState(next, options).routes];
    return { ...state, routes, index: routes.length - 1 };
  },
});

/** How the app's stacks differ from the library's. */
export const stackRules = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
) => beneathCover(returning(original), whatIsOpen);

export const rootStackRules = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
) => beneathCover(sparingCall(interrupting(findingNested(returning(original)))), whatIsOpen);
