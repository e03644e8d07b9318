import { screen } from "@testing-library/react-native";

import { DOMAIN } from "@/api/core/bases";
import { builtRouteNames } from "@/Router/routeTable";

import { openRoute } from "../openRoute";
import { sandbox } from "../sandbox";
import { ALL_SCREENS } from "./allScreens";
import { titleOf } from "./screenCase";

const origin = DOMAIN.slice(0, -1);

test.each(ALL_SCREENS.map((screenCase) => [titleOf(screenCase), screenCase] as const))(
  "%s mounts on Android",
  async (_, { route, as, params, state, shows }) => {
    await openRoute(route, params?.(sandbox.world, origin), { as, state: state?.(sandbox.world, origin) });
    expect(await screen.findAllByText(shows)).not.toHaveLength(0);
  },
);

test("every built route has a case", () => {
  const covered = new Set(ALL_SCREENS.map(({ route }) => route));
  expect(builtRouteNames.filter((name) => !covered.has(name))).toEqual([]);
});
