import { NavigationContainer, useIsFocused } from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import type { PropsWithChildren, ComponentProps } from "react";

import { beneathCover } from "@foundation/stacks/beneathCover";
import { coveredStyle, detachInactiveScreens } from "@platform/coveredStyle";

import type { FitParams } from "../shared-core/navigation/fitParams";
import { background } from "../shared-core/tokens/FitColors";
import { Fill } from "../shared-core/ui/layout";
import { fitNavigationRef, linking } from "./linking";
import { setupScreens, sharedScreens, Stack } from "./screens";

const OPTIONS: StackNavigationOptions = {
  headerShown: false,
  // In the browser a card would otherwise grow with its content, and the page would scroll instead of its lists.
  cardStyle: { flex: 1, overflow: "hidden", backgroundColor: background.gray.white },
};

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
      detachInactiveScreens={detachInactiveScreens}
      id="RootStack"
      initialRouteName="Dashboard"
      screenOptions={OPTIONS}
      screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
      UNSTABLE_router={beneathCover}
    >
      {setupScreens}
      {sharedScreens}
    </Stack.Navigator>
  );
}
