import { deviceEvents } from "../sandbox/device";
import type { OnRouteCommand } from "./types";

export const onRouteCommand: OnRouteCommand = deviceEvents(({ route, params }) =>
  route === undefined ? undefined : { route, params },
);
