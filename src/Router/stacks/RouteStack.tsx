import type { ParamListBase, RouteProp } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";

import { headerStyle, headerTitleStyle, renderBackButton } from "@/components/navigationHeader";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenRoute } from "@/navigation/routeDefinition";
import { detachInactiveScreens } from "@platform/coveredStyle";

import { framed } from "../ScreenFrame";
import { stackRules } from "./stackRules";

export const Stack = createStackNavigator<ParamListBase>();

export const STACK_OPTIONS: StackNavigationOptions = {
  headerStyle,
  headerTitleStyle,
  headerTintColor: ClassicColors.title_color,
  headerTitleAlign: "center",
  // Leaves the arrow and a control at the far end their room, so that a long title is cut short instead.
  headerTitleContainerStyle: { maxWidth: "68%" },
  headerTitleAllowFontScaling: false,
  headerBackImage: renderBackButton,
  headerBackButtonDisplayMode: "minimal",
  headerBackAccessibilityLabel: "Go back",
  // In the browser a card would otherwise grow with its content, and the page would scroll instead of its lists.
  cardStyle: { flex: 1, overflow: "hidden", backgroundColor: ClassicColors.white },
};

/** A route's own params, as opposed to an instruction to show one of its children. */
export const ownParams = (params: object = {}) => ("screen" in params ? {} : params);

export const stackScreen = (route: ScreenRoute, initialParams: object = {}) => (
  <Stack.Screen
    key={route.name}
    name={route.name}
    component={route.Screen}
    options={route.options}
    initialParams={initialParams}
    getId={({ params }) => route.identity?.(params ?? {})}
  />
);

/** A stack inside a root route or a tab. */
export function RouteStack({ routes, route }: { routes: readonly ScreenRoute[]; route: RouteProp<ParamListBase> }) {
  return (
    <Stack.Navigator
      detachInactiveScreens={detachInactiveScreens}
      screenOptions={STACK_OPTIONS}
      screenLayout={framed}
      UNSTABLE_router={stackRules}
    >
      {routes.map((child) => stackScreen(child, ownParams(route.params)))}
    </Stack.Navigator>
  );
}
