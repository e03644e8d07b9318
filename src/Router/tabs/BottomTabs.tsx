import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { NavigationAction, NavigationState, ParamListBase, Router } from "@react-navigation/native";
import type { StackScreenProps } from "@react-navigation/stack";
import { useEffect } from "react";

import { loadSharedCode } from "@platform/sharedCode";

import { tabRoutes } from "../routeTable";
import { framed } from "../ScreenFrame";
import { RouteStack } from "../stacks/RouteStack";
import { CustomTabBar } from "./CustomTabBar";
import { HomeStack } from "./HomeStack";

const Tab = createBottomTabNavigator<ParamListBase>();

/** A screen that navigates within a tab that the user has left does not bring that tab back. */
const stayingInTab = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Router<State, Action> => ({ ...original, getStateForRouteFocus: (state) => state });

const PREFETCH_DELAY_MS = 1000;

export function BottomTabs({ navigation, route }: StackScreenProps<ParamListBase>) {
  const liesOverOthers = navigation.getState().routes[0]?.key !== route.key;

  // Once Home has had time to draw, get ready for the first press. If this fails, that press tries again.
  useEffect(() => {
    const timer = setTimeout(() => void loadSharedCode().catch(() => undefined), PREFETCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={framed}
      // What the tabs were opened over, such as a form or a call, is one step back from each of them.
      backBehavior={liesOverOthers ? "none" : "firstRoute"}
      UNSTABLE_router={stayingInTab}
      tabBar={(props) => <CustomTabBar {...props} />}
    >
      <Tab.Screen name="Home" component={HomeStack} />
      {tabRoutes.map((tab) =>
        "routes" in tab ? (
          <Tab.Screen key={tab.name} name={tab.name}>
            {({ route }) => <RouteStack routes={tab.routes} route={route} />}
          </Tab.Screen>
        ) : (
          <Tab.Screen key={tab.name} name={tab.name} component={tab.Screen} />
        ),
      )}
    </Tab.Navigator>
  );
}
