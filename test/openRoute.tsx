import { setImmediate as nextTurn } from "node:timers/promises";

import { act, render, waitFor } from "@testing-library/react-native";
import { REHYDRATE } from "redux-persist";

import { App } from "@/App";
import { isReadyRef, navigationRef, openDestination } from "@/navigation/NavigationService";
import type { RootStackParams, RouteName } from "@/navigation/routeParams";
import { rootReducer } from "@/state/rootReducer";
import { store } from "@/state/store";
import { storage } from "@platform/storage";
import type { AccountName } from "@sandbox/accounts/seed";
import { fitSession } from "@sandbox/fitness/authRoutes";
import { endSyncing } from "@vyofit/runtime/healthSync";
import { SIGNED_OUT } from "@vyofit/shared-core/auth/model";
import { useAuthStore } from "@vyofit/shared-core/auth/useAuthStore";
import { vyoFit } from "@vyofit/vyoFit";

import { isAnswering, sandbox, sessionOf } from "./sandbox";
import type { EarlierState } from "./screens/screenCase";

vyoFit.initSDK({ apiKey: "test-key", environment: "demo", appName: "heliva-rn", appVersion: "1.0.0" });

interface Start {
  as?: AccountName;
  state?: EarlierState;
}

/** The store outlives a test, so each start puts a fresh tree in its place. */
function resetStore(earlier: EarlierState) {
  const initial = rootReducer(undefined, { type: "init" });
  const slices = Object.entries(initial).map(([name, slice]) => [name, { ...slice, ...Reflect.get(earlier, name) }]);
  store.dispatch({ type: REHYDRATE, key: "root", payload: Object.fromEntries(slices) });
}

export const currentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/** Lets replies arrive, and those to the requests that they lead to. */
async function letRepliesArrive() {
  const asked = sandbox.requests.length;
  await act(() => nextTurn());
  if (isAnswering() || sandbox.requests.length > asked) await letRepliesArrive();
}

/** Mounts the whole app on Android's code path, against the sandbox, and waits until Home has loaded. */
export async function startApp({ as, state }: Start = {}) {
  await storage.setItem("onboarding_seen_v1", "true");
  resetStore({ user: { user: as ? sessionOf(as) : {} }, ...state });
  endSyncing();
  useAuthStore.setState(as ? fitSession(sandbox.world, as) : SIGNED_OUT);

  const { root } = render(<App />);
  // A failed expectation prints its element, and with it the whole app: seconds for each try of a `waitFor`.
  Object.assign(Object.getPrototypeOf(root), { toJSON: () => "<element>" });
  await waitFor(() => expect(isReadyRef.current && navigationRef.getRootState()?.routes[0]?.name).toBe("BottomTabs"));
  await letRepliesArrive();
}

export async function openRoute<Route extends RouteName>(name: Route, params?: RootStackParams[Route], start?: Start) {
  await startApp(start);
  await act(async () => openDestination({ name, params }));
}
