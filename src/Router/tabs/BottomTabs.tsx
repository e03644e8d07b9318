import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { ParamListBase } from "@react-navigation/native";

import { tabRoutes } from "../routeTable";
import { framed } from "../ScreenFrame";
import { RouteStack } from "../stacks/RouteStack";
import { CustomTabBar } from "./CustomTabBar";
import { HomeStack } from "./HomeStack";

const Tab = createBottomTabNavigator<ParamListBase>();

export function BottomTabs() {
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
