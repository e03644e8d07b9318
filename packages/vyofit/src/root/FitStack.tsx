import { NavigationContainer, useIsFocused } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import type { PropsWithChildren, ComponentProps } from "react";

import { coveredStyle } from "@platform/coveredStyle";

import type { FitParams } from "../shared-core/navigation/fitParams";
import { background } from "../shared-core/tokens/FitColors";
import { Fill } from "../shared-core/ui/layout";
import { fitNavigationRef, linking } from "./linking";
import { screens } from "./screens";

const OPTIONS: StackNavigationOptions = {
  headerShown: false,
  // In the browser a card would otherwise grow with its content, and the page would scroll instead of its lists.
  cardStyle: { flex: 1, overflow: "hidden", backgroundColor: background.gray.white },
};

const Stack = createStackNavigator<FitParams>();

function ScreenFrame({ children }: PropsWithChildren) {
  return <Fill style={!useIsFocused() && coveredStyle}>{children}</Fill>;
}

type Props = Partial<ComponentProps<typeof NavigationContainer<FitParams>>> & { standalone?: boolean };

/** Standalone, the stack gets a container of its own; otherwise it nests in the host's. */
export function FitStack({ standalone = true, ...containerProps }: Props) {
  if (!standalone) return <Routes />;
  return (
    <NavigationContainer ref={fitNavigationRef} linking={linking} {...containerProps}>
      <Routes />
    </NavigationContainer>
  );
}

function Routes() {
  return (
    <Stack.Navigator
      initialRouteName="Dashboard"
      screenOptions={OPTIONS}
      screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
    >
      <Stack.Screen name="Onboarding" component={screens.Onboarding} />
      <Stack.Screen name="ProfileSetup" component={screens.ProfileSetup} />
      <Stack.Screen name="Dashboard" component={screens.Dashboard} />
      <Stack.Screen name="Camera" component={screens.Camera} />
      <Stack.Screen name="Nutrients" component={screens.Nutrients} getId={({ params }) => String(params?.dishId)} />
      <Stack.Screen name="NutrientDetail" component={screens.NutrientDetail} />
      <Stack.Screen name="LogMeal" component={screens.LogMeal} />
      <Stack.Screen name="MealListing" component={screens.MealListing} />
      <Stack.Screen name="ManageGoals" component={screens.ManageGoals} />
      <Stack.Screen name="GoalDetail" component={screens.GoalDetail} getId={({ params }) => params.goalId} />
      <Stack.Screen name="LoseWeightSetup" component={screens.LoseWeightSetup} getId={({ params }) => params.mode} />
      <Stack.Screen name="RuviChat" component={screens.RuviChat} />
      <Stack.Screen name="BrandSelection" component={screens.BrandSelection} />
      <Stack.Screen name="ConnectDevice" component={screens.ConnectDevice} />
      <Stack.Screen name="BrandIntegrationWebView" component={screens.BrandIntegrationWebView} />
      <Stack.Screen name="ManageWearables" component={screens.ManageWearables} />
      <Stack.Screen name="DeepLink" component={screens.DeepLink} />
    </Stack.Navigator>
  );
}
