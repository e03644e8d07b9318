import { useEffect, useRef } from "react";

import { navigationRef } from "@/navigation/NavigationService";
import { useAppSelector } from "@/state/hooks";
import { closeRoutes } from "@foundation/stacks/closeRoutes";

/** They stay beneath, since the way back ends on them, and load anew for another user. */
const TABS = new Set(["BottomTabs", "BottomTabsOne"]);

const rootStack = { getState: () => navigationRef.getRootState(), dispatch: navigationRef.dispatch };

const closeCoveredScreens = () =>
  closeRoutes(rootStack, ({ name }, position, routes) => position < routes.length - 1 && !TABS.has(name));

/** A covered screen keeps what was typed into it, and must not be there for the next user to return to. */
export function useClosingAtSignOut() {
  const userId = useAppSelector(({ user }) => String(user.user.ID ?? ""));
  const earlierId = useRef(userId);

  useEffect(() => {
    if (earlierId.current && earlierId.current !== userId) closeCoveredScreens();
    earlierId.current = userId;
  }, [userId]);
}
