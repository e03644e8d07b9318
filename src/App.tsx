import { GestureHandlerRootView } from "react-native-gesture-handler";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { PersistGate } from "redux-persist/integration/react";

import { EnvironmentTag } from "@/components/EnvironmentTag";
import { ToastHost } from "@/components/feedback/ToastHost";
import { useNotificationService } from "@/Router/push/useNotificationService";
import { Router } from "@/Router/Router";
import { useAppInitialization } from "@/services/hooks/useAppInitialization";
import { persistor, store } from "@/state/store";

export function App() {
  useAppInitialization();
  useNotificationService();

  return (
    <GestureHandlerRootView>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider store={store}>
          <PersistGate persistor={persistor}>
            <Router />
            <EnvironmentTag />
            <ToastHost />
          </PersistGate>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
