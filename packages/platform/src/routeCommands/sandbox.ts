/*
 * Passes each device event that names a route to `open`, and reports back the names that `open`
 * turns down.
 */
import { deviceEvents, report } from "../sandbox/device";
import type { OnRouteCommand } from "./types";

const onCommand = deviceEvents(({ route, params }) => (route === undefined ? undefined : { route, params }));

export const onRouteCommand: OnRouteCommand = (open) =>
  onCommand((command) => {
    if (!open(command)) report({ unknownRoutes: [command.route] });
  });
