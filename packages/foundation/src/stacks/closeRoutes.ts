import { CommonActions, type NavigationAction, type NavigationState } from "@react-navigation/native";

interface Stack {
  getState(): NavigationState | undefined;
  dispatch(action: NavigationAction): void;
}

type Route = NavigationState["routes"][number];

/** Closes the screens of a stack that are over, wherever they lie in it. */
export function closeRoutes(stack: Stack, isOver: (route: Route, position: number, routes: Route[]) => boolean) {
  const state = stack.getState();
  const routes = state?.routes.filter((...route) => !isOver(...route));
  if (!state || !routes || routes.length === state.routes.length) return;
  const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  // This is the whole stack, so it must not count as what one covered screen does.
  stack.dispatch({ ...reset, target: state.key, source: undefined });
}
