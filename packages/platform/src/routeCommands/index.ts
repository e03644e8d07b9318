import type { OnRouteCommand } from "./types";

/** Against a real back end nothing may steer the app from outside. */
export const onRouteCommand: OnRouteCommand = () => () => undefined;
