/*
 * Mounts two tabs and takes `phone` and the navigator through one continuous story, checking after
 * each step exactly which screens were told to reload. Connection and focused tab carry over from
 * step to step, so their order matters.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { act, render } from "@testing-library/react-native";

import { phone } from "@test/phone";

import { useOnReturn } from "./useOnReturn";

type Routes = { Home: undefined; Bookings: undefined };

/**
 * 20 seconds stays under the hook's limit of 60,000 ms and must go unnoticed; ten minutes exceeds
 * it.
 */
const GLANCE = 20_000;
const WHILE = 10 * 60_000;

test("a return to the app or online counts as coming back to the tab in view, and to no other", async () => {
  const Tabs = createBottomTabNavigator<Routes>();
  const navigation = createNavigationContainerRef<Routes>();
  const loaded: string[] = [];
  const screenNamed = (name: string) =>
    function Loading() {
      useOnReturn((inView) => loaded.push(inView ? `${name}, in view` : name));
      return null;
    };
  const [Home, Bookings] = [screenNamed("Home"), screenNamed("Bookings")];
  phone.setConnected(false);
  render(
    <NavigationContainer ref={navigation}>
      <Tabs.Navigator screenOptions={{ lazy: false }}>
        <Tabs.Screen name="Home" component={Home} />
        <Tabs.Screen name="Bookings" component={Bookings} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  // Empties the array in place, because the screens push into that same one, and returns a copy
  // that the next step cannot clear.
  const after = async (change: () => unknown) => {
    loaded.length = 0;
    await act(async () => change());
    return [...loaded];
  };

  await act(async () => {});
  expect(await after(() => phone.putAwayFor(WHILE))).toEqual([]);
  expect(await after(() => phone.setConnected(true))).toEqual(["Home, in view"]);
  expect(await after(() => phone.setConnected(true))).toEqual([]);
  expect(await after(() => phone.putAwayFor(GLANCE))).toEqual([]);
  expect(await after(() => phone.putAwayFor(WHILE))).toEqual(["Home, in view"]);
  // With `lazy: false`, Bookings was mounted unfocused, so gaining focus counts as a return.
  // Mounted only now, it would count as first showing and log nothing.
  expect(await after(() => navigation.navigate("Bookings"))).toEqual(["Bookings"]);
  expect(await after(() => phone.putAwayFor(WHILE))).toEqual(["Bookings, in view"]);
});
