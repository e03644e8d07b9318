/** The sandbox can open any route. `open` says whether the app has one of that name. */
export type OnRouteCommand = (open: (command: { route: string; params?: object }) => boolean) => () => void;
