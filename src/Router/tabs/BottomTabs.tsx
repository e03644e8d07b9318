import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import type { NavigationAction, ParamListBase, Router, TabNavigationState } from "@react-navigation/native";
import type { StackScreenProps } from "@react-navigation/stack";
import { useEffect } from "react";

import { loadSharedCode } from "@platform/sharedCode";

import { tabRoutes } from "../routeTable";
import { framed } from "../ScreenFrame";
import { RouteStack } from "../stacks/RouteStack";
import { comesFromOutside } from "../stacks/stackRules";
import { CustomTabBar } from "./CustomTabBar";
import { HomeStack } from "./HomeStack";

const Tab = createBottomTabNavigator<ParamListBase>();

/**
 * A screen that navigates within a tab that the user has left does not bring that tab back. And a push or a link that leads away
 * from what is open within a tab, such as a form, has it on the way back.
 */
const tabRules = <Action extends NavigationAction>(
  original: Router<TabNavigationState<ParamListBase>, Action>,
): Router<TabNavigationState<ParamListBase>, Action> => ({
  ...original,
  getStateForRouteFocus: (state) => state,
  getStateForAction(state, action, options) {
    const next = original.getStateForAction(state, action, options);
    const shown = next?.history?.at(-1);
    if (!next || !shown || !comesFromOutside(action)) return next;
    const holdsMore = Boolean(state.routes[state.index]?.state?.index);
    const wayBack = state.history.slice(0, holdsMore ? undefined : -1).filter(({ key }) => key !== shown.key);
    return wayBack.length > 0 ? { ...next, history: [...wayBack, shown] } : next;
  },
});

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
      UNSTABLE_router={tabRules}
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
