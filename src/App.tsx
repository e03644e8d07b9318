/*
 * Composes the root of the app: start-up hooks run first, then nested providers wrap the router.
 * The hooks are called above StoreProvider, so they cannot get the store through the context it
 * gives. PersistGate holds back the router, the tag and the toasts until the saved state is
 * restored.
 */
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { PersistGate } from "redux-persist/integration/react";

import { EnvironmentTag } from "@/components/EnvironmentTag";
import { signInIfOver } from "@/components/feedback/remedyFor";
import { ToastHost } from "@/components/feedback/ToastHost";
import { useNotificationService } from "@/Router/push/useNotificationService";
import { Router } from "@/Router/Router";
import { useFirstState } from "@/Router/useFirstState";
import { useAppInitialization } from "@/services/startUp/useAppInitialization";
import { persistor } from "@/state/store";
import { StoreProvider } from "@/state/StoreProvider";
import { PharmacyProvider } from "@/widgets/pharmacy/PharmacyProvider";
import { DoubleTapShield } from "@foundation/press/DoubleTapShield";

export function App() {
  useAppInitialization();
  useNotificationService();
  // Asked for here, so that it is found out while the store is being restored.
  const firstState = useFirstState();

  // The tag and the toasts are later siblings of the pharmacy branch, so they are drawn over it
  // where they overlap, and they get no context from PharmacyProvider or DoubleTapShield.
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <StoreProvider onFailedAction={signInIfOver}>
          <PersistGate persistor={persistor}>
            <PharmacyProvider>
              <DoubleTapShield>
                <Router firstState={firstState} />
              </DoubleTapShield>
            </PharmacyProvider>
            <EnvironmentTag />
            <ToastHost />
          </PersistGate>
        </StoreProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
