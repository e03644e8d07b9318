/*
 * Renders the app's outermost stack: both copies of the tabs, then the entries of the route table.
 * An entry with child routes becomes a nested RouteStack, and any other becomes a single screen.
 */
import { isInsured } from "@/model/user";
import { identityOf } from "@/navigation/routeDefinition";
import { useAppSelector } from "@/state/hooks";
import { detachInactiveScreens } from "@platform/coveredStyle";

import { RootStackRoutes } from "../routeTable";
import { framed } from "../ScreenFrame";
import { BottomTabs } from "../tabs/BottomTabs";
import { RouteStack, Stack, STACK_OPTIONS, stackScreen } from "./RouteStack";
import { rootStackRules } from "./stackRules";

/**
 * The tabs and nested stacks bring their own headers, so one from this stack would add a second
 * bar above them.
 */
const NO_HEADER = { headerShown: false };

/**
 * Lets the stack tell copies of BottomTabsOne apart by appointment; params may be absent.
 */
const appointmentOf = ({ params }: { params?: { appointmentId?: string } }) => identityOf([params?.appointmentId]);

export function RootStack() {
  // Insured users get an entry's insured variant where it has one, and the entry itself otherwise.
  const insured = useAppSelector((state) => isInsured(state.user.user));

  return (
    <Stack.Navigator
      detachInactiveScreens={detachInactiveScreens}
      screenOptions={STACK_OPTIONS}
      screenLayout={framed}
      UNSTABLE_router={rootStackRules}
    >
      <Stack.Screen name="BottomTabs" component={BottomTabs} options={NO_HEADER} />
      <Stack.Screen name="BottomTabsOne" component={BottomTabs} options={NO_HEADER} getId={appointmentOf} />
      {RootStackRoutes.map((entry) =>
        "routes" in entry ? (
          <Stack.Screen key={entry.name} name={entry.name} options={NO_HEADER}>
            {({ route }) => <RouteStack routes={entry.routes} route={route} />}
          </Stack.Screen>
        ) : (
          stackScreen((insured && entry.insured) || entry)
        ),
      )}
    </Stack.Navigator>
  );
}
