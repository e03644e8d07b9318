import { CommonActions } from "@react-navigation/native";
import { useEffect, useRef } from "react";

import { navigationRef } from "@/navigation/NavigationService";
import { useAppSelector } from "@/state/hooks";

/** They stay beneath, since the way back ends on them, and load anew for another user. */
const TABS = new Set(["BottomTabs", "BottomTabsOne"]);

function closeCoveredScreens() {
  const state = navigationRef.getRootState();
  const routes = state?.routes.filter(({ name }, position) => position === state.index || TABS.has(name));
  if (!state || !routes || routes.length === state.routes.length) return;
  navigationRef.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
}

/** A covered screen keeps what was typed into it, and must not be there for the next user to return to. */
export function useClosingAtSignOut() {
  const userId = useAppSelector(({ user }) => String(user.user.ID ?? ""));
  const earlierId = useRef(userId);

  useEffect(() => {
    if (earlierId.current && earlierId.current !== userId) closeCoveredScreens();
    earlierId.current = userId;
  }, [userId]);
}
