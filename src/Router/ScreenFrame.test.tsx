/*
 * Checks that a framed screen recovers when its code loads only on the second attempt.
 */
import { NavigationContainer } from "@react-navigation/native";
import { configure, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

import { route } from "@/navigation/routeDefinition";

import { framed } from "./ScreenFrame";
import { Stack, stackScreen } from "./stacks/RouteStack";

// What stands in for a screen is compiled when it first shows, which can take seconds.
configure({ asyncUtilTimeout: 20_000 });

test("a screen whose code fails to load says so, and loads on another try", async () => {
  // The failure is deliberate, and its error output would only clutter the results.
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error("offline"))
    .mockResolvedValue(() => <Text>Loaded</Text>);

  render(
    <NavigationContainer>
      <Stack.Navigator screenLayout={framed}>{stackScreen(route("Users", { screen: load }))}</Stack.Navigator>
    </NavigationContainer>,
  );
  // The button appears once the first load has been rejected. Pressing it must lead to a second
  // call of the loader, which succeeds.
  fireEvent.press(await screen.findByRole("button", { name: "Try again" }));
  expect(await screen.findByText("Loaded")).toBeOnTheScreen();
});
