/*
 * Holds the user's home screen in a drawer navigator, with the check for an awaited call mounted
 * beside it. The store decides which of two home routes is registered, and the router sends
 * requests for either one to that route. Callers can therefore ask for a home screen without
 * knowing what kind of user is signed in.
 */
import { createDrawerNavigator } from "@react-navigation/drawer";
import type { NavigationAction, NavigationState, ParamListBase, RouteProp, Router } from "@react-navigation/native";

import { windowWidth } from "@/components/tokens/windowMetrics";
import { isInsured } from "@/model/user";
import { homeRoute } from "@/screens/HomeScreen/routes";
import { insuredHomeRoute } from "@/screens/InsuredStack/routes";
import { useAppSelector } from "@/state/hooks";
import { AfterFirstPaint } from "@foundation/screen/AfterFirstPaint";

import { CustomDrawer } from "../drawer/CustomDrawer";
import { parentOf } from "../routeTable";
import { framed } from "../ScreenFrame";
import { ownParams } from "../stacks/RouteStack";
import { opensRoute } from "../stacks/stackRules";
import { AwaitedCall } from "./AwaitedCall";

const Drawer = createDrawerNavigator<ParamListBase>();

/** Asking for either home screen shows the one that suits the user. */
function eitherHome<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> {
  return {
    ...original,
    getStateForAction(state, action, options) {
      const asksForHome = opensRoute(action) && parentOf(action.payload.name) === "Home";
      // One home is registered at a time, so the first route name is the one this user has. For an
      // insured user, a request for HomeScreen becomes InsuredHomeScreen with its params kept. The
      // default only covers an empty list.
      const [name = homeRoute.name] = state.routeNames;
      return original.getStateForAction(
        state,
        asksForHome ? { ...action, payload: { ...action.payload, name } } : action,
        options,
      );
    },
  };
}

export function HomeStack({ route }: { route: RouteProp<ParamListBase> }) {
  const insured = useAppSelector((state) => isInsured(state.user.user));
  // Without a token the drawer cannot be swiped open.
  const signedIn = useAppSelector((state) => Boolean(state.user.user.token));
  // A change of this choice changes the registered route name, so the navigator drops the earlier
  // home and opens the other.
  const home = insured ? insuredHomeRoute : homeRoute;

  return (
    <>
      <AwaitedCall />
      <Drawer.Navigator
        drawerContent={(props) => (
          <AfterFirstPaint>
            <CustomDrawer {...props} />
          </AfterFirstPaint>
        )}
        screenLayout={framed}
        UNSTABLE_router={eitherHome}
        screenOptions={{
          headerShown: false,
          swipeEnabled: signedIn,
          drawerType: "front",
          drawerStyle: { width: windowWidth * 0.85 },
        }}
      >
        <Drawer.Screen
          name={home.name}
          component={home.Screen}
          initialParams={ownParams(route.params)}
          getId={({ params }) => home.identity?.(params ?? {})}
        />
      </Drawer.Navigator>
    </>
  );
}
