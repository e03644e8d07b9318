import type { StackNavigationProp } from "@react-navigation/stack";

import type { FitParams } from "./fitParams";

type Navigation = Pick<StackNavigationProp<FitParams>, "getState" | "goBack" | "replace">;

/** Ends a screen on the dashboard. One that lies right beneath is returned to, or back would lead from it to itself. */
export function showDashboard({ getState, goBack, replace }: Navigation) {
  const { routes, index } = getState();
  if (routes[index - 1]?.name === "Dashboard") goBack();
  else replace("Dashboard");
}
