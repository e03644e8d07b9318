import type { RootStackParams, RouteName } from "@/navigation/routeParams";
import type { RootState } from "@/state/store";
import type { AccountName } from "@sandbox/accounts/seed";
import type { World } from "@sandbox/world";

/** Slices of the store as an earlier screen or run left them. */
export type EarlierState = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** Builds a value from the test's own back end, which is served at `origin`. */
type FromSandbox<Value> = (world: World, origin: string) => Value;

/** How to open one screen with data. The Android mount test and the browser sweeps run every case. */
export type ScreenCase = {
  [Route in RouteName]: {
    route: Route;
    /** Tells apart several cases of one route. */
    variant?: string;
    as?: AccountName;
    params?: FromSandbox<RootStackParams[Route]>;
    state?: FromSandbox<EarlierState>;
    /** A text that shows once the screen has its data. */
    shows: string | RegExp;
    /** For a screen without words: `shows` is the label of a control. */
    byLabel?: true;
    /** Parts of the addresses that it loads on opening; the fault sweep breaks these. */
    loads?: string[];
  };
}[RouteName];

export const titleOf = ({ route, variant }: ScreenCase) => (variant ? `${route} (${variant})` : route);
