import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { NavigationAction, NavigationState, ParamListBase, Router } from "@react-navigation/native";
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

export function BottomTabs() {
  // Once Home has had time to draw, get ready for the first press. If this fails, that press tries again.
  useEffect(() => {
    const timer = setTimeout(() => void loadSharedCode().catch(() => undefined), PREFETCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={framed}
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
