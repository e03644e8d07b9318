import { useEffect, useRef } from "react";

import { rootStack } from "@/navigation/NavigationService";
import { useAppSelector } from "@/state/hooks";
import { closeRoutes } from "@foundation/stacks/closeRoutes";

import { isTabs } from "./routeTable";

/** The tabs stay beneath, since the way back ends on them, and load anew for another user. */
const isNoTab = (name: string) => !isTabs(name);
const isSignIn = (name: string) => name === "Auth";

const closeCovered = (closes: (name: string) => boolean) =>
  closeRoutes(rootStack, ({ name }, position, routes) => position < routes.length - 1 && closes(name));

/**
 * A covered screen keeps what was typed into it, and must not be there for the next user to return to. Nor must a sign-in
 * that was left open, once a later one has succeeded.
 */
export function useClosingAtSignOut() {
  const userId = useAppSelector(({ user }) => String(user.user.ID ?? ""));
  const earlierId = useRef(userId);

  useEffect(() => {
    if (earlierId.current !== userId) closeCovered(earlierId.current ? isNoTab : isSignIn);
    earlierId.current = userId;
  }, [userId]);
}
