import type { NavigationAction, NavigationState, Router } from "@react-navigation/native";

/** Unlike the library's stack, a covered screen that is done replaces or closes itself, not the screen on top. */
export const stackRules = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> => ({
  ...original,
  getStateForAction(state, action, options) {
    const leavesItself = ["REPLACE", "GO_BACK"].includes(action.type);
    const isOwn = leavesItself && state.routes.some(({ key }) => key === action.source);
    return original.getStateForAction(state, isOwn ? { ...action, target: state.key } : action, options);
  },
});
