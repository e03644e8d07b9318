import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";
import { useEffect } from "react";

import { loadSharedCode } from "@platform/sharedCode";

import { tabRoutes } from "../routeTable";
import { framed } from "../ScreenFrame";
import { RouteStack } from "../stacks/RouteStack";
import { CustomTabBar } from "./CustomTabBar";
import { HomeStack } from "./HomeStack";

const Tab = createBottomTabNavigator<ParamListBase>();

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
