/*
 * Runs the hook in a real stack of two screens and presses the back key once on each, to show that
 * focus, not mounting, decides who gets it.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render } from "@testing-library/react-native";

import { phone } from "@test/phone";

import { useBackKey } from "./useBackKey";

type Routes = { Payment: undefined; Help: undefined };

test("a screen takes the back key only while it is focused", async () => {
  const Stack = createStackNavigator<Routes>();
  const navigation = createNavigationContainerRef<Routes>();
  const onBack = jest.fn();
  const Help = () => null;
  function Payment() {
    useBackKey(onBack);
    return null;
  }
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
        <Stack.Screen name="Payment" component={Payment} />
        <Stack.Screen name="Help" component={Help} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  await act(async () => navigation.navigate("Help"));
  await act(async () => phone.pressBack());
  // "Payment" stays mounted beneath "Help", so only the focus check keeps its handler quiet.
  expect(onBack).not.toHaveBeenCalled();

  // `pop` goes back to the "Payment" already in the stack instead of pushing a second one with a
  // handler of its own.
  await act(async () => navigation.navigate("Payment", undefined, { pop: true }));
  await act(async () => phone.pressBack());
  expect(onBack).toHaveBeenCalledTimes(1);
});
