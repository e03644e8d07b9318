import { CommonActions } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

import { isSessionOver } from "@/api/core/failures";
import { useToken } from "@/state/hooks";
import { useScreenFocused } from "@foundation/screen/useScreenFocused";

import { GoBack, NavigateTo, ReplaceScreen } from "./NavigationHelpers";
import { route, type RouteDefinition, type ScreenRoute } from "./routeDefinition";
import type { RouteName } from "./routeParams";

type Props = Parameters<ScreenRoute["Screen"]>[0];

const isInTab = ({ navigation }: Props) => navigation.getParent()?.getState().type === "tab";

/** Sign-in takes the screen's place, or opens over the tabs, and leads back to the screen. */
function signInFirst(screen: Props, goSomeWhere: string) {
  const { name, params } = screen.route;
  const signIn = { goSomeWhere, destination: { name, params } };
  if (!isInTab(screen)) return ReplaceScreen(screen, "Auth", signIn);
  // Back from sign-in, this tab would ask for it again.
  NavigateTo(screen, "Home");
  return NavigateTo(screen, "Auth", signIn);
}

/** Leaves a user's screen that could not load. Where only signing in again helps, that leads back to it. */
export const leaveUnloaded = (screen: Props, failure: unknown) =>
  isSessionOver(failure) ? signInFirst(screen, screen.route.name) : GoBack(screen);

interface UserRouteDefinition<Name extends RouteName> extends RouteDefinition<Name> {
  /** What sign-in reports as its target, if not the route's name. */
  goSomeWhere?: string;
}

/** A route that needs a user. However a guest comes to it, they sign in first, and then continue there. */
export function userRoute<Name extends RouteName>(
  name: Name,
  { goSomeWhere = name, ...definition }: UserRouteDefinition<Name>,
): ScreenRoute {
  const { Screen, ...open } = route(name, definition);

  function UserScreen(props: Props) {
    const signedIn = Boolean(useToken());
    const focused = useScreenFocused();
    const turnAway = useEffectEvent(() => {
      if (focused) signInFirst(props, goSomeWhere);
      // A tab stays open over a sign-out, and what it was opened with can name patients.
      else if (isInTab(props)) props.navigation.dispatch(CommonActions.replaceParams({}));
    });

    useEffect(() => {
      if (!signedIn) turnAway();
    }, [signedIn, focused]);

    return signedIn && <Screen {...props} />;
  }

  return { ...open, Screen: UserScreen };
}
