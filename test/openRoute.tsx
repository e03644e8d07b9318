import { act, render, waitFor } from "@testing-library/react-native";

import { App } from "@/App";
import { storage } from "@/platform/storage";
import { isReadyRef, navigationRef, openDestination } from "@/Router/NavigationService";
import type { RootStackParams, RouteName } from "@/Router/routeParams";
import { rootReducer } from "@/state/rootReducer";
import { store } from "@/state/store";
import type { AccountName } from "@sandbox/accounts/seed";

import { sessionOf } from "./sandbox";
import type { EarlierState } from "./screens/screenCase";

interface Start {
  as?: AccountName;
  state?: EarlierState;
}

/** The store outlives a test, so each start puts a fresh tree in its place. */
function resetStore(earlier: EarlierState) {
  const initial = rootReducer(undefined, { type: "init" });
  const slices = Object.entries(initial).map(([name, slice]) => [name, { ...slice, ...Reflect.get(earlier, name) }]);
  const fresh = { ...Object.fromEntries(slices), _persist: { version: -1, rehydrated: true } };
  store.replaceReducer(() => fresh);
  store.replaceReducer(({ _persist, ...state } = fresh, action) => ({ ...rootReducer(state, action), _persist }));
}

export const currentRoute = () => navigationRef.getCurrentRoute();

/** Mounts the whole app on Android's code path, against the sandbox, and waits for Home. */
export async function startApp({ as, state }: Start = {}) {
  await storage.setItem("onboarding_seen_v1", "true");
  resetStore({ user: { user: as ? sessionOf(as) : {} }, ...state });

  render(<App />);
  await waitFor(() => expect(isReadyRef.current && navigationRef.getRootState().routes[0]?.name).toBe("BottomTabs"));
}

export async function openRoute<Route extends RouteName>(name: Route, params?: RootStackParams[Route], start?: Start) {
  await startApp(start);
  await act(async () => openDestination({ name, params }));
}
