import type { Subscribe } from "../emitter";

/** Requests from the sandbox's controls to open a route by name. They wait until something subscribes. */
export type OnRouteCommand = Subscribe<{ route: string; params?: object }>;
